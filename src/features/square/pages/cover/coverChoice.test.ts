/*
 * Checks which endpoint and body a choice is saved with. An upload or a deletion goes to the
 * picture endpoint even when the system cover is selected, and a mere switch goes to the shorter
 * one.
 */
import { deletedCover, requestFor } from './coverChoice';

const upload = { file_id: 'f', file_url: 'u' };

test.each([
  ['no change', { usesSystem: true }, true, undefined, undefined],
  ['the other cover', { usesSystem: false }, true, '/feed/post/update_bg_img_use_sys', { use_sys: '0' }],
  [
    'an upload, then the system cover',
    { usesSystem: true, upload },
    true,
    '/feed/post/update_bg_img',
    { image_id: 'f', url: 'u', use_sys: '1' },
  ],
  [
    'a deletion',
    { usesSystem: true, upload: deletedCover },
    false,
    '/feed/post/update_bg_img',
    { image_id: 'null1234567890', url: null, use_sys: '1' },
  ],
])('%s is saved as such', (_name, choice, usedSystem, api, body) => {
  const request = requestFor({ ...choice, shown: '' }, usedSystem, 2);
  // `body &&` leaves the row without a request at undefined; the others get the `feed_type` of 2
  // passed above.
  expect([request?.api, request?.body]).toEqual([api, body && { ...body, feed_type: 2 }]);
});
