/*
 * Draws the pill buttons for a composer's extras, such as topics or a place, and the row that
 * holds them. `EntryButton` keeps no state: the caller's `isOn` picks the second picture of a pair
 * in `icons` and the colours that go with it. `MentionButton` builds on it but reads its state
 * from the store, so its caller passes just the press handler.
 */
import type { ReactNode } from 'react';
import {
  Image,
  type StyleProp,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { colors, radii } from '@/ui/theme/theme';
import { mentionsOf } from './mentions';

/** Off, then on. */
const icons = {
  topic: [require('@assets/img/square/hashtagDefault.png'), require('@assets/img/square/topic.png')],
  mention: [require('@assets/img/square/atDeault.png'), require('@assets/img/square/at.png')],
  place: [require('@assets/img/square/locationDefault.png'), require('@assets/img/square/location.png')],
  room: [require('@assets/img/square/addRoomDefault.png'), require('@assets/img/square/addRoom.png')],
  family: [require('@assets/img/square/addGroupDefault.png'), require('@assets/img/square/addGroup.png')],
};

interface EntryButtonProps {
  icon: keyof typeof icons;
  label: string;
  isOn: boolean;
  /**
   * Stops presses; the look stays the same.
   */
  disabled?: boolean;
  onPress: () => void;
}

/**
 * `onPress` is wrapped in a call without arguments, so a handler with optional parameters never
 * receives the press event. A long label is cut to one line.
 */
export function EntryButton({ icon, label, isOn, disabled, onPress }: EntryButtonProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      disabled={disabled}
      onPress={() => onPress()}
      style={[styles.button, isOn && styles.buttonOn]}
    >
      <Image source={icons[icon][isOn ? 1 : 0]} style={styles.icon} />
      <Text numberOfLines={1} style={[styles.label, isOn && styles.labelOn]}>
        {label}
      </Text>
    </TouchableOpacity>
  );
}

export function MentionButton({ onPress }: { onPress: () => void }) {
  // Selects the number and not the list, so a change that keeps the count draws nothing again.
  const count = useAppSelector((state) => mentionsOf(state).size);
  // 0 gives 'Ta', 5 gives '5人' and 100 gives '99+人'; 99 is still written out.
  const label = count > 0 ? `${count > 99 ? '99+' : count}人` : 'Ta';
  return <EntryButton icon="mention" label={label} isOn={count > 0} onPress={onPress} />;
}

export function EntryRow({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) {
  return <View style={[styles.row, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSizeW(14), paddingVertical: scaleSizeW(20) },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSizeW(10),
    maxWidth: '100%',
    height: scaleSizeW(60),
    paddingLeft: scaleSizeW(12),
    paddingRight: scaleSizeW(22),
    borderRadius: radii.round,
    backgroundColor: colors.page,
  },
  buttonOn: { backgroundColor: colors.soft },
  icon: { width: scaleSizeW(38), height: scaleSizeW(38) },
  label: { flexShrink: 1, fontSize: setSpText(26), color: colors.quiet },
  labelOn: { color: colors.deep },
});
