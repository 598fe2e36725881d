/*
 * Shows the filter in force on the lobby's rooms and opens a menu to change it. Both the filter
 * and the menu's entries come from the store as Immutable collections; just the menu's visibility
 * and position are local. Opening measures the button to place the menu beside it, and choosing
 * writes the filter to the store, closes the menu and then tells the owner.
 */
import { useRef, useState } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { measureOnScreen } from '@/core/platform/measureOnScreen';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { updateHigGameFillter } from '@/core/store/state/appActions';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { BOTTOM_PADDING, WINDOW_HEIGHT } from '@/core/utils/sizes';
import { DropDownMenuModal, menuHeight } from '@/ui/dialog/DropDownMenuModal';
import { colors, radii, shadows } from '@/ui/theme/theme';
import { inRow, typed } from '../parts/looks';
import { noFilter, type RoomFilter } from '../state/higGameState';

/**
 * Exported so that a neighbour can leave exactly this much room for the button.
 */
export const FILTER_WIDTH = scaleSizeW(180);

/** Shows the rooms' filter and changes it. `onChosen` also follows the choice of the filter in force. */
export function FilterButton({ onChosen }: { onChosen: () => void }) {
  const dispatch = useAppDispatch();
  const current = useAppSelector(({ higGame }) => higGame.currentFillter);
  const fillterMenu = useAppSelector(({ higGame }) => higGame.fillterMenu);
  const button = useRef<View>(null);
  const [dropDownMenuVisible, setVisible] = useState(false);
  // Distance from the top of the window, set anew at each opening, as the button may have scrolled
  // since.
  const [dropDownMenuTop, setTop] = useState(0);

  const open = () => {
    // On a tablet the button may stand too low for the menu.
    const lowest = WINDOW_HEIGHT - BOTTOM_PADDING - menuHeight(fillterMenu.size);
    // The smaller value wins. In a window of 1000 with 20 of bottom padding and a menu of 300,
    // `lowest` is 680: a button at 200 keeps the menu at 200, and one at 700 moves it up to 680.
    measureOnScreen(button.current, ({ top }) => setTop(Math.min(top, lowest)));
    // Doesn't wait for the measurement; the menu takes its new position when the callback has run.
    setVisible(true);
  };
  // The dispatch comes first, so `onChosen` is called after the new filter was sent to the store.
  // Choosing the current filter takes the same path and can serve as a reload.
  const choose = (fillter: RoomFilter) => {
    dispatch(updateHigGameFillter({ fillter }));
    setVisible(false);
    onChosen();
  };

  // Without a filter the button shows the general text instead of that entry's own name. Entries
  // are compared by `type`, because `current` is an Immutable map and the entries are plain
  // objects, which are never identical.
  return (
    <>
      <TouchableOpacity ref={button} accessibilityRole="button" onPress={open} style={styles.button}>
        <Text style={styles.current}>
          {tranlationText(current.get('type') === noFilter.type ? '全部对局' : current.get('name'))}
        </Text>
        <Image source={require('@assets/img/fun_games/filter.png')} style={styles.funnel} />
      </TouchableOpacity>
      <DropDownMenuModal
        visible={dropDownMenuVisible}
        itemsSize={fillterMenu.size}
        onClose={() => setVisible(false)}
        style={[styles.place, { top: dropDownMenuTop }]}
      >
        <View style={styles.menu}>
          {fillterMenu.toArray().map((filter) => (
            <TouchableOpacity
              key={filter.type}
              accessibilityRole="menuitem"
              onPress={() => choose(filter)}
              style={styles.entry}
            >
              <Image source={filter.icon} style={styles.icon} />
              <Text
                numberOfLines={1}
                style={[styles.name, filter.type === current.get('type') && styles.chosen]}
              >
                {tranlationText(filter.name)}
              </Text>
            </TouchableOpacity>
          ))}
        </View>
      </DropDownMenuModal>
    </>
  );
}

/**
 * `menuHeight` is given the number of entries and nothing else, so a change to the entry height or
 * the menu's margin here does not reach the limit computed in `open`; keep them in step.
 */
const styles = StyleSheet.create({
  button: {
    ...inRow,
    width: FILTER_WIDTH,
    justifyContent: 'flex-end',
    paddingRight: scaleSizeW(30),
    gap: scaleSizeW(6),
  },
  current: typed(24, colors.secondary),
  funnel: sized(28),
  place: { position: 'absolute', right: 0 },
  menu: {
    ...shadows.floating,
    width: scaleSizeW(220),
    margin: scaleSizeW(12),
    borderRadius: radii.medium,
    backgroundColor: colors.card,
  },
  entry: { ...inRow, height: scaleSizeW(90), paddingLeft: scaleSizeW(32), gap: scaleSizeW(16) },
  icon: sized(40),
  name: typed(28, colors.text),
  chosen: { fontWeight: 'bold', color: colors.deep },
});
