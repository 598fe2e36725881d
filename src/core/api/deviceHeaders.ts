import { Dimensions, PixelRatio } from 'react-native';
import { deviceLanguageTag } from '@/core/language/localeRegion';
import { platformName } from '@/core/platform/system';

/** Read once, since every request sends it. */
const { width, height } = Dimensions.get('window');
const screen = {
  w: String(PixelRatio.getPixelSizeForLayoutSize(width)),
  h: String(PixelRatio.getPixelSizeForLayoutSize(height)),
};

/** The request headers that tell the server about the app and the device, whoever uses it. */
export function deviceHeaders(): Record<string, string> {
  return {
    Accept: 'application/json',
    'Content-Type': 'application/json',
    lg: deviceLanguageTag,
    tz: timeZoneOffset(),
    pt: platformName(),
    app: 'zuvovere',
    ...screen,
  };
}

/** The device's present offset from UTC, such as +08:00. */
function timeZoneOffset(): string {
  const minutes = -new Date().getTimezoneOffset();
  const twoDigits = (value: number) => String(Math.floor(value)).padStart(2, '0');
  const size = Math.abs(minutes);
  return `${minutes < 0 ? '-' : '+'}${twoDigits(size / 60)}:${twoDigits(size % 60)}`;
}
