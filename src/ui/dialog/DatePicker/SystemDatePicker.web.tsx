/*
 * Draws a date or time dialog for the browser out of wheels. The wheels change nothing but
 * `chosen`, which `change` keeps within the limits; the owner hears of it through `onPick` when
 * the confirm button is pressed. Each wheel is given its row from `chosen`, so a change in one,
 * such as a shorter month, moves the others along. For a date with a time the owner draws this
 * twice in a row, with the mode 'date' and then 'time', and the component lives on between the
 * two.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { twoDigits } from '@/core/utils/dateUtils';
import { WINDOW_WIDTH } from '@/core/utils/sizes';
import { PillButton } from '@/ui/controls/PillButton';
import { colors, shadows } from '@/ui/theme/theme';
import { DialogWindow } from '../DialogWindow';
import type { SystemDatePickerProps } from './types';
import { ROW, WheelColumn } from './WheelColumn.web';

/**
 * Both ends are included: `numbers(1, 12)` has twelve entries.
 */
const numbers = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, at) => from + at);

/** A day that the month doesn't have becomes its last one. */
function dayIn(year: number, month: number, day: number, time: Date): Date {
  // Day 0 of the following month is the last day of this one. Moving 31 January 2023 to February
  // gives 28 here, and so 28 February.
  const last = new Date(year, month + 1, 0).getDate();
  return new Date(year, month, Math.min(day, last), time.getHours(), time.getMinutes());
}

/** Stands in for Android's date and time dialogs; it closes itself after reporting, as they do. */
export function SystemDatePicker(props: SystemDatePickerProps) {
  const { value, mode, minimumDate, maximumDate, onPick, onDismiss, testID } = props;
  const [chosen, setChosen] = useState(value);
  // A new dialog starts from the value given, not from the wheels of the one before.
  const [opened, setOpened] = useState(mode);
  // Setting state while drawing makes React draw again before anything is shown, so the time
  // wheels never appear with the old `chosen`. An effect would come a drawing too late.
  if (opened !== mode) {
    setOpened(mode);
    setChosen(value);
  }

  // Runs for a wheel's choice, not for the value given: confirmed untouched, that one goes to
  // `onPick` as it came, even beyond a limit.
  const change = (date: Date) => {
    const inRange = Math.min(
      Math.max(date.getTime(), minimumDate?.getTime() ?? -Infinity),
      maximumDate?.getTime() ?? Infinity,
    );
    // A new Date even when the limit leaves the time as it was: React then draws again, and the
    // wheel that went too far is scrolled back to its row. With the same object it could stay
    // where the finger left it.
    setChosen(new Date(inRange));
  };

  // Months count from 0 and serve as the wheel's row directly; days count from 1, hence `day - 1`
  // and `at + 1` below.
  const [year, month, day] = [chosen.getFullYear(), chosen.getMonth(), chosen.getDate()];
  const firstYear = minimumDate?.getFullYear() ?? 1930;
  // The list keeps at least one year, even when the latest date lies before the first year.
  const years = numbers(
    firstYear,
    Math.max(firstYear, maximumDate?.getFullYear() ?? new Date().getFullYear() + 10),
  );
  // Follows the month shown, so the day wheel has between 28 and 31 rows.
  const days = new Date(year, month + 1, 0).getDate();

  return (
    <DialogWindow onRequestClose={onDismiss}>
      <View style={styles.wrap}>
        {/* A dialog of its own: the guard of the day's button must not drop the tap on the time's. */}
        <View key={mode} style={styles.card} testID={testID}>
          <Text style={styles.title}>{tranlationText(mode === 'time' ? '选择时间' : '选择日期')}</Text>
          <View style={styles.wheels}>
            <View style={styles.band} />
            {mode === 'time' ? (
              <>
                <WheelColumn
                  testID="wheel-hour"
                  rows={numbers(0, 23).map(twoDigits)}
                  index={chosen.getHours()}
                  onChange={(hour) => change(new Date(year, month, day, hour, chosen.getMinutes()))}
                />
                <WheelColumn
                  testID="wheel-minute"
                  rows={numbers(0, 59).map(twoDigits)}
                  index={chosen.getMinutes()}
                  onChange={(minute) => change(new Date(year, month, day, chosen.getHours(), minute))}
                />
              </>
            ) : (
              <>
                <WheelColumn
                  testID="wheel-year"
                  rows={years.map((each) => `${each}年`)}
                  index={year - firstYear}
                  onChange={(at) => change(dayIn(firstYear + at, month, day, chosen))}
                />
                <WheelColumn
                  testID="wheel-month"
                  rows={numbers(1, 12).map((each) => `${each}月`)}
                  index={month}
                  onChange={(at) => change(dayIn(year, at, day, chosen))}
                />
                <WheelColumn
                  testID="wheel-day"
                  rows={numbers(1, days).map((each) => `${each}日`)}
                  index={day - 1}
                  onChange={(at) => change(dayIn(year, month, at + 1, chosen))}
                />
              </>
            )}
          </View>
          <View style={styles.buttons}>
            <PillButton quiet text="取消" noRepeatTime={500} onPress={onDismiss} style={styles.button} />
            <PillButton text="确定" noRepeatTime={500} onPress={() => onPick(chosen)} style={styles.button} />
          </View>
        </View>
      </View>
    </DialogWindow>
  );
}

/**
 * The band lies behind the third of five visible rows: with rows of 44 it starts at 88 in a wheel
 * 220 high.
 */
const styles = StyleSheet.create({
  wrap: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.mask },
  card: {
    width: Math.min(311, WINDOW_WIDTH - 32),
    padding: 20,
    borderRadius: 24,
    backgroundColor: colors.card,
    ...shadows.floating,
  },
  title: { fontSize: 17, fontWeight: '600', color: colors.strong, textAlign: 'center' },
  wheels: { flexDirection: 'row', marginVertical: 12 },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: 2 * ROW,
    height: ROW,
    borderRadius: 14,
    backgroundColor: colors.soft,
  },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
