/*
 * Shows a user's medals through the host's own view where there is one, and otherwise as a row of
 * pictures read from the same JSON text. Renders are held back by the load id and not by the text.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { hostView } from '@/core/platform/host';
import { parseJson } from '@/core/utils/parseJson';
import { scaleSizeW } from '@/core/utils/screen';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { entriesOf } from '../../state/ProfileUser';
import { pictureAt } from '../pictures';

interface MedalProps {
  /** Once it has one, the host's view takes other medals only together with another id. */
  loadId: string;
  initAchievement: string;
}

/**
 * New text under an unchanged, non-empty `loadId` is ignored. An empty id never blocks, so ''
 * followed by '' renders again.
 */
export const ZuvoVereAchievementMedal = memo(
  function ZuvoVereAchievementMedal(props: MedalProps) {
    const HostMedals = hostView('RNZuvoVereAchievementMedal');
    return HostMedals ? <HostMedals {...props} style={styles.size} /> : <OwnMedals {...props} />;
  },
  (last, next) => !!last.loadId && last.loadId === next.loadId,
);

/** Where the host registers no view for them. */
function OwnMedals({ initAchievement }: MedalProps) {
  const honors = entriesOf(parseJson<{ honors?: { image?: string }[] }>(initAchievement)?.honors);
  return (
    <View style={[styles.size, styles.row]}>
      {honors.slice(0, 6).map(({ image }, index) => (
        <CachedImage key={index} source={pictureAt(image)} resizeMode="contain" style={styles.medal} />
      ))}
    </View>
  );
}

/**
 * Six medals and five gaps need 6 × 74 + 5 × 20 = 544 of the 592 units; a seventh would need 638.
 */
const styles = StyleSheet.create({
  size: { width: scaleSizeW(592), height: scaleSizeW(74) },
  row: { flexDirection: 'row', gap: scaleSizeW(20) },
  medal: { width: scaleSizeW(74), height: scaleSizeW(74) },
});
