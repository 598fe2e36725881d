/*
 * Turns what is typed into a first-page request for topics. `change` runs on each edit and `end`
 * repeats the last keyword when the user is done; both go through `search`, which decides whether
 * to send. The typed and sent keywords live in refs, so a call sees the latest values without
 * waiting for a render. `first` reads its keyword from `sent`, which must therefore be set before
 * `reload`. Unmounting clears the stored results.
 */
import { useRef, useState } from 'react';
import { toast } from '@/core/host/toast';
import { isIOS } from '@/core/platform/system';
import { useAppDispatch } from '@/core/store/connect';
import {
  clearSearchSubjectList,
  SHORTEST_KEYWORD,
  searchSubject,
} from '@/features/square/state/subjectActions';
import { useMount } from '@/ui/hooks/useMount';
import { usePaging } from '@/ui/list/usePaging';

const IOS_REPEAT_MS = 5000;

/** Searches as the user types; only the latest keyword's answer is kept. */
export function useTopicSearch() {
  const dispatch = useAppDispatch();
  const [searchText, setSearchText] = useState('');
  const [hasSearch, setHasSearch] = useState(false);
  const typed = useRef('');
  const sent = useRef({ keyword: '', at: 0 });

  const { reload } = usePaging({
    auto: false,
    first: () => ({ ...searchSubject(sent.current.keyword), done: () => setHasSearch(true) }),
  });
  useMount(() => () => void dispatch(clearSearchSubjectList()));

  const search = (keyword: string) => {
    const isSecondInRow = keyword === typed.current;
    typed.current = keyword;
    if (keyword.length < SHORTEST_KEYWORD) return;
    // iOS reports the letters of a word that is still being composed.
    const wasJustSent =
      keyword === sent.current.keyword && Math.abs(Date.now() - sent.current.at) < IOS_REPEAT_MS;
    // On iOS a keyword goes out only when it comes twice in a row, which `end` brings about by
    // passing the last one again. Elsewhere each long enough keyword is sent at once.
    if (isIOS() && (!isSecondInRow || wasJustSent)) return;
    sent.current = { keyword, at: Date.now() };
    reload();
  };

  return {
    searchText,
    hasSearch,
    change: (text: string) => {
      search(text.trim());
      setSearchText(text.trim());
    },
    end: () => {
      if (typed.current.length === 1) toast('请输入至少两个关键字');
      else search(typed.current);
    },
  };
}
