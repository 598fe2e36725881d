/*
 * Shows a fixed table of pet levels and their food rewards as the rows of a list, without a
 * request or any stored state.
 */
import { StyleSheet, Text } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { listEnd } from '@/core/utils/sizes';
import { PagedList } from '@/ui/list/PagedList';
import { colors, textStyles } from '@/ui/theme/theme';
import { PetPage } from '../parts/PetPage';

declare global {
  interface RouteParams {
    LevelReward: undefined;
  }
}

const rewards = [
  { lvl: 1, reward: '宠物粮食x', count: 20 },
  { lvl: 2, reward: '宠物粮食x', count: 2 },
  { lvl: 3, reward: '宠物粮食x', count: 3 },
  { lvl: 4, reward: '宠物粮食x', count: 4 },
];
type Reward = (typeof rewards)[number];

/**
 * Only the label goes through the translation, without its count, so all levels share one lookup
 * text. Level 2 reads "lv2   宠物粮食x2" before translation.
 */
const renderRow = ({ lvl, reward, count }: Reward) => (
  <Text style={styles.row}>{`lv${lvl}   ${tranlationText(reward)}${count}`}</Text>
);
/**
 * The level is the row's identity, so two rewards must not share one.
 */
const idOf = ({ lvl }: Reward) => lvl;
/**
 * The rows are constant, so a refresh has nothing to fetch.
 */
const reloadNothing = () => {};

/** A fixed list, which only links open. */
export default function LevelReward() {
  return (
    <PetPage title="升级福利">
      <PagedList
        rows={rewards}
        renderRow={renderRow}
        idOf={idOf}
        onRefresh={reloadNothing}
        style={styles.list}
        contentContainerStyle={listEnd}
      />
    </PetPage>
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: colors.card },
  row: {
    ...textStyles.body,
    paddingVertical: 10,
    paddingHorizontal: scaleSizeW(30),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
});
