/*
 * Checks that a post with fields of the wrong type still arrives in a usable form: numbers become
 * text, lists that are none become empty, and unusable card fields are blanked.
 */
import { arrivedPost } from './arrivedPost';

const arrived = (json: string) => arrivedPost(JSON.parse(json), { viewerId: 'me', now: 0 }).toObject();

test.each([
  ['{"text": 7}', { text: '7', needFold: false }],
  ['{"pictures": 5, "mentions": "x", "at_users": [3]}', { pictures: [], mentions: [], at_users: [] }],
  [
    '{"addon_data": {"gid": 7, "image": 5, "gName": {}}}',
    { groupInfo: { gid: 7, image: undefined, gName: undefined } },
  ],
  ['{"addon_data": {"room_id": {}, "golden_wedding": 1}}', { roomInfo: null, goldenWeddingInfo: null }],
])('a post written as %s arrives in a form that can be drawn', (json, fields) =>
  expect(arrived(json)).toMatchObject(fields),
);
