import type { List } from 'immutable';
import { useCallback, useRef } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import { openFamilyInfo } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { BOTTOM_PADDING } from '@/core/utils/sizes';
import { type PlayHandle, playAction } from '@/ui/hostViews/usePlayStatus';
import { PagedList, type PagedListProps } from '@/ui/list/PagedList';
import { textStyles } from '@/ui/theme/theme';
import { night } from '../parts/NightPage';
import type { FamilySummary } from '../state/familyGroupReducer';
import { GroupCell } from './cards/GroupCell';

export const PAGE_SIZE = 10;

/** The host draws a family's page. */
export function openFamily(family?: { _id?: string } | null): void {
  if (family?._id) openFamilyInfo(family._id);
}

const inView = { viewAreaCoveragePercentThreshold: 30 };
const keyOf = ({ _id }: FamilySummary, index: number) => `${index}-${_id}`;

interface FamilyListProps extends Omit<PagedListProps<FamilySummary>, 'rows' | 'renderRow'> {
  rows: List<FamilySummary>;
  /** Cards with figures and members, in place of news. */
  active?: boolean;
}

/** Family cards. Once the list has been scrolled, only the decorations in view play. */
export function FamilyList({ active = false, ...list }: FamilyListProps) {
  const cells = useRef(new Map<string, PlayHandle>()).current;
  const wasScrolled = useRef(false);

  const renderRow = useCallback(
    (family: FamilySummary, index: number) => (
      <GroupCell
        ref={(handle) => {
          const key = keyOf(family, index);
          if (handle) cells.set(key, handle);
          return () => void cells.delete(key);
        }}
        itemData={family}
        active={active}
        showUsers={active}
        onPress={() => openFamily(family)}
      />
    ),
    [active, cells],
  );
  const playOnly = (rows: { item: FamilySummary; index: number }[]) => {
    if (!wasScrolled.current) return;
    const visible = new Set(rows.map(({ item, index }) => keyOf(item, index)));
    for (const [key, cell] of cells) cell.setAction(playAction(visible.has(key)));
  };

  return (
    <PagedList
      {...list}
      renderRow={renderRow}
      initialNumToRender={7}
      onDark
      pullColor={night.lilac}
      viewabilityConfig={inView}
      onViewableRows={playOnly}
      onScroll={() => {
        wasScrolled.current = true;
      }}
      contentContainerStyle={[styles.content, list.contentContainerStyle]}
    />
  );
}

export function NoFamilies() {
  return (
    <View style={styles.empty}>
      <Image source={require('@assets/img/group/no_group.png')} style={styles.picture} />
      <Text style={styles.emptyText}>{tranlationText('还没有家族动态，赶快去家族发布吧～')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: scaleSizeW(12), paddingBottom: BOTTOM_PADDING },
  empty: { alignItems: 'center', paddingTop: scaleSizeW(330 - 277 / 2), gap: scaleSizeW(24) },
  picture: { width: scaleSizeW(277), height: scaleSizeW(277) },
  emptyText: { ...textStyles.body, color: night.lilac },
});
