/*
 * Draws the sections of the rules page: headings, rule cards, award plates and the leaderboard
 * notes with their table of levels. The sections take the same optional config and shrink without
 * it: the plates stay but lose icon and reward, and the table comes out empty. Fixed wording and
 * the filling in of hours and scores come from the rule texts, and each text is translated at the
 * point where it is drawn.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { FastImage } from '@/ui/pictures/FastImage';
import { centred, radii } from '@/ui/theme/theme';
import { bold, inRow, round, spread, typed } from '../../parts/looks';
import { Plate } from '../../parts/pictures';
import type { ChampionshipConfig, Reward } from '../../state/higGameState';
import { CurrencyIcon, poolColors } from '../poolLooks';
import { leaderboardNotes, levelText, rules, withDailyHours } from './ruleTexts';

/**
 * An undefined config is valid input, so a section must draw its fixed parts without it.
 */
interface SectionProps {
  config: ChampionshipConfig | undefined;
}

/**
 * The position is the key into `reward_map`: 0 is 3~4名 and 2 the champion. Reordering the plates
 * would put rewards under the wrong label.
 */
const places = [
  { label: '3~4名', color: '#2936A5', picture: require('@assets/img/fun_games/pool/award_third.png') },
  { label: '亚军', color: '#4B0876', picture: require('@assets/img/fun_games/pool/award_second.png') },
  { label: '冠军', color: '#8E5400', picture: require('@assets/img/fun_games/pool/award_first.png') },
];

/**
 * A missing or empty address gives null, not a source with an empty `uri`.
 */
const remote = (uri?: string) => (uri ? { uri } : null);

export function SectionTitle({ text }: { text: string }) {
  return (
    <Plate picture={require('@assets/img/fun_games/pool/section.png')} style={styles.section}>
      <Text style={styles.sectionText}>{tranlationText(text)}</Text>
    </Plate>
  );
}

/**
 * The cards read as one sheet: the first gets the large top corners, the last the large bottom
 * ones, and those between keep the small radius. Titles serve as keys and must stay unique. The
 * hours go in before translation, so the translator receives the finished sentence and not the
 * pattern; messages without the placeholder pass through unchanged.
 */
export function RuleCards({ config }: SectionProps) {
  return rules.map(({ title, message }, index) => (
    <View
      key={title}
      style={[
        styles.panel,
        styles.rule,
        index === 0 && styles.top,
        index === rules.length - 1 && styles.bottom,
      ]}
    >
      {index > 0 ? (
        <Image source={require('@assets/img/fun_games/pool/connector.png')} style={styles.connector} />
      ) : null}
      <Text style={styles.ruleTitle}>{tranlationText(title)}</Text>
      <View style={styles.underline} />
      <Text style={styles.text}>{tranlationText(withDailyHours(message, config))}</Text>
    </View>
  ));
}

/**
 * The three plates are drawn whatever the config holds, so the row keeps its shape while rewards
 * are missing.
 */
export function Awards({ config }: SectionProps) {
  return (
    <View style={styles.awards}>
      {places.map(({ label, color, picture }, index) => {
        // Only the first reward of a place is shown. A missing config, place or list ends in
        // undefined, which leaves out the icon's source, its loading state and the name.
        const reward = config?.reward_map?.[index]?.[0];
        return (
          <Plate key={label} picture={picture} style={styles.award}>
            <Text style={bold(32, color)}>{tranlationText(label)}</Text>
            <FastImage
              source={remote(reward?.url)}
              showLoading={Boolean(reward?.url)}
              resizeMode="contain"
              style={styles.rewardIcon}
            />
            {reward ? <RewardName reward={reward} color={color} /> : null}
          </Plate>
        );
      })}
    </View>
  );
}

/**
 * A name wins over the amount. Without one, only type 'dim' is drawn, as its count beside the
 * currency icon: `{ type: 'dim', count: 50 }` reads 50 and the icon. Other unnamed rewards leave
 * just the picture on the plate.
 */
