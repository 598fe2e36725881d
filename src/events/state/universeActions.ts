import { actionCreator } from '@/actions/actionCreator';
import { newActionTypes } from '@/constants/actionTypes';

/** The user has seen what the exploration brought. */
export const resetPlanetBox = (payload?: {}) =>
  actionCreator({ type: newActionTypes.ACTION_RESET_PLANET_BOX, payload });

/** 0 may apply, 4 has applied, -1 unknown. */
export const updateCanJoinStatus = (payload: { can_join_status: number }) =>
  actionCreator({ type: newActionTypes.ACTION_UPDATE_PLANET_JOIN_STATUS, payload });
