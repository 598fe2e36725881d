import { StyleSheet, View } from 'react-native';
import { WINDOW_HEIGHT } from '@/core/utils/sizes';

/** Below a sheet that is as wide as the window: it swings a little above its place when it arrives. */
export function SheetFoot() {
  return <View style={styles.foot} />;
}

const styles = StyleSheet.create({
  foot: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    height: WINDOW_HEIGHT / 4,
    backgroundColor: '#fff',
  },
});
