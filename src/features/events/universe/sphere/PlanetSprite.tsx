/*
 * Draws one planet of the ball and moves it as the ball turns. The position comes from the shared
 * spin value through an animated style, so turning does not render the component again; a change
 * of its props, such as active, does. The active sprite is enlarged and, if the planet has owners,
 * carries a bubble with its own counter-scaling.
 */
import { memo } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { scaleSizeW } from '@/core/utils/screen';
import { textOf } from '@/core/utils/values';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { hasOwners, type Planet } from '../../state/Planet';
import { defaultPlanet, ownPictureOf } from '../look';
import { project, type SpherePoint } from './geometry';
import { PlanetNotify } from './PlanetNotify';
import type { Spin } from './spin';

export type PlanetPoint = SpherePoint<Planet>;

interface PlanetSpriteProps {
  point: PlanetPoint;
  spin: SharedValue<Spin>;
  radius: number;
  /** In front, or just tapped. */
  active: boolean;
  /**
   * Gets the same point object that came in as a prop, which lets the ball recognise the tapped
   * sprite by identity.
   */
  onPressPlanet: (point: PlanetPoint) => void;
}

/**
 * The side of the small square whose middle is the planet's projected place. It takes no touches
 * itself, but its children do.
 */
const ANCHOR = scaleSizeW(60);
/**
 * Applied on top of the perspective, which reaches 5 / (5 - 1) = 1.25 at the very front. Together
 * they make 1.8 * 1.25 = 2.25, the largest scale below, so changing this or the camera distance
 * means changing that one too.
 */
const ACTIVE_SCALE = 1.8;
/** The picture is laid out at the largest size that it reaches, and only ever scaled down: it stays sharp. */
const LARGEST_SCALE = 2.25;
/**
 * 148.5 units: shrunk by 2.25 it shows at 66, and when active at 118.8, before perspective.
 */
const PICTURE = scaleSizeW(66) * LARGEST_SCALE;

export const PlanetSprite = memo(function PlanetSprite(props: PlanetSpriteProps) {
  const { point, spin, radius, active, onPressPlanet } = props;
  const { place, planet } = point;
  // The translations come before the scale, so the scale does not stretch the offsets. They start
  // from the ball's middle, where the anchor is laid out.
  const motion = useAnimatedStyle(() => {
    const { tx, ty, scale, opacity, zIndex } = project(place, spin.get().orientation, radius);
    return { opacity, zIndex, transform: [{ translateX: tx }, { translateY: ty }, { scale }] };
  });
  // Without a picture of its own the planet shows the default one, which otherwise fills in while
  // the real one loads.
  const uri = ownPictureOf(planet);
  return (
    <Animated.View style={[styles.anchor, { left: radius - ANCHOR / 2, top: radius - ANCHOR / 2 }, motion]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={textOf(planet.name)}
        testID={hasOwners(planet) ? 'planet-owned' : 'planet-free'}
        onPress={() => onPressPlanet(point)}
        style={[styles.box, active ? styles.active : styles.usual]}
      >
        <CachedImage
          source={uri ? { uri } : defaultPlanet}
          placeholder={uri ? defaultPlanet : null}
          resizeMode="contain"
          style={styles.picture}
        />
      </Pressable>
      {active && hasOwners(planet) ? <UnscaledBubble {...props} /> : null}
    </Animated.View>
  );
});

/** Undoes the sprite's perspective, so that only this one view of the ball needs a second animated style. */
function UnscaledBubble({ point: { place, planet }, spin, radius }: PlanetSpriteProps) {
  // At the very front the sprite's scale is 1.25, so the bubble gets 0.8 and keeps its designed
  // size.
  const size = useAnimatedStyle(() => ({
    transform: [{ scale: 1 / project(place, spin.get().orientation, radius).scale }],
  }));
  return (
    <Animated.View style={[styles.bubble, size]}>
      <PlanetNotify planet={planet} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  anchor: { position: 'absolute', width: ANCHOR, height: ANCHOR, pointerEvents: 'box-none' },
  box: { position: 'absolute', left: (ANCHOR - PICTURE) / 2, top: (ANCHOR - PICTURE) / 2 },
  usual: { transform: [{ scale: 1 / LARGEST_SCALE }] },
  active: { transform: [{ scale: ACTIVE_SCALE / LARGEST_SCALE }] },
  picture: { width: PICTURE, height: PICTURE },
  bubble: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
