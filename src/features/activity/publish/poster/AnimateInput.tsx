import { memo, useRef, useState } from 'react';
import { Animated, Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { WINDOW_WIDTH } from '@/core/utils/sizes';
import { NORMAL_COLOR_ARRAY } from '@/ui/theme/theme';
import { useDrag } from '../../useDrag';
import type { ActivityInput } from './ActivityInput';

interface AnimateInputProps {
  box: ActivityInput;
  /** The box's place in its list; the callbacks get it. */
  place: number;
  /** A box that isn't drawn keeps its position and size. */
  display: boolean;
  value: string;
  prefix?: string;
  /** Draws the frame and the handles. */
  editEnable: boolean;
  onPressInput: (place: number) => void;
  onPressAddBtn: (place: number) => void;
  onPressDeteleBtn: (place: number) => void;
}

const HANDLE = scaleSizeW(40);
/** Two handles with room between them. */
const SMALLEST = scaleSizeW(100);

/** Two lengths that follow a drag, from where the last one left them. */
function useDraggedPair(x: number, y: number, slop: number, least = Number.NEGATIVE_INFINITY) {
  const [pair] = useState(() => ({ resting: { x, y }, shown: new Animated.ValueXY({ x, y }) }));
  const moved = (dx: number, dy: number) => ({
    x: Math.max(least, pair.resting.x + dx),
    y: Math.max(least, pair.resting.y + dy),
  });
  const drag = useDrag({
    slop,
    onMove: (dx, dy) => pair.shown.setValue(moved(dx, dy)),
    onEnd(dx, dy) {
      pair.resting = moved(dx, dy);
    },
  });
  return [pair, drag] as const;
}

/** A text on the poster: dragged anywhere on it, resized at its lower right corner, and never lower than its text. */
export const AnimateInput = memo(function AnimateInput(props: AnimateInputProps) {
  const { box, place, value, prefix = '', editEnable } = props;
  const [position, move] = useDraggedPair(box.initX || scaleSizeW(300), box.initY || scaleSizeW(600), 5);
  const [size, resize] = useDraggedPair(
    box.initW || scaleSizeW(300),
    box.initH || scaleSizeW(200),
    0,
    SMALLEST,
  );
  const drawnHeight = useRef(0);
  if (!props.display) return null;

  /** A box that its text has stretched is resized from where the handle is. Measures are rounded. */
  const startResize = () => {
    if (drawnHeight.current > size.resting.y + 1) size.resting.y = drawnHeight.current;
  };
  const icon = (source: number) => (
    <View pointerEvents="none">
      <Image source={source} style={styles.icon} />
    </View>
  );
  const button = (label: string, source: number, corner: object, onPress: (place: number) => void) => (
    <Pressable
      role="button"
      aria-label={tranlationText(label)}
      hitSlop={10}
      onPress={() => onPress(place)}
      style={corner}
    >
      {icon(source)}
    </Pressable>
  );
  const color = value ? NORMAL_COLOR_ARRAY[box.colorIndex] : '#d3d3d3';
  return (
    <Animated.View
      {...move}
      testID={`box-${box.identify}`}
      onLayout={({ nativeEvent }) => {
        drawnHeight.current = nativeEvent.layout.height;
      }}
      style={[
        styles.box,
        { left: position.shown.x, top: position.shown.y, width: size.shown.x, minHeight: size.shown.y },
      ]}
    >
      <Pressable
        onPress={() => props.onPressInput(place)}
        style={[styles.frame, editEnable && styles.dashed]}
      >
        <Text selectable={false} style={[styles.text, { color, fontSize: box.fontSize }]}>
          {value ? prefix + value : tranlationText(box.placeholder)}
        </Text>
      </Pressable>
      {editEnable && (
        <>
          {box.moveEnable && (
            <View style={styles.move}>{icon(require('@assets/img/activity/move.png'))}</View>
          )}
          {box.deleteEnable &&
            button(
              '删除文字',
              require('@assets/img/activity/delete.png'),
              styles.delete,
              props.onPressDeteleBtn,
            )}
          {box.addEnable &&
            button('添加文字', require('@assets/img/activity/add.png'), styles.add, props.onPressAddBtn)}
          {box.scaleEnable && (
            <View {...resize} onResponderGrant={startResize} testID="resize" style={styles.resize}>
              {icon(require('@assets/img/activity/scale.png'))}
            </View>
          )}
        </>
      )}
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  box: { position: 'absolute', padding: scaleSizeW(20) },
  frame: {
    flexGrow: 1,
    // The letters keep their size on a narrow phone, where the host's ID would break in two.
    paddingHorizontal: WINDOW_WIDTH < 360 ? 0 : scaleSizeW(20),
    justifyContent: 'center',
    borderWidth: 3 * StyleSheet.hairlineWidth,
    borderStyle: 'dashed',
    borderColor: 'transparent',
  },
  dashed: { borderColor: 'rgba(255,255,255,0.8)' },
  text: { textAlign: 'center', fontWeight: '700' },
  icon: { width: HANDLE, height: HANDLE },
  move: { position: 'absolute', top: 0, left: 0 },
  delete: { position: 'absolute', top: 0, right: 0 },
  add: { position: 'absolute', bottom: 0, left: 0 },
  resize: { position: 'absolute', bottom: 0, right: 0 },
});
