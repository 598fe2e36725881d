/*
 * Draws the card of one past match, from the top down: its date, its players by rank, the step
 * from the old tier to the new one, and the energy and shields gained. `RocketHistoryItem` hands
 * slices of the record to small components that keep no state: `Tier` draws either end of the step
 * and `Change` what lies between. What a tier or a change amounts to is worked out by
 * `getMatchInfo` and `starChange`, so mostly layout is left here. A record without an event or
 * without one of its tiers still gets a full card, with zeros or an empty column in the gaps.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { formatDate } from '@/core/utils/dateUtils';
import { scaleSizeW, sized } from '@/core/utils/screen';
import type { RocketMatchMode, RocketTier } from '@/features/zuvovere/state/RocketMatchMode';
import { FastImage } from '@/ui/pictures/FastImage';
import { centred, radii } from '@/ui/theme/theme';
import { bold, inRow, typed } from '../parts/looks';
import { Plate } from '../parts/pictures';
import { MatchPlayers, YELLOW } from './MatchPlayers';
import { getMatchInfo, playersByRank, type RocketPlayer, starChange } from './matchLooks';

interface RocketHistoryItemProps {
  data: RocketMatchMode;
  /** The signed-in user's. */
  uid: string | number | undefined;
  /**
   * Handed on to `MatchPlayers` as it is; the card itself doesn't react to taps.
   */
  onPressUser: (player: RocketPlayer) => void;
}

/**
 * Index 0 holds level 1, so `Tier` looks up `level - 1`. The element type admits undefined because
 * a level may have no picture: level 0 asks for index -1 and level 6 for index 5, and both find
 * nothing.
 */
const subLevels: (number | undefined)[] = [
  require('@assets/img/fun_games/rocket/level1.png'),
  require('@assets/img/fun_games/rocket/level2.png'),
  require('@assets/img/fun_games/rocket/level3.png'),
  require('@assets/img/fun_games/rocket/level4.png'),
  require('@assets/img/fun_games/rocket/level5.png'),
];

export function RocketHistoryItem({ data, uid, onPressUser }: RocketHistoryItemProps) {
  // A null or absent event leaves both undefined, and the texts below then fall back to 0.
  const { energy, shieldAdd } = data.event ?? {};
  return (
    <View style={styles.card}>
      <Text
        style={styles.title}
      >{`${tranlationText('排位赛')} ${formatDate(data.createTime, 'yyyy-MM-dd hh:mm')}`}</Text>
      <MatchPlayers players={playersByRank(data)} uid={uid} onPressUser={onPressUser} />
      <Divider label="段位" />
      <View style={styles.columns}>
        <Tier info={data.oldMatchInfo} />
        <Change event={data.event} />
        <Tier info={data.newMatchInfo} />
      </View>
      <Divider label="能量&盾牌" />
      <View style={styles.columns}>
        <View style={styles.column}>
          <Text style={styles.gain}>{tranlationText(`星辉能量+${energy?.add ?? 0}`)}</Text>
          <Text style={styles.text}>
            {tranlationText('（剩余：')}
            <Text style={styles.yellow}>{energy?.new ?? 0}</Text>）
          </Text>
        </View>
        <View style={styles.column}>
          <Text style={styles.gain}>{tranlationText(`星辉护盾+${shieldAdd?.count ?? 0}`)}</Text>
        </View>
      </View>
    </View>
  );
}

function Divider({ label }: { label: string }) {
  // One picture serves both sides; the right one is flipped by `scaleX: -1`.
  const line = require('@assets/img/fun_games/rocket/line.png');
  return (
    <View style={styles.divider}>
      <Image source={line} style={styles.line} />
      <Text style={styles.label}>{tranlationText(label)}</Text>
      <Image source={line} style={[styles.line, styles.mirrored]} />
    </View>
  );
}

function Tier({ info }: { info: RocketTier | null }) {
  // An empty column rather than null: the three columns share the width through `flex: 1`, so
  // without it the other two would widen and `Change` would leave the middle.
  if (!info) return <View style={styles.column} />;
  const { level, text, badge } = getMatchInfo(info);
  // Level 3 finds the third picture. A tier without sub-levels comes with level 0, finds
  // undefined, and shows the badge alone.
  const subLevel = subLevels[level - 1];
  return (
    <View style={styles.column}>
      <FastImage source={{ uri: badge }} showErrorImage={false} resizeMode="contain" style={styles.badge} />
      {subLevel ? <Image source={subLevel} style={styles.subLevel} /> : null}
      <Text style={styles.text}>{tranlationText(text)}</Text>
    </View>
  );
}

function Change({ event }: { event: RocketMatchMode['event'] | null }) {
  // Called even for a null event, which gives a minus and one star. An event with `star` `{ flag:
  // 'add', count: 2 }` and no spent shield reads: plus, two stars, arrow. The streak plate depends
  // on `continueWin` alone, so a count of 0 hides it whatever the stars say.
  const { sign, stars, hasShield } = starChange(event);
  return (
    <View style={[styles.column, styles.change]}>
      <View style={inRow}>
        <Text style={styles.sign}>{sign}</Text>
        {hasShield ? (
          <Image source={require('@assets/img/fun_games/rocket/shield.png')} style={styles.icon} />
        ) : null}
        {Array.from({ length: stars }, (_, index) => (
          <Image key={index} source={require('@assets/img/fun_games/rocket/star.png')} style={styles.icon} />
        ))}
        <Image source={require('@assets/img/fun_games/rocket/arrow.png')} style={styles.icon} />
      </View>
      {event?.continueWin?.count ? (
        <Plate picture={require('@assets/img/fun_games/rocket/streak.png')} style={styles.streak}>
          <Text style={styles.streakText}>{tranlationText('连胜')}</Text>
        </Plate>
      ) : null}
    </View>
  );
}

/**
 * `subLevel` lies over the lower edge of the badge (top 96, badge height 121) and outside the
 * flow, so the text below stays put whether or not there is one. The bottom padding of `change`
 * lifts its centred content above the middle of the column, towards the height of the badges.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: scaleSizeW(24),
    marginBottom: scaleSizeW(24),
    paddingVertical: scaleSizeW(24),
    borderWidth: 1,
    borderColor: '#6F8BFF',
    borderRadius: radii.card,
    backgroundColor: 'rgba(32, 30, 112, 0.82)',
  },
  title: { ...bold(26, '#BFE4FF'), marginBottom: scaleSizeW(12), textAlign: 'center' },
  divider: { ...inRow, ...centred, marginVertical: scaleSizeW(16), gap: scaleSizeW(16) },
  line: sized(200, 14),
  mirrored: { transform: [{ scaleX: -1 }] },
  label: bold(24, '#8FDBFF'),
  columns: { flexDirection: 'row', paddingHorizontal: scaleSizeW(20) },
  column: { flex: 1, alignItems: 'center' },
  badge: { ...sized(176, 121), marginBottom: scaleSizeW(12) },
  subLevel: { ...sized(56, 32), position: 'absolute', top: scaleSizeW(96) },
  text: { ...typed(24), textAlign: 'center' },
  gain: bold(26),
  yellow: { color: YELLOW },
  change: { justifyContent: 'center', paddingBottom: scaleSizeW(50) },
  sign: { ...bold(40, YELLOW), marginRight: scaleSizeW(4) },
  icon: sized(44),
  streak: { ...sized(120, 44), ...centred, marginTop: scaleSizeW(8), paddingLeft: scaleSizeW(30) },
  streakText: bold(22),
});
