import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { useAppDispatch } from '@/core/store/connect';
import { ApplyJoinGroupModal } from '@/features/group/shared/join/ApplyJoinGroupModal';
import { refreshUser } from '@/socialData/state/refreshUser';
import { useMayShow } from '@/ui/dialog/useMayShow';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { addFriend, type Leave, openResult } from './resultActions';
import type { FoundFamily, SearchResult } from './results';
import { type SearchPlace, useSearch } from './useSearch';

export const TAP_INTERVAL = 500;

/** The search by number with what its rows do: all that the sheet and the page share. */
export function useSearchForm(place: SearchPlace, isOpen: boolean, leave: Leave) {
  const dispatch = useAppDispatch();
  const [text, setText] = useState('');
  const [family, setFamily] = useState<FoundFamily>();
  const [isJoining, setJoining] = useState(false);
  const mayJoin = useMayShow('ApplyJoinGroupModal');
  const searched = useRef('');

  /** The row was tapped, or its button. */
  const act = useThrottle((result: SearchResult, byButton = false) => {
    Keyboard.dismiss();
    if (byButton && result.kind === 'user') dispatch(addFriend(result.data.id, place === 'page'));
    else if (byButton && result.kind === 'family') {
      setFamily(result.data);
      setJoining(true);
    } else openResult(result, leave);
  }, TAP_INTERVAL);
  const { results, search, clear } = useSearch(place, isOpen, act);

  const onJoinClose = (outcome?: 'success') => {
    setJoining(false);
    if (outcome !== 'success') return;
    dispatch(refreshUser());
    search(searched.current);
  };
  return {
    /** For `SearchField`. */
    field: {
      text,
      onChange: setText,
      onClear() {
        setText('');
        clear();
      },
    },
    search(number: string) {
      Keyboard.dismiss();
      searched.current = number;
      search(number);
    },
    /** A single hit is opened instead of listed. */
    results: results.length > 1 ? results : [],
    act,
    joinDialog:
      family && mayJoin ? (
        <ApplyJoinGroupModal
          groupData={family}
          dispatch={dispatch}
          visible={isJoining}
          onClose={onJoinClose}
        />
      ) : null,
  };
}
