import type { TextStyle } from 'react-native';

/** White text that can be read over any cover. */
export const legible: TextStyle = {
  color: '#fff',
  textShadowColor: 'rgba(0, 0, 0, 0.45)',
  textShadowOffset: { width: 0, height: 1 },
  textShadowRadius: 3,
};
