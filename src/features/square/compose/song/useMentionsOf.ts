import { useEffect, useRef } from 'react';
import { useAppDispatch, useAppStore } from '@/core/store/connect';
import type { Moment } from '@/features/square/state/records';
import { useEvent } from '@/ui/hooks/useEvent';
import { useMount } from '@/ui/hooks/useMount';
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
