import { Constant } from '@/constants/constant';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import { raiseAppEvent } from '@/core/platform/host';
import { watchSignIn } from '@/core/store/signIn';
import { updateMyEnablePet } from '@/features/pet/state/petActions';
import { getPetOptInfo } from '@/features/pet/state/petRequests';
import { changePrivacy, privacyMaskOf } from '@/features/settings/state/privacyActions';
import { isSignedIn, userIdOf } from '@/socialData/state/selectors';
import { getUserInfo } from '@/socialData/state/userActions';
import type { HubEvent, HubTable } from './types';

/** Takes the pet out of the host's view on the home screen. */
const removeFromHome = (userId: string, petId: string) =>
  sendMessage({ action: 'ACTION_REMOVE_PET', params: { containerId: `Home-${userId}`, petId } });

/** The user no longer wants a pet on the home screen. */
function hidePet({ dispatch, state, getState }: HubEvent, petId: string): void {
  const userId = userIdOf(state);
  if (privacyMaskOf(state) & Constant.HOME_UNSHOW_PET) return;
  const isSameUser = watchSignIn(getState);
  dispatch(
    changePrivacy(
      { set: Constant.HOME_UNSHOW_PET },
      {
        success: () => {
          if (!isSameUser()) return;
          removeFromHome(userId, petId);
          dispatch(getUserInfo(userId));
        },
        fail: () => toast('取消首页展示失败，请稍后再试'),
      },
    ),
  );
}

export const petRows: HubTable = {
  ACTION_UPDATE_PETINFO: {
    needs: ['petId'],
    run(event) {
      const { params, state, dispatch } = event;
      const { petId } = params;
      raiseAppEvent('ACTION_UPDATE_PETINFO', params);
      if (!isSignedIn(state)) return;
      if (params.type === 'unexport') {
        removeFromHome(userIdOf(state), petId);
        dispatch(updateMyEnablePet({ data: null }));
      } else if (params.type === 'home_unshow') hidePet(event, petId);
      else if (params.from === 'home') {
        dispatch(getPetOptInfo(petId));
        dispatch(getUserInfo(userIdOf(state)));
      }
    },
  },
};
