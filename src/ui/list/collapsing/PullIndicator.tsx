/*
 * Shows a spinner over the header while the current tab's first page is loading. The owner drives
 * it through the ref, so a drag can move it without a render. On iOS its place comes from the
 * current list's own overscroll, elsewhere from a value that `follow` sets and an animation takes
 * over once the refresh counts as pulled.
 */
import { type Ref, useEffect, useImperativeHandle, useState } from 'react';
import { ActivityIndicator, Animated, StyleSheet, View } from 'react-native';
import { isIOS } from '@/core/platform/system';
import { USE_NATIVE_DRIVER } from '@/core/utils/sizes';
import { useEvent } from '@/ui/hooks/useEvent';
import { centred, colors, shadows } from '@/ui/theme/theme';
import type { HeaderLists } from './HeaderLists';

/** How the current tab's first page is on its way, if it is. */
export type Refresh = 'quiet' | 'pulled' | null;

export interface PullIndicatorHandle {
  setRefresh(refresh: Refresh): void;
  /** The header is dragged down beyond the top. */
  follow(offset: number): void;
}

interface PullIndicatorProps {
  ref: Ref<PullIndicatorHandle>;
  lists: HeaderLists;
  current: string;
  color?: string;
}

/** For a list whose pull `PullIndicator` shows: its own indicator stays out of sight. */
export const withoutOwnIndicator = {
  refreshing: false,
  pullColor: 'transparent',
  scrollToOverflowEnabled: true,
};

/** Comes down over the header area, where a list's own indicator would lie beneath it. */
export function PullIndicator({ ref, lists, current, color = colors.main }: PullIndicatorProps) {
  const [refresh, setRefresh] = useState<Refresh>(null);
  const [headerMoveScrollY] = useState(() => new Animated.Value(0));
  const isPulled = refresh === 'pulled';
  useImperativeHandle(ref, () => ({
    setRefresh,
    follow: (offset) => {
      // Once pulled, the animation owns the value and further dragging is ignored. An offset of
      // -150 is stored as -100, which moves the spinner down by 50.
      if (!isPulled) headerMoveScrollY.setValue(offset / 1.5);
    },
  }));

  const holdOpen = useEvent(() => {
    if (isIOS()) {
      const list = lists.of(current);
      // Held at -50, the list shifts the spinner by 60, from its resting top of -50 to 10.
      list.handle?.scrollToOffset(-50, true);
      return () => {
        // The offset is read at closing time: a list that the reader has scrolled down meanwhile
        // stays where it is. `list` is the one that was opened, even if the tab has changed since.
        if (list.offset < 0) list.handle?.scrollToOffset(0, true);
      };
    }
    const moveTo = (toValue: number) =>
      Animated.timing(headerMoveScrollY, {
        toValue,
        duration: 300,
        useNativeDriver: USE_NATIVE_DRIVER,
      }).start();
    moveTo(-150);
    return () => moveTo(0);
  });
  // The function from `holdOpen` is the effect's cleanup, so it closes when the pull ends or the
  // component unmounts. A change of tab alone neither closes nor reopens it.
  useEffect(() => (isPulled ? holdOpen() : undefined), [isPulled]);

  // Must stay below the hooks, which have to run in every render.
  if (!refresh) return null;
  const translateY = isIOS()
    ? lists
        .of(current)
        .scrollY.interpolate({ inputRange: [-100, 0], outputRange: [120, 0], extrapolate: 'clamp' })
    : headerMoveScrollY.interpolate({ inputRange: [-300, 0], outputRange: [150, 0], extrapolate: 'clamp' });
  return (
    <Animated.View
      testID="pull-indicator"
      pointerEvents="none"
      style={[styles.place, { transform: [{ translateY }] }]}
    >
      <View style={!isIOS() && styles.badge}>
        <ActivityIndicator size={isIOS() ? 'large' : 'small'} color={color} />
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', top: -50, alignSelf: 'center' },
  badge: {
    ...centred,
    ...shadows.card,
    width: 38,
    height: 38,
    borderRadius: 19,
    backgroundColor: colors.card,
  },
});
