/*
 * Saves the page's choices to three places: room switches to device storage and the host, the
 * recommendation flag to its own endpoint, and the remaining rows as bits of the privacy mask. The
 * two server requests run side by side and are folded into one outcome for the page. Their
 * callbacks are wrapped in promises that resolve in the failure cases too, so the caller needs no
 * catch for a refusal.
 */
import { newActionTypes } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { callApi } from '@/core/api/callApi';
import { DB } from '@/core/storage';
import type { AppThunk } from '@/core/store/types';
import { refreshUser } from '@/socialData/state/refreshUser';
import { changePrivacy } from '../state/privacyActions';
import { tellRoomSwitch } from '../state/roomPreferences';
import { bitsOf, type Choices, roomRows } from './privacyRows';

/** "stopped": the sign-in has ended or the account is banned, which the app tells by itself. */
export type SaveOutcome = 'saved' | 'failed' | 'stopped';

/**
 * Passes on just the bits to set and to clear, not a finished mask, so bits without a row are not
 * decided here.
 */
const saveMask =
  (choices: Choices): AppThunk<Promise<SaveOutcome>> =>
  (dispatch) =>
    new Promise((resolve) =>
      dispatch(
        changePrivacy(bitsOf(choices), {
          loading: true,
          success: () => {
            dispatch(refreshUser());
            resolve('saved');
          },
          fail: () => resolve('failed'),
          // A promise keeps its first result, so this one counts only if neither `success` nor
          // `fail` has resolved it before.
          done: () => resolve('stopped'),
        }),
      ),
    );

const saveRecommendation =
  (value: boolean): AppThunk<Promise<SaveOutcome>> =>
  (dispatch, getState) =>
    new Promise((resolve) => {
      // An unchanged value counts as saved without a request; a missing one in the store equals
      // false.
      if (value === Boolean(getState().recommendUser.recommendUserConfig.public)) return resolve('saved');
      dispatch(
        callApi({
          api: apiPaths.API_SET_RECOMMEND_USER_INFO_PUBLIC,
          body: { value },
          loading: true,
          success: newActionTypes.UPDATE_RECOMMEND_USER_CONFIG,
          successHandleSecond: () => resolve('saved'),
          failHandleSecond: () => resolve('failed'),
          done: () => resolve('stopped'),
        }),
      );
    });

/** The room rows hold at once; the rest counts as saved only when the server has taken all of it. */
export const doSavePrivacy =
  (choices: Choices): AppThunk<Promise<SaveOutcome>> =>
  async (dispatch) => {
    for (const { key, roomSwitch } of roomRows) {
      const status = Boolean(choices[key]);
      // Neither awaited nor part of the outcome: a failed write still lets the host be told and
      // the server requests go out.
      DB.put(roomSwitch, { status }).catch(() => {});
      tellRoomSwitch(roomSwitch, status);
    }
    const outcomes = await Promise.all([
      dispatch(saveRecommendation(Boolean(choices.openRecommendSelf))),
      dispatch(saveMask(choices)),
    ]);
    // Takes the first outcome that is not "saved", the recommendation before the mask: ['saved',
    // 'failed'] gives "failed", and two times "saved" gives "saved".
    return outcomes.find((outcome) => outcome !== 'saved') ?? 'saved';
  };
