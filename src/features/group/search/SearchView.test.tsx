/*
 * Runs the search page against a server whose answers are held back, so that the test decides when
 * each one arrives. Three searches in a row cover a list of hits, a single hit and an answer that
 * comes too late.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { ming, ok, onEmptyPhone } from '@/testing';
import { heldAnswers, pass, type } from '@/testing/screens';
import { openSignedIn } from '@/testing/signedIn';
import { leavePage } from '@/testing/touches';

onEmptyPhone();
const room = { room_id: '88', level: 'pair' };

async function search(number: string) {
  type('房间号/用户ID/家族ID', number);
  await pass(600);
  fireEvent.press(screen.getByTestId('search-button'));
  await pass();
}

test('several hits are listed, a single one is opened, and none after the page was left', async () => {
  const server = heldAnswers();
  const { asked, host, store } = await openSignedIn({
    route: 'SearchView',
    user: { group: { _id: 'own' } },
    answers: { '/searchMerge': server.answer },
  });
  await search('88');
  // The one typed number goes out under three keys, one for each kind of hit.
  expect(asked('/searchMerge')[0]?.body).toEqual({ uid: '88', room_id: '88', GID: '88' });
  expect(store.getState().loading.count).toBe(1);
  await server.give(0, ok({ searchRooms: [room], searchUser: [ming], searchGroup: [{ _id: 'f', gid: 88 }] }));
  screen.getByText('Room ID: 88');
  expect(
    screen.getAllByText(/^(进入游戏大厅|进入房间|添加好友|申请加入)$/).map(({ props }) => props.children),
  ).toEqual(['进入游戏大厅']);

  await search('88');
  await server.give(1, ok({ searchRooms: [room], searchCrowd: [{ cid: 88 }] }));
  await search('88');
  await leavePage();
  await server.give(2, ok({ searchRooms: [room] }));
  // Exactly one entry: the second search opened its single room, although its answer also held a
  // searchCrowd entry, and the third answer came after the page was left.
  expect(host.sent('enterRoom')).toEqual([
    { room_id: '88', room_password: '', room_type: 'pair', where: 'search' },
  ]);
  expect(store.getState().app.historicalSearchNumbers.size).toBe(0);
});
