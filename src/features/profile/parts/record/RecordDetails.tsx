import { Image, type ImageSourcePropType, Pressable, StyleSheet, Text, View } from 'react-native';
import { apiPaths } from '@/constants/apiPaths';
import { simpleApi } from '@/core/api/simpleApi';
import { openWebView, sendMessage } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { userLevelSource } from '@/core/utils/userLevel';
import type { ProfileUser } from '@/socialData/serverUser';
import { colors } from '@/ui/theme/theme';
import { Arrow } from '../Glyph';
import { lookOf } from '../look';
import { atRowEnd } from '../MeHeading';
import type { RecordSummary } from './records';

interface DetailsProps {
  summary: RecordSummary;
  rank: ProfileUser['active'];
  isMySelf: boolean;
}

const openRecordDetails = () => sendMessage({ action: 'standings', type: 'RN_Native' });
const openRankInstruction = () => openWebView(simpleApi.getHost() + apiPaths.RANK_INSTRUCTION);

function describeRank(rank: ProfileUser['active']) {
  let icon: ImageSourcePropType | undefined;
  userLevelSource(rank?.type, (found) => {
    icon = found;
  });
  return {
    icon,
    title: `${rank?.title ?? ''}${rank?.star || 1}${tranlationText('星')}`,
    power: `${tranlationText('战力:')}${rank?.experience ?? 0}`,
  };
}

/** The unfolded record on the Me tab. */
export function RecordLines({ summary, rank, isMySelf }: DetailsProps) {
  const { icon, title, power } = describeRank(rank);
  return (
    <View style={styles.lines}>
      <Pressable accessibilityRole="button" onPress={openRankInstruction} style={styles.row}>
        {icon ? <Image source={icon} style={styles.lineIcon} /> : <View style={styles.noIcon} />}
        <Text style={styles.lineTitle}>{title}</Text>
        <Text style={styles.small}>{power}</Text>
        <Arrow style={atRowEnd} />
      </Pressable>
      <Pressable disabled={!isMySelf} onPress={openRecordDetails} style={styles.block}>
        <View style={styles.row}>
          {(['total', 'win', 'lose'] as const).map((kind) => (
            <View key={kind} style={styles.third}>
              <Games kind={kind} count={summary[kind]} color={colors.text} />
            </View>
          ))}
          {isMySelf ? <Arrow /> : <View style={styles.noArrow} />}
        </View>
        <View style={styles.bars}>
          <RateBar label="胜率" rate={summary.odds} color="#ffac03" />
          <RateBar label="逃跑率" rate={summary.escapeRate} color="#9b92ff" />
        </View>
      </Pressable>
    </View>
  );
}

/** The unfolded record on a profile. */
export function RecordCards({ summary, rank, isMySelf, mode }: DetailsProps & { mode: string }) {
  const { icon, title, power } = describeRank(rank);
  const { card, text, note, isDark } = lookOf(mode);
  const cardStyle = [styles.card, { backgroundColor: card }];
  return (
    <View style={styles.cards}>
      <Pressable accessibilityRole="button" onPress={openRankInstruction} style={cardStyle}>
        {icon ? <Image source={icon} style={styles.cardIcon} /> : null}
        <View style={styles.cardLines}>
          <Text numberOfLines={1} style={[styles.cardTitle, { color: text }]}>
            {title}
          </Text>
          <Text style={[styles.small, { color: note }]}>{power}</Text>
        </View>
        <Arrow />
      </Pressable>
      <Pressable disabled={!isMySelf} onPress={openRecordDetails} style={cardStyle}>
        <View style={styles.cardLines}>
          <Games kind="total" count={summary.total} color={isDark ? '#FFFFFF' : '#808080'} />
          <View style={styles.row}>
            <Games kind="win" count={summary.win} color={isDark ? '#FFE760' : '#808080'} />
            <Games kind="lose" count={summary.lose} color={isDark ? '#9C75FF' : '#808080'} />
          </View>
        </View>
        {isMySelf ? <Arrow /> : null}
      </Pressable>
    </View>
  );
}

const outcomes = { win: { sign: '胜', fill: '#FFAC03' }, lose: { sign: '败', fill: '#845FE4' } };

function Games({ kind, count, color }: { kind: 'total' | 'win' | 'lose'; count: number; color: string }) {
  return (
    <View style={styles.games}>
      {kind === 'total' ? (
        <Image source={require('@assets/img/profile/games_total.png')} style={styles.sign} />
      ) : (
        <View style={[styles.sign, styles.disc, { backgroundColor: outcomes[kind].fill }]}>
          <Text style={styles.signText}>{tranlationText(outcomes[kind].sign)}</Text>
        </View>
      )}
      <Text style={[styles.small, { color }]}>{`${count}${tranlationText('局')}`}</Text>
    </View>
  );
}

function RateBar({ label, rate, color }: { label: string; rate: number; color: string }) {
  return (
    <View>
      <Text style={styles.small}>{`${tranlationText(label)} ${rate}%`}</Text>
      <View style={styles.track}>
        <View style={[styles.filled, { width: `${rate}%`, backgroundColor: color }]} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(12) },
  small: { fontSize: setSpText(22), color: colors.secondary },

  lines: { paddingHorizontal: scaleSizeW(30) },
  lineIcon: { width: 40, height: 40 },
  noIcon: { width: 35, height: 35 },
  lineTitle: { fontSize: setSpText(28), fontWeight: '600', color: colors.strong },
  block: { paddingVertical: scaleSizeW(20), gap: scaleSizeW(18) },
  third: { flex: 1 },
  noArrow: { width: 5 },
  bars: { flexDirection: 'row', justifyContent: 'space-between' },
  track: {
    width: scaleSizeW(300),
    height: 12,
    marginTop: scaleSizeW(8),
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: '#D8D8D8',
  },
  filled: { height: 12, borderRadius: 8 },

  cards: { marginTop: scaleSizeW(20), flexDirection: 'row', justifyContent: 'center', gap: scaleSizeW(20) },
  card: {
    width: scaleSizeW(335),
    height: scaleSizeW(128),
    paddingHorizontal: scaleSizeW(20),
    borderRadius: scaleSizeW(20),
    flexDirection: 'row',
    alignItems: 'center',
  },
  cardIcon: { width: scaleSizeW(46), height: scaleSizeW(46), marginRight: scaleSizeW(16) },
  cardLines: { flex: 1, gap: scaleSizeW(8) },
  cardTitle: { fontSize: setSpText(26), fontWeight: '600' },

  games: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(8) },
  sign: { width: scaleSizeW(34), height: scaleSizeW(34) },
  disc: { borderRadius: scaleSizeW(17), alignItems: 'center', justifyContent: 'center' },
  signText: { fontSize: setSpText(20), color: '#FFFFFF' },
});
