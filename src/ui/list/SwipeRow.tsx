import { type ReactNode, useRef, useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import ReanimatedSwipeable, {
  type SwipeableMethods,
  SwipeDirection,
} from 'react-native-gesture-handler/ReanimatedSwipeable';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { colors, textStyles } from '@/ui/theme/theme';
import type { Closable, SwipeGroup } from './useSwipeGroup';

interface SwipeRowProps {
  group: SwipeGroup;
  /** Of the red button; give it translated. */
  actionText: string;
  /** The row has closed by then. */
  onAction: () => void;
  /** The row takes sideways drags away from a pager around it: this hands one to the right back. */
  onSwipeRight?: () => void;
  children: ReactNode;
}

const ACTION_WIDTH = 75;

/** A list row that a swipe to the left moves off a red button. */
export function SwipeRow({ group, actionText, onAction, onSwipeRight, children }: SwipeRowProps) {
  const swipeable = useRef<SwipeableMethods>(null);
  const [row] = useState<Closable>(() => ({ close: () => swipeable.current?.close() }));

  const act = () => {
    row.close();
    onAction();
  };
  return (
    <ReanimatedSwipeable
      ref={swipeable}
      overshootRight={false}
      onSwipeableOpenStartDrag={(direction) => {
        if (direction === SwipeDirection.LEFT) group.noteOpen(row);
        else {
          group.close();
          onSwipeRight?.();
        }
      }}
      renderRightActions={(_progress, drag) => <Action drag={drag} text={actionText} onPress={act} />}
    >
      {children}
    </ReanimatedSwipeable>
  );
}

/** Comes in beside the row and never lies below it, so that the row needs no ground of its own. */
function Action({ drag, text, onPress }: { drag: SharedValue<number>; text: string; onPress: () => void }) {
  const place = useAnimatedStyle(() => ({ transform: [{ translateX: drag.value + ACTION_WIDTH }] }));
  return (
    <Animated.View style={place}>
      <Pressable accessibilityRole="button" onPress={onPress} style={styles.action}>
        <Text style={textStyles.button}>{text}</Text>
      </Pressable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  action: {
    flex: 1,
    width: ACTION_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.danger,
  },
});
