/*
 * Explains the gift rank in a dialog: the rules as text, then a sample of each title beside what
 * earns it. All of it is fixed text passed through translation; the ranks and thresholds named
 * here steer no logic, so a change to the real ones has to be repeated by hand. Visibility belongs
 * to the caller, who is told through `onClose`.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { PillButton } from '@/ui/controls/PillButton';
import { TcModal } from '@/ui/dialog/TcModal';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { GradientView } from '@/ui/pictures/GradientView';
import { dimmingMask, gradients, radii, textStyles } from '@/ui/theme/theme';
import { Backdrop } from '../parts/pictures';
import { MedalBand } from './MedalBand';

/**
 * Joined before translation, so tranlationText gets the three lines as one string. An edit to any
 * line changes the whole text it is given.
 */
const rules = [
  '1.礼物守护榜目前收录礼物：幸福火箭，直升机，鲸梦星河，梦幻海底，彩虹城堡',
  '2.礼物守护榜每款礼物，按照收集这款礼物的总数进行排名',
  '3.礼物守护榜后续礼物将陆续添加，敬请期待',
].join('\n');

/**
 * `main` is renamed to the colour the title texts speak of. `gold` serves the button as well as
 * the titles.
 */
const { pink, main: violet, gold } = gradients;

/** A title without colours stands on the medal band. */
const titles: readonly (readonly [label: string, colors: readonly string[] | null, meaning: string])[] = [
  ['幸福火箭之王', null, '每款礼物的王者拥有特殊的勋章及名字展示'],
  ['幸福火箭守护者', pink, '每款礼物的第2~10名，拥有粉色守护者名称'],
  ['幸福火箭精灵使', violet, '每款礼物的第11~50名，拥有紫色精灵使名称'],
  ['天下无双', gold, '人气总榜第1名'],
  ['人气NO.2', pink, '人气总榜第2~50名'],
  ['人气NO.100', violet, '人气总榜第51~200名'],
  ['大师收藏家', gold, '收集礼物达到600款'],
  ['资深收藏家', pink, '收集礼物达到550款'],
  ['精英收藏家', violet, '收集礼物达到450款'],
];

/** How gifts are ranked, and the titles to be won. Only its button closes it. */
export function GiftRankRuleModal({ visible, onClose }: { visible?: boolean; onClose: () => void }) {
  const guard = useTapGuard();
  // The heading and the button stand outside the ScrollView, so they stay in view while the rules
  // scroll. The label doubles as the React key and must therefore be unique among the titles.
  return (
    <TcModal visible={visible} maskStyle={dimmingMask}>
      <View style={styles.card}>
        <Backdrop source={require('@assets/img/giftsRank/rules.png')} />
        <Text style={styles.heading}>{tranlationText('榜单规则')}</Text>
        <ScrollView contentContainerStyle={styles.content}>
          <Text style={styles.text}>{tranlationText(rules)}</Text>
          <Text style={styles.heading}>{tranlationText('榜单勋章')}</Text>
          {titles.map(([label, colors, meaning]) => (
            <View key={label} style={styles.example}>
              {colors ? (
                <GradientView colorsArray={colors} style={styles.label}>
                  <Text style={styles.labelText}>{tranlationText(label)}</Text>
                </GradientView>
              ) : (
                <MedalBand text={label} width={230} />
              )}
              <Text style={[styles.text, styles.meaning]}>{tranlationText(meaning)}</Text>
            </View>
          ))}
        </ScrollView>
        <PillButton
          text="我知道了"
          colors={gold}
          onPress={() => guard(onClose)}
          style={styles.button}
          textStyle={styles.buttonText}
        />
      </View>
    </TcModal>
  );
}

/**
 * The coloured label is 200 wide with a margin of 15 on either side, which makes 230, the width
 * given to the medal band, so the meanings start in one column. Change these numbers together.
 * `flex: 1` on the meaning makes a long text wrap in the rest of the row. The card's fixed height
 * of 1040, less 130 and 44 of padding, leaves 866 for headings, rules and button.
 */
const styles = StyleSheet.create({
  card: {
    width: scaleSizeW(660),
    height: scaleSizeW(1040),
    paddingTop: scaleSizeW(130),
    paddingBottom: scaleSizeW(44),
  },
  heading: { ...textStyles.title, marginVertical: scaleSizeW(12), textAlign: 'center', color: '#FFE3A8' },
  content: { gap: scaleSizeW(16), paddingHorizontal: scaleSizeW(46) },
  text: { ...textStyles.note, lineHeight: setSpText(38), color: '#EDE8FF' },
  example: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(16) },
  label: {
    width: scaleSizeW(200),
    height: scaleSizeW(44),
    marginHorizontal: scaleSizeW(15),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radii.round,
  },
  labelText: { fontSize: setSpText(22), fontWeight: 'bold', color: '#fff' },
  meaning: { flex: 1 },
  button: { width: scaleSizeW(360), marginTop: scaleSizeW(24), alignSelf: 'center' },
  buttonText: { color: '#7A3B00' },
});
