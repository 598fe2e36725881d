import { Image, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { newRnEnterNativeRoom } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { getRoomInfoDetails } from '@/features/square/state/cardRequests';
import type { Moment, RoomDetail } from '@/features/square/state/records';
import { useTouristGate } from '@/ui/hooks/useTouristGate';
import { CARD_WIDTH, FoldingCard } from './FoldingCard';
import { RoomCardBody } from './RoomCardBody';
import { expiredRoom, roomLookOf } from './roomLooks';

/** The room that a post invites to. */
export function SquareCellRoom({ moment, style }: { moment: Moment; style?: StyleProp<ViewStyle> }) {
  const dispatch = useAppDispatch();
  const withAccount = useTouristGate();
  const { roomInfo, roomInfoDetail } = moment;
  const look = roomLookOf(roomInfo?.type);
  const { title, colors } = roomInfoDetail?.fail ? expiredRoom : look;

  const pushToRoom = ({ room_id, level }: RoomDetail) =>
    room_id && withAccount(() => newRnEnterNativeRoom({ room_id, room_password: '', room_type: level }));
  return (
    <FoldingCard
      detail={roomInfoDetail}
      loadDetail={(done) => dispatch(getRoomInfoDetails(moment, done))}
      colorsArray={colors}
      sign={<Image source={look.image} resizeMode="contain" style={styles.sign} />}
      title={tranlationText(title)}
      radius={scaleSizeW(14)}
      style={style}
      renderBody={(detail, fold) => (
        <RoomCardBody
          roomInfo={roomInfo}
          detail={detail}
          onPress={() => pushToRoom(detail)}
          onPressClose={fold}
          style={styles.body}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  sign: { width: scaleSizeW(35), height: scaleSizeW(35) },
  body: { width: CARD_WIDTH },
});
