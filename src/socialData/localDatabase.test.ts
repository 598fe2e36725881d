import { installHost, installHttp } from '@/testing';
import { openSocialData } from '@/testing/socialData';
import * as friends from './localDatabase';
import { resetRealmManger } from './localDatabase';

const host = installHost();
beforeEach(() => {
  openSocialData();
});
const ids = (rows: readonly { id: string }[] | undefined) => rows?.map(({ id }) => id).join(' ');

test('the friend order: busy ones, then the last seen, the pinned first in both halves', async () => {
  const status = {
    'offline-old': '0:1700000000000',
    'offline-unknown': '',
    'pinned-offline': '0:1600000000000',
    online: '1:1:',
    playing: '3:1:room',
    'pinned-online': '1:1:',
    preparing: '2:1:room',
    'offline-new': '0:1800000000000',
    'online-later': '1:2:',
  };
  friends.insertAllData(
    Object.entries(status).map(([id, text]) => ({ id, status: text, in_top: id.startsWith('pinned') })),
  );
  const order =
    'pinned-online playing preparing online online-later pinned-offline offline-new offline-old offline-unknown';
  expect(ids(await friends.sortFriend())).toBe(order);
  const some = (await friends.getAllFriends()).filter(({ id }) => id.startsWith('offline'));
  expect(ids(await friends.sortFriend(some))).toBe('offline-new offline-old offline-unknown');
});

test('a friend is stored with every field, and a poorer record keeps what it does not tell', async () => {
  const full = {
    id: 'f',
    uid: 12,
    name: 'Anna',
    image: 'a.png',
    sex: 2,
    signature: 'hi',
    status: '2:1700000000000:room:audio:fm:3:',
    remark: 'Ann',
    in_top: true,
    game: { win: 3, level: 9 },
    vipInfo: { active: true, lvl: 2 },
    name_effect: { decor_type: 'gold' },
    special_id_info: { sid: 88, lv: 1 },
    petHomeLv: 4,
  };
  friends.insertAllData([null, { name: 'no id' }, full] as any);
  const stored = {
    id: 'f',
    uid: '12',
    name: 'Anna',
    image: 'a.png',
    sex: 2,
    signature: 'hi',
    status: '2:1700000000000:room:audio:fm:3:',
    game_status: 2,
    update_time: '1700000000000',
    room_id: 'room',
    remark: 'Ann',
    inTop: 1,
    petHomeLv: 4,
    game: { experience: 0, win: 3, lose: 0, escape: 0, level: 9 },
    vipInfo: { active: true, appType: '', lvl: 2, nameColor: '' },
    nameEffect: 'gold',
    sid: '88',
    special_id_info: { sid: 88, lv: 1 },
  };
  expect(await friends.getAllFriends()).toEqual([stored]);

  friends.insertFriend({ id: 'f', name: 'Anne' });
  expect(await friends.getFriendsV2()).toMatchObject([
    { name: 'Anne', remark: '', inTop: 0, petHomeLv: 4, sid: '88', special_id_info: { sid: 88, lv: 1 } },
  ]);
});

test('presence: everybody else goes offline with the time last seen, strangers stay out', async () => {
  friends.insertAllData([
    { id: 'gone', status: '3:17:room:audio', name: 'Bo' },
    { id: 'here', status: '0:5', name: 'Cy', image: 'c.png', vipInfo: { lvl: 1 } },
  ]);
  const done = jest.fn();
  friends.updateFriendStatus(
    [
      { id: 'here', status: '1:20:' },
      { id: 'stranger', status: '1:20:' },
    ],
    done,
  );
  expect(done).toHaveBeenCalledTimes(1);
  expect(await friends.getAllFriends()).toMatchObject([
    { id: 'gone', game_status: 0, status: '0:17', update_time: '17', room_id: 'room' },
    { id: 'here', game_status: 1, status: '1:20:', name: 'Cy', image: 'c.png', vipInfo: { lvl: 0 } },
  ]);

  friends.updateFriendStatus([{ id: 'gone', status: '2:30:r' }], undefined, false);
  expect(ids(await friends.sortFriend())).toBe('gone here');
  friends.updateOffLineTime([{ id: 'gone', last_time: 40 }, { id: 'here' }]);
  expect(await friends.getOffLineUserIds()).toEqual(['gone', 'here']);
  expect(await friends.getAllFriends()).toMatchObject([{ status: '0:40', room_id: '' }, { status: '0:0' }]);
});

