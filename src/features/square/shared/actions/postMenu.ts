import { Constant } from '@/constants/constant';
import type { RootState } from '@/core/store/types';
import {
  feedTypes,
  isFeatured,
  isPrivatePost,
  isSongPost,
  posterOf,
  showedTo,
} from '@/features/square/state/postKinds';
import type { Moment } from '@/features/square/state/records';
import { userIdOf } from '@/socialData/state/selectors';
import { shareChannelKeys as keys } from '@/ui/dialog/shareSheet/shareChannels';
import type { PostScreenName } from './postScreens';

export interface MenuViewer {
  id: string;
  isAdministrator: boolean;
  /** What a moderator may ask for. */
  permissions: { includes(permission: string): boolean };
}

export interface MenuPlace {
  screenName: PostScreenName;
  /** The personal page of the viewer. */
  isOwnPage?: boolean;
  /** The post is pinned in this list. */
  isIgnorable?: boolean;
}

export const menuViewerOf = (state: RootState): MenuViewer => ({
  id: userIdOf(state),
  isAdministrator: Boolean(state.configReducer.administrator),
  permissions: state.square.get('feedMPermissions'),
});

const administration = [
  keys.masterPostTop,
  keys.masterPostCancelTop,
  keys.adminiPostSetQc,
  keys.adminiPostCancelQc,
  keys.masterDelete,
];

/** The operations of a post's more-menu, in their order. The sheet itself leaves out what videos lack. */
export function postMenu(post: Moment, viewer: MenuViewer, place: MenuPlace): string[] {
  const { permissions } = viewer;
  return [
    ...ownOperations(post, viewer, place),
    keys.copy_link,
    !isPrivatePost(post) && keys.collection,
    place.screenName === 'Square' && place.isIgnorable && keys.not_interested,
    permissions.includes(Constant.FEED_POST_SET_QC) && !isFeatured(post) && keys.post_set_qc,
    permissions.includes(Constant.FEED_DELETE_POST) && keys.requite_delete_post,
  ].filter((key) => typeof key === 'string');
}

/** What depends on who looks at whose post. */
function ownOperations(post: Moment, viewer: MenuViewer, { screenName, isOwnPage }: MenuPlace) {
  const edit = post.feed_type === feedTypes.text && Boolean(post.permission?.edit) && keys.edit;
  if (screenName === 'MomentDetail') return [post.isMaster ? keys.delete : keys.report, edit];

  const isOwn = viewer.id !== '' && posterOf(post)?.user_id === viewer.id;
  const isPublishedSong = isSongPost(post) && post.showed?.showed_to === showedTo.everyone;
  const removal = isPublishedSong ? keys.cancelPublish : keys.delete;
  const first = viewer.isAdministrator ? administration : [isOwn ? removal : keys.report];
  if (screenName !== 'Moment') return [...first, isOwn && !viewer.isAdministrator && edit];
  return isOwnPage ? [...first, post.self_top ? keys.cancelSetUpSelf : keys.setUpSelf, edit] : first;
}
