/*
 * Connects a lobby mode to the shared tile: a tap hands the whole mode to `onEnter`, and the lock
 * badge looks up its rule by the mode's key.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaleSizeW } from '@/core/utils/screen';
import { LockBadge, ModeTile } from '../../parts/ModeTile';
import { TitlePicture } from '../../parts/ServerPicture';
import { lobbyRule } from '../../state/levelGate';
import type { EnterMode, GameMode } from './useModeEntry';

interface LobbyTileProps {
  mode: GameMode;
  pictures: { background?: string; background_tw?: string };
  isHalf?: boolean;
  onEnter: EnterMode;
}

/**
 * `pictures` and `isHalf` pass through untouched in `tile`. An empty `name` falls back to `title`,
 * because `||` is used.
 */
export function LobbyTile({ mode, onEnter, ...tile }: LobbyTileProps) {
  return (
    <ModeTile {...tile} name={mode.name || mode.title} onPress={() => onEnter(mode)}>
      <LockBadge type={mode.key} ruleOf={lobbyRule} />
    </ModeTile>
  );
}

/** A title picture over tiles. */
export function TileSection({ title, children }: { title?: string; children?: ReactNode }) {
  return (
    <View style={styles.section}>
      <TitlePicture uri={title} style={styles.title} />
      <View style={styles.tiles}>{children}</View>
    </View>
  );
}

/**
 * Tiles wrap within 708 units and are pushed to both edges, so the gap between them is whatever
 * width they leave.
 */
const styles = StyleSheet.create({
  section: { alignSelf: 'center', width: scaleSizeW(708), paddingTop: scaleSizeW(10) },
  title: { marginBottom: scaleSizeW(18) },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
});
