import { StyleSheet } from 'react-native';
import { scaleSizeW } from '@/core/utils/screen';

export const pageStyles = StyleSheet.create({
  night: { flex: 1, overflow: 'hidden', backgroundColor: '#140D38' },
  party: { flex: 1, backgroundColor: '#FFF1F6' },
  headerButton: { height: 44, justifyContent: 'center', paddingHorizontal: scaleSizeW(30) },
  clearHeader: { backgroundColor: 'transparent' },
  fill: { flex: 1 },
});
