import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { callApi } from '@/core/api/callApi';
import type { BodyOf } from '@/core/api/endpoints';

/** A page of the feed's topics, for a developer who tries a list widget on the test page. */
export const getTestList = (body: BodyOf<typeof apiPaths.API_FEED_SUBJECT_LIST_NORMAL>, done?: () => void) =>
  callApi({
    api: apiPaths.API_FEED_SUBJECT_LIST_NORMAL,
    method: 'GET',
    body,
    success: actionType.UPDATE_TEST_LIST,
    done,
  });
