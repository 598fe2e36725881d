import { apiMiddleware } from '@/core/api/middleware/apiMiddleware';
import { createTestStore, installHost, installHttp, settled } from '@/testing';
import { openSocialData } from '@/testing/socialData';
import { downloadFriends, loadFirstFriends } from './friendDownload';
import { getAllFriends, insertAllData, insertFriend, updateUserInTop } from './localDatabase';
import { deleteFriendData, initFriendRealm } from './state/friendActions';
import { storeRemark } from './state/storeRemark';

const host = installHost();

test.each([
  ['all friends', () => downloadFriends()],
  ['the first friends', loadFirstFriends],
])(
  'a download of %s undoes nothing that happened meanwhile, and shows pins and remarks',
  async (_name, load) => {
    const listed = ['named', 'pinned', 'removed', 'other'].map((id) => ({
      id,
      name: id,
      remark: '旧',
      petHomeLv: 2,
    }));
    installHttp(() => ({ json: { code: 1000, data: { list: listed } } }));
    const store = createTestStore({}, [apiMiddleware]);
    store.dispatch(initFriendRealm(openSocialData()));
    insertAllData(listed.slice(0, 3).map(({ id }) => ({ id })));

    store.dispatch(load());
    store.dispatch(storeRemark('named', '新'));
    updateUserInTop('pinned', 1);
    store.dispatch(deleteFriendData('removed', 1));
    insertFriend({ id: 'new', name: 'new' });
    await settled();

    const friends = await getAllFriends();
    expect(
      friends.map(({ id, name, remark, inTop, petHomeLv }) => [id, name, remark, inTop, petHomeLv]).sort(),
    ).toEqual([
      ['named', 'named', '新', 0, 2],
      ['new', 'new', '', 0, 0],
      ['other', 'other', '旧', 0, 2],
      ['pinned', 'pinned', '旧', 1, 2],
    ]);
    const remarks = { named: '新', other: '旧', pinned: '旧' };
    const { friendReducer } = store.getState();
    expect([friendReducer.remarks, friendReducer.inTops]).toEqual([remarks, { pinned: 1 }]);
    expect(host.sent('FRIENDS_REMARK_NAME_LIST').at(-1)).toEqual({ list: remarks });
  },
);
