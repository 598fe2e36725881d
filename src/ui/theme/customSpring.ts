import { LayoutAnimation } from 'react-native';

/**
 * Call it right before the state change that alters the layout: what moves or resizes springs into place,
 * what appears fades in, what leaves goes at once.
 */
export function customSpring(duration = 400): void {
  LayoutAnimation.configureNext({
    duration,
    create: { type: LayoutAnimation.Types.linear, property: LayoutAnimation.Properties.opacity },
    update: { type: LayoutAnimation.Types.spring, springDamping: 0.8 },
  });
}
