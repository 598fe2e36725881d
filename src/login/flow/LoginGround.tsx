import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { scaleSizeW } from '@/utils/screen';
import { BOTTOM_PADDING, WINDOW_HEIGHT, WINDOW_WIDTH } from '@/utils/styleConstants';

/** The picture behind the ways to sign in, which stand at its foot. */
export function LoginGround({ children }: { children: ReactNode }) {
  return (
    <View style={styles.page}>
      <Image
        source={require('@assets/img/zuvovere_background_v2.jpg')}
        resizeMode="cover"
        style={styles.picture}
      />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    paddingBottom: scaleSizeW(40) + BOTTOM_PADDING,
    backgroundColor: '#2A1768',
  },
  // Low screens lose some of the sky, so that the fair stands above the buttons on all.
  picture: {
    position: 'absolute',
    bottom: 0,
    width: WINDOW_WIDTH,
    height: Math.max(WINDOW_HEIGHT, (WINDOW_WIDTH * 2436) / 1125),
  },
});
