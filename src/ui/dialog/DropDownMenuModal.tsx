import { type ReactNode, useRef } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { isIOS } from '@/core/platform/system';
import { scaleSizeW } from '@/core/utils/screen';
import type { DialogWindowProps } from './DialogWindow';
import { ModalMask } from './ModalMask';
import { useKeptWindow } from './useKeptWindow';

const ROW_HEIGHT = 94;
const WIDTH = 252;

/** The full height of a menu with this many rows. */
export const menuHeight = (itemsSize: number) => scaleSizeW(ROW_HEIGHT * itemsSize + (isIOS() ? 16 : 50));

export interface DropDownMenuModalProps {
  visible?: boolean;
  /** Number of rows, for the menu's full height. */
  itemsSize?: number;
  /** The menu's place, usually absolute, below the header at the right. */
  style?: StyleProp<ViewStyle>;
  haveMask?: boolean;
  maskClosable?: boolean;
  maskStyle?: StyleProp<ViewStyle>;
  wrapStyle?: StyleProp<ViewStyle>;
  /** Asks the owner to set `visible` to false. */
  onClose?: () => void;
  /** After the menu has opened (true) or closed (false), or was stopped on the way. */
  onAnimationEnd?: (shown: boolean) => void;
  animationDuration?: number;
  animateAppear?: boolean;
  children?: ReactNode;
}

interface Motion {
  /** Of the inner box, 0 to 1. */
  scale: Animated.Value;
  /** Of the outer box, 0 to 1: it takes its place before the menu grows in it. */
  container: Animated.Value;
  /** Set once: a menu that was created closed keeps an invisible mask that only catches taps. */
  maskOpacity: number;
}

/** The small menu that grows open below a header. */
export function DropDownMenuModal(props: DropDownMenuModalProps) {
  const { visible = false } = props;
  const motion = useRef<Motion>(undefined);
  motion.current ??= {
    scale: new Animated.Value(visible ? 1 : 0),
    container: new Animated.Value(visible ? 1 : 0),
    maskOpacity: visible ? 0.9 : 0,
  };

  const movement = (show: boolean) => {
    const { scale, container } = motion.current!;
    const toValue = show ? 1 : 0;
    const place = Animated.timing(container, { toValue, duration: 5, useNativeDriver: false });
    const grow = Animated.timing(scale, {
      toValue,
      duration: 300,
      easing: Easing.ease,
      useNativeDriver: false,
    });
    return Animated.sequence(show ? [place, grow] : [grow, place]);
  };
  return useKeptWindow({
    visible,
    draw: () => drawWindow(props, motion.current!),
    movement,
    onAnimationEnd: props.onAnimationEnd,
  });
}

function drawWindow(
  props: DropDownMenuModalProps,
  { scale, container, maskOpacity }: Motion,
): DialogWindowProps {
  const { itemsSize = 4, haveMask = true, maskClosable = true, maskStyle = styles.mask, onClose } = props;
  const height = menuHeight(itemsSize);
  const width = scaleSizeW(WIDTH);
  const growing = (value: Animated.Value) => ({
    height: value.interpolate({ inputRange: [0, 1], outputRange: [0, height] }),
    width: value.interpolate({ inputRange: [0, 1], outputRange: [0, width] }),
  });
  const opacity = scale.interpolate({ inputRange: [0.2, 1], outputRange: [0, 1], extrapolate: 'clamp' });

  return {
    onRequestClose: onClose,
    style: props.wrapStyle,
    children: (
      <>
        {haveMask ? (
          <ModalMask
            testID="menu-mask"
            opacity={maskOpacity}
            style={maskStyle}
            closable={maskClosable}
            onClose={onClose}
          />
        ) : null}
        {/* The boxes are larger than the menu; what is beside it counts as outside. */}
        <Animated.View pointerEvents="box-none" style={[props.style, growing(container)]}>
          <Animated.View
            pointerEvents="box-none"
            style={[styles.content, growing(scale), { opacity, transform: [{ scale }] }]}
          >
            {props.children}
          </Animated.View>
        </Animated.View>
      </>
    ),
  };
}

const styles = StyleSheet.create({
  mask: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  content: { alignItems: 'center', justifyContent: 'center' },
});
