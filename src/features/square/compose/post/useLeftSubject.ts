/*
 * Each time the screen regains focus, fetches the topic left in storage and appends it to the
 * draft, provided the result passes the length limit.
 */
import type { RefObject } from 'react';
import { storageKeys } from '@/constants/storageKeys';
import { toast } from '@/core/host/toast';
import { useAppStore } from '@/core/store/connect';
import { useOnRefocus } from '@/ui/hooks/useOnRefocus';
import type { DraftHandle } from '../writing/DraftField';
import { takeLeft } from '../writing/place';

/** A topic that was chosen on one of the topic screens goes into the text, between two "#". */
export function useLeftSubject(draft: RefObject<DraftHandle | null>): void {
  const store = useAppStore();
  useOnRefocus(async () => {
    const subject = await takeLeft<{ name?: string; custom?: string }>(storageKeys.SELECTED_SUBJECT);
    // A custom topic wins over a listed name.
    const name = subject?.custom || subject?.name;
    // Checked after the await, as the field may have gone by then.
    if (!name || !draft.current) return;
    // With "hi" in the draft, the topic "cat" gives "hi#cat#".
    const text = `${draft.current.getText()}#${name}#`;
    const { post_max } = store.getState().pushMoment.feedLimit;
    if (text.length < post_max) draft.current.setText(text);
    else toast(`最多输入${post_max}个字`);
  });
}
