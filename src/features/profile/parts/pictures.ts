import { updateImageWithLimit } from '@/core/utils/formatUtils';

export const defaultUser: number = require('@assets/img/ic_default_user.png');
export const defaultPhoto: number = require('@assets/img/me_photo_default.png');

export const pictureAt = (address: string | null | undefined) => (address ? { uri: address } : null);

/** A copy of at most `size` pixels each way, where the picture's host can make one. */
export const thumbnailOf = (address: string | null | undefined, size: number, jpg = true) =>
  pictureAt(updateImageWithLimit(address, size, size, jpg));
