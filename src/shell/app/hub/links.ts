import { Constant } from '@/constants/constant';
import { NavigationManager } from '@/core/routing/linkRouter';
import { dangerouslyGetState, navigate } from '@/core/routing/navigationService';
import { updateShareToSquareData } from '@/core/store/state/appActions';
import { isRecord, textOf } from '@/core/utils/values';
import { isSignedIn, userIdOf } from '@/socialData/state/selectors';
import type { HubTable } from './types';

const areTabsOpen = () => !!dangerouslyGetState()?.routes.some(({ name }) => name === 'BottomTabScreen');

/** Screens that the host asks for. */
export const linkRows: HubTable = {
  app_goto: {
    needs: ['url'],
    when: ({ state }) => isSignedIn(state),
    run({ params, state, dispatch }) {
      const { data, isTourist } = state.userInfoReducer;
      const popData = isRecord(params.pop_data) ? params.pop_data : undefined;
      const user = { ...data, isTourist };
      NavigationManager.navigationTool('', params.url, dispatch, user, '', undefined, popData, params);
    },
  },
  enter_square: {
    needs: ['userId'],
    when: ({ state }) => isSignedIn(state),
    run({ params: { userId, type }, state }) {
      navigate('Moment', {
        user_id: userId,
        identity: userId === userIdOf(state) ? Constant.IDENTITY_IS_MYSELF : Constant.IDENTITY_STRANGER,
        formNative: true,
        ...(type === 'musicAlbum' && { isAudio: true }),
      });
    },
  },
  ACTION_OPEN_RN_HTML: {
    needs: ['url'],
    run: ({ params }) => navigate('HtmlView', { url: params.url, from: textOf(params.from) || undefined }),
  },
  /** Before the tabs are open the content waits in the store; the home screens take it from there. */
  ACTION_SHARE_TO_SQUARE: {
    when: ({ hasParams }) => hasParams,
    run({ params, state, dispatch }) {
      dispatch(updateShareToSquareData(params));
      if (!areTabsOpen()) return;
      NavigationManager.handelShareToSquare(state.userInfoReducer.isTourist, dispatch, params);
    },
  },
};
