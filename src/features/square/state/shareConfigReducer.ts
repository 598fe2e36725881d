import { fromJS, Map as ImmutableMap, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import { createReducer } from '@/core/store/createReducer';

export interface ShareConfigFields {
  /** Where something is shared from ("square") → share channel → how; "screen" shares a picture of the screen. */
  shareConfigData: ImmutableMap<string, ImmutableMap<string, string>>;
}

const ShareConfig = Record<ShareConfigFields>({ shareConfigData: ImmutableMap() }, 'ShareConfig');
export type ShareConfigState = RecordOf<ShareConfigFields>;

/** How the host shares, as it said itself. */
export const shareConfigReducer = createReducer<ShareConfigState>(ShareConfig(), {
  [actionType.SHARE_CONFIG_DATA]: (state, { payload }) => state.set('shareConfigData', fromJS(payload ?? {})),
});
