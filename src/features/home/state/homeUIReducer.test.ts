/*
 * Drives a test store through a series of layout answers and a logout, and reads back the names of
 * the blocks in order.
 */
import { createTestStore } from '@/testing';

it('shows the last layout that the server sent, for the next user too', () => {
  const store = createTestStore();
  const blocks = () =>
    store.getState().homeUI.UIList.flatMap(({ rows }) => rows.map((row) => row.child_type));
  const answer = (details?: unknown) =>
    store.dispatch({ type: 'GET_HOME_UI_DATA', response: { code: 1000, data: { details } } });
  expect(blocks().join()).toBe(
    'local_banner,local_home_giftsrank_cp,local_minigame,local_zuvovere,local_pair_local_anonymous,' +
      'local_suqre_recommend,activity_report,local_clocktower,local_solo_rocket,local_audio_recommend,' +
      'local_user_recommend,local_onLine_friend,local_feedBack',
  );
  // An empty list counts as no layout, so the 13 built-in blocks stay.
  answer([]);
  expect(blocks().size).toBe(13);
  answer([{ rows: [{ child_type: 'local_banner' }, { type: 'html' }] }]);
  answer();
  store.dispatch({ type: 'USER_LOGOUT' });
  // The undefined is the 'html' row, which has no `child_type`; both rows outlived an answer
  // without details and the logout.
  expect(blocks().toArray()).toEqual(['local_banner', undefined]);
});
