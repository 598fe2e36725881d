import { Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import { createReducer } from '../createReducer';

declare global {
  interface Actions {
    [actionType.SET_HTML_URL]: { data: string };
  }
}

const HtmlState = Record<{ htmlUrl: string }>({ htmlUrl: '' }, 'HtmlState');

export const htmlReducer = createReducer<RecordOf<{ htmlUrl: string }>>(HtmlState(), {
  [actionType.SET_HTML_URL]: (state, action) => state.set('htmlUrl', action.data),
  [actionType.USER_LOGOUT]: (state) => state.set('htmlUrl', ''),
});
