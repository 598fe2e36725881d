import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { actionType } from '@/constants/actionTypes';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { BOTTOM_PADDING } from '@/core/utils/sizes';
import { updateGroupInfo } from '@/socialData/state/userActions';
import { useTabPaging } from '@/ui/list/useTabPaging';
import { CreateButton } from '../parts/CreateButton';
import type { FamilySummary } from '../state/familyGroupReducer';
import { GroupCell } from './cards/GroupCell';
import { FamilyList, NoFamilies, openFamily, PAGE_SIZE } from './FamilyList';

/** Where each list comes from, and the fields of the slice that hold it. */
const kinds = {
  feed: {
    source: { api: '/group/list/broadcast', success: actionType.GET_GROUP_LIST_DATA },
    fields: { list: 'groupList', skip: 'skip', limit: 'limit', hasEnded: 'noMoreData' },
  },
  active: {
    source: { api: '/group/list/random', success: actionType.GET_GROUP_ACTIVE_LIST_DATA },
    fields: {
      list: 'groupActiveList',
      skip: 'activeSkip',
      limit: 'activeLimit',
      hasEnded: 'activeNoMoreData',
    },
  },
} as const;

interface PagedFamiliesProps {
  kind: keyof typeof kinds;
  isShown: boolean;
  onCreate: () => void;
}

/** The tab with the families' news, or that with the active ones. Only the news are renewed at each visit. */
export const PagedFamilies = memo(function PagedFamilies({ kind, isShown, onCreate }: PagedFamiliesProps) {
  const { source, fields } = kinds[kind];
  const isFeed = kind === 'feed';
  const dispatch = useAppDispatch();
  const rows = useAppSelector(({ familyGroupReducer }) => familyGroupReducer[fields.list]);
  const mayCreate = useAppSelector(({ userInfoReducer }) => !userInfoReducer.data?.group);

  const page = (limit: number, skip: number | null) => ({
    ...source,
    method: 'GET' as const,
    body: { limit, skip },
  });
  const paging = useTabPaging({
    isShown,
    isEmpty: rows.isEmpty(),
    refill: 'refresh',
    isHeld: !isFeed && !rows.isEmpty(),
    first: () => page(PAGE_SIZE, null),
    next: ({ familyGroupReducer: held }) => {
      if (held[fields.hasEnded] || held[fields.list].isEmpty()) return null;
      const limit = Number(held[fields.limit]) || PAGE_SIZE;
      return page(limit, Number(held[fields.skip]) + limit);
    },
  });
  const refresh = () => {
    paging.refresh();
    if (isFeed) dispatch(updateGroupInfo());
  };

  return (
    <View style={styles.page}>
      <FamilyList
        testID={`families-${kind}`}
        active={!isFeed}
        rows={rows}
        paging={paging}
        onRefresh={refresh}
        refreshing={paging.refreshing || (paging.loading && !rows.isEmpty())}
        header={isFeed ? <OwnFamily /> : null}
        empty={<NoFamilies />}
        contentContainerStyle={mayCreate && styles.aboveButton}
      />
      {mayCreate ? <CreateButton onPress={onCreate} style={styles.create} /> : null}
    </View>
  );
});

function OwnFamily() {
  const family = useAppSelector(({ userInfoReducer }) => userInfoReducer.data?.group);
  if (!family?.gid) return null;
  return (
    <GroupCell
      mySlefGroup
      itemData={family as FamilySummary}
      onPress={() => openFamily({ _id: family._id ?? family.group_id })}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  aboveButton: { paddingBottom: scaleSizeW(160) + BOTTOM_PADDING },
  create: {
    position: 'absolute',
    bottom: scaleSizeW(67) + BOTTOM_PADDING,
    width: scaleSizeW(435),
    height: scaleSizeW(76),
  },
});
