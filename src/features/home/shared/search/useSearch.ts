import { useEffect, useRef, useState } from 'react';
import { callApi } from '@/core/api/callApi';
import { tellFailure } from '@/core/api/tellFailure';
import { toast } from '@/core/host/toast';
import { useAppDispatch } from '@/core/store/connect';
import { useEvent } from '@/ui/hooks/useEvent';
import { type Findings, readResults, type SearchResult } from './results';
import { rememberNumber } from './searchedNumbers';

declare global {
  interface Endpoints {
    '/searchMerge': {
      body: { uid: string; room_id: string; GID: string; cid?: string };
      data: Findings | null;
    };
  }
}

/** Only the sheet finds group chats and remembers numbers; only the page is covered while it asks. */
export type SearchPlace = 'sheet' | 'page';

/**
 * Looks a number up among rooms, users, families and group chats. A single finding goes to `onSingle`. An answer
 * counts only while the panel is open and nothing was searched or cleared since.
 */
export function useSearch(place: SearchPlace, isOpen: boolean, onSingle: (result: SearchResult) => void) {
  const isSheet = place === 'sheet';
  const dispatch = useAppDispatch();
  const [results, setResults] = useState<readonly SearchResult[]>([]);
  const latestSearch = useRef(0);
  const dropAnswers = useEvent(() => {
    latestSearch.current++;
  });
  useEffect(() => dropAnswers, [isOpen]);

  const clear = () => {
    dropAnswers();
    setResults([]);
  };
  const search = (number: string) => {
    if (!number) {
      clear();
      toast('输入不能为空');
      return;
    }
    const turn = ++latestSearch.current;
    const isLate = () => turn !== latestSearch.current;
    dispatch(
      callApi({
        api: '/searchMerge',
        body: { uid: number, room_id: number, GID: number, ...(isSheet && { cid: number }) },
        loading: !isSheet,
        success: ({ data }, isInFront) => {
          if (isLate()) return;
          const found = readResults(data).filter(({ kind }) => isSheet || kind !== 'crowd');
          setResults(found);
          if (found.length === 0) toast('很抱歉，未找到相关内容');
          else if (isSheet) dispatch(rememberNumber(number));
          if (found.length === 1 && isInFront()) onSingle(found[0]!);
        },
        fail: (failure) => {
          if (isLate()) return;
          if (failure?.message) tellFailure(failure);
          setResults([]);
        },
      }),
    );
  };
  return { results, search, clear };
}
