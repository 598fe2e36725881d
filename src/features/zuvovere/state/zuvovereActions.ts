import { actionType } from '@/constants/actionTypes';
import { storageKeys } from '@/constants/storageKeys';
import { DB } from '@/core/storage';
import { actionCreator } from '@/core/store/actionCreator';
import type { LoginPromptState, NewbieGuideState } from './zuvovereReducer';

declare global {
  interface Actions {
    [actionType.INIT_ZUVOVERE_DATA]: {};
    [actionType.ZUVOVERE_LOGIN_VISIVLE]: { payload: LoginPromptState };
    [actionType.ZUVOVERE_GAME_NEWBIE_GUIDE]: { payload: NewbieGuideState };
  }
}

/** Fills the catalogue from what the app has built in. */
export const initZuvovereData = () => actionCreator({ type: actionType.INIT_ZUVOVERE_DATA });

/** Shows the lobby's sign-in prompt; without a payload, hides it. */
export const updateLoginZuvovereData = (payload: LoginPromptState = { visible: false, message: '' }) =>
  actionCreator({ type: actionType.ZUVOVERE_LOGIN_VISIVLE, payload });

/** The device remembers it, whoever signs in next. */
export function updateZuvovereGameNewbieGuide(payload: NewbieGuideState) {
  DB.put(storageKeys.ZUVOVERE_NEW_GUIDE, payload).catch(() => {});
  return actionCreator({ type: actionType.ZUVOVERE_GAME_NEWBIE_GUIDE, payload });
}
