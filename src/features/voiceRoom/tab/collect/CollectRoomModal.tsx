/*
 * Shows a bottom sheet with two actions for a collected room: giving it a note name and ending the
 * collection. The sheet knows neither the room nor the requests. Each tap goes through a throttle
 * to a callback of the parent, which also decides when the sheet is visible and when it is busy.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { BOTTOM_PADDING } from '@/core/utils/sizes';
import { SheetFoot } from '@/ui/dialog/SheetFoot';
import { TcModal } from '@/ui/dialog/TcModal';
import { useMayShow } from '@/ui/dialog/useMayShow';
import { useModalMark } from '@/ui/dialog/useModalMark';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, dimmingMask, radii, textStyles } from '@/ui/theme/theme';

/**
 * The same name goes to useMayShow and useModalMark, so the permission and the mark concern the
 * same dialog.
 */
const NAME = 'CollectRoomModal';
const TAP_INTERVAL = 500;

/**
 * isBusy acts only through TcModal; the two rows are not disabled by it here.
 */
interface CollectRoomModalProps {
  visible: boolean;
  isBusy: boolean;
  onPressNote: () => void;
  onPressCancel: () => void;
  onClose: () => void;
}

/** What can be done with a collected room. */
export function CollectRoomModal({ visible, isBusy, onClose, ...props }: CollectRoomModalProps) {
  const mayShow = useMayShow(NAME);
  // The mark follows both conditions: a sheet that is wanted but may not show passes false.
  useModalMark(NAME, visible && mayShow);
  // Each action has a throttle of its own, so a tap on one row does not hold back the other. The
  // rows call these through arrow functions, which keeps the press event away from the callbacks.
  const pressNote = useThrottle(props.onPressNote, TAP_INTERVAL);
  const pressCancel = useThrottle(props.onPressCancel, TAP_INTERVAL);
  // This comes after the hooks, whose order must not change between renders. It removes TcModal
  // altogether, whereas visible set to false leaves it mounted and lets it do its own closing.
  if (!mayShow) return null;
  return (
    <TcModal
      maskStyle={dimmingMask}
      visible={visible}
      isBusy={isBusy}
      onClose={onClose}
      wrapStyle={styles.bottom}
    >
      <View style={styles.sheet}>
        <Pressable accessibilityRole="button" onPress={() => pressNote()} style={[styles.row, styles.line]}>
          <Text style={textStyles.name}>{tranlationText('设置备注名')}</Text>
          <Text style={styles.arrow}>{iconGlyphs.arrow}</Text>
        </Pressable>
        <Pressable accessibilityRole="button" onPress={() => pressCancel()} style={styles.row}>
          <Text style={[textStyles.name, styles.danger]}>{tranlationText('取消收藏')}</Text>
        </Pressable>
        <SheetFoot />
      </View>
    </TcModal>
  );
}

/**
 * Only the first row carries the line style, so the divider lies between the rows and not below
 * the last one. BOTTOM_PADDING is added as it is, while the 24 beside it is scaled.
 */
const styles = StyleSheet.create({
  bottom: { justifyContent: 'flex-end' },
  sheet: {
    width: scaleSizeW(750),
    paddingHorizontal: scaleSizeW(40),
    paddingTop: scaleSizeW(12),
    paddingBottom: BOTTOM_PADDING + scaleSizeW(24),
    borderTopLeftRadius: radii.sheet,
    borderTopRightRadius: radii.sheet,
    backgroundColor: colors.card,
  },
  row: {
    height: scaleSizeW(112),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.line },
  arrow: { fontFamily: 'iconfont', fontSize: setSpText(28), color: colors.quiet },
  danger: { color: colors.danger },
});
