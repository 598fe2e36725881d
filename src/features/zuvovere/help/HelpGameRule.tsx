/*
 * Shows a fixed page of rules out of two tables: `phases` for night and day, `endings` for the two
 * ways a game is won. It takes no props and reads no store. Each table becomes the rows of one
 * card, and the rows share the card's set height evenly.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { CardFoot, HelpCard, helpStyles, Label, TitleLable } from './helpParts';

/**
 * The line breaks belong to the texts that get translated. `name` is also the row's key, so it
 * must be unique in its table.
 */
const phases = [
  {
    name: '夜晚',
    picture: require('@assets/img/zuvovere/zuvovereHelp/night.png'),
    text: '狼人选择杀死一名玩家，预言家查验一\n名玩家的身份，女巫可以救活当晚被杀\n死的玩家，也可以用毒药毒死一个人。',
  },
  {
    name: '白天',
    picture: require('@assets/img/zuvovere/zuvovereHelp/day.png'),
    text: '天亮后，存活的玩家依次发言，大家从\n发言中找出狼人，投票放逐一名玩家。',
  },
];

/**
 * The kinds differ in how the wolves win. With all 平民 out and one 神职 left, they have won a 屠边局 but
 * not yet a 屠城局.
 */
const endings = [
  { name: '屠城局', text: '狼人全部出局，好人胜利\n好人全部出局，狼人胜利' },
  { name: '屠边局', text: '狼人全部出局，好人胜利\n平民或神职全部出局，狼人胜利' },
];

/** The course of a game, and who wins it. */
export function HelpGameRule() {
  // `TitleLable` is given translated text, `Label` and `CardFoot` the plain one.
  return (
    <ScrollView contentContainerStyle={helpStyles.list}>
      <TitleLable title={tranlationText('游戏基本流程')} />
      <HelpCard style={styles.course}>
        {phases.map(({ name, picture, text }) => (
          <View key={name} style={styles.row}>
            <Text style={[helpStyles.gold, styles.phase]}>{tranlationText(name)}</Text>
            <CachedImage source={picture} style={styles.picture} />
            <Text style={[helpStyles.text, styles.text]}>{tranlationText(text)}</Text>
          </View>
        ))}
        <CardFoot text="夜晚和白天，反复交替" />
      </HelpCard>
      <TitleLable title={tranlationText('多回合只之后')} />
      <HelpCard style={styles.endings}>
        {endings.map(({ name, text }) => (
          <View key={name} style={styles.row}>
            <Label
              picture={require('@assets/img/zuvovere/zuvovereHelp/lable_room_type.png')}
              size={[147, 42]}
              text={name}
              style={styles.kind}
            />
            <Text style={[helpStyles.text, styles.text]}>{tranlationText(text)}</Text>
          </View>
        ))}
      </HelpCard>
    </ScrollView>
  );
}

/**
 * The endings' card has 292 less twice 16, so 260 units for its rows: 130 for each of two, about
 * 87 if a third were added.
 */
const styles = StyleSheet.create({
  course: { height: scaleSizeW(414), paddingTop: scaleSizeW(10) },
  endings: { height: scaleSizeW(292), paddingVertical: scaleSizeW(16) },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: scaleSizeW(24) },
  phase: { fontSize: setSpText(28), fontWeight: '600' },
  picture: { width: scaleSizeW(120), height: scaleSizeW(120), marginHorizontal: scaleSizeW(16) },
  kind: { marginLeft: scaleSizeW(16), marginRight: scaleSizeW(48) },
  text: { flex: 1, fontSize: setSpText(24) },
});
