/*
 * Gives the game's screens their common night look: a set of colours, a backdrop and a back
 * button. NightScreen lays its children over the village picture by means of Plate. It does not
 * place BackButton itself, and the button only reports a press, so each screen decides where the
 * button stands and where it leads.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { Plate } from './Plate';

/**
 * `card` and `strip` are translucent, so the backdrop shows through them, more through `strip` at
 * 0.5 than through `card` at 0.78.
 */
export const night = {
  gold: '#F6D173',
  pale: '#D9D0FF',
  ground: '#2A1B6B',
  /** Cards on the night sky. */
  card: 'rgba(20, 11, 64, 0.78)',
  strip: 'rgba(10, 5, 38, 0.5)',
} as const;

/** A screen of the game, on the village at night. */
export function NightScreen({ children }: { children: ReactNode }) {
  // `cover` replaces Plate's default `stretch`: the picture keeps its proportions and is cropped
  // on screens of another shape.
  return (
    <Plate source={require('@assets/img/zuvovere/zuvovereBg.jpg')} resizeMode="cover" style={styles.screen}>
      {children}
    </Plate>
  );
}

export function BackButton({ onPress }: { onPress: () => void }) {
  // The button holds only a picture, so the label is its one text for screen readers.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={tranlationText('返回')}
      onPress={() => onPress()}
      style={styles.back}
    >
      <CachedImage source={require('@assets/img/zuvovere/back.png')} style={styles.arrow} />
    </TouchableOpacity>
  );
}

/**
 * The ground colour fills the screen until the backdrop has been drawn.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: night.ground },
  back: { width: scaleSizeW(80), height: scaleSizeW(88), alignItems: 'center', justifyContent: 'center' },
  arrow: { width: scaleSizeW(56), height: scaleSizeW(56) },
});
