import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { listOf } from '@/features/square/state/postKinds';
import type { RoomDetail } from '@/features/square/state/records';
import { FamilyRoomLable } from '@/features/voiceRoom/shared/FamilyRoomLable';
import { rowAndWords } from '@/ui/controls/rowAndWords';
import { GradientView } from '@/ui/pictures/GradientView';
import { RadiusImage } from '@/ui/pictures/RadiusImage';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors } from '@/ui/theme/theme';
import { CARD_HEIGHT, LONE_CARD_WIDTH } from './FoldingCard';
import { roomLookOf } from './roomLooks';

interface RoomCardBodyProps {
  roomInfo: { type?: string } | null;
  detail: RoomDetail;
  /** Without these two the card is a preview. */
  onPress?: () => void;
  onPressClose?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** More would cover the room's number. */
const MAX_AVATARS = 6;

/** A room as it is now: title, number, family and who is in it. */
export function RoomCardBody({ roomInfo, detail, onPress, onPressClose, style }: RoomCardBodyProps) {
  const { row, words } = rowAndWords(Boolean(onPressClose));
  const users = listOf(detail.users).slice(0, MAX_AVATARS);
  return (
    <Pressable {...row} disabled={!onPress} onPress={onPress} style={[styles.card, style]}>
      <GradientView colorsArray={roomLookOf(roomInfo?.type).colors} style={styles.ground}>
        <View {...words}>
          <Text numberOfLines={1} style={styles.title}>
            {detail.title}
          </Text>
          <View style={styles.line}>
            <Text style={styles.glyph}>{iconGlyphs.room}</Text>
            <Text style={styles.number}>{detail.room_id}</Text>
            {detail.grp_info ? (
              <FamilyRoomLable
                groupInfo={detail.grp_info}
                style={styles.family}
                textStyle={styles.familyName}
              />
            ) : null}
          </View>
          <View style={styles.line}>
            <Text style={styles.glyph}>{iconGlyphs.person}</Text>
            <Text style={styles.number}>{detail.userCount}</Text>
          </View>
        </View>
        <View pointerEvents="none" style={styles.users}>
          {users.map((user, place) => (
            <RadiusImage
              key={place}
              source={{ uri: user?.avatar }}
              imageWidth={scaleSizeW(50)}
              radiusWidth={scaleSizeW(2)}
              borderColor="transparent"
              containerStyle={styles.user}
            />
          ))}
        </View>
      </GradientView>
      {onPressClose ? (
        <Pressable accessibilityRole="button" hitSlop={foldSlop} onPress={onPressClose} style={styles.fold}>
          <Text style={styles.foldText}>{tranlationText('收起')}</Text>
        </Pressable>
      ) : null}
    </Pressable>
  );
}

const foldSlop = { top: scaleSizeW(24), bottom: scaleSizeW(20), left: scaleSizeW(20), right: scaleSizeW(20) };

const styles = StyleSheet.create({
  card: { width: LONE_CARD_WIDTH, height: CARD_HEIGHT },
  ground: { flex: 1, paddingLeft: scaleSizeW(26), justifyContent: 'center', borderRadius: scaleSizeW(14) },
  title: {
    maxWidth: LONE_CARD_WIDTH * 0.6,
    marginBottom: scaleSizeW(20),
    fontSize: setSpText(34),
    lineHeight: setSpText(44),
    fontWeight: '600',
    color: colors.onMain,
  },
  line: { height: scaleSizeW(34), flexDirection: 'row', alignItems: 'center' },
  glyph: {
    marginRight: scaleSizeW(8),
    fontFamily: 'iconfont',
    fontSize: setSpText(22),
    color: colors.onMain,
  },
  number: { fontSize: setSpText(20), color: colors.onMain },
  family: { marginLeft: scaleSizeW(10) },
  familyName: { maxWidth: scaleSizeW(180) },
  users: { position: 'absolute', right: scaleSizeW(20), bottom: scaleSizeW(14), flexDirection: 'row' },
  user: { marginLeft: -scaleSizeW(16) },
  fold: {
    position: 'absolute',
    top: scaleSizeW(20),
    right: scaleSizeW(20),
    width: scaleSizeW(100),
    height: scaleSizeW(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSizeW(8),
    backgroundColor: '#0000004c',
  },
  foldText: { fontSize: setSpText(22), fontWeight: '700', color: colors.onMain },
});
