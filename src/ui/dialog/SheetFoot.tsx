import { StyleSheet, View } from 'react-native';
import { WINDOW_HEIGHT } from '@/core/utils/sizes';

/** Below a sheet that is as wide as the window: it swings a little above its place when it arrives. */
export function SheetFoot() {
  return <View style={styles.foot} />;
}

const HEIGHT = WINDOW_HEIGHT / 4;

const styles = StyleSheet.create({
  foot: {
    position: 'absolute',
    // Not `top: '100%'`: phones leave the sheet's padding out of that.
    bottom: -HEIGHT,
    left: 0,
    right: 0,
    height: HEIGHT,
    backgroundColor: '#fff',
  },
});
