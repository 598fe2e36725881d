// biome-ignore lint/style/noRestrictedImports: this stands in for it
import { Animated, Text, TextInput, type TextInputProps, type TextProps } from 'react-native';
import { isIOS } from './system';
import { textChildren } from './textChildren';

/** As they are before `setTextDefaults`. */
const FrameworkText = Text;
const FrameworkTextInput = TextInput;

/** The system's own font: some vendors' replacements for it cut off the last letters. */
const systemFont = { fontFamily: '' };

function AppText({ style, children, ...props }: TextProps) {
  return (
    <FrameworkText allowFontScaling={false} {...props} style={isIOS() ? style : [systemFont, style]}>
      {textChildren(children)}
    </FrameworkText>
  );
}

function AppTextInput(props: TextInputProps) {
  return <FrameworkTextInput allowFontScaling={false} {...props} />;
}
// The navigator asks it for the field that has the focus.
AppTextInput.State = FrameworkTextInput.State;

function handOut(owner: object, name: string, component: unknown): void {
  Object.defineProperty(owner, name, { configurable: true, enumerable: true, get: () => component });
}

/**
 * Texts and fields keep the size of the design, whatever font size the system is set to. React has no default
 * properties for function components any more, so the framework hands out these components for its own.
 */
export function setTextDefaults(): void {
  handOut(require('react-native'), 'Text', AppText);
  handOut(require('react-native'), 'TextInput', AppTextInput);
  handOut(Animated, 'Text', Animated.createAnimatedComponent(AppText));
}
