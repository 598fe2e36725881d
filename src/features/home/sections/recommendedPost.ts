/*
 * Chooses the picture of a recommended square post and handles the tap on it, which opens the
 * detail page and then reports the tap.
 */
import { analyticsEvents } from '@/constants/analyticsEvents';
import { Constant } from '@/constants/constant';
import { push } from '@/core/routing/navigation';
import { updateImageWithLimit } from '@/core/utils/formatUtils';
import { posterOf } from '@/features/square/state/postKinds';
import type { Moment } from '@/features/square/state/records';
import { reportModule } from '../shared/reportModule';

export const defaultThumbnail = require('@assets/img/ic_default_user.png');

export const isAudioPost = (post: Moment): boolean => post.feed_type === 2;

/** The first picture; for a song, its singer. */
export function thumbnailOf(post: Moment) {
  // An audio post's own `pictures` are not consulted. Without a singer's image it gets the default
  // album cover, other posts the default user picture; an empty address counts as missing.
  const address = isAudioPost(post) ? posterOf(post)?.image : post.pictures?.[0]?.url;
  if (address) return { uri: updateImageWithLimit(address, 200, 200) };
  return isAudioPost(post) ? { uri: Constant.CONSTANT_DEFAULT_ABLUM } : defaultThumbnail;
}

export function onPressSquareItem(item: Moment): void {
  push('MomentDetail', { item });
  reportModule(analyticsEvents.MODULE_RECOMMEND_POST);
}
