/*
 * Two marks laid over tiles, each of which reads the store itself and draws nothing when its state
 * or switch is off.
 */
import { Image, type ImageStyle, StyleSheet } from 'react-native';
import { useAppSelector } from '@/core/store/connect';
import { isSwitchedOn } from '@/core/store/state/appConfig';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { getWorldBattleRedDotType } from '../state/homeSelectors';

/**
 * The phase from the store is the key, so a new phase needs a picture here.
 */
const battleLabels = {
  apply: require('@assets/img/home/era_apply_icon.png'),
  declare: require('@assets/img/home/era_declare_icon.png'),
  rally: require('@assets/img/home/era_rally_icon.png'),
  battle: require('@assets/img/home/era_battle_icon.png'),
};

/** At the top right of the cultivation tile: how far the world battle has got. `raised` in design units. */
export function WorldBattleLabel({ raised = 0 }: { raised?: number }) {
  // `raised` lifts the label out of the tile: 10 puts it 10 units above the top edge, 0 leaves it
  // flush.
  const phase = useAppSelector(getWorldBattleRedDotType);
  if (!phase) return null;
  return (
    <Image
      testID={`battle-${phase}`}
      source={battleLabels[phase]}
      style={[styles.label, { top: -scaleSizeW(raised) }]}
    />
  );
}

/** On the zuvovere tile, where the server wants it. */
export function ZellopLogo({ small = false, style }: { small?: boolean; style: ImageStyle }) {
  // The selector runs on each render before any return, so the order of hooks holds.
  if (!useAppSelector((state) => isSwitchedOn(state, 'zellop_display'))) return null;
  const source = small
    ? require('@assets/img/home/zellop_logo_v1.png')
    : require('@assets/img/home/zellop_logo_v2.png');
  // The caller's style comes last and supplies size and offsets.
  return <Image source={source} resizeMode="contain" style={[styles.logo, style]} />;
}

const styles = StyleSheet.create({
  label: { ...sized(56.1, 59.95), position: 'absolute', right: 0 },
  logo: { position: 'absolute' },
});
