import { Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { updateImageWithLimit } from '@/core/utils/formatUtils';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { WINDOW_WIDTH } from '@/core/utils/sizes';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { TcImage } from '@/ui/pictures/TcImage';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors, radii, textStyles } from '@/ui/theme/theme';

interface CoverImageCellProps {
  title?: string;
  imageUri?: string | null;
  selected?: boolean;
  onPress: () => void;
  onLongPress?: () => void;
  /** In place of `onPress` while there is no picture. */
  onPressAdd?: () => void;
}

export function CoverImageCell({
  title = '自定义封面',
  imageUri,
  selected = false,
  ...taps
}: CoverImageCellProps) {
  const longPress = useThrottle(() => taps.onLongPress?.(), 2000);
  return (
    <View style={styles.cell}>
      <Text style={textStyles.name}>{tranlationText(title)}</Text>
      <Pressable
        accessibilityRole="radio"
        accessibilityLabel={tranlationText(title)}
        aria-checked={selected}
        style={[styles.box, !imageUri && styles.emptyBox]}
        onPress={imageUri ? taps.onPress : taps.onPressAdd}
        onLongPress={imageUri && taps.onLongPress ? longPress : undefined}
      >
        {imageUri ? (
          <TcImage
            source={{ uri: updateImageWithLimit(imageUri, 750, 326) }}
            resizeMode="cover"
            style={styles.box}
          />
        ) : (
          <Text style={styles.add}>{iconGlyphs.plus}</Text>
        )}
        {selected ? (
          <View style={styles.mark}>
            <Text style={styles.check}>{iconGlyphs.check}</Text>
          </View>
        ) : null}
      </Pressable>
    </View>
  );
}

const MARGIN = scaleSizeW(32);
const WIDTH = WINDOW_WIDTH - 2 * MARGIN;

const styles = StyleSheet.create({
  cell: { marginHorizontal: MARGIN, marginTop: scaleSizeW(36), gap: scaleSizeW(20) },
  box: {
    width: WIDTH,
    height: (WIDTH * 326) / 750,
    borderRadius: radii.card,
    alignItems: 'center',
    justifyContent: 'center',
  },
  emptyBox: { borderWidth: 1, borderStyle: 'dashed', borderColor: colors.main, backgroundColor: colors.soft },
  add: { fontFamily: 'iconfont', fontSize: setSpText(72), color: colors.main },
  mark: {
    position: 'absolute',
    top: scaleSizeW(18),
    right: scaleSizeW(18),
    width: scaleSizeW(52),
    height: scaleSizeW(52),
    borderRadius: radii.round,
    borderWidth: 2,
    borderColor: colors.card,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.main,
  },
  check: { fontFamily: 'iconfont', fontSize: setSpText(28), color: colors.onMain },
});
