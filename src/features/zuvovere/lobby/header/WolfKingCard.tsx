/*
 * Holds the tournament's card and the rule for showing it. `LobbyHeader` asks `showsWolfKing` and
 * mounts the card when it is true. The card is one large button: the plate that reads like a
 * button has no handler of its own, so a tap anywhere on the card calls `onPress`.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { settings } from '@/constants/settings';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { isSwitchedOn } from '@/core/store/state/appConfig';
import type { RootState } from '@/core/store/types';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { GradientView } from '@/ui/pictures/GradientView';
import { radii } from '@/ui/theme/theme';
import { night } from '../../parts/NightScreen';
import { Plate } from '../../parts/Plate';
import { ServerPicture } from '../../parts/ServerPicture';

/**
 * Administrators see the card even while the switch is off. The result is a plain boolean, so a
 * component selecting it re-renders when the answer flips and not on other store changes.
 */
export const showsWolfKing = (state: RootState): boolean =>
  state.configReducer.administrator || isSwitchedOn(state, 'open_wolf_king');

/**
 * The gradient for the fallback that `ServerPicture` gets along with the CDN address, so the gold
 * title still has a dark ground.
 */
const ground = ['#8A1F4A', '#2E1040'];

export function WolfKingCard({ onPress }: { onPress: () => void }) {
  const timeText = useAppSelector((state) => state.checkRegisterReducer.data?.wolf_king_time_text);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      onPress={() => onPress()}
      style={styles.card}
    >
      <ServerPicture
        uri={`${settings.cdnHost}/wolf/create/wolf_king_item_bg.png`}
        fallback={<GradientView colorsArray={ground} style={styles.ground} />}
        style={StyleSheet.absoluteFill}
      />
      <Text style={styles.title}>{tranlationText('狼王争霸赛')}</Text>
      <Text numberOfLines={1} style={styles.time}>
        {tranlationText(timeText)}
      </Text>
      <Plate source={require('@assets/img/zuvovere/wolf_king_item_bt.png')} style={styles.button}>
        <Text style={styles.buttonText}>{tranlationText('开始匹配')}</Text>
      </Plate>
    </TouchableOpacity>
  );
}

/**
 * The height is fixed, so the schedule text is held to one line. Side padding leaves it 710 - 2 *
 * 44 = 622 units.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: scaleSizeW(710),
    height: scaleSizeW(230),
    marginTop: scaleSizeW(20),
    marginBottom: scaleSizeW(22),
    paddingHorizontal: scaleSizeW(44),
    justifyContent: 'center',
  },
  ground: { flex: 1, borderRadius: radii.card },
  title: { fontSize: setSpText(48), lineHeight: setSpText(64), fontWeight: '800', color: night.gold },
  time: { marginBottom: scaleSizeW(14), fontSize: setSpText(24), color: '#FFE3DC' },
  button: { width: scaleSizeW(200), height: scaleSizeW(64), alignItems: 'center', justifyContent: 'center' },
  buttonText: { fontSize: setSpText(28), fontWeight: '700', color: '#4A2600' },
});
