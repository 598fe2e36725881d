import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { refresh } from '@/core/api/refresh';
import { legacyStorage } from '@/core/storage';
import { updateNoticeVer } from '@/core/store/state/configActions';
import type { AppThunk, RootState } from '@/core/store/types';

/** A failure shows nothing. */
export const getAnnouncements = () =>
  refresh('announcements', {
    api: apiPaths.API_ANNOUCEMENT_LIST,
    method: 'GET',
    success: actionType.ANNOUNCEMENT_LIST,
    fail: () => {},
  });

const checkNoticeVar = ({ announcement: { announcementData }, configReducer }: RootState) =>
  announcementData !== null && announcementData.version !== configReducer.newNoticeVer;

/** There are announcements, and the user hasn't closed the dialog on them yet. */
export const hasNewAnnouncements = (state: RootState): boolean =>
  checkNoticeVar(state) && state.announcement.announcementList.size > 0;

/** The mark of new announcements stays out until the server has a newer version. */
export const loadNoticeEnd = (): AppThunk => (dispatch, getState) => {
  const version = getState().announcement.announcementData?.version;
  if (!version || !checkNoticeVar(getState())) return;
  legacyStorage.saveNoticeData(JSON.stringify({ notice_ver: version }));
  dispatch(updateNoticeVer(version));
};