function RewardName({ reward: { name, type, count }, color }: { reward: Reward; color: string }) {
  if (name)
    return (
      <Text numberOfLines={1} style={bold(24, color)}>
        {tranlationText(name)}
      </Text>
    );
  if (type !== 'dim') return null;
  return (
    <View style={styles.diamonds}>
      <Text style={bold(24, color)}>{count}</Text>
      <CurrencyIcon type={type} />
    </View>
  );
}

export function Leaderboard({ config }: SectionProps) {
  // Empty entries go before anything is indexed, because `levelText` takes the end of a range from
  // the following entry. Of [a, null, b], a then runs up to b, and b takes the second name. A
  // `rank_map` that is no array counts as no levels.
  const levels = Array.isArray(config?.rank_map) ? config.rank_map.filter(Boolean) : [];
  // This panel stands alone, so it takes the rounded corners of both the first and the last card.
  return (
    <View style={[styles.panel, styles.top, styles.bottom]}>
      {leaderboardNotes.map((note) => (
        <View key={note} style={styles.note}>
          <View style={styles.dot} />
          <Text style={styles.text}>{tranlationText(note)}</Text>
        </View>
      ))}
      <View style={styles.levels}>
        {levels.map(({ url }, index) => (
          <View key={index} style={styles.level}>
            <FastImage
              source={remote(url)}
              showLoading={Boolean(url)}
              resizeMode="contain"
              style={styles.badge}
            />
            <Text style={styles.levelText}>{tranlationText(levelText(levels, index))}</Text>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The connector starts 34 above its card and is 52 high: it covers the 16 of margin between two
 * cards and reaches 18 into each. Three levels of 33.3% make 99.9%, so a row holds three before it
 * wraps. `top` and `bottom` must follow `panel` in a style list, as they override its small
 * radius.
 */
const styles = StyleSheet.create({
  section: {
    ...sized(460, 72),
    ...centred,
    alignSelf: 'center',
    marginTop: scaleSizeW(36),
    marginBottom: scaleSizeW(28),
  },
  sectionText: bold(34, poolColors.gold),
  panel: {
    marginHorizontal: scaleSizeW(30),
    padding: scaleSizeW(30),
    borderRadius: radii.small,
    backgroundColor: '#3A34A6',
  },
  rule: { marginBottom: scaleSizeW(16) },
  top: { borderTopLeftRadius: radii.sheet, borderTopRightRadius: radii.sheet },
  bottom: {
    minHeight: scaleSizeW(230),
    borderBottomLeftRadius: radii.sheet,
    borderBottomRightRadius: radii.sheet,
  },
  connector: { ...sized(620, 52), position: 'absolute', top: -scaleSizeW(34), alignSelf: 'center' },
  ruleTitle: bold(30, poolColors.gold),
  underline: {
    ...sized(44, 6),
    marginTop: scaleSizeW(4),
    marginBottom: scaleSizeW(14),
    borderRadius: radii.round,
    backgroundColor: poolColors.gold,
  },
  text: { ...typed(26), flexShrink: 1, lineHeight: scaleSizeW(42) },
  awards: { ...spread, marginHorizontal: scaleSizeW(30) },
  award: { ...sized(218, 290), alignItems: 'center', padding: scaleSizeW(20) },
  rewardIcon: { ...sized(124), marginVertical: scaleSizeW(20) },
  diamonds: { ...inRow, gap: scaleSizeW(4) },
  note: { flexDirection: 'row', marginBottom: scaleSizeW(10), gap: scaleSizeW(14) },
  dot: { ...round(10), marginTop: scaleSizeW(16), backgroundColor: poolColors.gold },
  levels: { flexDirection: 'row', flexWrap: 'wrap' },
  level: { width: '33.3%', alignItems: 'center', marginTop: scaleSizeW(20) },
  badge: sized(120),
  levelText: {
    ...typed(22, poolColors.pale),
    width: scaleSizeW(120),
    marginTop: scaleSizeW(8),
    textAlign: 'center',
  },
});
