/*
 * Draws two speech bubbles at fixed places around the middle of the window, one about dragging the
 * disc and one about adding a song to the favourites. Both hand their text, place and pointer side
 * to the same bubble, which lets touches through to whatever lies beneath it.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { ONE_PIXEL_HEIGHT, WINDOW_HEIGHT, WINDOW_WIDTH } from '@/core/utils/sizes';

export const DragHint = () => (
  <MessageBubble
    trianglePosition="left"
    message={tranlationText('任意拖拽到你想要位置， 向下拖動可以移除哦')}
    style={{ left: scaleSizeW(120), top: WINDOW_HEIGHT / 2 + scaleSizeW(10) }}
  />
);

export const FavoritesHint = () => (
  <MessageBubble
    trianglePosition="bottom"
    message={tranlationText('添加到房间背景\n音乐我的最爱中')}
    style={{ left: scaleSizeW(250), top: WINDOW_HEIGHT / 2 - scaleSizeW(65) }}
  />
);

interface MessageBubbleProps {
  message: string;
  trianglePosition: 'left' | 'bottom';
  style: StyleProp<ViewStyle>;
}

/**
 * The value of trianglePosition is also the name of the style that draws the pointer, so a further
 * side needs a style entry of the same name.
 */
function MessageBubble({ message, trianglePosition, style }: MessageBubbleProps) {
  return (
    <View style={[styles.bubble, style]}>
      <View style={styles[trianglePosition]} />
      <View style={styles.box}>
        <Text style={styles.text}>{message}</Text>
      </View>
    </View>
  );
}

const GROUND = 'rgba(0, 0, 0, 0.7)';
const ARROW_LENGTH = scaleSizeW(20);
const HALF_BASE = scaleSizeW(16);

/**
 * The pointers are views without content: two transparent borders leave the coloured third one as
 * a triangle, 32 scaled units across its base and 20 long. The left one is part of the row and
 * reaches slightly into the box, so that no seam shows. The bottom one is positioned absolutely
 * and hangs below the box without taking up width.
 */
const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  box: {
    paddingHorizontal: scaleSizeW(20),
    paddingVertical: scaleSizeW(10),
    borderRadius: scaleSizeW(10),
    backgroundColor: GROUND,
  },
  text: {
    maxWidth: WINDOW_WIDTH / 2,
    fontSize: setSpText(20),
    lineHeight: setSpText(26),
    fontWeight: 'bold',
    textAlign: 'center',
    color: '#fff',
  },
  left: {
    marginLeft: ARROW_LENGTH,
    marginRight: -ONE_PIXEL_HEIGHT,
    borderColor: 'transparent',
    borderTopWidth: HALF_BASE,
    borderBottomWidth: HALF_BASE,
    borderRightWidth: ARROW_LENGTH,
    borderRightColor: GROUND,
  },
  bottom: {
    position: 'absolute',
    top: '100%',
    borderColor: 'transparent',
    borderLeftWidth: HALF_BASE,
    borderRightWidth: HALF_BASE,
    borderTopWidth: ARROW_LENGTH,
    borderTopColor: GROUND,
  },
});
