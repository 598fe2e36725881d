import { memo, useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { USE_NATIVE_DRIVER, WINDOW_WIDTH } from '@/core/utils/sizes';
import { useEvent } from '@/ui/hooks/useEvent';
import { useDrag } from '../useDrag';
import {
  type CardTap,
  DECK_SCALE,
  RecommendCell,
  type RecommendCellHandle,
  type RecommendCellProps,
  type UserAction,
} from './RecommendCell';
import { usePhotoViewer } from './userParts';

interface SwipeCardProps extends Pick<RecommendCellProps, 'data' | 'onPress' | 'playMusic'> {
  index: number;
  isOnTop: boolean;
  onSwiped: (index: number, isLiked: boolean) => void;
}

const SWIPE_DISTANCE = WINDOW_WIDTH / 3;
const HINT_DISTANCE = 10;
const SCALE_BELOW = 0.9;

/** A card of the deck with its motion: dragged to a side and let go, or sent there by its buttons. */
export const SwipeCard = memo(function SwipeCard({ index, isOnTop, onSwiped, ...card }: SwipeCardProps) {
  const [{ translateX, scale }] = useState(() => ({
    translateX: new Animated.Value(0),
    scale: new Animated.Value(isOnTop ? 1 : SCALE_BELOW),
  }));
  const cell = useRef<RecommendCellHandle>(null);
  const hinted = useRef<UserAction>('');
  const isLeaving = useRef(false);
  const { view, viewer } = usePhotoViewer(card.data.photos);
  useEffect(() => {
    if (isOnTop)
      Animated.timing(scale, { toValue: 1, duration: 150, useNativeDriver: USE_NATIVE_DRIVER }).start();
  }, [isOnTop, scale]);

  const hint = (action: UserAction) => {
    if (hinted.current !== action) cell.current?.updateUserAction(action);
    hinted.current = action;
  };
  const swipe = (isLiked: boolean) => {
    if (isLeaving.current) return;
    isLeaving.current = true;
    const toValue = ((isLiked ? 1.3 : -1.3) * WINDOW_WIDTH) / DECK_SCALE;
    Animated.timing(translateX, { toValue, duration: 250, useNativeDriver: USE_NATIVE_DRIVER }).start(() =>
      onSwiped(index, isLiked),
    );
  };
  const drag = useDrag({
    slop: 5,
    onMove(dx) {
      if (isLeaving.current) return;
      translateX.setValue(dx / DECK_SCALE);
      if (Math.abs(dx) >= HINT_DISTANCE) hint(dx > 0 ? 'like' : 'dislike');
    },
    onEnd(dx, _, released) {
      hint('');
      if (released && Math.abs(dx) > SWIPE_DISTANCE) swipe(dx > 0);
      if (!isLeaving.current)
        Animated.spring(translateX, { toValue: 0, useNativeDriver: USE_NATIVE_DRIVER }).start();
    },
  });
  const onPress = useEvent((kind: CardTap) => {
    if (kind === 'swipeLeft' || kind === 'swipeRight') swipe(kind === 'swipeRight');
    else card.onPress(kind, card.data);
  });

  const rotate = translateX.interpolate({ inputRange: [0, WINDOW_WIDTH], outputRange: ['0deg', '18deg'] });
  return (
    <>
      <Animated.View
        {...drag}
        testID={isOnTop ? 'top-card' : 'next-card'}
        aria-hidden={!isOnTop}
        pointerEvents={isOnTop ? 'auto' : 'none'}
        style={[styles.card, { transform: [{ translateX }, { rotate }, { scale }] }]}
      >
        <RecommendCell {...card} ref={cell} onPress={onPress} onPressPhoto={view} />
      </Animated.View>
      {/* Beside the card: the touches of a dialog rise to the views around it, and would drag that. */}
      {viewer}
    </>
  );
});

const styles = StyleSheet.create({ card: { position: 'absolute' } });
