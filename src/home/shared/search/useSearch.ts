/*
 * Sends one number to the merged search and keeps the findings for the panel. A counter, not a
 * cancelled request, decides whether an answer still counts.
 */
import { useEffect, useRef, useState } from 'react';
import { callApi } from '@/actions/callApi';
import { useEvent } from '@/hooks/useEvent';
import { useAppDispatch } from '@/store/connect';
import { showToast } from '@/support/common/rnToNativeUtils';
import { tranlationText } from '@/utils/tranlation';
import { readResults, type SearchResult } from './results';
import { rememberNumber } from './searchHistory';

/**
 * Looks a number up among rooms, users, families and group chats. A single finding goes to `onSingle`. An answer
 * counts only while the panel is open and nothing was searched or cleared since.
 */
export function useSearch(isOpen: boolean, onSingle: (result: SearchResult) => void) {
  const dispatch = useAppDispatch();
  const [results, setResults] = useState<readonly SearchResult[]>([]);
  const latestSearch = useRef(0);
  const dropAnswers = useEvent(() => {
    latestSearch.current++;
  });
  // The effect does nothing when it runs; dropAnswers is its cleanup, called when isOpen changes
  // and on unmount. The results stay, only pending answers are lost.
  useEffect(() => dropAnswers, [isOpen]);

  const clear = () => {
    dropAnswers();
    setResults([]);
  };
  const search = (number: string) => {
    if (!number) {
      clear();
      showToast('输入不能为空');
      return;
    }
    // Each search takes the next number. If this one is turn 1 and clear() then moves the counter
    // to 2, its answer finds 1 !== 2 and is ignored.
    const turn = ++latestSearch.current;
    const isLate = () => turn !== latestSearch.current;
    dispatch(
      callApi({
        api: '/searchMerge',
        body: { uid: number, room_id: number, GID: number, cid: number },
        success: ({ data }) => {
          if (isLate()) return;
          const found = readResults(data);
          setResults(found);
          // Only a number that found something enters the history.
          if (found.length > 0) dispatch(rememberNumber(number));
          else showToast(tranlationText('很抱歉，未找到相关内容'));
          if (found.length === 1) onSingle(found[0]!);
        },
        fail: ({ message }) => {
          // A late failure shows no message either, since it would speak about a search already
          // replaced.
          if (isLate()) return;
          if (message) showToast(message);
          setResults([]);
        },
      }),
    );
  };
  return { results, search, clear };
}
