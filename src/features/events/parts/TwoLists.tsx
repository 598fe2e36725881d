import type { List } from 'immutable';
import { type ReactElement, type ReactNode, useEffect, useState } from 'react';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import type { RootState } from '@/core/store/types';
import { BOTTOM_PADDING } from '@/core/utils/sizes';
import { useEvent } from '@/ui/hooks/useEvent';
import { PagedList, type PagedListProps } from '@/ui/list/PagedList';
import { type PageSource, usePaging } from '@/ui/list/usePaging';
import { PagedTabView } from '@/ui/tabs/PagedTabView';
import type { PagedTabs } from '@/ui/tabs/types';

export interface StoredList<Item>
  extends Pick<PagedListProps<Item>, 'renderRow' | 'idOf' | 'rowHeight' | 'threshold' | 'pullColor'> {
  /** Names the list for tests. */
  name: string;
  title: string;
  rowsOf: (state: RootState) => List<Item>;
  pages: PageSource;
  /** The rows of an earlier visit are not loaded anew. */
  keepsRows?: boolean;
  /** While it is empty, each turn to its tab asks again. */
  asksWhileEmpty?: boolean;
  /** An ended list with fewer rows has no footer. */
  footerFrom: number;
  empty: ReactElement | null;
}

interface TwoListsProps<Item> {
  lists: readonly [StoredList<Item>, StoredList<Item>];
  /** The page's background is dark. */
  onDark?: boolean;
  renderTabBar: (bar: Required<PagedTabs>) => ReactNode;
}

/** Two paged lists of the store under a tab bar; each loads when its tab is first shown. */
export function TwoLists<Item>({ lists, onDark, renderTabBar }: TwoListsProps<Item>) {
  const [tabs] = useState(() => lists.map(({ title }) => tranlationText(title)));
  const [shown, setShown] = useState(0);
  return (
    <PagedTabView
      lazy
      tabs={tabs}
      page={shown}
      onChangeTab={({ i }) => setShown(i)}
      renderTabBar={renderTabBar}
      renderPage={(index) => (
        <ListPage list={lists[index ? 1 : 0]} isShown={index === shown} onDark={onDark} />
      )}
    />
  );
}

interface ListPageProps<Item> extends Pick<PagedListProps<Item>, 'onDark'> {
  list: StoredList<Item>;
  isShown: boolean;
}

function ListPage<Item>({ list, isShown, onDark }: ListPageProps<Item>) {
  const { name, renderRow, idOf, rowHeight, threshold, pullColor, empty } = list;
  const rows = useAppSelector(list.rowsOf);
  const paging = usePaging({ ...list.pages, auto: isShown, isHeld: list.keepsRows && rows.size > 0 });

  const onShown = useEvent(() => {
    if (list.asksWhileEmpty && paging.loaded && rows.size === 0) paging.reload();
  });
  useEffect(() => {
    if (isShown) onShown();
  }, [isShown]);

  return (
    <PagedList
      {...{ rows, paging, renderRow, idOf, rowHeight, threshold, pullColor, empty, onDark }}
      testID={name}
      footer={paging.ended && rows.size < list.footerFrom ? null : undefined}
      contentContainerStyle={{ paddingBottom: BOTTOM_PADDING }}
    />
  );
}
