import { type Ref, useImperativeHandle, useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { settings } from '@/constants/settings';
import { rnEnterNativeRoom } from '@/core/host/rnToNativeUtils';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { type PlayHandle, playAction } from '@/ui/hostViews/usePlayStatus';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { TcImage } from '@/ui/pictures/TcImage';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { radii } from '@/ui/theme/theme';
import { night } from '../../parts/NightScreen';
import { Plate } from '../../parts/Plate';
import type { GameRoom, RoomUserInfo } from '../../state/roomPages';
import { PeopleItem } from './PeopleItem';
import { InfoPill, LevelBadge, TypeBadge } from './roomBadges';

interface HouseItemProps {
  ref?: Ref<{ viewableChange(visible: boolean): void }>;
  roomData: GameRoom;
  /** Without it a tap enters the room. */
  onPress?: (room: GameRoom) => void;
}

export const HOUSE_ITEM_HEIGHT = scaleSizeW(278);

export const watchRoom = (room: GameRoom) => rnEnterNativeRoom(room.room_id ?? '', '', room.level ?? '');

const seatOf = (user?: RoomUserInfo) =>
  user && {
    photo: user.avatar ? { uri: user.avatar } : undefined,
    name: user.name ?? undefined,
    isVip: user.vipInfo?.active,
    headerDecor: user.avatar_box?.avatar_box_type ? JSON.stringify(user.avatar_box) : '',
  };

/** A room that can be watched. */
export function HouseItem({ ref, roomData: room, onPress = watchRoom }: HouseItemProps) {
  const seats = useRef<(PlayHandle | null)[]>([]);
  useImperativeHandle(ref, () => ({
    viewableChange(visible) {
      for (const seat of seats.current) seat?.setAction(playAction(visible));
    },
  }));
  const uri =
    room.background?.current?.list_bg || `${settings.cdnHost}/zuvovere/bg/list_bg/chengbao.jpg?imageslim`;

  return (
    <Pressable testID={`houseItem-${room.room_id}`} onPress={() => onPress(room)} style={styles.row}>
      <View style={styles.card}>
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          <TcImage source={{ uri }} displayError={false} style={styles.picture} />
        </View>
        <Plate source={require('@assets/img/zuvovere/houseLeftBg.png')} style={styles.left}>
          <InfoPill
            ground={require('@assets/img/zuvovere/houseLeftTimeBg.png')}
            icon={require('@assets/img/zuvovere/time.png')}
            text={String(room.startTime ?? '')}
          />
          <InfoPill
            ground={require('@assets/img/zuvovere/houseLeftPeopleBg.png')}
            icon={require('@assets/img/zuvovere/people.png')}
            text={`${room.userCount ?? 0}人`}
          />
        </Plate>
        <View style={styles.right}>
          <View style={styles.topLine}>
            {room.owner_type === 'purchased' ? (
              <CachedImage
                source={require('@assets/img/zuvovere/ic_voice_room_purchased.png')}
                style={styles.mark}
              />
            ) : null}
            <Text numberOfLines={1} style={styles.title}>
              {room.title ?? ''}
            </Text>
            <LevelBadge level={room.limit_level} />
          </View>
          <View style={styles.seats}>
            {[0, 1, 2, 3].map((seat) => (
              <PeopleItem
                key={seat}
                ref={(handle) => {
                  seats.current[seat] = handle;
                }}
                {...seatOf(room.users[seat])}
              />
            ))}
          </View>
          <Text style={styles.arrow}>{iconGlyphs.rightArrow}</Text>
          {room.needPassword ? (
            <CachedImage
              source={require('@assets/img/zuvovere/roomLock.png')}
              style={[styles.mark, styles.lock]}
            />
          ) : null}
        </View>
      </View>
      <TypeBadge level={room.level ?? ''} childType={room.child_type} style={styles.type} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    alignSelf: 'center',
    width: scaleSizeW(682),
    height: HOUSE_ITEM_HEIGHT,
    paddingTop: scaleSizeW(30),
    paddingBottom: scaleSizeW(6),
  },
  card: {
    flex: 1,
    flexDirection: 'row',
    overflow: 'hidden',
    borderRadius: radii.card,
    backgroundColor: night.ground,
  },
  picture: { width: scaleSizeW(682), height: scaleSizeW(242) },
  left: { width: scaleSizeW(170), justifyContent: 'flex-end', gap: scaleSizeW(8), padding: scaleSizeW(12) },
  type: {
    position: 'absolute',
    top: scaleSizeW(14),
    left: scaleSizeW(15),
    width: scaleSizeW(140),
    height: scaleSizeW(154),
  },
  right: { flex: 1, padding: scaleSizeW(16), backgroundColor: 'rgba(20, 11, 64, 0.25)' },
  topLine: { flexDirection: 'row', alignItems: 'center', gap: scaleSizeW(8) },
  title: { flex: 1, fontSize: setSpText(28), fontWeight: '600', color: '#fff' },
  mark: { width: scaleSizeW(34), height: scaleSizeW(34) },
  seats: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingTop: scaleSizeW(12) },
  arrow: {
    position: 'absolute',
    top: scaleSizeW(112),
    right: scaleSizeW(12),
    fontFamily: 'iconfont',
    fontSize: setSpText(30),
    color: '#fff',
  },
  lock: { position: 'absolute', right: scaleSizeW(12), bottom: scaleSizeW(12) },
});
