import { useEffect, useRef, useState } from 'react';
import { SHORTEST_KEYWORD, searchSubject } from '@/features/square/state/subjectActions';
import { usePaging } from '@/ui/list/usePaging';
import { customSpring } from '@/ui/theme/customSpring';

/** The field of `HashtagModal`, and the searches that it starts; only the latest keyword's answer is kept. */
export function useHashtagSearch() {
  const [text, setText] = useState('');
  const [warnsOfHash, setWarnsOfHash] = useState(false);
  /** The keyword whose results are shown or on their way. */
  const asked = useRef('');

  const { busy, failed, reload } = usePaging({
    auto: false,
    first: () => (asked.current ? searchSubject(asked.current) : null),
  });
  useEffect(() => {
    if (failed) asked.current = '';
  }, [failed]);

  const ask = (keyword: string) => {
    asked.current = keyword;
    reload();
  };
  const search = (keyword: string) => {
    if (keyword.length >= SHORTEST_KEYWORD && keyword !== asked.current) ask(keyword);
  };

  return {
    text,
    isSearching: busy,
    warnsOfHash,
    change(typed: string) {
      const keyword = typed.replaceAll('#', '');
      if (keyword !== typed && !warnsOfHash) {
        customSpring();
        setWarnsOfHash(true);
      }
      setText(keyword);
      // Latin letters may be the spelling of a character that is still being typed.
      if (!/\w$/.test(typed)) search(keyword);
    },
    submit: () => search(text),
    clear() {
      ask('');
      setText('');
    },
    hideWarning: () => setWarnsOfHash(false),
  };
}
