/*
 * Slides a layer with the song form over its page and keeps the form clear of the keyboard. Two
 * movements are kept apart: the layer travels by `translateY` when `visible` changes, and the card
 * inside it by `lift` when the keyboard or the layout does. The form appears once the store holds
 * a post, and is built anew for another post id. Tapping beside the card dismisses the keyboard
 * while there is a post, and closes the layer when there is none.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, Keyboard, type LayoutChangeEvent, Pressable, StyleSheet } from 'react-native';
import { isIOS } from '@/core/platform/system';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { USE_NATIVE_DRIVER, WINDOW_HEIGHT } from '@/core/utils/sizes';
import { SongForm } from '@/features/square/compose/song/SongForm';
import { useOnDemand } from '@/ui/dialog/useOnDemand';
import { useBackKey } from '@/ui/hooks/useBackKey';
import { useEvent } from '@/ui/hooks/useEvent';

interface SimulateModalProps {
  visible: boolean;
  onClose: () => void;
}

const slide = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, { toValue, duration: 200, easing: Easing.ease, useNativeDriver: USE_NATIVE_DRIVER });

/**
 * Edits the song that `updateEditMomentData` has stored. It is a layer of its page, to be drawn last: a dialog's
 * own window would cover the screens that it opens.
 */
export function SimulateModal({ visible, onClose }: SimulateModalProps) {
  return useOnDemand(visible).mounted ? <Layer visible={visible} onClose={onClose} /> : null;
}

function Layer({ visible, onClose }: SimulateModalProps) {
  const post = useAppSelector(({ pushMoment }) => pushMoment.updateMoment);
  // Starts a full window height down, so that the first opening slides in as well.
  const [translateY] = useState(() => new Animated.Value(WINDOW_HEIGHT));
  // Where the last finished slide ended. On opening it turns true only after the 200 ms, which is
  // when `hasArrived` is passed on. On closing from rest it stays true until the slide is over, so
  // the layer isn't taken out of display too early. An interrupted slide leaves it as it was.
  const [restsShown, setRestsShown] = useState(false);
  const { lift, onLayout } = useKeyboardLift();

  useEffect(() => {
    slide(translateY, visible ? 0 : WINDOW_HEIGHT).start(
      ({ finished }) => finished && setRestsShown(visible),
    );
  }, [translateY, visible]);
  // Returns whether the key was used: a layer that is sliding out or hidden leaves it to others.
  useBackKey(() => {
    if (visible) onClose();
    return visible;
  });

  return (
    <Animated.View
      style={[styles.layer, !visible && !restsShown && styles.gone, { transform: [{ translateY }] }]}
    >
      <Pressable
        accessible={false}
        onPress={post ? Keyboard.dismiss : onClose}
        style={StyleSheet.absoluteFill}
      />
      <Animated.View testID="song-card" onLayout={onLayout} style={{ transform: [{ translateY: lift }] }}>
        {post ? (
          <SongForm
            key={post._id}
            post={post}
            isShown={visible}
            hasArrived={visible && restsShown}
            onClose={onClose}
          />
        ) : null}
      </Animated.View>
    </Animated.View>
  );
}

/** Keeps the card above the keyboard. A window that shrinks for it may be laid out anew before or after it is told. */
function useKeyboardLift() {
  const [lift] = useState(() => new Animated.Value(0));
  // Both edges are remembered, because each event reports just one of them and the lift needs the
  // two. Infinity stands for no keyboard.
  const edges = useRef({ card: 0, keyboard: Number.POSITIVE_INFINITY }).current;
  const follow = useEvent((moved: Partial<typeof edges>) => {
    Object.assign(edges, moved);
    // Only an overlap moves the card. With its edge at 500 and the keyboard at 350 the target is
    // -150; with the edge at 300 it is min(0, 50) = 0. Without a keyboard the difference is
    // infinite and the target 0 too.
    slide(lift, Math.min(0, edges.keyboard - edges.card)).start();
  });
  useEffect(() => {
    // Android announces nothing beforehand.
    const tense = isIOS() ? 'Will' : 'Did';
    const shows = Keyboard.addListener(`keyboard${tense}Show`, ({ endCoordinates }) =>
      follow({ keyboard: endCoordinates.screenY }),
    );
    const hides = Keyboard.addListener(`keyboard${tense}Hide`, () =>
      follow({ keyboard: Number.POSITIVE_INFINITY }),
    );
    return () => {
      shows.remove();
      hides.remove();
    };
  }, [follow]);
  // Layout doesn't include transforms, so lifting the card doesn't change the edge from which the
  // lift is computed. `y` counts from the top of the layer, and is compared with a position on the
  // screen.
  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    follow({ card: layout.y + layout.height });
  return { lift, onLayout };
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 1001,
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: scaleSizeW(300),
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  gone: { display: 'none' },
});
