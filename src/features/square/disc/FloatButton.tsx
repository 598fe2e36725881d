import { useEffect, useRef } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { musicPlayer } from '@/features/square/shared/music';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { shadows } from '@/ui/theme/theme';
import { DiscPanel } from './DiscPanel';
import { DISC_SIZE, PANEL_WIDTH } from './discPlaces';
import { TurningRecord } from './TurningRecord';
import { type DiscMemory, useDiscMotion } from './useDiscMotion';

/** The music disc that floats over every screen. Once hidden, it comes back closed, on the side where it was. */
export function FloatButton() {
  const isShown = useAppSelector(({ squareMedia }) => squareMedia.floatBtnStatus.isShow === 1);
  const memory = useRef<DiscMemory>({ side: 'left', wasHidden: false }).current;
  useEffect(() => {
    if (!isShown) memory.wasHidden = true;
  }, [memory, isShown]);
  return isShown ? <Disc memory={memory} /> : null;
}

function Disc({ memory }: { memory: DiscMemory }) {
  const isOpen = useAppSelector(({ squareMedia }) => squareMedia.floatBtnStatus.openStatus);
  const { position, opacity, openValue, panHandlers, togglePanel } = useDiscMotion(memory);
  const openContainer = useThrottle(togglePanel, 500);
  const width = openValue.interpolate({
    inputRange: [0, 1],
    outputRange: [DISC_SIZE, DISC_SIZE + PANEL_WIDTH],
  });

  return (
    <Animated.View
      {...panHandlers}
      style={[styles.float, { opacity, transform: position.getTranslateTransform() }]}
    >
      <Animated.View style={[styles.box, { width }]}>
        <CachedImage source={require('@assets/img/audio/float_player_bt.png')} style={styles.ground} />
        <View style={[styles.dot, { top: DOT_INSET, left: DOT_INSET }]} />
        <View style={[styles.dot, { bottom: DOT_INSET, right: DOT_INSET }]} />
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={tranlationText('音乐播放器')}
          aria-expanded={isOpen}
          onPress={() => openContainer()}
          style={styles.disc}
        >
          <TurningRecord />
        </Pressable>
        {isOpen ? <DiscPanel onClose={() => openContainer(musicPlayer().releaseAudio)} /> : null}
      </Animated.View>
    </Animated.View>
  );
}

const DOT_INSET = scaleSizeW(11);
const borderRadius = scaleSizeW(16);

const styles = StyleSheet.create({
  float: { ...shadows.floating, position: 'absolute', left: 0, top: 0, borderRadius, userSelect: 'none' },
  box: { height: DISC_SIZE, flexDirection: 'row', overflow: 'hidden', borderRadius },
  ground: { position: 'absolute', width: DISC_SIZE + PANEL_WIDTH, height: DISC_SIZE },
  dot: {
    position: 'absolute',
    width: scaleSizeW(12),
    height: scaleSizeW(12),
    borderRadius,
    backgroundColor: '#fff',
  },
  disc: { width: DISC_SIZE, height: DISC_SIZE, alignItems: 'center', justifyContent: 'center' },
});
