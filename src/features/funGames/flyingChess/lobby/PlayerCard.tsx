/*
 * Draws the user's avatar and name beside the rank, wins and win ratio kept in the store. What a
 * press on the avatar does is left to the caller.
 */
import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { colors, radii, shadows } from '@/ui/theme/theme';
import { bold, inRow, typed } from '../../parts/looks';
import { OwnAvatar, OwnName } from '../../parts/OwnPlayer';

/** The user, with this week's figures. */
export function PlayerCard({ onPressAvatar }: { onPressAvatar: () => void }) {
  // May be undefined, as before the lobby's request is answered; the card then keeps its shape
  // with 暂未上榜 and zeros.
  const figures = useAppSelector(({ userInfoReducer }) => userInfoReducer.flyingChess);
  // The rank falls back with `||`, so 0 or an empty text also reads 暂未上榜. Wins and ratio use `??`,
  // which keeps a real 0 and replaces only null or undefined. The ratio is printed as it comes, so
  // it must already be a percentage: 50 reads 50%, 0.5 would read 0.5%.
  return (
    <View style={styles.card}>
      <OwnAvatar size={104} onPress={onPressAvatar} />
      <View style={styles.lines}>
        <OwnName size={24} width={160} plainColor="000000" />
        <Text numberOfLines={1} style={styles.line}>
          {tranlationText(`本周排名     ${figures?.rank || '暂未上榜'}`)}
        </Text>
        <Text numberOfLines={1} style={styles.line}>
          {tranlationText(`本周胜场     ${figures?.win_count_week ?? 0}`)}
        </Text>
      </View>
      <View style={styles.ratio}>
        <Text style={styles.line}>{tranlationText('胜率')}</Text>
        <Text style={styles.percent}>{`${figures?.win_ratio ?? 0}%`}</Text>
      </View>
    </View>
  );
}

/**
 * The middle column takes the width that the avatar and the ratio leave over.
 */
const styles = StyleSheet.create({
  card: {
    ...sized(540, 164),
    ...inRow,
    ...shadows.floating,
    paddingLeft: scaleSizeW(8),
    borderRadius: radii.sheet,
    backgroundColor: colors.card,
  },
  lines: { flex: 1, alignItems: 'flex-start', gap: scaleSizeW(4) },
  line: typed(22, colors.secondary),
  ratio: { minWidth: scaleSizeW(140), alignItems: 'center', borderLeftWidth: 1, borderColor: colors.line },
  percent: bold(36, '#FF8A2B'),
});
