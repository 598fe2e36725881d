import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { defaultCover } from '@/features/voiceRoom/shared/roomLooks';
import { Rows } from '@/ui/page/SectionGuard';
import { TcImage } from '@/ui/pictures/TcImage';
import { card, colors, radii, textStyles } from '@/ui/theme/theme';
import type { OnPressModule } from '../modules/useDispatcher';
import { useHotRooms } from '../sections/HomeHotRooms';
import { SCALE_V3, SectionTitle } from '../sections/SectionTitle';
import { coverOf } from '../shared/HotRoomCell';

/** The recommended rooms of the menu home, two to a row. */
export function HomeHotRoomModule({ onPress }: { onPress: OnPressModule }) {
  const rooms = useHotRooms().filter(({ room_id }) => room_id);
  if (rooms.length === 0) return null;
  return (
    <>
      <SectionTitle text="热门房间" />
      <View style={styles.cards}>
        <Rows>
          {rooms.map((room) => (
            <TouchableOpacity
              key={room.room_id}
              testID="hot-room"
              activeOpacity={0.85}
              onPress={() => onPress('enterRoom', room)}
              style={styles.card}
            >
              <TcImage
                source={coverOf(room)}
                defaultSource={defaultCover}
                displayError={false}
                resizeMode="cover"
                style={styles.cover}
              />
              <Text numberOfLines={1} style={styles.title}>
                {room.subject || room.title}
              </Text>
              <View style={styles.foot}>
                <Text numberOfLines={1} style={styles.name}>
                  {room.name}
                </Text>
                <Image source={require('@assets/img/home/room_people.png')} style={sized(24, 24)} />
                <Text style={styles.people}>{` ${room.userCount ?? 0}`}</Text>
              </View>
            </TouchableOpacity>
          ))}
        </Rows>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  cards: {
    paddingHorizontal: scaleSizeW(20),
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
  },
  card: {
    ...card,
    ...sized(573 * SCALE_V3, 565 * SCALE_V3),
    marginBottom: scaleSizeW(20),
    padding: scaleSizeW(20),
    borderRadius: scaleSizeW(30),
  },
  cover: { ...sized(573 * SCALE_V3 - 40, 394 * SCALE_V3 - 40), borderRadius: radii.medium },
  title: { ...textStyles.body, marginTop: scaleSizeW(16), fontWeight: '500', color: '#000000' },
  foot: { marginTop: scaleSizeW(6), flexDirection: 'row', alignItems: 'center' },
  name: { ...textStyles.note, flex: 1 },
  people: { ...textStyles.note, color: colors.main },
});
