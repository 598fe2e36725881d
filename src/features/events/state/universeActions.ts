import { newActionTypes } from '@/constants/actionTypes';
import { actionCreator } from '@/core/store/actionCreator';
import type { PayloadOf } from '@/core/store/types';

declare global {
  interface Actions {
    [newActionTypes.ACTION_RESET_PLANET_BOX]: { payload: Record<string, never> };
    [newActionTypes.ACTION_UPDATE_PLANET_JOIN_STATUS]: { payload: { can_join_status: number } };
  }
}

/** The user has seen what the exploration brought. */
export const resetPlanetBox = (payload?: PayloadOf<typeof newActionTypes.ACTION_RESET_PLANET_BOX>) =>
  actionCreator({ type: newActionTypes.ACTION_RESET_PLANET_BOX, payload });

/** With any other value the user may not apply either. */
export const joinStatus = { unknown: -1, mayApply: 0, applied: 4 } as const;

export const updateCanJoinStatus = (
  payload: PayloadOf<typeof newActionTypes.ACTION_UPDATE_PLANET_JOIN_STATUS>,
) => actionCreator({ type: newActionTypes.ACTION_UPDATE_PLANET_JOIN_STATUS, payload });
