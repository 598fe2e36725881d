/*
 * Runs the disc's drag, its drop and the unrolling of its panel on animated values created once
 * per mount. The variable rest holds the place where the disc settles: drags are measured from it
 * and the panel's shift is relative to it. The store's moving flag is set when a drag begins and
 * cleared after the drop has settled, and until then both a new drag and the panel toggle are
 * refused.
 */
import { useState } from 'react';
import { Animated, Easing, PanResponder, type PanResponderGestureState } from 'react-native';
import { useAppStore } from '@/core/store/connect';
import type { AppStore } from '@/core/store/types';
import { musicPlayer } from '@/features/square/shared/music';
import {
  updatePlayMusicFloatBtnStatus,
  updateShowAudioRemmendBtn,
} from '@/features/square/state/squareMediaActions';
import type { FloatBtnStatusFields } from '@/features/square/state/squareMediaReducer';
import { useMount } from '@/ui/hooks/useMount';
import { dropAt, edgeOf, MID_HEIGHT, PANEL_WIDTH, type Side } from './discPlaces';
import { glide } from './motion';

/** What the disc remembers while it is hidden. */
export interface DiscMemory {
  side: Side;
  wasHidden: boolean;
}

/** A finger that moves further, in points, drags. */
const DRAG = 5;

/**
 * A run that is stopped or replaced ends with finished false, and then the follow-up is skipped.
 */
const whenFinished = (then: () => void) => (result: Animated.EndResult) => result.finished && then();

function createMotion({ dispatch, getState }: AppStore, memory: DiscMemory) {
  let rest = { x: memory.wasHidden ? edgeOf(memory.side) : 0, y: MID_HEIGHT };
  let isOpen = false;
  const position = new Animated.ValueXY(rest);
  const opacity = new Animated.Value(memory.wasHidden ? 0 : 1);
  const openValue = new Animated.Value(0);

  const media = () => getState().squareMedia;
  const tell = (status: Partial<FloatBtnStatusFields>) => dispatch(updatePlayMusicFloatBtnStatus(status));
  const hideHint = () => {
    if (media().needShowAudioRemmendBtn) dispatch(updateShowAudioRemmendBtn({ status: false }));
  };
  const isDrag = (_event: unknown, { dx, dy }: PanResponderGestureState) => {
    hideHint();
    // A movement of exactly 5 points is still a tap and reaches the children; anything beyond
    // that, along either axis, is captured here.
    return !isOpen && !media().floatBtnStatus.moving && Math.max(Math.abs(dx), Math.abs(dy)) > DRAG;
  };
  // dx and dy count from the start of the touch, so rest must stay unchanged while the finger
  // moves.
  const movedBy = ({ dx, dy }: PanResponderGestureState) => ({ x: rest.x + dx, y: rest.y + dy });

  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponderCapture: isDrag,
    onPanResponderGrant: () => tell({ moving: 1 }),
    onPanResponderMove: (_event, gesture) => position.setValue(movedBy(gesture)),
    onPanResponderTerminationRequest: () => false,
    onPanResponderTerminate: (_event, gesture) => {
      // The disc stays where the interrupted drag left it, and rest has to follow, or the next
      // drag would begin with a jump.
      rest = movedBy(gesture);
      tell({ moving: 0 });
    },
    onPanResponderRelease: ({ nativeEvent }) => {
      const drop = dropAt(nativeEvent.pageX, nativeEvent.pageY);
      memory.side = drop.side;
      rest = drop.rest;
      if (drop.isRemoved) musicPlayer().stopPlayMusic();
      // The short first glide centres the disc under the finger, the second takes it to its edge.
      // A removed disc fades out beforehand, so its way back to mid-height isn't seen.
      Animated.sequence([
        ...(drop.isRemoved ? [glide(opacity, 0, 100)] : []),
        glide(position, drop.underFinger, 1),
        glide(position, rest, 500, { easing: Easing.inOut(Easing.ease) }),
      ]).start(whenFinished(() => tell(drop.isRemoved ? { moving: 0, isShow: 0 } : { moving: 0 })));
    },
  });

  /** At the right edge the disc makes room for its panel; the quicker of the two movements keeps it in view. */
  const togglePanel = (done?: () => void) => {
    if (media().floatBtnStatus.moving) return;
    // It would lie over the panel.
    hideHint();
    isOpen = !isOpen;
    const opens = isOpen;
    const isRight = memory.side === 'right';
    // openStatus is true only while the panel is fully unrolled: it is cleared before closing
    // starts and set after opening has finished.
    if (!opens) tell({ openStatus: false });
    Animated.parallel([
      glide(openValue, opens ? 1 : 0, isRight && !opens ? 200 : 500, { useNativeDriver: false }),
      ...(isRight
        ? [glide(position, { ...rest, x: rest.x - (opens ? PANEL_WIDTH : 0) }, opens ? 200 : 500)]
        : []),
    ]).start(
      whenFinished(() => {
        if (opens) tell({ openStatus: true });
        done?.();
      }),
    );
  };

  const appear = () => {
    glide(opacity, 1, 100).start();
    return () => {
      for (const value of [position, opacity, openValue]) value.stopAnimation();
      // Stopping the values skips the follow-up that clears the flag. Left set, it would make the
      // next disc refuse to be dragged.
      if (media().floatBtnStatus.moving) tell({ moving: 0 });
    };
  };
  return { position, opacity, openValue, panHandlers, togglePanel, appear };
}

/** Dragging the disc and unrolling its panel, on animated values: the store hears only of starts and ends. */
export function useDiscMotion(memory: DiscMemory) {
  const store = useAppStore();
  const [motion] = useState(() => createMotion(store, memory));
  useMount(motion.appear);
  return motion;
}
