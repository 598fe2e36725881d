import { Image } from 'expo-image';
import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CropZoom, type CropZoomRefType, fitContainer } from 'react-native-zoom-toolkit';
import { tranlationText } from '@/core/language/tranlation';
import type { PickedPicture, PictureArea, PictureSize } from '@/core/platform/imagePicker';
import { scaleSizeW } from '@/core/utils/screen';
import { BOTTOM_PADDING, NAV_PADDING, WINDOW_HEIGHT, WINDOW_WIDTH } from '@/core/utils/sizes';
import { PillButton } from '@/ui/controls/PillButton';
import { textStyles } from '@/ui/theme/theme';

interface CropViewProps {
  picture: PickedPicture;
  shape: PictureSize;
  /** With what stands in the frame, in the picture's pixels; null for a cancel. */
  onEnd: (area: PictureArea | null) => void;
}

const MAX_ZOOM = 6;
const FRAME_ROOM = { width: WINDOW_WIDTH - scaleSizeW(60), height: WINDOW_HEIGHT * 0.6 };

/** A frame that stands still, and a picture that is moved and zoomed behind it and always fills it. */
export function CropView({ picture, shape, onEnd }: CropViewProps) {
  const zoom = useRef<CropZoomRefType>(null);
  const frame = fitContainer(shape.width / shape.height, FRAME_ROOM);
  return (
    <View accessibilityViewIsModal style={styles.layer}>
      <CropZoom
        ref={zoom}
        cropSize={frame}
        resolution={picture}
        maxScale={MAX_ZOOM}
        panMode="clamp"
        scaleMode="clamp"
        OverlayComponent={() => <Frame size={frame} />}
      >
        {/* Decoded at the view's size, it would blur when it is zoomed. */}
        <Image
          source={{ uri: picture.path }}
          allowDownscaling={false}
          cachePolicy="none"
          style={styles.picture}
        />
      </CropZoom>
      <Text style={[styles.hint, { top: NAV_PADDING + scaleSizeW(30) }]}>{tranlationText('移动和缩放')}</Text>
      <View style={styles.buttons}>
        <PillButton quiet text="取消" onPress={() => onEnd(null)} style={styles.button} />
        <PillButton
          text="确定"
          onPress={() => onEnd(zoom.current?.crop().crop ?? null)}
          style={styles.button}
        />
      </View>
    </View>
  );
}

/** Its broad border dims all that will be cut off. */
const Frame = ({ size }: { size: PictureSize }) => (
  <View style={styles.shade}>
    <View testID="crop-frame" style={[size, styles.frame]} />
  </View>
);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: '#000' },
  picture: { flex: 1 },
  shade: { borderWidth: WINDOW_HEIGHT / 2, borderColor: 'rgba(0, 0, 0, 0.6)' },
  frame: { borderWidth: 1, borderColor: '#fff' },
  hint: {
    ...textStyles.title,
    position: 'absolute',
    alignSelf: 'center',
    color: '#fff',
    pointerEvents: 'none',
  },
  buttons: {
    position: 'absolute',
    bottom: BOTTOM_PADDING + scaleSizeW(40),
    alignSelf: 'center',
    flexDirection: 'row',
    gap: scaleSizeW(34),
  },
  button: { width: scaleSizeW(300) },
});
