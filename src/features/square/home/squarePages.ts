import type { List } from 'immutable';
import { clamp } from '@/core/utils/values';
import { momentListType, type SquareTab } from '@/features/square/state/records';

export interface SquarePage {
  /** The same for a page wherever it stands among the tabs. */
  key: string;
  /** As the server sent it. */
  title: string;
  /** Null for the page of activities. */
  tab: SquareTab | null;
}

const activities: SquarePage = { key: 'activities', title: '活动', tab: null };

/** The server's tabs, then the activities. The server may name a type twice. */
export function squarePages(tabs: List<SquareTab>, showActivity: boolean): SquarePage[] {
  const pages = tabs.toArray().map((tab, place, all) => {
    const earlier = all.slice(0, place).filter(({ type }) => type === tab.type).length;
    return { key: `${tab.type}/${earlier}`, title: tab.title, tab };
  });
  return showActivity ? [...pages, activities] : pages;
}

const clampPage = (pages: readonly SquarePage[], index: number) =>
  clamp(Math.trunc(index) || 0, 0, pages.length - 1);

/** A route's page 0 counts as none. */
export const initialPageOf = (
  pages: readonly SquarePage[],
  activityTab: number | null,
  initialPage: unknown,
) => clampPage(pages, Number(initialPage) > 0 ? Number(initialPage) : (activityTab ?? 0));

/** The one page that a tourist may read. */
export const touristPage = (pages: readonly SquarePage[]) =>
  clampPage(
    pages,
    pages.findIndex(({ tab }) => tab?.type === momentListType.newest),
  );

/** Where a page stands among changed tabs; when it has gone, its place stays. */
export function followPage(
  pages: readonly SquarePage[],
  { key, index }: { key?: string; index: number },
): number {
  const found = pages.findIndex((page) => page.key === key);
  return found < 0 ? clampPage(pages, index) : found;
}
