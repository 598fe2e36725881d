/*
 * Draws one flying-chess room as a card: its number, a lock, its seats and a label that says
 * whether a tap joins or watches. The room data flows down into the seats, while a tap goes up
 * through `onPress` as the parameters for entering. Visibility takes a second path: the owner
 * calls the handle, and the card passes the call on to the seat decorations through a shared array
 * of refs. No state is held, so scrolling a card in or out of view redraws nothing here.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import type { EnterRoomParams } from '@/core/platform/hostTypes';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { clamp } from '@/core/utils/values';
import type { GameRoom, RoomUserInfo } from '@/features/zuvovere/state/roomPages';
import { AvatarAnimationView } from '@/ui/hostViews/AvatarAnimationView';
import { type PlayHandle, playAction } from '@/ui/hostViews/usePlayStatus';
import { LoadingRadiusImage } from '@/ui/pictures/LoadingRadiusImage';
import { centred } from '@/ui/theme/theme';
import { avatarSource, bold, defaultAvatar, round, spread, typed } from '../../parts/looks';
import { PictureButton, Plate } from '../../parts/pictures';

export interface HouseItemHandle {
  /** The seats' decorations move only while the card can be seen. */
  viewableChange(visible: boolean): void;
}

interface FlyingChessHouseItemProps {
  ref?: Ref<HouseItemHandle>;
  roomData: GameRoom;
  onPress: (params: EnterRoomParams) => void;
}

/**
 * Equals the height in `styles.card`. The list passes it on as its row height, so the two must
 * change together.
 */
export const HOUSE_ITEM_HEIGHT = scaleSizeW(271);
/**
 * In design units, not yet scaled. The picture scales it at its use, and the box and the
 * decoration take 1.2 times it, 110.4, so that the decoration reaches past the picture's edge.
 */
const AVATAR = 92;

/**
 * Accepts a number or a numeric string. '2' gives 2 and 6 is cut to 4, while null becomes the text
 * 'null', parses to NaN and falls back to 0, so `Array.from` gets a whole length from 0 to 4.
 */
const seatCountOf = ({ child_type }: GameRoom) => clamp(Number.parseInt(String(child_type), 10) || 0, 0, 4);

export function FlyingChessHouseItem({ ref, roomData, onPress }: FlyingChessHouseItemProps) {
  const { room_id, level, needPassword, startTime, users } = roomData;
  // One slot per seat index. A slot is null or a hole when the seat has no decoration, because
  // `PeopleItem` hands the ref on to the animation alone.
  const seats = useRef<(PlayHandle | null)[]>([]);
  useImperativeHandle(ref, () => ({
    viewableChange(visible) {
      // Reads the array at the time of the call, so decorations that came after the last render of
      // the owner are reached too. The `?.` skips undecorated seats.
      for (const seat of seats.current) seat?.setAction(playAction(visible));
    },
  }));
  const enter = () => {
    // A room without an id ignores the tap. The password goes out empty even when the lock is
    // shown, and a null `level` turns into undefined.
    if (room_id) onPress({ room_id, room_password: '', room_type: level ?? undefined });
  };

  // The seats take no pointer events, so a tap on an avatar lands on the card. `startTime` changes
  // just the label's colour and text; joining and watching both run `enter`.
  return (
    <PictureButton
      testID={`houseItem-${room_id}`}
      picture={require('@assets/img/fun_games/chess/card.png')}
      onPress={enter}
      style={styles.card}
    >
      <View style={styles.band}>
        <Text style={styles.number}>{`ID：${room_id ?? ''}`}</Text>
        {needPassword ? (
          <Image
            accessibilityLabel={tranlationText('需要密码')}
            source={require('@assets/img/fun_games/chess/lock.png')}
            style={styles.lock}
          />
        ) : null}
      </View>
      <View pointerEvents="none" style={styles.seats}>
        {Array.from({ length: seatCountOf(roomData) }, (_, seat) => (
          <PeopleItem
            key={seat}
            ref={(handle) => {
              // React calls this with null when the decoration unmounts, which clears the slot
              // instead of keeping a dead handle.
              seats.current[seat] = handle;
            }}
            user={users[seat]}
          />
        ))}
      </View>
      <Plate
        picture={
          startTime
            ? require('@assets/img/fun_games/chess/button_blue.png')
            : require('@assets/img/fun_games/chess/button_orange.png')
        }
        style={styles.label}
      >
        <Text style={styles.labelText}>{tranlationText(startTime ? '观战' : '加入')}</Text>
      </Plate>
    </PictureButton>
  );
}

/** A seat; a free one without a user. */
function PeopleItem({ ref, user }: { ref: Ref<PlayHandle>; user?: RoomUserInfo }) {
  return (
    <View testID={user ? 'taken-seat' : 'free-seat'} style={styles.seat}>
      <View style={styles.box}>
        {user ? (
          <LoadingRadiusImage
            source={avatarSource(user.avatar)}
            defaultImg={defaultAvatar}
            imageWidth={scaleSizeW(AVATAR)}
            radiusWidth={0}
          />
        ) : (
          <Image source={require('@assets/img/fun_games/chess/free_seat.png')} style={styles.free} />
        )}
        {user?.avatar_box?.avatar_box_type ? (
          <AvatarAnimationView
            ref={ref}
            setDecor={JSON.stringify(user.avatar_box)}
            style={styles.decoration}
          />
        ) : null}
      </View>
      {user ? (
        <Text numberOfLines={1} style={styles.name}>
          {user.name}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * Four seats end at 26 + 4 × 122 = 514, and the label begins at 711 − 32 − 150 = 529. A fifth seat
 * would run beneath the label, which the limit in `seatCountOf` rules out.
 */
const styles = StyleSheet.create({
  card: { ...sized(711, 271), alignSelf: 'center' },
  band: { ...spread, height: scaleSizeW(66), marginTop: scaleSizeW(8), paddingHorizontal: scaleSizeW(40) },
  number: bold(28),
  lock: sized(40),
  seats: { flexDirection: 'row', marginTop: scaleSizeW(18), marginLeft: scaleSizeW(26) },
  seat: { width: scaleSizeW(122), alignItems: 'center' },
  box: { ...sized(AVATAR * 1.2), ...centred },
  decoration: { ...sized(AVATAR * 1.2), position: 'absolute' },
  free: round(102),
  name: { ...typed(20, '#000'), width: scaleSizeW(100), textAlign: 'center' },
  label: {
    ...sized(150, 60),
    ...centred,
    position: 'absolute',
    right: scaleSizeW(32),
    bottom: scaleSizeW(40),
  },
  labelText: bold(28),
});
