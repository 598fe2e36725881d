/*
 * Draws a floating button with two touch targets: the picture, which calls `onPress`, and a small
 * cross at its right edge, which calls `onClose`. It holds no state and does not hide itself, so
 * the parent has to stop rendering it after a close. The parent also gives the position, as the
 * row sets just its width and direction.
 */
import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { settings } from '@/constants/settings';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { FastImage } from '@/ui/pictures/FastImage';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { centred, radii } from '@/ui/theme/theme';
import { Plate } from '../parts/Plate';

interface GameNewbieGuideBtProps {
  /**
   * Comes after the row's own style, so its values win where both set the same key.
   */
  style?: StyleProp<ViewStyle>;
  /**
   * Both handlers are optional; a tap without one does nothing.
   */
  onPress?: () => void;
  onClose?: () => void;
}

/** The floating button that leads newcomers to the exam. */
export function GameNewbieGuideBt({ style, onPress, onClose }: GameNewbieGuideBtProps) {
  // The cross is a sibling of the picture's button, not its child, and comes later: it lies on
  // top, and a tap on it does not also count as `onPress`.
  return (
    <View style={[styles.row, style]}>
      <TouchableOpacity accessibilityRole="button" activeOpacity={0.8} onPress={() => onPress?.()}>
        <FastImage
          source={{ uri: `${settings.imageHost}/webp/newbie_guid.webp` }}
          defaultSource={require('@assets/img/zuvovere/shimmer.png')}
          resizeMode="contain"
          style={styles.halo}
        >
          <Plate source={require('@assets/img/zuvovere/newbie_label.png')} style={styles.label}>
            <Text style={styles.text}>{tranlationText('新手点我')}</Text>
            <CachedImage source={require('@assets/img/zuvovere/finger.png')} style={styles.finger} />
          </Plate>
        </FastImage>
      </TouchableOpacity>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={tranlationText('关闭')}
        hitSlop={scaleSizeW(14)}
        onPress={() => onClose?.()}
        style={styles.close}
      >
        <Text style={styles.cross}>{iconGlyphs.close}</Text>
      </TouchableOpacity>
    </View>
  );
}

/**
 * The cross is out of the flow and spans 204 to 234 of the row, so it overlaps the picture, which
 * ends at 228. Its `hitSlop` adds 14 units a side to a target of just 30.
 */
const styles = StyleSheet.create({
  row: { width: scaleSizeW(234), flexDirection: 'row' },
  halo: { ...centred, width: scaleSizeW(228), height: scaleSizeW(103) },
  label: { ...centred, width: scaleSizeW(175), height: scaleSizeW(53), flexDirection: 'row' },
  text: { fontSize: setSpText(24), fontWeight: '600', color: '#fff' },
  finger: { width: scaleSizeW(36), height: scaleSizeW(44) },
  close: {
    ...centred,
    position: 'absolute',
    top: scaleSizeW(12),
    right: 0,
    width: scaleSizeW(30),
    height: scaleSizeW(30),
    borderRadius: radii.round,
    backgroundColor: 'rgba(20, 11, 64, 0.6)',
  },
  cross: { fontFamily: 'iconfont', fontSize: setSpText(20), color: '#fff' },
});
