/*
 * Decides whether newcomers see the guide button and counts how often they dismissed it. On
 * opening the lobby, a tourist gets it at once, while for a signed-in user the server's answer
 * decides. Each change goes through updateZuvovereGameNewbieGuide, which writes the count to the
 * store and to the device.
 */
import { storageKeys } from '@/constants/storageKeys';
import { DB } from '@/core/storage';
import { watchSignIn } from '@/core/store/signIn';
import type { AppThunk } from '@/core/store/types';
import { isExamOpen } from './levelGate';
import { getExaminationStatus } from './lobbyRequests';
import { updateZuvovereGameNewbieGuide } from './zuvovereActions';
import type { NewbieGuideState } from './zuvovereReducer';

const MOST_DISMISSALS = 2;

/**
 * A failed read, a missing entry or a count that is not a number gives 0.
 */
async function loadCloseCount(): Promise<number> {
  const stored = await DB.get<Partial<NewbieGuideState>>(storageKeys.ZUVOVERE_NEW_GUIDE).catch(() => null);
  return Number(stored?.closeCount) || 0;
}

/** The store's count starts at 0 in every run and after a sign-out: it must not replace the stored one. */
const showGuide =
  (visible: boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const stored = await loadCloseCount();
    // Read after the await, so a dismissal made during the load counts. With 1 stored and 0 held,
    // the store gets 1, and the next dismissal writes 2, which reaches the limit.
    const held = getState().zuvovereReducer.zuvovereGameNewbieGuide.closeCount;
    dispatch(updateZuvovereGameNewbieGuide({ visible, closeCount: Math.max(stored, held) }));
  };

/** Lets the server decide on the newcomers' button, however often it was dismissed. */
export const refreshNewbieGuide = (): AppThunk => (dispatch, getState) => {
  if (getState().userInfoReducer.isTourist) return;
  // Has to be set up before the request goes out, since the answer is dropped if the user has
  // changed by then.
  const isSameUser = watchSignIn(getState);
  dispatch(
    getExaminationStatus(({ data }) => data && isSameUser() && dispatch(showGuide(!!data.showNoviceEnter))),
  );
};

/** When the lobby opens. */
export const offerNewbieGuide = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (!isExamOpen(getState()) || (await loadCloseCount()) >= MOST_DISMISSALS) return;
  if (getState().userInfoReducer.isTourist) await dispatch(showGuide(true));
  else dispatch(refreshNewbieGuide());
};

export const dismissNewbieGuide = (): AppThunk => (dispatch, getState) => {
  const { closeCount } = getState().zuvovereReducer.zuvovereGameNewbieGuide;
  dispatch(updateZuvovereGameNewbieGuide({ visible: false, closeCount: closeCount + 1 }));
};
