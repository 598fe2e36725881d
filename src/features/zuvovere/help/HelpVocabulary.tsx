/*
 * Lists the terms of `zuvovereVocabulary` in the table's order, each as a card with its title on a
 * label. A plain scroll view renders them all at once.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { radii } from '@/ui/theme/theme';
import { night } from '../parts/NightScreen';
import { CornerLabel, helpStyles } from './helpParts';
import { zuvovereVocabulary } from './zuvovereVocabulary';

/**
 * `title` is the key, so two terms must not share one.
 */
export function HelpVocabulary() {
  return (
    <ScrollView contentContainerStyle={[helpStyles.list, styles.list]}>
      {zuvovereVocabulary.map(({ title, message }) => (
        <View key={title} style={styles.row}>
          <CornerLabel
            picture={require('@assets/img/zuvovere/zuvovereHelp/lable_room.png')}
            size={[114, 38]}
            text={title}
          />
          <Text style={helpStyles.text}>{tranlationText(message)}</Text>
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * `list` is applied after the shared list style and wins over it. A row's top padding of 64 keeps
 * the text clear of the 38-unit label.
 */
const styles = StyleSheet.create({
  list: { alignItems: 'center', paddingTop: scaleSizeW(30), gap: scaleSizeW(20) },
  row: {
    width: scaleSizeW(690),
    padding: scaleSizeW(24),
    paddingTop: scaleSizeW(64),
    borderRadius: radii.small,
    borderTopLeftRadius: 0,
    backgroundColor: night.card,
  },
});
