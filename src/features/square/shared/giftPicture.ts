import { normalizeFileURI } from '@/core/utils/formatUtils';

/** The host names a gift's picture by an address or by a bare path. */
export const giftPicture = (image: string) => ({
  uri: /^\w+:/.test(image) ? image : normalizeFileURI(image),
});
