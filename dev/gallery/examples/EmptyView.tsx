/*
 * Draws what a list can show besides its rows: the empty and failed states, the footer while
 * loading or at the end, and the separators. Each example is a function returning its own element,
 * so none depends on another. The last one hands the separator and footer to a working FlatList
 * instead of drawing them alone.
 */
import { FlatList, StyleSheet, Text } from 'react-native';
import { EmptyView } from '@/ui/list/EmptyView';
import { EmptyFace, FailedFace } from '@/ui/list/faces';
import { LoadMoreFooter } from '@/ui/list/LoadMoreFooter';
import { MeSeparator } from '@/ui/list/MeSeparator';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { gradients } from '@/ui/theme/theme';
import { Wide } from '../Wide';

export const title = '列表的开头、中间和结尾';

/**
 * Numbers 0 to 199, all distinct, so String(item) is a usable key. The label adds 1: item 0 reads
 * 好友 1 and item 199 reads 好友 200.
 */
const rows = [...Array(200).keys()];

export const examples = {
  空列表: () => (
    <Wide>
      <EmptyView style={{ height: 260 }} />
    </Wide>
  ),
  自己的图标: () => (
    <Wide>
      <EmptyView nullIcon={iconGlyphs.search} nullText="没有找到相关的好友" style={{ height: 200 }} />
    </Wide>
  ),
  有图的空列表: () => <EmptyFace />,
  加载失败: () => <FailedFace onRetry={() => {}} />,
  深色页面: () => <FailedFace onDark onRetry={() => {}} style={styles.night} />,
  加载中: () => <LoadMoreFooter />,
  没有更多: () => <LoadMoreFooter isNoMore />,
  分隔: () => (
    <Wide>
      <Text style={styles.row}>第一行</Text>
      <MeSeparator isLine style={{ marginLeft: 20 }} />
      <Text style={styles.row}>第二行</Text>
      <MeSeparator />
      <Text style={styles.row}>下一组</Text>
    </Wide>
  ),
  // Padding alone makes a row 28 high, so 200 rows need more than 5600 and the list has to scroll
  // within the height of 200.
  很多行: () => (
    <Wide height={200}>
      <FlatList
        data={rows}
        keyExtractor={String}
        renderItem={({ item }) => <Text style={styles.row}>{`好友 ${item + 1}`}</Text>}
        ItemSeparatorComponent={() => <MeSeparator isLine />}
        ListFooterComponent={<LoadMoreFooter isNoMore />}
      />
    </Wide>
  ),
};

const styles = StyleSheet.create({
  row: { padding: 14, fontSize: 15, color: '#333' },
  night: { backgroundColor: gradients.night[0] },
});