test('an answer about presence that arrives after a sign-out changes nothing', async () => {
  const entry = { id: 'f', status: '1:1:' };
  installHttp(() => ({ json: { code: 1000, data: { data: [entry] } } }));
  const ask = () => new Promise<void>((done) => friends.updateGameStatus(done));
  friends.insertFriend({ id: 'f' });
  await ask();
  expect(await friends.getAllFriends()).toMatchObject([{ game_status: 1 }]);

  const done = jest.fn();
  friends.updateGameStatus(done);
  openSocialData('somebody else');
  friends.insertFriend({ id: 'f' });
  await new Promise((later) => setTimeout(later, 0));
  expect(await friends.getAllFriends()).toMatchObject([{ game_status: 0 }]);
  expect(done).not.toHaveBeenCalled();
});

test('searches take the text as it stands', async () => {
  friends.insertAllData([
    { id: '1', name: 'Anna', status: '0:1' },
    { id: '2', name: 'anna', uid: 777, status: '0:2' },
    { id: '3', name: 'Bo', remark: "50%_' OR 1", status: '1:3' },
    { id: '4', name: 'Ann-Mai', status: '3:4' },
  ]);
  expect(ids(await friends.searchFriends('Ann'))).toBe('1 4');
  expect(ids(await friends.searchFriends('Ann', ['name'], true))).toBe('4 1');
  expect(ids(await friends.searchFriends("%_' OR 1"))).toBe('3');
  expect(ids(await friends.searchFriends('%'))).toBe('3');
  expect(ids(await friends.searchFriends('77'))).toBe('');
  expect(ids(await friends.searchFriends('77', ['name', 'uid']))).toBe('2');
  expect(ids(await friends.searchFriends(''))).toBe('');
});

test('outside callers get the friends seen lately, with the fields they name', async () => {
  const hours = (ago: number) => `0:${Date.now() - ago * 3_600_000}`;
  friends.insertAllData([
    { id: 'old', status: hours(3) },
    { id: 'new', status: hours(1), name: 'Bo' },
    { id: 'newer', status: hours(0.5) },
  ]);
  expect(await friends.queryFriends(friends.seenWithin(2), ['id', 'name', 'inTop', 'constructor'])).toEqual([
    { id: 'new', name: 'Bo', inTop: '', constructor: '' },
    { id: 'newer', name: '', inTop: '', constructor: '' },
  ]);
  expect(await friends.queryFriends(friends.seenWithin(2), undefined, 1)).toEqual([{}]);
});

test('remarks, pins and pet homes', async () => {
  friends.insertAllData(Array.from({ length: 12 }, (_, at) => ({ id: `f${at}`, petHomeLv: at })));
  const done = jest.fn();
  friends.updateUserRemark('f1', 'Sis', done);
  friends.updateUserRemark('nobody', 'x', done);
  friends.updateUserInTop('f2', 1, done);
  expect(done).toHaveBeenCalledTimes(3);
  const remarks = jest.fn();
  friends.realmUpdateRemarksList(remarks);
  friends.realmUpdateInTopList(remarks);
  expect(remarks.mock.calls).toEqual([[{ f1: 'Sis' }], [{ f2: 1 }]]);
  expect(host.sent('FRIENDS_REMARK_NAME_LIST')).toEqual([{ list: { f1: 'Sis' } }]);

  expect(ids(await friends.getFriendSortPetHomeLv(1, 3))).toBe('f11 f10 f9');
  expect(ids(await friends.getFriendSortPetHomeLv(2, 10))).toBe('f1');
  expect(await friends.getFriendSortPetHomeLv(0, 10)).toEqual([]);
  expect(await friends.friendlyUserRequest(['f1', 'x'])).toEqual({ f1: true, x: false });
});

test('without a signed-in user reads answer nothing and writes still report their end', async () => {
  resetRealmManger();
  const done = jest.fn();
  friends.insertAllData([{ id: 'f' }], done);
  friends.updateFriendStatus([], done);
  friends.deleteFriend(done);
  friends.insertAllP2PChatData([], done);
  friends.deleteMessage(done);
  expect(done).toHaveBeenCalledTimes(5);
  friends.realmUpdateInTopList(done);
  expect(done).toHaveBeenCalledTimes(5);
  expect(await friends.sortFriend()).toBeUndefined();
  expect(await friends.getAllFriends()).toEqual([]);
  expect(friends.isFriend('f')).toBe(false);
  expect(await friends.queryMessage('f')).toBeNull();
});
