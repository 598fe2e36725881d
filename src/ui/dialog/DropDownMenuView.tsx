/*
 * Draws a card of tappable rows with a triangle on its top edge. The entries are first copied into
 * an array, which gives the card its height and its rows. A tap hands the whole entry to
 * `selectFunc` and changes nothing here, so closing the menu is the owner's part.
 */
import type { List } from 'immutable';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { BORDER_SIZE } from '@/core/utils/sizes';
import { BLACK_COLOR_2, GREY_LINE_COLOR_1, WHITE_COLOR_1 } from '@/ui/theme/theme';

/**
 * `key` is also the React key of the row, so it must be unique within one menu.
 */
export interface MenuEntry {
  /** What the owner does when the entry is chosen. */
  key: string;
  /** Already translated. */
  value: string;
  /** A character of the icon font. */
  icon?: string;
}

/**
 * `Entry` keeps the owner's own fields: `HeaderMenu` adds `run` to its entries and gets it back in
 * `selectFunc`.
 */
export interface DropDownMenuViewProps<Entry extends MenuEntry> {
  sortOptionList: List<Entry> | readonly Entry[];
  selectFunc?: (entry: Entry) => void;
  /** Points from the left edge to the pointer; the menu then keeps to the left. */
  triangleLeft?: number;
  selected?: number;
}

/** A white card with a pointer at its top, for `DropDownMenuModal`. */
export function DropDownMenuView<Entry extends MenuEntry>(props: DropDownMenuViewProps<Entry>) {
  const { sortOptionList, selectFunc, triangleLeft } = props;
  // The spread takes a List and an array alike, and gives the `length` that the height and the
  // last row's missing line depend on.
  const entries = [...sortOptionList];
  // A `triangleLeft` of 0 counts as given, as only undefined centres the card. `right` is then
  // cleared, so that `left` alone places the pointer.
  return (
    <View style={triangleLeft === undefined && styles.centred}>
      <View style={[styles.card, { height: scaleSizeW(94) * entries.length }]}>
        {entries.map((entry, index) => (
          <Pressable
            key={entry.key}
            accessibilityRole="menuitem"
            onPress={() => selectFunc?.(entry)}
            style={({ pressed }) => [
              styles.row,
              index < entries.length - 1 && styles.line,
              pressed && styles.pressed,
            ]}
          >
            {entry.icon ? <Text style={styles.icon}>{entry.icon}</Text> : null}
            <Text style={styles.label} numberOfLines={1}>
              {entry.value}
            </Text>
          </Pressable>
        ))}
      </View>
      <View
        style={[styles.pointer, triangleLeft !== undefined && { left: triangleLeft, right: undefined }]}
      />
    </View>
  );
}

/**
 * The row's 94 must match the 94 per entry in the card's height and `ROW_HEIGHT` in
 * `DropDownMenuModal`. The pointer is an empty box whose borders form a triangle 16 high, which
 * fills the card's top margin of 16.
 */
const styles = StyleSheet.create({
  centred: { alignItems: 'center' },
  card: {
    marginTop: scaleSizeW(16),
    width: scaleSizeW(220),
    borderRadius: scaleSizeW(10),
    alignItems: 'center',
    backgroundColor: WHITE_COLOR_1,
    boxShadow: `0px ${scaleSizeW(6)}px ${scaleSizeW(20)}px rgba(0, 0, 0, 0.3)`,
  },
  row: {
    width: scaleSizeW(180),
    height: scaleSizeW(94),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
  },
  line: { borderBottomWidth: BORDER_SIZE, borderBottomColor: GREY_LINE_COLOR_1 },
  pressed: { opacity: 0.6 },
  icon: { fontFamily: 'iconfont', fontSize: setSpText(30), fontWeight: 'normal', color: '#000' },
  label: { fontSize: setSpText(30), color: BLACK_COLOR_2 },
  pointer: {
    position: 'absolute',
    top: 0,
    right: 10,
    width: 0,
    height: 0,
    borderLeftWidth: scaleSizeW(16),
    borderRightWidth: scaleSizeW(16),
    borderBottomWidth: scaleSizeW(16),
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: WHITE_COLOR_1,
    filter: `drop-shadow(0px -${scaleSizeW(4)}px ${scaleSizeW(4)}px rgba(153, 153, 153, 0.2))`,
  },
});
