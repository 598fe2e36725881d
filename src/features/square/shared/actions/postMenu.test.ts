import { Moment, type MomentFields } from '@/features/square/state/records';
import { type MenuPlace, type MenuViewer, postMenu } from './postMenu';

const ADMIN = 'masterPostTop masterPostCancelTop adminiPostSetQc adminiPostCancelQc masterDelete';
const REST = 'copy_link collection';
const own = { poster: { user_id: 'me', name: '', image: '' }, isMaster: true };
const editable = { feed_type: 1, permission: { edit: true } };
const song = (showed_to: number) => ({ ...own, feed_type: 2, showed: { showed_to } });
const admin = { isAdministrator: true };
const moderator = { permissions: ['post_set_qc', 'delete_post'] };
const square: MenuPlace = { screenName: 'Square' };
const ownPage: MenuPlace = { screenName: 'Moment', isOwnPage: true };

test.each<[string, Partial<MomentFields>, Partial<MenuViewer>, MenuPlace, string]>([
  ["a stranger's", editable, {}, square, `report ${REST}`],
  ['an own', { ...own, ...editable }, {}, square, `delete edit ${REST}`],
  ['an own published song', song(2), {}, square, `cancelPublish ${REST}`],
  ['an own private song', song(5), {}, square, 'delete copy_link'],
  ["an administrator's own", { ...own, ...editable }, admin, square, `${ADMIN} ${REST}`],
  [
    'a pinned',
    {},
    moderator,
    { ...square, isIgnorable: true },
    `report ${REST} not_interested post_set_qc delete_post`,
  ],
  ['a featured', { qc: { status: 1 } }, moderator, square, `report ${REST} delete_post`],
  ['a pinned, in a topic', {}, {}, { screenName: 'MomentCommonList', isIgnorable: true }, `report ${REST}`],
  ['a song on its page', song(2), admin, { screenName: 'MomentDetail' }, `delete ${REST}`],
  ['an editable on its page', editable, {}, { screenName: 'MomentDetail' }, `report edit ${REST}`],
  ['an own on the own page', { ...own, ...editable }, admin, ownPage, `${ADMIN} setUpSelf edit ${REST}`],
  ['a self-pinned', { ...own, self_top: 1 }, {}, ownPage, `delete cancelSetUpSelf ${REST}`],
  ['an own on a visited page', { ...own, ...editable }, {}, { screenName: 'Moment' }, `delete ${REST}`],
])('the menu of %s post', (_name, post, viewer, place, keys) => {
  const reader = { id: 'me', isAdministrator: false, permissions: [], ...viewer };
  expect(postMenu(Moment(post), reader, place).join(' ')).toBe(keys);
});
