/*
 * Draws a small coloured label with a translated text, pinned to the corner of its parent; `kind`
 * selects both the text and the colour.
 */
import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { radii } from '@/ui/theme/theme';
import { RELEASE_GREEN } from './PetInfoComponet';

/**
 * The keys are the allowed values of `kind`, so a new tag needs only an entry here.
 */
const tags = {
  shown: { text: '正在展示', backgroundColor: '#F57274' },
  releasing: { text: '放生中', backgroundColor: RELEASE_GREEN },
};

/** In the top right corner of a pet's card, which clips it. */
export function CornerTag({ kind }: { kind: keyof typeof tags }) {
  const { text, backgroundColor } = tags[kind];
  return (
    <View style={[styles.tag, { backgroundColor }]}>
      <Text style={styles.text}>{tranlationText(text)}</Text>
    </View>
  );
}

/**
 * Only the inner corner is rounded here, since the parent's clipping shapes the outer one.
 */
const styles = StyleSheet.create({
  tag: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: scaleSizeW(140),
    height: scaleSizeW(56),
    borderBottomLeftRadius: radii.card,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { fontSize: setSpText(24), color: '#fff' },
});
