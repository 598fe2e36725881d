import { StyleSheet } from 'react-native';
import { scaleSizeW } from '@/core/utils/screen';
import { PagedList, type PagedListProps } from '@/ui/list/PagedList';

/** The side of a tile, in design units. */
export const TILE = 224;

/** Square tiles in three columns. */
export function PictureGrid<Item>(props: PagedListProps<Item>) {
  return (
    <PagedList testID="picture-grid" columns={3} lineStyle={styles.line} style={styles.grid} {...props} />
  );
}

const styles = StyleSheet.create({
  grid: { flex: 1 },
  line: { gap: scaleSizeW(14), paddingLeft: scaleSizeW(25), paddingBottom: scaleSizeW(14) },
});
