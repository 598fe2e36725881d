/*
 * Holds the text of the topic field and turns it into searches whose results go to the store. Each
 * search makes its own object and puts it in a ref; its callbacks compare that object by identity,
 * so a slow answer to an older keyword can't replace a newer one or end its busy state.
 */
import { useRef, useState } from 'react';
import { callApi } from '@/actions/callApi';
import { customSpring } from '@/components/customSpring';
import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { useAppDispatch } from '@/store/connect';
import { freeText } from '@/utils/queryText';

const SHORTEST_KEYWORD = 2;

/** The field of the topic picker, and the searches that it starts. */
export function useTopicSearch() {
  const dispatch = useAppDispatch();
  const [text, setText] = useState('');
  const [isSearching, setSearching] = useState(false);
  const [warnsOfHash, setWarnsOfHash] = useState(false);
  const latest = useRef<{ keyword: string }>(null);

  const search = (keyword: string) => {
    if (keyword.length < SHORTEST_KEYWORD || keyword === latest.current?.keyword) return;
    const asked = { keyword };
    let hasArrived = false;
    latest.current = asked;
    setSearching(true);
    dispatch(
      callApi({
        api: apiPaths.API_SEARCH_SUBJECT,
        method: 'GET',
        body: { keyword: freeText(keyword) },
        success: (response) => {
          hasArrived = true;
          if (latest.current !== asked) return;
          dispatch({ type: actionType.UPDATE_SEARCH_SUBJECT_LIST, payload: { body: asked }, response });
        },
        done: () => {
          if (latest.current !== asked) return;
          setSearching(false);
          // A search that got no answer is forgotten; otherwise the test at the top of search
          // would refuse the same keyword.
          if (!hasArrived) latest.current = null;
        },
      }),
    );
  };

  return {
    text,
    isSearching,
    warnsOfHash,
    change(typed: string) {
      const keyword = typed.replaceAll('#', '');
      // Typing "#jazz" leaves "jazz" and warns; further hashes are removed silently until the
      // warning is hidden.
      if (keyword !== typed && !warnsOfHash) {
        customSpring();
        setWarnsOfHash(true);
      }
      setText(keyword);
      // Latin letters may be the spelling of a character that is still being typed.
      if (!/\w$/.test(typed)) search(keyword);
    },
    // Needed for text ending in a Latin letter, a digit or an underscore, which change doesn't
    // search for.
    submit: () => search(text),
    clear() {
      // The answer to a search under way now matches nothing and is dropped.
      latest.current = null;
      setSearching(false);
      setText('');
    },
    hideWarning: () => setWarnsOfHash(false),
  };
}
