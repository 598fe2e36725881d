/*
 * Turns the server's categories and gifts into the tabs and rows that the gift views draw.
 * Categories are matched against the kinds listed here, and gifts against the host's manifest;
 * whatever finds no match is dropped.
 */
import type { RootState } from '@/core/store/types';
import type { GiftCategory, ReceivedGift } from '@/socialData/serverUser';
import { entriesOf } from '../../state/ProfileUser';

export const CLASSIC = 1;
export const DECORATION = 2;
export const BADGE = 4;
export const CONSTELLATION = 11;

export const CLASSIC_EMPTY_TEXT = '多增加好友互动，可以有机会收到好多礼物';

const kinds = new Map([
  [CLASSIC, { title: '经典礼物', emptyText: CLASSIC_EMPTY_TEXT }],
  [CONSTELLATION, { title: '星座', emptyText: '还没有收到过任何特殊礼物' }],
  [DECORATION, { title: '装饰品', emptyText: '还没有收到过任何装饰品' }],
  [BADGE, { title: '勋章', emptyText: '还没有获得勋章' }],
]);

/** The enabled categories that the app knows, in the server's order. */
export function giftTabsOf(categories: readonly GiftCategory[] | undefined) {
  // A category without cat_type becomes 0, which is no known kind, and so gets no tab.
  return entriesOf(categories).flatMap(({ cat_type: kind = 0, name, enabled }) => {
    const known = kinds.get(kind);
    return enabled && known ? [{ kind, name, ...known }] : [];
  });
}

/** What one cell of a grid shows. */
export interface GiftRow {
  gift_image?: string | null;
  gift_name?: string | null;
  count?: number;
}

type Manifest = RootState['giftManifestReducer']['giftSources'];

/** Only the host has the gifts' names and pictures: one that it doesn't know is left out. */
export function rowsOf(gifts: readonly ReceivedGift[], manifest: Manifest): GiftRow[] {
  return gifts.flatMap(({ type, count }) => {
    // The manifest's keys are strings, and its lookup doesn't treat 7 and "7" as equal.
    const gift = manifest.get(String(type));
    return gift ? [{ gift_image: gift.gift_image, gift_name: gift.gift_name, count }] : [];
  });
}

export function splitGifts(gifts: readonly ReceivedGift[], manifest: Manifest) {
  const isSign = ({ cat_type }: ReceivedGift) => cat_type === CONSTELLATION;
  // filter has made a new array, so sorting in place leaves the caller's gifts alone. The highest
  // `sort` comes first and a missing one counts as 0: 2, none, 5 becomes 5, 2, none.
  const signs = gifts.filter(isSign).sort((a, b) => (b.sort ?? 0) - (a.sort ?? 0));
  const others = gifts.filter((gift) => !isSign(gift));
  return { allFilterGifts: rowsOf(others, manifest), constellation: rowsOf(signs, manifest) };
}

/**
 * 99999 still reads "x99999"; 100000 reads "99999+".
 */
export const countBadgeText = (count: number) => (count > 99_999 ? '99999+' : `x${count}`);
