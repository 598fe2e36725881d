/*
 * Opens the page of the user's own activities with prepared server replies and checks the created
 * tab: a null participant is left out without losing the card, and an activity stays listed until
 * the server has agreed to delete it.
 */
import { screen } from '@testing-library/react-native';
import { ok, onEmptyPhone, refusal } from '@/testing';
import { heldAnswers, tap } from '@/testing/screens';
import { openSignedIn } from '@/testing/signedIn';
import { tapLabel } from '@/testing/touches';

onEmptyPhone();
const DELETE = '/notify/from_user/delete';

test('an entry without a participant does not cost the organiser the card', async () => {
  const activity = { _id: 'a', theme: '歌会', cur_type: 'release', join_list: [null, { user_id: 'u' }] };
  await openSignedIn({
    route: 'MyActivity',
    answers: { '/notify/from_user/list': ok({ docs: [activity], page: 1, pages: 1 }) },
  });
  await tap('我的创建');
  screen.getByText('歌会');
  expect(screen.getAllByTestId('participant')).toHaveLength(1);
});

test('an activity leaves the list only when the server has deleted it', async () => {
  const deletion = heldAnswers();
  const docs = ['歌会', '茶会'].map((name) => ({ _id: name, theme: name, cur_type: 'release' }));
  const { asked } = await openSignedIn({
    route: 'MyActivity',
    answers: { '/notify/from_user/list': ok({ docs, page: 1, pages: 1 }), [DELETE]: deletion.answer },
  });
  await tap('我的创建');
  // Round 0 is refused and round 1 accepted, so the lookup at the start of round 1 proves that the
  // refusal left the card in place.
  for (const [request, reply] of [refusal(1001, '不行'), ok()].entries()) {
    screen.getByText('歌会');
    await tapLabel('更多');
    await tap('删除');
    await deletion.give(request, reply);
  }
  // Two equal bodies: the second deletion asks for the same activity again.
  expect(asked(DELETE).map(({ body }) => body)).toEqual(Array(2).fill({ activity_id: '歌会' }));
  expect(screen.queryByText('歌会')).toBeNull();
  screen.getByText('茶会');
});
