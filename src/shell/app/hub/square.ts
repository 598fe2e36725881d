import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { refresh } from '@/core/api/refresh';
import { toast } from '@/core/host/toast';
import { squareVideoStatus } from '@/core/store/state/appActions';
import { textOf, textsOf } from '@/core/utils/values';
import { updateViewedVideoIds } from '@/features/square/state/squareActions';
import {
  updateLocalMusicUploadProgress,
  updateLocalMusicUploadStatus,
} from '@/features/square/state/uploadMusicActions';
import { isSignedIn } from '@/socialData/state/selectors';
import { answerHost } from './answerHost';
import type { HubTable } from './types';

/** The host's report of an upload, as the list of recorded songs tells it. */
const uploadStatus: { readonly [reported: number]: number | undefined } = { 0: 3, 1: 0 };
const READY_TO_UPLOAD = 1;

const toastBadData = () => toast('无效的数据');

export const squareRows: HubTable = {
  ACTION_VIEWED_VIDEO_IDS: {
    when: ({ hasParams }) => hasParams,
    run: ({ dispatch, params }) =>
      dispatch(updateViewedVideoIds({ ...params, last_ids: textsOf(params.last_ids) })),
  },
  ACTION_SQUARE_VIDEO_STATUS: {
    when: ({ hasParams }) => hasParams,
    run: ({ dispatch, params }) => dispatch(squareVideoStatus(Boolean(params.visible))),
  },
  openSquareVideo: {
    run({ params }) {
      const post_id = textOf(params.post_id);
      if (post_id) answerHost('ACTION_OPEN_SQUARE_VIDEO', { post_id });
      else toastBadData();
    },
  },
  UPDATE_ONE_SQUARE_MOMENT_INFO: {
    when: ({ state }) => isSignedIn(state),
    run({ dispatch, params }) {
      const post_id = textOf(params.post_id);
      if (!post_id) {
        toastBadData();
        return;
      }
      dispatch(
        refresh(`post ${post_id}`, {
          api: apiPaths.API_MOMENT_GET_DETAIL,
          method: 'GET',
          body: { post_id },
          success: actionType.UPDATE_ONE_SQUARE_MOMENT_INFO,
        }),
      );
    },
  },
  // The ids of recorded songs go on as they come: the list has them from the host, too.
  ACTION_LOCAL_MUSIC_UPLOAD_PROGRESS: {
    when: ({ hasParams }) => hasParams,
    run: ({ dispatch, params: { local_id, progress } }) =>
      dispatch(updateLocalMusicUploadProgress({ local_id, progress: Number(progress) || 0 })),
  },
  ACTION_LOCAL_MUSIC_UPLOAD_STATUS: {
    when: ({ hasParams }) => hasParams,
    run: ({ dispatch, params: { local_id, status } }) =>
      dispatch(updateLocalMusicUploadStatus({ local_id, status: uploadStatus[status] ?? READY_TO_UPLOAD })),
  },
};
