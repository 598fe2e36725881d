/*
 * Opens the message tab as a signed-in user with prepared server answers, then checks the contacts
 * by their rows, the number of requests per path and the messages to the host. A test that needs
 * the server to change its mind replaces entries of its `answers` object between steps. Time is
 * faked, so `pass` moves past the five-second limit without waiting.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { raiseAppEvent } from '@/core/platform/host';
import { downloadFriends } from '@/socialData/friendDownload';
import { ok, refusal } from '@/testing';
import { heldAnswers, pass, tap } from '@/testing/screens';
import { chatWith, friend, openSignedIn, type Scene } from '@/testing/signedIn';
import { isPulled, pull } from '@/testing/touches';

/**
 * The tab is required only when asked for, and since `scene` is spread last it can override the
 * default.
 */
const openTab = (scene: Scene) =>
  openSignedIn({ tab: () => require('../tab/MainMessage').default, ...scene });
/**
 * With a total of one page, each download costs exactly one request, which keeps the counts below
 * simple.
 */
const friendPage = (...list: object[]) => ok({ list, total_page: 1 });

beforeEach(() => jest.useFakeTimers());

test('waits for a download that runs already, and says so when it fails', async () => {
  const download = heldAnswers();
  // The download starts in `prepare`, before the tab is there, and its answer is held back. The
  // tab has to join it, so only one request may be seen.
  const { asked } = await openTab({
    answers: { '/friend/pageList': download.answer },
    prepare: (store) => store.dispatch(downloadFriends()),
  });
  expect(asked('/friend/pageList')).toHaveLength(1);
  // The first request fails, and the retry makes the second, answered under index 1.
  await download.give(0, 'offline');
  await tap('重试');
  await download.give(1, friendPage(friend(1)));
  expect(screen.getByTestId('friend-row')).toBeTruthy();
});

test('a pull downloads a newer list; otherwise it refreshes the statuses, at most every five seconds', async () => {
  const answers: Scene['answers'] = {
    '/friend/pageList': friendPage(friend(1, { status: '1:5' }), friend(2), friend(3)),
    '/friend/version': ok({ version: 1 }),
    '/friend/all_status': ({ body }) =>
      body.q === 'next'
        ? ok({ list: [{ id: 'u3', status: '3:5:7:pre_simple' }], has_more: false })
        : ok({ list: [{ id: 'u2', status: '1:5' }], q: 'next', has_more: true }),
  };
  const { asked, store } = await openTab({ answers });
  const counts = () =>
    ['pageList', 'all_status', 'requestList'].map((path) => asked(`/friend/${path}`).length);

  // The version is still 1, so this pull asks for statuses instead of the list. They come in two
  // pages, the second requested with the `q` of the first.
  await pull('contacts');
  // Those playing come first: u3 with 3, then u2 with 1. u1 was downloaded with '1:5' but is in
  // neither status page, so it falls to 0.
  expect(
    store.getState().friendReducer.data?.list.map(({ id, game_status }) => `${id}:${game_status}`),
  ).toEqual(['u3:3', 'u2:1', 'u1:0']);
  // Within five seconds nothing more is asked: the two status requests are the two pages of the
  // first pull.
  await pull('contacts');
  expect([counts(), isPulled('contacts')]).toEqual([[1, 2, 1], false]);

  // Past the limit one more status request goes out. Its refusal stops the paging and must still
  // end the pull.
  answers['/friend/all_status'] = refusal(1001, '太忙了');
  await pass(5001);
  await pull('contacts');
  expect([counts(), isPulled('contacts')]).toEqual([[1, 3, 2], false]);

  // A newer version leads to a second download and no status request, although the five seconds
  // are not over.
  answers['/friend/version'] = ok({ version: 2 });
  await pull('contacts');
  expect([counts(), isPulled('contacts')]).toEqual([[2, 3, 2], false]);
});

test('odd statuses and tags end the pull, and hold up no later one', async () => {
  // The status list is an object where rows are expected, and the tags hold a null beside a good
  // entry.
  const answers: Scene['answers'] = {
    '/friend/pageList': friendPage(friend(1)),
    '/friend/getTags': ok({
      tagMap: { u1: [null, { tag_type: 1 }] },
      tagConfig: { 1: { tag_name: '同族' } },
    }),
    '/friend/all_status': ({ body }) => ok({ list: {}, q: 'next', has_more: body.q !== 'next' }),
  };
  const { asked } = await openTab({ answers });
  await pull('contacts');
  await pass(5001);
  await pull('contacts');
  // Two pulls of two pages each make four, so the odd first answer blocked neither its next page
  // nor the later pull.
  expect([asked('/friend/all_status').length, isPulled('contacts')]).toEqual([4, false]);
  expect(screen.getByText('同族')).toBeTruthy();
});

test('the first showing of friends that are downloaded already asks for no version', async () => {
  const { asked } = await openTab({
    chats: [chatWith(1, { READ: false })],
    answers: { '/friend/pageList': friendPage(friend(1)) },
    prepare: (store) => store.dispatch(downloadFriends()),
  });
  // Opening may already have asked for the version, so only the difference after the tap counts.
  const before = asked('/friend/version').length;
  await tap('好友');
  expect([asked('/friend/version').length, asked('/friend/pageList').length]).toEqual([before, 1]);
});

test('an accepted friend whose push was missed is fetched', async () => {
  const answers = { '/friend/pageList': friendPage(friend(1)), '/friend/version': ok({ version: 1 }) };
  await openTab({ answers });
  // Changed after opening, so that the tab starts from version 1 and finds 2 when the event
  // arrives.
  answers['/friend/pageList'] = friendPage(friend(1), friend(2));
  answers['/friend/version'] = ok({ version: 2 });
  act(() => raiseAppEvent('RN_UPDATE_CONTACT', undefined));
  await pass();
  expect(screen.getAllByTestId('friend-row')).toHaveLength(2);
});

// In these statuses the third part is the room and the fourth its type. The last row has a room
// too, yet opens the chat.
test.each([
  [
    '3:5:123:pre_simple',
    'enterRoom',
    { room_id: '123', room_password: '', room_type: 'pre_simple', where: 'friend' },
  ],
  ['2:5:123:audio:chat', 'enterRoom', expect.objectContaining({ enter_room_from: '好友跟房' })],
  ['3:5:123:game_jumps', 'ACTION_START_CHAT', expect.objectContaining({ id: 'u1', name: '老王' })],
])('a friend with the status %s is followed once', async (status, action, params) => {
  const { host } = await openTab({
    answers: { '/friend/pageList': friendPage(friend(1, { status, remark: '老王' })) },
  });
  // Both presses happen in one `act`, with no time between them; the host must get a single
  // message.
  act(() => {
    fireEvent.press(screen.getByTestId('friend-status'));
    fireEvent.press(screen.getByTestId('friend-status'));
  });
  expect(host.sent(action)).toEqual([params]);
});
