/*
 * Draws the pressable picture tiles of the lobby and the level badge that can lie over them.
 * ModeTile passes the address for the user's language to ServerPicture, which shows a gradient
 * with the translated name until the picture has loaded, and again if loading fails. LockBadge
 * works apart from the tile: it takes a play's type and a rule lookup and asks the store whether
 * the level gate keeps the user out. The tile knows nothing of that answer and still calls onPress
 * under a badge, so a refusal has to come from the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { pictureByLanguage } from '@/core/language/pictureByLanguage';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { GradientView } from '@/ui/pictures/GradientView';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { radii } from '@/ui/theme/theme';
import {
  checkCanEnterGame,
  getTypeConfig,
  getUserLevel,
  isExamOpen,
  type RuleLookup,
} from '../state/levelGate';
import { Plate } from './Plate';
import { ServerPicture } from './ServerPicture';

interface ModeTileProps {
  /**
   * Both addresses are optional. If pictureByLanguage yields none, the gradient with the name
   * stays as the tile's face.
   */
  pictures: { background?: string; background_tw?: string };
  /** What the picture says. */
  name: string;
  /**
   * Narrows the tile from 707 to 350, so that two of them take 700 of a full tile's width.
   */
  isHalf?: boolean;
  onPress: () => void;
  /** Over the picture. */
  children?: ReactNode;
}

/**
 * Kept outside the component, so GradientView gets the same array at each render.
 */
const ground = ['#7B5CE8', '#3A2894'];

/** The picture of a play, a board or a group of plays. */
export function ModeTile({ pictures, name, isHalf, onPress, children }: ModeTileProps) {
  // Serves twice: as the text on the fallback, and as what a screen reader says, since a loaded
  // picture has no readable text.
  const label = tranlationText(name);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      activeOpacity={0.8}
      onPress={() => onPress()}
      style={[styles.tile, isHalf && styles.half]}
    >
      <ServerPicture
        uri={pictureByLanguage(pictures.background, pictures.background_tw)}
        style={StyleSheet.absoluteFill}
        fallback={
          <GradientView colorsArray={ground} style={styles.fallback}>
            <Text style={styles.name}>{label}</Text>
          </GradientView>
        }
      />
      {children}
    </TouchableOpacity>
  );
}

/** The level that a tile needs, while the exam is on and the user's level keeps them out. */
export function LockBadge({ type, ruleOf }: { type: string; ruleOf: RuleLookup }) {
  // The selector returns a number or null instead of the gate object, so the badge renders again
  // only when its answer changes, not at each store update.
  const minLevel = useAppSelector((state) => {
    const gate = checkCanEnterGame(ruleOf(getTypeConfig(state), type), getUserLevel(state));
    return isExamOpen(state) && !gate.canEnterRoom ? gate.minLevel : null;
  });
  // Compared with null and not tested for truth, so a minimum level of 0 would still show its
  // badge.
  if (minLevel === null) return null;
  return (
    <Plate source={require('@assets/img/zuvovere/lock_badge.png')} style={styles.badge}>
      <Text style={styles.lock}>{iconGlyphs.gateLock}</Text>
      <Text style={styles.level}>{` LV ${minLevel}`}</Text>
    </Plate>
  );
}

/**
 * `half` changes only the width and must come after `tile` in the style array to win. The tile's
 * hidden overflow cuts the picture and the badge in the corner to the rounded edge.
 */
const styles = StyleSheet.create({
  tile: {
    width: scaleSizeW(707),
    height: scaleSizeW(194),
    marginBottom: scaleSizeW(16),
    overflow: 'hidden',
    borderRadius: radii.card,
  },
  half: { width: scaleSizeW(350) },
  fallback: { flex: 1, justifyContent: 'center', paddingHorizontal: scaleSizeW(40) },
  name: { fontSize: setSpText(44), fontWeight: '700', color: '#fff' },
  badge: {
    position: 'absolute',
    top: 0,
    left: 0,
    height: scaleSizeW(48),
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: scaleSizeW(18),
    paddingRight: scaleSizeW(28),
  },
  lock: { fontFamily: 'iconfont', fontSize: setSpText(26), color: '#fff' },
  level: { fontSize: setSpText(24), fontWeight: '700', color: '#fff' },
});
