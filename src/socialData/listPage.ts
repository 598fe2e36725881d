import type { ListPage } from './types';

export const reachesEnd = ({ page, total_page }: ListPage<unknown>): boolean => page >= total_page;
