import { Image, StyleSheet, Text, View } from 'react-native';
import { Constant } from '@/constants/constant';
import { settings } from '@/constants/settings';
import { tranlationText } from '@/core/language/tranlation';
import { isIOS } from '@/core/platform/system';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { ReactGifImageView } from '@/ui/hostViews/ReactGifImageView';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { radii } from '@/ui/theme/theme';
import type { AudioRoomFields } from '../state/AudioRoom';
import { RoomCover, RoomFigure, RoomTrophy, RoomTypeTag } from './coverParts';
import { MiniGameIcon } from './PetIconView';
import { RoomFloatButtonView } from './RoomFloatButtonView';
import {
  getRoomCover,
  getRoomTypeLabel,
  type RoomTabConfig,
  showsMiniGame,
  type ThemeSource,
} from './roomLooks';
import { useRoomTypeNames } from './useRoomLookups';

interface AudioRoomCoverProps {
  room: Partial<AudioRoomFields>;
  theme: ThemeSource;
  tab?: RoomTabConfig;
}

/** The left part of a voice room's card. */
export function AudioRoomCover(props: AudioRoomCoverProps) {
  const { room, theme } = props;
  useRoomTypeNames();
  return (
    <RoomCover source={getRoomCover(room, theme)} size={240} style={styles.cover}>
      <View style={styles.foot}>
        <RoomFigure glyph={iconGlyphs.roomNumber} value={room.room_id} />
        <View style={styles.line}>
          <RoomFigure glyph={iconGlyphs.people} value={room.userCount} />
          <Text numberOfLines={1} style={styles.owner}>
            {room.name}
          </Text>
        </View>
      </View>
      <RoomTrophy level={room.room_level} style={styles.trophy} />
      <CornerMark {...props} />
      <RoomFloatButtonView
        roomId={room.room_id}
        setTop={room.set_top}
        needPassword={room.needPassword}
        activeInfo={room.active_info}
      />
    </RoomCover>
  );
}

/** The room's banner, else the sign of its mini-game, else the name of its type. */
function CornerMark({ room, theme, tab }: AudioRoomCoverProps) {
  if (room.v_text) return <Banner text={room.v_text} />;
  if (!showsMiniGame(room.higStatus)) {
    return <RoomTypeTag label={getRoomTypeLabel(room, tab, theme)} style={styles.tag} />;
  }
  if (room.child_type !== Constant.VOICE_TYPE_INTERACTIVE) {
    return <MiniGameIcon game={room.higStatus} style={styles.corner} />;
  }
  return (
    <CachedImage
      accessibilityLabel="LIVE"
      source={{ uri: `${settings.imageHost}/roomgame/live_40fps.webp` }}
      resizeMode="contain"
      style={[styles.corner, styles.live]}
    />
  );
}

const bannerPicture = require('@assets/img/voiceRoom/v_text_default.png');

function Banner({ text }: { text: string }) {
  const picture = isIOS()
    ? { loadUrl: Image.resolveAssetSource(bannerPicture)?.uri }
    : { loadAssets: 'assets_img_voiceroom_v_text_default' };
  return (
    <View style={[styles.corner, styles.banner]}>
      <CachedImage source={require('@assets/img/voiceRoom/v_text_shadow.png')} style={styles.bannerShadow} />
      <ReactGifImageView {...picture} source={bannerPicture} style={StyleSheet.absoluteFill} />
      <Text numberOfLines={1} style={styles.bannerText}>
        {tranlationText(text)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: { borderTopLeftRadius: radii.card, borderBottomLeftRadius: radii.card },
  foot: { paddingHorizontal: scaleSizeW(14), paddingBottom: scaleSizeW(10) },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  owner: { maxWidth: scaleSizeW(120), fontSize: setSpText(20), lineHeight: setSpText(30), color: '#fff' },
  trophy: { position: 'absolute', left: scaleSizeW(4), top: scaleSizeW(66), width: 35, height: 31.29 },
  tag: { maxWidth: scaleSizeW(186) },
  corner: { position: 'absolute', top: scaleSizeW(8), left: scaleSizeW(8) },
  live: { width: scaleSizeW(100), height: scaleSizeW(40) },
  banner: { width: scaleSizeW(146), height: scaleSizeW(40), justifyContent: 'center' },
  bannerShadow: { position: 'absolute', inset: -scaleSizeW(8) },
  bannerText: {
    marginHorizontal: scaleSizeW(10),
    fontSize: setSpText(20),
    fontWeight: '600',
    textAlign: 'center',
    color: '#fff',
  },
});
