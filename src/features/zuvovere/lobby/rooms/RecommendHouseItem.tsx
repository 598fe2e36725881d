import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { rnEnterNativeRoom } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { UserPicture } from '@/ui/pictures/UserPicture';
import { radii } from '@/ui/theme/theme';
import { Plate } from '../../parts/Plate';
import type { RecommendedRoom } from '../../state/roomPages';
import { InfoPill, LevelBadge, TypeBadge } from './roomBadges';

interface RecommendHouseItemProps {
  roomData: RecommendedRoom;
  /** Without it a tap enters the room. */
  onPress?: (room: RecommendedRoom) => void;
}

export const RECOMMEND_ITEM_HEIGHT = scaleSizeW(324);

/** The players on a card's three seats; a room that is not full always shows a free one. */
export function seatsOf({ users, user_count, player_count }: RecommendedRoom) {
  const isFull = (user_count ?? 0) >= (player_count ?? 0);
  return [users?.[0], users?.[1], isFull ? users?.[2] : undefined];
}

export function RecommendHouseItem({ roomData: room, onPress }: RecommendHouseItemProps) {
  const state = room.status === 1 ? `组队中${room.user_count ?? 0}/${room.player_count ?? 0} ` : '对局中...';
  return (
    <TouchableOpacity
      testID={`recommendHouseItem-${room.room_id}`}
      activeOpacity={0.75}
      onPress={() => (onPress ? onPress(room) : rnEnterNativeRoom(room.room_id, '', room.level))}
    >
      <Plate source={require('@assets/img/zuvovere/wolf_recommend_bg0.png')} style={styles.card}>
        <View style={styles.seats}>
          {seatsOf(room).map((user, seat) =>
            user ? (
              <UserPicture key={seat} uri={user.avatar} style={styles.seat} />
            ) : (
              <CachedImage
                key={seat}
                source={require('@assets/img/zuvovere/unoccupied.png')}
                style={styles.seat}
              />
            ),
          )}
        </View>
        <View style={styles.foot}>
          <InfoPill
            ground={require('@assets/img/zuvovere/houseLeftPeopleBg_v2.png')}
            icon={require('@assets/img/zuvovere/people.png')}
            text={tranlationText(state)}
          />
          <LevelBadge level={room.min_level} />
        </View>
        <TypeBadge level={room.level} childType={room.child_type} style={styles.type} />
        <Text numberOfLines={1} style={styles.title}>
          {room.title ?? ''}
        </Text>
      </Plate>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    width: scaleSizeW(348),
    height: scaleSizeW(305),
    marginBottom: scaleSizeW(19),
    padding: scaleSizeW(22),
    justifyContent: 'flex-end',
  },
  type: {
    position: 'absolute',
    top: scaleSizeW(22 - 36),
    left: scaleSizeW(22 - 37),
    width: scaleSizeW(124),
    height: scaleSizeW(144),
  },
  title: {
    position: 'absolute',
    top: scaleSizeW(27),
    left: scaleSizeW(110),
    maxWidth: scaleSizeW(216),
    fontSize: setSpText(26),
    fontWeight: '600',
    color: '#fff',
  },
  seats: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: scaleSizeW(22) },
  seat: { width: scaleSizeW(84), height: scaleSizeW(84), borderRadius: radii.round },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: -scaleSizeW(8),
  },
});
