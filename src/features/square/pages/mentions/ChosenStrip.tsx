/*
 * Shows the chosen users as a row of avatars, read straight from the store. A tap dispatches the
 * removal and the row changes when the store does, so there is no second copy to keep in step.
 * When the last user in the list changes, the row scrolls to its end. With nobody chosen it draws
 * nothing and takes no room.
 */
import { memo, useEffect, useMemo, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { textOf } from '@/core/utils/values';
import { removeRemindSelectedUser } from '@/features/square/state/squareRemindActions';
import type { AtUser } from '@/features/square/state/squareRemindReducer';
import { useEvent } from '@/ui/hooks/useEvent';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { Avatar } from '@/ui/pictures/Avatar';
import { colors } from '@/ui/theme/theme';

/**
 * Both the width of a cell and the step in `getItemLayout`, where the third avatar starts at 2 *
 * STEP. If the two differed, the list would scroll to wrong places.
 */
const STEP = scaleSizeW(100);
/**
 * Milliseconds that give the list time to take in the new avatar; its end would otherwise still be
 * the old one.
 */
const SCROLL_DELAY = 200;

interface SelectedAtUserCellProps {
  item: AtUser;
  onPress: (row: { item: AtUser }) => void;
}

const SelectedAtUserCell = memo(function SelectedAtUserCell({ item, onPress }: SelectedAtUserCellProps) {
  // Each avatar has its own limit, so different users can be removed quickly one after the other.
  const tap = useThrottle(() => onPress({ item }), 2000);
  return (
    <Avatar
      image={item.image}
      diameter={80}
      accessibilityLabel={textOf(item.name)}
      containerStyle={styles.cell}
      clickFunc={tap}
    />
  );
});

/** The users chosen so far, the latest in view; a tap takes one out. */
export function ChosenStrip() {
  const dispatch = useAppDispatch();
  const chosen = useAppSelector((state) => state.squareRemind.selectedRemindUserList);
  // `FlatList` needs an array, and `toArray` makes a new one each time, so it is kept until the
  // store's list changes.
  const users = useMemo(() => chosen.toArray(), [chosen]);
  const strip = useRef<FlatList<AtUser>>(null);
  // Handed to memoized cells, which would be drawn again if it changed with each render.
  const remove = useEvent((row: { item: AtUser }) => dispatch(removeRemindSelectedUser(row)));

  const latest = chosen.last();
  // Depends on the last user, not on the whole list. Removing an earlier user leaves the scroll
  // position alone; removing the last one makes its neighbour the latest and scrolls.
  useEffect(() => {
    if (!latest) return;
    const timer = setTimeout(() => strip.current?.scrollToEnd(), SCROLL_DELAY);
    // Drops a scroll that is still waiting when the latest user changes again or the strip goes
    // away.
    return () => clearTimeout(timer);
  }, [latest]);

  // Stands below the hooks, because React needs them to run in the same order on each render.
  if (!latest) return null;
  return (
    <View style={styles.strip}>
      <FlatList
        ref={strip}
        testID="chosen-users"
        horizontal
        showsHorizontalScrollIndicator={false}
        data={users}
        keyExtractor={({ id }) => String(id)}
        getItemLayout={(_users, index) => ({ index, length: STEP, offset: index * STEP })}
        renderItem={({ item }) => <SelectedAtUserCell item={item} onPress={remove} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  // The margins lie outside the list, which would not count them when it scrolls to its end.
  strip: {
    paddingHorizontal: scaleSizeW(20),
    borderBottomWidth: scaleSizeW(12),
    borderColor: colors.page,
    backgroundColor: colors.card,
  },
  cell: { width: STEP, height: scaleSizeW(120) },
});
