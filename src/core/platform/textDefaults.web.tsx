import { Animated, Text, type TextProps } from 'react-native';
import { textChildren } from './textChildren';

/** As it is before `setTextDefaults`. */
const FrameworkText = Text;

const AppText = ({ children, ...props }: TextProps) => (
  <FrameworkText {...props}>{textChildren(children)}</FrameworkText>
);

/** Browsers zoom the whole page instead of its texts, so only what a text can't draw is left to mind. */
export function setTextDefaults(): void {
  (require('react-native-web/dist/exports/Text') as { default: unknown }).default = AppText;
  Object.assign(Animated, { Text: Animated.createAnimatedComponent(AppText) });
}
