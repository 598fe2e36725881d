import { useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { hostView } from '@/core/platform/host';
import { isIOS } from '@/core/platform/system';
import { dayOf } from '@/core/utils/dateUtils';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { NAV_BOTTOM, WINDOW_WIDTH } from '@/core/utils/sizes';
import { SheetFoot } from '../SheetFoot';
import { TcModal } from '../TcModal';
import { SystemDatePicker } from './SystemDatePicker';
import type { DateMode, SystemDatePickerProps } from './types';

export interface DatePickerProps extends Pick<SystemDatePickerProps, 'is24Hour' | 'display' | 'disabled'> {
  /** What the choice starts from; without it, now. */
  date?: Date;
  visible?: boolean;
  mode?: DateMode;
  minimumDate?: Date;
  maximumDate?: Date;
  /** The host's own wheels, where it has them. */
  userOrgDatePicker?: boolean;
  /** The picker goes away, dismissed or confirmed: the owner clears `visible`. */
  onClose?: () => void;
  /** Right after `onClose`, when a date was confirmed. */
  onPressSure?: (date: Date) => void;
}

export function DatePicker(props: DatePickerProps) {
  const [now] = useState(() => new Date());
  const { date = now, minimumDate, maximumDate } = props;
  const dated =
    props.mode === 'date'
      ? {
          ...props,
          date: noonOf(date),
          // iOS moves the date to a limit that it exceeds, and would take over that one's time of day.
          minimumDate: minimumDate && noonOf(minimumDate),
          maximumDate: maximumDate && noonOf(maximumDate),
        }
      : { ...props, date };
  return isIOS() ? <DateSheet {...dated} /> : <DateDialogs {...dated} />;
}

/**
 * For old dates the clocks of a phone's script engine and of its date picker may lie an hour apart, and the picker keeps
 * the time of day that it is given: near midnight the chosen day could become the one beside it.
 */
const noonOf = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate(), 12);

type DatedProps = DatePickerProps & { date: Date };

function pickerOptions({
  minimumDate,
  maximumDate,
  is24Hour = true,
  display = 'default',
  disabled,
}: DatePickerProps) {
  return { minimumDate, maximumDate, is24Hour, display, disabled, testID: 'dateTimePicker' };
}

/** Android's time dialog knows no limits, and the wheels start from a date that may lie beyond them. */
function withinLimits(date: Date, { minimumDate, maximumDate }: DatePickerProps): Date {
  if (minimumDate && date < minimumDate) return minimumDate;
  return maximumDate && date > maximumDate ? maximumDate : date;
}

/** The system's dialogs, one after the other for a date with a time. */
function DateDialogs(props: DatedProps) {
  const { date, visible, mode = 'datetime', onClose, onPressSure } = props;
  // The choice is kept for the next opening, unless the owner has given another date since. Between the two
  // dialogs it stays whatever the owner gives: that may be the current time, new at every drawing.
  const choice = useRef({ value: date, from: date.getTime() });
  const isOpen = useRef(false);
  if (!isOpen.current && choice.current.from !== date.getTime()) {
    choice.current = { value: date, from: date.getTime() };
  }
  isOpen.current = !!visible;
  const [timeIsNext, setTimeIsNext] = useState(false);

  if (!visible) return null;
  const phase = timeIsNext ? 'time' : mode;
  return (
    <SystemDatePicker
      {...pickerOptions(props)}
      value={choice.current.value}
      mode={phase === 'datetime' ? 'date' : phase}
      onPick={(picked) => {
        choice.current.value = picked;
        setTimeIsNext(phase === 'datetime');
        if (phase === 'datetime') return;
        onClose?.();
        onPressSure?.(withinLimits(picked, props));
      }}
      onDismiss={() => {
        choice.current.value = date;
        setTimeIsNext(false);
        onClose?.();
      }}
    />
  );
}

/** Wheels in a sheet with a button on each side. */
function DateSheet(props: DatedProps) {
  const { date, visible, onClose, onPressSure } = props;
  const picked = useRef<Date>(undefined);
  const wasVisible = useRef(false);
  // Each opening starts from the date given.
  if (visible && !wasVisible.current) picked.current = undefined;
  wasVisible.current = !!visible;

  return (
    <TcModal visible={visible} wrapStyle={styles.wrap} onClose={onClose}>
      <View style={styles.sheet}>
        <SheetFoot />
        <View style={styles.bar}>
          <BarButton text="取消" color="#666" onPress={() => onClose?.()} />
          <BarButton
            text="确定"
            color="#000"
            onPress={() => {
              onClose?.();
              onPressSure?.(withinLimits(picked.current ?? date, props));
            }}
          />
        </View>
        <Wheels
          {...props}
          onPick={(value) => {
            picked.current = value;
          }}
        />
      </View>
    </TcModal>
  );
}

function Wheels({ onPick, ...props }: DatedProps & { onPick: (date: Date) => void }) {
  const { date, mode = 'datetime', display = 'default' } = props;
  const [value, setValue] = useState(date);
  const HostWheels = props.userOrgDatePicker ? hostView('OrgRNDatePicker') : null;
  if (HostWheels) {
    return (
      <HostWheels
        style={styles.wheels}
        date={date.getTime()}
        mode={mode}
        minimumDate={props.minimumDate?.getTime()}
        maximumDate={props.maximumDate?.getTime()}
        onChange={({ nativeEvent: { timestamp, dateString } }) =>
          onPick(mode === 'date' && dateString ? dayOf(dateString) : new Date(timestamp))
        }
      />
    );
  }
  return (
    <SystemDatePicker
      {...pickerOptions(props)}
      // The default of iOS is a small button that opens a calendar of its own.
      display={display === 'default' ? 'spinner' : display}
      value={value}
      mode={mode}
      onPick={(picked) => {
        setValue(picked);
        onPick(picked);
      }}
    />
  );
}

function BarButton({ text, color, onPress }: { text: string; color: string; onPress: () => void }) {
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.barButton, pressed && styles.pressed]}
    >
      <Text style={[styles.barLabel, { color }]}>{tranlationText(text)}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  wrap: { justifyContent: 'flex-end' },
  sheet: {
    width: WINDOW_WIDTH,
    paddingBottom: NAV_BOTTOM,
    backgroundColor: '#fff',
    zIndex: 1000,
    boxShadow: '0px -4px 24px rgba(74, 63, 158, 0.14)',
  },
  wheels: { width: WINDOW_WIDTH, height: 216 },
  bar: { flexDirection: 'row', justifyContent: 'space-between', padding: scaleSizeW(20) },
  barButton: { paddingHorizontal: scaleSizeW(20), paddingVertical: scaleSizeW(10) },
  barLabel: { fontSize: setSpText(36) },
  pressed: { opacity: 0.7 },
});
