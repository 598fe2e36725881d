import { actionType, type newActionTypes } from '@/constants/actionTypes';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { apiPaths } from '@/constants/apiPaths';
import { storageKeys } from '@/constants/storageKeys';
import { refresh } from '@/core/api/refresh';
import { sendMessage, showToast, shushuReport } from '@/core/host/rnToNativeUtils';
import type { HostMessages } from '@/core/platform/hostTypes';
import { readRows } from '@/core/store/answers';
import { updateBindedEmail } from '@/core/store/state/appActions';
import type { SystemMessageFields } from '@/core/store/state/systemMessageReducer';
import type { Answered, AppThunk, PayloadOf } from '@/core/store/types';
import { readStored, storeValue } from './readStored';

declare global {
  interface Endpoints {
    [apiPaths.API_BIND_EMAIL_USER_POP]: { data: { is_pop?: boolean; is_force?: boolean } | null };
    '/bind_email/get_bind_email': { data: PayloadOf<typeof newActionTypes.ACTION_UPDATE_BINDEDEMAIL> | null };
    [apiPaths.GET_SYSTEM_MESSAGE]: { data: SystemMessage | null };
  }
  interface Actions {
    [actionType.GET_GAME_WARING]: Answered<typeof apiPaths.GET_SYSTEM_MESSAGE>;
  }
}

const askToBindEmail = (params: Omit<HostMessages['ACTION_BIND_EMAIL'], 'resetBind'>) =>
  sendMessage({ action: 'ACTION_BIND_EMAIL', params: { resetBind: false, ...params }, type: 'RN_Native' });

/** The server may want this user asked for an e-mail address. */
export const checkBindEmailUserPop = () =>
  refresh('email prompt', {
    api: apiPaths.API_BIND_EMAIL_USER_POP,
    method: 'GET',
    body: {},
    success: ({ data }) => {
      if (data?.is_pop) askToBindEmail({ is_force: data.is_force ?? false });
    },
  });

/** Takes up the account's e-mail address; without one, the configuration may want it asked for on the home. */
export const checkBindEmail = (): AppThunk => (dispatch, getState) =>
  dispatch(
    refresh('bound email', {
      api: '/bind_email/get_bind_email',
      method: 'GET',
      body: {},
      success: ({ data }) => {
        if (data) {
          dispatch(updateBindedEmail(data));
          return;
        }
        const prompts = readRows(getState().checkRegisterReducer.data?.bind_email_config) ?? [];
        for (const prompt of prompts) if (prompt.type === 'home') askToBindEmail(prompt);
      },
    }),
  );

export const reportTheme = (): AppThunk => (_dispatch, getState) => {
  const { themeMapNew, currentTheme } = getState().appTheme;
  shushuReport(analyticsEvents.EVENT_APP_THEME, {
    currentTheme: themeMapNew.get(currentTheme)?.title || '默认主题',
  });
};

/** Its `time` is, from the server, how often to show it; on the device, how often it was shown. */
type SystemMessage = Partial<Omit<SystemMessageFields, 'visible'>>;

/** Shows the server's message to all users, once for each start of a home, as often as it asks for. */
export const getSystemMessage = (): AppThunk => (dispatch) =>
  dispatch(
    refresh('system message', {
      api: apiPaths.GET_SYSTEM_MESSAGE,
      method: 'GET',
      success: (response) => {
        const { id, text, type, time = 0 } = response.data ?? {};
        if (!id || !text) return;
        const key = `${storageKeys.SYSTEM_MESSAGE}_${id}`;
        dispatch(
          readStored<SystemMessage>(key, (stored) => {
            const showings = stored?.time ?? 0;
            if (stored && showings >= time) return;
            if (type === 'dialog') dispatch({ type: actionType.GET_GAME_WARING, response });
            else showToast(text);
            storeValue(key, { ...response.data, time: showings + 1 });
          }),
        );
      },
    }),
  );
