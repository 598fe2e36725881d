import { apiPaths } from '@/constants/apiPaths';
import { push } from '@/core/routing/navigation';
import type { AppDispatch } from '@/core/store/types';
import {
  type ApplicationPath,
  applyToModerators,
  featurePost,
  masterFeedCancelSetTop,
} from '@/features/square/state/moderationRequests';
import type { HandleData } from '@/features/square/state/momentActions';
import { showedTo } from '@/features/square/state/postKinds';
import {
  changeVisibility,
  deletePost,
  pinOnOwnPage,
  toggleFavorite,
} from '@/features/square/state/postRequests';
import { shareChannelKeys as keys } from '@/ui/dialog/shareSheet/shareChannels';
import { copyLink } from './hostActions';
import type { PostActionOptions, PostDialog } from './types';

interface Scene {
  target: HandleData;
  options: PostActionOptions;
  dispatch: AppDispatch;
  open: (dialog: PostDialog) => void;
}

type Operations = Readonly<Record<string, ((scene: Scene) => void) | undefined>>;

const applyAt =
  (api: ApplicationPath) =>
  ({ target: { item }, dispatch }: Scene) => {
    if (item._id) dispatch(applyToModerators(api, item._id));
  };

/** What the rows of the more-menu do at the tap. */
export const operationsAtTap: Operations = {
  [keys.delete]: ({ target, options, dispatch }) =>
    dispatch(deletePost(target, { onDeleted: options.onDeleted })),
  [keys.masterDelete]: ({ target, dispatch }) => dispatch(deletePost(target, { asAdministrator: true })),
  [keys.cancelPublish]: ({ target, dispatch }) => dispatch(changeVisibility(target, showedTo.author)),
  [keys.copy_link]: ({ target }) => copyLink(`/share/feed?post_id=${target.item._id ?? ''}`),
  [keys.collection]: ({ target, options, dispatch }) =>
    dispatch(toggleFavorite({ ...target, momentListType: options.listType })),
  [keys.post_set_qc]: applyAt(apiPaths.API_FEED_M_REQUITE_ITEM_POST_SET_QC),
  [keys.requite_delete_post]: applyAt(apiPaths.API_FEED_M_REQUITE_ITEM_DELETE_POST),
  [keys.adminiPostSetQc]: ({ target, dispatch }) => dispatch(featurePost(target.item, true)),
  [keys.adminiPostCancelQc]: ({ target, dispatch }) => dispatch(featurePost(target.item, false)),
};

/** What they do once the sheet has gone. */
export const operationsAfterClose: Operations = {
  [keys.report]: ({ target, open }) => open({ dialog: 'report', target }),
  [keys.not_interested]: ({ target, open }) => open({ dialog: 'ignore', target }),
  [keys.masterPostTop]: ({ target, open }) => open({ dialog: 'pin', target }),
  [keys.masterPostCancelTop]: ({ target, dispatch }) => dispatch(masterFeedCancelSetTop(target.item)),
  [keys.edit]: ({ target }) => push('PushMoment', { moment: target.item }),
  [keys.setUpSelf]: ({ target, options, dispatch }) =>
    dispatch(pinOnOwnPage(target.item, true, () => options.list?.()?.scrollToOffset(0))),
  [keys.cancelSetUpSelf]: ({ target, options, dispatch }) =>
    dispatch(pinOnOwnPage(target.item, false, options.onSelfUnpinned)),
};
