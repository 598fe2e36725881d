import { useEffect, useRef } from 'react';
import { useEvent } from '@/hooks/useEvent';
import { useMount } from '@/hooks/useMount';
import type { Moment } from '@/square/state/records';
import { useAppDispatch, useAppStore } from '@/store/connect';
import { mentionsOf, startMentions } from '../writing/mentions';

/**
 * Starts the choice of mentions from those of the post. Opened again, the dialog keeps what was chosen in it,
 * unless a composer has used the choice meanwhile.
 */
export function useMentionsOf(post: Moment, isShown: boolean): void {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const left = useRef<unknown>(null);

  const open = useEvent(() => {
    if (left.current !== mentionsOf(store.getState())) dispatch(startMentions(post.at_users));
    return () => {
      left.current = mentionsOf(store.getState());
    };
  });
  useEffect(() => (isShown ? open() : undefined), [isShown]);
  useMount(() => () => void dispatch(startMentions()));
}
