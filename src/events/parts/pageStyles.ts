/*
 * Shared styles for event pages: a dark and a light ground, a see-through header and a filler.
 */
import { StyleSheet } from 'react-native';

export const pageStyles = StyleSheet.create({
  night: { flex: 1, overflow: 'hidden', backgroundColor: '#140D38' },
  party: { flex: 1, backgroundColor: '#FFF1F6' },
  clearHeader: { backgroundColor: 'transparent' },
  fill: { flex: 1 },
});
