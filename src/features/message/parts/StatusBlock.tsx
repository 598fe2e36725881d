import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { Constant } from '@/constants/constant';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { useHour } from '@/ui/hooks/useHour';
import { GradientView } from '@/ui/pictures/GradientView';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors } from '@/ui/theme/theme';
import { describeStatus, type FriendStatus } from '../shared/friendStatus';

/** Rooms for talking: nobody gets ready or plays there. */
export const talkRoomTypes: readonly string[] = [
  Constant.GAME_TYPE_GAME_HALL,
  Constant.GAME_TYPE_AUDIO,
  Constant.GAME_TYPE_PRIVACY,
  Constant.VOICE_TYPE_FM,
];

export function useFriendStatus(status: string | null, silentTypes: readonly string[]): FriendStatus {
  useHour();
  const miniGame = useAppSelector((state) => state.myFight.miniGame);
  const themeChildTypes = useAppSelector((state) => state.voiceRoomReducer.get('themeChildTypes'));
  return describeStatus(status, { miniGame, themeChildTypes, silentTypes });
}

interface StatusBlockProps {
  status: FriendStatus;
  /** Draws the label of a Voravu room in gold. */
  gilds?: boolean;
  /** Without it a tap is the row's. */
  onPress?: () => void;
}

const gold = ['#faebaf', '#e0bc79'];

/** The right end of a friend's row: where the friend is, and what they do there. */
export function StatusBlock({ status, gilds, onPress }: StatusBlockProps) {
  const { gameName, icon, text, shownRoomId } = status;
  const isGold = gilds && status.gameType === Constant.ROOM_TYPE_VORAVU;
  const Block = onPress ? Pressable : View;
  return (
    <Block testID="friend-status" onPress={onPress} style={styles.block}>
      <View style={styles.lines}>
        {gameName ? (
          <GradientView
            colorsArray={isGold ? gold : [status.gameBgColor]}
            gradientDirection="column"
            style={[styles.label, isGold && styles.goldLabel]}
          >
            {icon ? <Image source={icon} style={styles.icon} /> : null}
            <Text numberOfLines={1} style={[styles.name, { color: status.textColor }]}>
              {gameName}
            </Text>
          </GradientView>
        ) : null}
        {shownRoomId || text ? (
          <Text numberOfLines={1} style={styles.text}>
            {[shownRoomId, text].filter(Boolean).join(' ')}
          </Text>
        ) : null}
      </View>
      <Text style={styles.arrow}>{status.canFollow ? iconGlyphs.arrow : ''}</Text>
    </Block>
  );
}

const styles = StyleSheet.create({
  block: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
  lines: { alignItems: 'flex-end', gap: 2 },
  label: {
    width: scaleSizeW(176),
    height: scaleSizeW(42),
    paddingHorizontal: scaleSizeW(8),
    borderRadius: scaleSizeW(8),
    flexDirection: 'row',
    alignItems: 'center',
  },
  goldLabel: { borderWidth: scaleSizeW(1), borderColor: '#b36911', borderRadius: scaleSizeW(10) },
  icon: { width: scaleSizeW(28), height: scaleSizeW(28) },
  name: { flex: 1, fontSize: setSpText(20), textAlign: 'center' },
  text: { fontSize: setSpText(22), color: colors.quiet },
  arrow: {
    width: scaleSizeW(30),
    fontFamily: 'iconfont',
    fontSize: setSpText(24),
    textAlign: 'right',
    color: colors.quiet,
  },
});
