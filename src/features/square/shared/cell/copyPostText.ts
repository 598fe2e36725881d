/*
 * Joins a post's words into one string for the clipboard; the cell reuses the title part for
 * display.
 */
import { toast } from '@/core/host/toast';
import { clipboard } from '@/core/platform/clipboard';
import type { AppThunk } from '@/core/store/types';
import { textOf } from '@/core/utils/values';
import type { Moment } from '@/features/square/state/records';
import { getAtUsersString } from '../text/useAtUsersString';

/**
 * Uses the first audio only.
 */
export function songTitleOf(post: Moment): string {
  const name = textOf(post.audios?.[0]?.song_name);
  return name ? `【${name}】` : '';
}

/** Copies all that a post says: its song's name, its text and whom it mentions. */
export const copyPostText =
  (post: Moment): AppThunk<Promise<void>> =>
  async (_dispatch, getState) => {
    const title = songTitleOf(post);
    // The line break is added only after a title, so a post without a song starts directly with
    // its text.
    const text = (title && `${title}\n`) + (post.text ?? '') + getAtUsersString(getState(), post.at_users);
    if (text && (await clipboard.copy(text))) toast('已复制到剪贴板');
  };
