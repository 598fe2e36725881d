import { StyleSheet, type ViewStyle } from 'react-native';

type BrowserStyle = ViewStyle & { [property: `animation${string}`]: unknown };

const endless = { animationIterationCount: 'infinite', animationTimingFunction: 'ease-in-out' };

/** Movements that the browser runs by itself. */
export const motions = StyleSheet.create<Record<string, BrowserStyle>>({
  turn: {
    ...endless,
    animationKeyframes: { from: { transform: 'rotate(0deg)' }, to: { transform: 'rotate(360deg)' } },
    animationDuration: '14s',
    animationTimingFunction: 'linear',
  },
  breathe: {
    ...endless,
    animationKeyframes: {
      '0%, 100%': { transform: 'scale(0.94)', opacity: 0.85 },
      '50%': { transform: 'scale(1.04)', opacity: 1 },
    },
    animationDuration: '2.8s',
  },
  sway: {
    ...endless,
    animationKeyframes: {
      '0%, 100%': { transform: 'translateY(0) rotate(-3deg)' },
      '25%, 75%': { transform: 'translateY(-4%) rotate(0deg)' },
      '50%': { transform: 'translateY(0) rotate(3deg)' },
    },
    animationDuration: '3.2s',
  },
  drift: {
    ...endless,
    animationKeyframes: {
      '0%': { transform: 'translateY(-30px) rotate(0deg)' },
      '100%': { transform: 'translateY(100vh) rotate(400deg)' },
    },
    animationTimingFunction: 'linear',
    animationDuration: '16s',
  },
  burst: {
    animationKeyframes: {
      '0%': { transform: 'scale(0.2)', opacity: 0 },
      '20%': { transform: 'scale(1.15)', opacity: 1 },
      '30%, 70%': { transform: 'scale(1)', opacity: 1 },
      '100%': { transform: 'scale(1.3) translateY(-60px)', opacity: 0 },
    },
    animationDuration: '2.4s',
    animationFillMode: 'forwards',
  },
});

/** Holds a movement where it is. */
export const held: BrowserStyle = { animationPlayState: 'paused' };

/** Puts a movement some way ahead, so that neighbours do not move as one. */
export const ahead = (seconds: number): BrowserStyle => ({ animationDelay: `-${seconds}s` });
