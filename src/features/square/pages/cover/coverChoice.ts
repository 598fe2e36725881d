import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import type { CallApiOptions } from '@/core/api/callApi';
import type { CoverChange } from '@/features/square/state/pageCovers';

declare global {
  interface Endpoints {
    [apiPaths.API_UPDATE_MOMENT_BACKGOUNDIMAGE]: { body: Required<CoverChange> };
    [apiPaths.API_UPDATE_MOMENT_BACKGOUNDIMAGE_USE]: { body: CoverChange };
  }
}

export interface CoverChoice {
  usesSystem: boolean;
  /** What the custom choice shows: an address, a file that was just picked, or "". */
  shown: string;
  /** The latest upload of this visit, or `deletedCover`. */
  upload?: { file_id: string; file_url: string | null };
}

/** Tells the server that the user has no cover of their own any more. */
export const deletedCover = { file_id: 'null1234567890', file_url: null };

/** The request that saves a choice; null when nothing has changed. */
export function requestFor(
  choice: CoverChoice,
  usedSystem: boolean,
  feed_type: number | null,
): CallApiOptions | null {
  const { upload, usesSystem } = choice;
  const body = { feed_type, use_sys: usesSystem ? '1' : '0' };
  const success = actionType.UPDATE_ADMIN_MOMENT_COVER_IMAGE;
  if (upload) {
    const picture = { image_id: upload.file_id, url: upload.file_url };
    return { api: apiPaths.API_UPDATE_MOMENT_BACKGOUNDIMAGE, body: { ...picture, ...body }, success };
  }
  return usesSystem === usedSystem
    ? null
    : { api: apiPaths.API_UPDATE_MOMENT_BACKGOUNDIMAGE_USE, body, success };
}
