/*
 * Turns the layout held in the store into strips of blocks. The `child_type` of a row picks a
 * component from a fixed map, and a type the map doesn't know goes to CustomRow, which draws from
 * the row itself. Built-in blocks get only the tap handler, so whatever else they need they read
 * on their own.
 */
import { type ComponentType, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { readRows } from '@/core/store/answers';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { SectionGuard } from '@/ui/page/SectionGuard';
import { HomeBanner } from '../sections/HomeBanner';
import { HomeHotRooms } from '../sections/HomeHotRooms';
import { OnLineContact } from '../sections/OnLineContact';
import { SquareEntrance } from '../sections/SquareEntrance';
import type { HomeRow } from '../state/builtInLayout';
import { CustomRow } from './CustomRow';
import {
  ActivityBlock,
  type BlockProps,
  FunGamesBlock,
  GameWorldBlock,
  PetHomeBlock,
  SoloRocketBlock,
  ZuvovereBlock,
} from './tileBlocks';

/**
 * Keeps a known type from falling through to CustomRow. Such a row still counts in its line, so a
 * line with it and one other is spread, not centred.
 */
const Nothing = () => null;

/** By the `child_type` of a row. */
const builtInBlocks = new Map<string | undefined, ComponentType<BlockProps>>([
  ['local_banner', () => <HomeBanner spacing={8} playsHidden />],
  ['local_zuvovere', ZuvovereBlock],
  ['local_home_giftsrank_cp', FunGamesBlock],
  ['local_minigame', GameWorldBlock],
  ['local_solo_rocket', SoloRocketBlock],
  ['local_pair_local_anonymous', PetHomeBlock],
  ['local_suqre_recommend', () => <SquareEntrance variant="classic" />],
  ['local_audio_recommend', HomeHotRooms],
  ['local_onLine_friend', OnLineContact],
  ['activity_report', ActivityBlock],
  ['local_clocktower', Nothing],
  ['local_user_recommend', Nothing],
  ['local_feedBack', Nothing],
]);

/** The body of the classic home: one strip for each line of the layout. */
export const HomeCustomUI = memo(function HomeCustomUI({ onPress }: BlockProps) {
  const UIList = useAppSelector(({ homeUI }) => homeUI.UIList);
  return (
    <View style={styles.body}>
      {UIList.toArray().map((line, lineIndex) => {
        // A line whose rows can't be read still gets its strip, with nothing in it.
        const rows: HomeRow[] = readRows(line.rows) ?? [];
        // A missing or zero width becomes 750. With two or more rows `spread` comes later in the
        // array and so overrides the centring of `line`.
        return (
          <View
            key={lineIndex}
            style={[styles.line, rows.length > 1 && styles.spread, { width: scaleSizeW(line.width || 750) }]}
          >
            {rows.map((row, index) => {
              // The components come from a map built once. Creating them here would give React a
              // new type on each render and remount the blocks.
              const Block = builtInBlocks.get(row.child_type);
              return (
                <SectionGuard key={index}>
                  {Block ? <Block onPress={onPress} /> : <CustomRow row={row} onPress={onPress} />}
                </SectionGuard>
              );
            })}
          </View>
        );
      })}
    </View>
  );
});

const styles = StyleSheet.create({
  body: { alignItems: 'center' },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  spread: { justifyContent: 'space-between' },
});
