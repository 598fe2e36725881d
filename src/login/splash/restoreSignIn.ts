import { introduceToHost, loadAppStyle, loadHomeConfig, openLocalData } from '@/login/state/signInSteps';
import { settings } from '@/settings';
import type { SignedInUser } from '@/socialdata/serverUser';
import { getFeedBack } from '@/socialdata/state/noticeActions';
import { updateTourist, userInfo } from '@/socialdata/state/userActions';
import type { AppThunk } from '@/store/types';
import type { LaunchStorage } from './launchStorage';

/** Takes up the sign-in of the last run, so that the home screens find their user. */
export const restoreSignIn =
  (user: SignedInUser, feedback: LaunchStorage['feedback']): AppThunk =>
  (dispatch) => {
    const isTourist = user.token?.access_token === settings.defaultAccessToken;
    const conversation = feedback?.[user.id];
    if (!isTourist && conversation) dispatch(getFeedBack(conversation));
    dispatch(updateTourist(isTourist));
    dispatch(userInfo(user, true));
    if (!isTourist) {
      dispatch(loadAppStyle());
      dispatch(openLocalData(user));
      dispatch(loadHomeConfig());
    }
    dispatch(introduceToHost(user));
  };
