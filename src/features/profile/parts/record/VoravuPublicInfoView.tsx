/*
 * Shows a user's Voravu record as a heading over a card with the level badge, the achievement
 * count, the games played and the win rate. The figures are worked out from the record while
 * rendering, and no state is kept here. Both pressable areas hand the record on to the host
 * unchanged; they differ only in the action they name.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { rowAndWords } from '@/ui/controls/rowAndWords';
import { HeaderTitle } from '@/ui/page/HeaderTitle';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { lookOf } from '../look';
import { shareOf } from './records';

/**
 * Each level of the record is optional, so readers need a fallback for a missing branch as well as
 * for a missing number.
 */
export interface VoravuPublicInfo {
  exp_info?: { selfLvInfo?: { image?: string }; selfAchievementCount?: number; allAchievementCount?: number };
  user_info?: { info?: { winCount?: number; gameCount?: number } };
}

interface VoravuPublicInfoViewProps {
  voravuPublicInfo?: VoravuPublicInfo | null;
  mode: string;
  isMySelf: boolean;
}

export function VoravuPublicInfoView({
  voravuPublicInfo: params,
  mode,
  isMySelf,
}: VoravuPublicInfoViewProps) {
  // Without a record even the heading is left out, so a caller can pass on whatever it has.
  if (!params) return null;
  const { exp_info: experience, user_info } = params;
  const games = user_info?.info?.gameCount ?? 0;
  // `shareOf` gives 0 when there are no games, which avoids a division by zero. With 2 wins in 3
  // games it rounds 66.67 to 67.
  const rate = shareOf(user_info?.info?.winCount ?? 0, games);
  const achievements = `${experience?.selfAchievementCount ?? 0}/${experience?.allAchievementCount ?? 0}`;
  // Without a picture the pressable still takes up the badge's size, because both use the same
  // style. The lines beside it therefore stay in place and the level can still be opened.
  const badge = experience?.selfLvInfo?.image;
  const { card, isDark } = lookOf(mode);
  const textStyle = [styles.text, { color: isDark ? '#F0CE7F' : '#8A66FF' }];
  const { row, words } = rowAndWords(true);
  // The badge's pressable lies inside the outer one. React Native gives a touch to the innermost
  // handler, so a tap on the badge opens the level and not the achievements as well.
  return (
    <Pressable {...row} onPress={() => sendMessage({ action: 'ACTION_OPEN_VORAVU_ACHIEVEMENT', params })}>
      <HeaderTitle title="Voravu战绩" mode={mode} />
      <View style={[styles.card, { backgroundColor: card }]}>
        <Pressable
          accessibilityRole="imagebutton"
          accessibilityLabel={tranlationText('Voravu等级')}
          onPress={() => sendMessage({ action: 'ACTION_OPEN_VORAVU_LV', params })}
          style={styles.badge}
        >
          {badge ? <CachedImage source={{ uri: badge }} resizeMode="contain" style={styles.badge} /> : null}
        </Pressable>
        <View {...words} style={styles.lines}>
          <Text style={textStyle}>{tranlationText(`${isMySelf ? '我' : 'TA'}的成就(${achievements})>`)}</Text>
          <Text style={textStyle}>
            {tranlationText(`参与对局:${games}     `)}
            <Text style={styles.rate}>{tranlationText(`${rate}%胜率`)}</Text>
          </Text>
        </View>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    width: scaleSizeW(690),
    height: scaleSizeW(180),
    paddingHorizontal: scaleSizeW(36),
    borderRadius: scaleSizeW(20),
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
  },
  badge: { width: scaleSizeW(184), height: scaleSizeW(75.5) },
  lines: { flex: 1, marginLeft: scaleSizeW(40), gap: scaleSizeW(14) },
  text: { fontSize: setSpText(26), fontWeight: '500' },
  rate: { color: '#E0572E' },
});
