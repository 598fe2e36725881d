import { type ReactNode, useEffect, useLayoutEffect, useRef } from 'react';
import {
  Animated,
  Easing,
  type GestureResponderEvent,
  Keyboard,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { useAppDispatch } from '@/core/store/connect';
import { WINDOW_HEIGHT, WINDOW_WIDTH } from '@/core/utils/sizes';
import { KeyboardRoom } from '@/ui/page/KeyboardRoom';
import type { DialogWindowProps } from './DialogWindow';
import { ModalMask } from './ModalMask';
import { releaseModalMark } from './modalMark';
import { RequestBox } from './RequestBox';
import { useIsCovered } from './useIsCovered';
import { useKeptWindow } from './useKeptWindow';

export type TcModalAnimation = 'none' | 'fade' | 'slide-up' | 'slide-down' | 'slide-right';

export interface TcModalProps extends Pick<DialogWindowProps, 'onShow' | 'takesLateTaps' | 'testID'> {
  visible?: boolean;
  /** Of a dialog that marks itself as the store's current one: the mark goes when it is closed, removed or covered. */
  name?: string;
  animationType?: TcModalAnimation;
  animationDuration?: number;
  /** Overshoot a little when the content arrives. */
  easeElastic?: boolean;
  easeElasticNum?: number;
  /** Of the shown content in "fade". */
  opacity?: number;
  maskOpacity?: number;
  haveMask?: boolean;
  maskClosable?: boolean;
  /** The system's back request closes the dialog. */
  maskRequestClose?: boolean;
  /** Its request is under way and can't be called back: it shows the wait, takes no taps, and nothing closes it. */
  isBusy?: boolean;
  /** In place of "请求中". */
  busyText?: string;
  /** A dialog that is created visible moves in instead of just being there. */
  animateAppear?: boolean;
  /** The content is centred in what the keyboard leaves of the window. */
  avoidsKeyboard?: boolean;
  /** Asks the owner to set `visible` to false. */
  onClose?: () => void;
  /** After the dialog has arrived (true) or its window has gone (false), or it was stopped on the way. Never for "none". */
  onAnimationEnd?: (shown: boolean) => void;
  /** The whole window: put the dimming colour and the place of the content here. */
  wrapStyle?: StyleProp<ViewStyle>;
  maskStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const hiddenOffsets: Record<TcModalAnimation, number> = {
  none: WINDOW_HEIGHT,
  fade: WINDOW_HEIGHT,
  'slide-up': WINDOW_HEIGHT,
  'slide-down': -WINDOW_HEIGHT,
  'slide-right': WINDOW_WIDTH,
};

const DEFAULT_OPACITY = 0.9;

/** The frame of nearly every dialog and sheet. Its owner only switches `visible`. */
export function TcModal(props: TcModalProps) {
  const { visible = false, animationType = 'slide-up', animationDuration = 300, opacity, ...rest } = props;
  const { easeElastic = true, easeElasticNum = 0.8, maskOpacity = 0.5, animateAppear = false } = rest;
  const dispatch = useAppDispatch();

  const shownOpacity = opacity || DEFAULT_OPACITY;
  const hiddenOffset = hiddenOffsets[animationType];
  const motion = useRef<Motion>(undefined);
  motion.current ??= {
    position: new Animated.Value(visible ? 0 : hiddenOffset),
    opacity: new Animated.Value(visible ? shownOpacity : 0),
    mask: new Animated.Value(visible ? maskOpacity : 0),
  };
  const { position, opacity: contentOpacity, mask } = motion.current;

  const maskRunning = useRef<Animated.CompositeAnimation>(undefined);

  const animate = (value: Animated.Value, toValue: number, easing: (t: number) => number) =>
    Animated.timing(value, { toValue, duration: animationDuration, easing, useNativeDriver: false });

  const movement = (show: boolean) => {
    maskRunning.current?.stop();
    // It leaves from where it stands: a dimmed window must not flash before it goes.
    if (show) mask.setValue(0);
    maskRunning.current = animate(mask, show ? maskOpacity : 0, Easing.inOut(Easing.ease));
    maskRunning.current.start();

    if (animationType === 'none') return undefined;
    const easing = show ? Easing.elastic(easeElastic ? easeElasticNum : 0) : Easing.inOut(Easing.ease);
    if (animationType === 'fade') return animate(contentOpacity, show ? shownOpacity : 0, easing);
    position.setValue(show ? hiddenOffset : 0);
    return animate(position, show ? 0 : hiddenOffset, easing);
  };

  useEffect(() => () => maskRunning.current?.stop(), []);

  // Closed, removed with its screen or covered by another, it must keep no other dialog waiting.
  const { name } = props;
  const isCovered = useIsCovered(visible);
  const isUp = visible && !isCovered;
  useLayoutEffect(() => {
    if (isUp && name) return () => dispatch(releaseModalMark(name));
  }, [isUp, name]);

  // Who typed on would lose it when the answer closes the dialog.
  const isWaiting = visible && Boolean(props.isBusy);
  useEffect(() => {
    if (isWaiting) Keyboard.dismiss();
  }, [isWaiting]);

  return useKeptWindow({
    visible,
    animateAppear: animateAppear && animationType !== 'none',
    draw: () => drawWindow(props, motion.current!),
    movement,
    onAnimationEnd: isCovered ? undefined : props.onAnimationEnd,
  });
}

interface Motion {
  /** Along the axis of the slide, in points; 0 is in place. */
  position: Animated.Value;
  opacity: Animated.Value;
  mask: Animated.Value;
}

function contentMotion(animationType: TcModalAnimation, { position, opacity }: Motion) {
  if (animationType === 'none') return null;
  if (animationType === 'fade') return { opacity };
  return {
    transform: [animationType === 'slide-right' ? { translateX: position } : { translateY: position }],
  };
}

/** Keyboards and screen readers click where no finger can: `inert` keeps them out in a browser, the handler on Android. */
const outOfReach = {
  pointerEvents: 'none',
  inert: true,
  onClickCapture: (event: GestureResponderEvent) => event.stopPropagation(),
} as const;

function drawWindow(props: TcModalProps, motion: Motion): DialogWindowProps {
  const { animationType = 'slide-up', haveMask = true, maskClosable = true, maskRequestClose = true } = props;
  const { avoidsKeyboard, isBusy, wrapStyle, maskStyle, style, contentStyle, children } = props;
  const onClose = isBusy ? undefined : props.onClose;
  const content = (
    <Animated.View
      {...(isBusy && outOfReach)}
      style={[style, contentStyle, contentMotion(animationType, motion)]}
    >
      {children}
    </Animated.View>
  );
  return {
    testID: props.testID,
    onShow: props.onShow,
    takesLateTaps: props.takesLateTaps,
    onRequestClose: maskRequestClose ? onClose : undefined,
    style: [styles.wrap, wrapStyle],
    children: (
      <>
        {haveMask ? (
          <ModalMask
            testID="modal-mask"
            opacity={motion.mask}
            style={maskStyle}
            closable={maskClosable}
            onClose={onClose}
          />
        ) : null}
        {avoidsKeyboard ? (
          <KeyboardRoom pointerEvents="box-none" style={[StyleSheet.absoluteFill, styles.wrap]}>
            {content}
          </KeyboardRoom>
        ) : (
          content
        )}
        {isBusy ? <RequestBox text={props.busyText} /> : null}
      </>
    ),
  };
}

const styles = StyleSheet.create({
  wrap: { alignItems: 'center', justifyContent: 'center' },
});
