/*
 * Contents of two battle cards: the reward rules with a button to the rewards, and a summary of
 * the sect's cities. Both read the server's record passed as `data`, and the frame and background
 * come from the dialog around them.
 */
import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { citiesOf } from '../battle/cities';
import { writing } from '../parts/look';
import { Plate } from '../parts/Plate';
import { CardButton, type CardProps, cardStyles, Words } from './cardParts';

/**
 * Zero lines lifts the limit on the rules' text, so a long one scrolls instead of being cut. The
 * button uses `leaveFor`, so the dialog is gone before the rewards open.
 */
export function RewardCard({ data, leaveFor }: CardProps) {
  return (
    <View style={[cardStyles.body, styles.rules]}>
      <Plate source={require('@assets/img/xiuxian/rule_title.png')} size={[340, 68]}>
        <Words text="zuzo奖励规则" style={cardStyles.title} />
      </Plate>
      <ScrollView style={styles.scroll}>
        <Words text={data.desc} lines={0} style={cardStyles.text} />
      </ScrollView>
      <CardButton text="查看奖励" onPress={() => leaveFor('war_reward_enter')} />
    </View>
  );
}

export function CityCard({ data }: CardProps) {
  // A missing field becomes NaN, which isn't above 0, so it reads as not attacked.
  const isAttacked = Number(data.red_dot_battle) > 0;
  // Lead, coloured word and colour, in the order of `citiesOf`: held, defended, attacked. With
  // `red_dot_battle` at 1 the second line reads `当前被攻打城池：`, at 0 `当前被宣战城池：`.
  const sentences = [
    ['当前', '占领', '#00fbe8'],
    ['当前被', isAttacked ? '攻打' : '宣战', '#f75e04'],
    [isAttacked ? '当前' : '正在', isAttacked ? '正在占领' : '前往占领', '#fff159'],
  ];
  return (
    <View style={styles.cities}>
      {citiesOf(data).map(({ icon, count }, line) => {
        // The fallback leaves the words blank for a city line that has no sentence.
        const [start = '', word = '', color] = sentences[line] ?? [];
        return (
          <View key={line} style={styles.city}>
            <Text numberOfLines={1} style={[styles.white, styles.sentence]}>
              {tranlationText(start)}
              <Text style={{ color }}>{tranlationText(word)}</Text>
              {tranlationText('城池：')}
            </Text>
            <Image source={icon} style={sized(38)} />
            <Text style={styles.white}>{count}</Text>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  rules: { paddingVertical: scaleSizeW(28), gap: scaleSizeW(24) },
  scroll: { width: scaleSizeW(436) },
  cities: { width: scaleSizeW(356), gap: scaleSizeW(12) },
  city: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(6) },
  sentence: { flex: 1 },
  white: writing(24),
});
