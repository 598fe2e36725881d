import type { TextStyle } from 'react-native';

/** White text that can be read over any cover. */
export const legible: TextStyle = {
  color: '#fff',
  textShadowColor: 'rgba(0, 0, 0, 0.9)',
  textShadowOffset: { width: 0, height: 0 },
  textShadowRadius: 3,
};
