export type DateMode = 'date' | 'time' | 'datetime';

/** The platform's own picker: a dialog on Android and in the browser, wheels in the page on iOS. */
export interface SystemDatePickerProps {
  value: Date;
  mode: DateMode;
  minimumDate?: Date;
  maximumDate?: Date;
  is24Hour?: boolean;
  display?: 'default' | 'spinner' | 'calendar' | 'clock' | 'compact' | 'inline';
  disabled?: boolean;
  testID?: string;
  onPick: (date: Date) => void;
  onDismiss?: () => void;
}
