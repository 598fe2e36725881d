import { isIOS } from '@/core/platform/system';
import { BOTTOM_PADDING, NAV_PAGEY } from '@/core/utils/sizes';

/** The screens that show posts, by the names under which their gift animations come back from the host. */
export type PostScreenName = 'Square' | 'MomentDetail' | 'Moment' | 'MomentCommonList';

export interface PostScreen {
  /** The one option of the sheet that asks before an unfollow. Without it the cells offer no follow. */
  unfollowOption?: string;
  /** Where a post stands once it is scrolled to the top. Without it a share goes at once, with no picture. */
  frameTop?: () => number;
  /** The comments of a video are written here, not in the host's player. */
  commentsOnVideos?: boolean;
  /** The more button of a deleted post takes it off the favourites; elsewhere it does nothing. */
  showsFavorites?: boolean;
}

export const postScreens: Record<PostScreenName, PostScreen> = {
  Square: { unfollowOption: '确定', frameTop: () => NAV_PAGEY },
  MomentDetail: { unfollowOption: '确定', commentsOnVideos: true },
  Moment: { frameTop: () => (isIOS() && BOTTOM_PADDING > 0 ? 44 : 20) },
  MomentCommonList: { unfollowOption: '确认', frameTop: () => NAV_PAGEY, showsFavorites: true },
};
