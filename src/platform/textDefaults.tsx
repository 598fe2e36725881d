import { Text, type TextProps } from 'react-native';
import { isIOS } from './system';

/** As it is before `setTextDefaults`. */
const FrameworkText = Text;

/** The system's own font: some vendors' replacements for it cut off the last letters. */
const systemFont = { fontFamily: '' };

function AppText({ style, ...props }: TextProps) {
  return <FrameworkText allowFontScaling={false} {...props} style={isIOS() ? style : [systemFont, style]} />;
}

/**
 * Texts keep the size of the design, whatever font size the system is set to. React has no default
 * properties for function components any more, so the framework hands out this component for its own.
 */
export function setTextDefaults(): void {
  Object.defineProperty(require('react-native'), 'Text', {
    configurable: true,
    enumerable: true,
    get: () => AppText,
  });
}
