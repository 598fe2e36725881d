/*
 * Tells whether a room type's guide video is due and records the player's choice. A video is due
 * if the server's type config has one and the player has not declined it; no recorded choice
 * counts as yes.
 */
import { storageKeys } from '@/constants/storageKeys';
import { DB } from '@/core/storage';
import { setGuideConfig } from '@/core/store/state/configActions';
import type { GuideConfig } from '@/core/store/state/configReducer';
import type { AppThunk, RootState } from '@/core/store/types';
import { getTypeConfig } from './levelGate';

export const needsVideoGuide = (state: RootState, type: string): boolean =>
  getTypeConfig(state)[type]?.video === true && state.configReducer.guideConfig[type]?.showAgain !== false;

/** Remembers on the device whether the videos of these room types or modes are to be shown again. */
export const saveVideoGuide =
  (keys: readonly (string | undefined)[], showAgain: boolean): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const stored = await DB.get<GuideConfig>(storageKeys.VIDEO_GUIDE_DATA).catch(() => null);
    // Spreading null gives an empty object, so a first save works too. Choices stored for other
    // keys are kept.
    const guides: GuideConfig = typeof stored === 'object' ? { ...stored } : {};
    for (const key of keys) if (key) guides[key] = { showAgain };
    dispatch(setGuideConfig(guides));
    await DB.put(storageKeys.VIDEO_GUIDE_DATA, guides).catch(() => {});
  };
