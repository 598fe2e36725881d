/*
 * Collects the gift rows for each tab from two sources: the gifts handed in, joined with the
 * manifest from the store, and three lists that are requested on demand. A timer after mounting
 * reveals the first classic gifts, and each scroll to the end reveals more. A change of tab asks
 * for that tab's list if it is needed, and pageOf puts together what a tab shows at the moment,
 * with flags that say whether an empty result is final.
 */
import { useEffect, useMemo, useState } from 'react';
import { apiPaths } from '@/constants/apiPaths';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import type { ReceivedGift } from '@/socialData/serverUser';
import { useEvent } from '@/ui/hooks/useEvent';
import { useMount } from '@/ui/hooks/useMount';
import { entriesOf } from '../../state/ProfileUser';
import { requestData } from '../../state/profileRequests';
import { BADGE, CLASSIC, CONSTELLATION, DECORATION, type GiftRow, splitGifts } from './giftRows';

declare global {
  interface Endpoints {
    '/special_record/birthday_card/receive_list': { body: Owner; data: Pick<Lists, 'list'> | null };
    [apiPaths.API_GET_DECORATION]: { body: Owner; data: Pick<Lists, 'decors'> | null };
    [apiPaths.API_PROPS_BADGE]: { body: Owner; data: Pick<Lists, 'badges'> | null };
  }
}

type Owner = { user_id: string };

/** Each list has its own name for the picture. */
interface Entry {
  name?: string;
  count?: number;
  icon?: string;
  image?: string;
  img?: string;
}

type Lists = { list?: Entry[]; decors?: Entry[]; badges?: Entry[] };

/** The page has opened by then. */
const FIRST_REVEAL_DELAY = 1000;
const FIRST_STEP = 20;
const STEP = 50;

/** Lists that are asked for when they are first needed: where they stand in the answer, and their pictures' field. */
const sources = {
  cards: { api: '/special_record/birthday_card/receive_list', list: 'list', picture: 'icon' },
  decorations: { api: apiPaths.API_GET_DECORATION, list: 'decors', picture: 'image' },
  badges: { api: apiPaths.API_PROPS_BADGE, list: 'badges', picture: 'img' },
} as const;

/**
 * Holds one requested list and its loading state. An answer without entries sets an empty array,
 * which callers can tell from undefined, where no answer has come.
 */
function useLoadedRows(user_id: string, { api, list, picture }: (typeof sources)[keyof typeof sources]) {
  const dispatch = useAppDispatch();
  /** None until an answer has come. */
  const [rows, setRows] = useState<GiftRow[]>();
  const [isLoading, setLoading] = useState(false);
  const load = () => {
    // A second call during a request is dropped.
    if (isLoading) return;
    setLoading(true);
    // The spread keeps `count`; the name and the list's own picture field are copied to the names
    // that the grid reads.
    const take = (data: Lists | null) =>
      setRows(
        entriesOf(data?.[list]).map((entry) => ({
          ...entry,
          gift_image: entry[picture],
          gift_name: entry.name,
        })),
      );
    dispatch(requestData(api, { user_id }, take, { done: () => setLoading(false) }));
  };
  return { rows, isLoading, load };
}

export interface GiftPage {
  rows: readonly GiftRow[];
  isLoading?: boolean;
  /** Rows may still come: it is too early to say that there are none. */
  isWaiting?: boolean;
}

interface GiftListOptions {
  userId: string;
  gifts: readonly ReceivedGift[] | undefined;
  useNewGift: boolean;
  /** The kind of the tab that is shown. */
  currentKind: number | undefined;
}

/** The rows of each kind. Classic gifts can be hundreds, so they are revealed step by step. */
export function useGiftLists({ userId, gifts, useNewGift, currentKind }: GiftListOptions) {
  const manifest = useAppSelector(({ giftManifestReducer }) => giftManifestReducer.giftSources);
  const { allFilterGifts, constellation } = useMemo(
    () => splitGifts(entriesOf(gifts), manifest),
    [gifts, manifest],
  );
  // With an empty manifest every gift would be left out of the rows, so no rows doesn't yet mean
  // no gifts.
  const awaitsManifest = manifest.size === 0 && entriesOf(gifts).length > 0;
  const [revealed, setRevealed] = useState(0);
  const cards = useLoadedRows(userId, sources.cards);
  const decorations = useLoadedRows(userId, sources.decorations);
  const badges = useLoadedRows(userId, sources.badges);

  // With 60 gifts the timer shows 20; the first scroll to the end raises the limit to 70, which
  // covers them all, and the next finds no more and may ask for the cards.
  const reveal = useEvent((step: number) => {
    const hasMore = revealed < allFilterGifts.length;
    // The first step counts even when there are no gifts yet, so that those arriving later show at
    // once.
    if (hasMore || revealed === 0) setRevealed(revealed + step);
    // In the old list the birthday cards follow the last gift.
    if (!hasMore && !useNewGift && !cards.rows && currentKind !== undefined) cards.load();
  });
  // The timer is set once, but useEvent lets it call the latest `reveal` a second later. Clearing
  // it keeps it from firing after the view has gone.
  useMount(() => {
    const timer = setTimeout(() => reveal(FIRST_STEP), FIRST_REVEAL_DELAY);
    return () => clearTimeout(timer);
  });

  // The lists differ in when they are asked for again: cards only while no answer has come,
  // decorations and badges also after an empty one, each time their tab is chosen.
  const loadFor = useEvent((kind: number | undefined) => {
    if (kind === CONSTELLATION && useNewGift && !cards.rows) cards.load();
    if (kind === DECORATION && !decorations.rows?.length) decorations.load();
    if (kind === BADGE && !badges.rows?.length) badges.load();
  });
  // loadFor has to keep its identity. If it changed with each render, an empty answer would set
  // off the same request again and again.
  useEffect(() => loadFor(currentKind), [currentKind, loadFor]);

  const pageOf = (kind: number | undefined): GiftPage => {
    const birthdays = cards.rows ?? [];
    if (kind === CLASSIC) {
      const currentGifts = allFilterGifts.slice(0, revealed);
      // Before the first reveal the slice is empty although gifts exist, and the empty text would
      // be wrong.
      const isWaiting = awaitsManifest || (revealed === 0 && allFilterGifts.length > 0);
      return { rows: useNewGift ? currentGifts : [...currentGifts, ...birthdays], isWaiting };
    }
    if (kind === CONSTELLATION)
      return {
        rows: useNewGift ? [...birthdays, ...constellation] : constellation,
        isWaiting: awaitsManifest,
      };
    // Every remaining kind, undefined included, gets the badges.
    const { rows = [], isLoading } = kind === DECORATION ? decorations : badges;
    return { rows, isLoading, isWaiting: isLoading };
  };

  return {
    manifest,
    awaitsManifest,
    pageOf,
    // Only classic gifts are revealed in steps, so the page's end means nothing on the other tabs.
    onEndReachedClassicGift(step = STEP) {
      if (currentKind === CLASSIC) reveal(step);
    },
  };
}
