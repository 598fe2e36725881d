/*
 * Checks that an answer which opens something in the host app is dropped once the user has moved
 * to another page. openPage starts the app on FlyingChess with a server that answers late, and ask
 * dispatches a request and, if told to, opens Setting while that answer is still on its way. The
 * tests then count what reached the host or which requests were made.
 */
import { BALANCE_TOO_LOW } from '@/constants/resultCodes';
import type { HostMessages } from '@/core/platform/hostTypes';
import type { AppThunk, CallApiAction } from '@/core/store/types';
import { RecruitUserModel } from '@/features/activity/state/Activity';
import { chatWithApplicant } from '@/features/activity/state/participation';
import { launchNoru } from '@/features/avatar/noru/noruActions';
import { startChampionship } from '@/features/funGames/state/championshipActions';
import { createRoom, searchRoom } from '@/features/funGames/state/flyingChessActions';
import { quickStartHig } from '@/features/funGames/state/gameStartActions';
import { PetInfo } from '@/features/pet/state/PetInfo';
import { feedPet } from '@/features/pet/state/petOperations';
import { enterGameRoom } from '@/features/xiuxian/state/requests';
import { ming, ok } from '@/testing';
import { openScreens, pass, signIn } from '@/testing/screens';

jest.useFakeTimers();

type Asking = AppThunk<unknown> | CallApiAction;

const room = ok({ room_id: '70001', level: 'game' });
const noDiamonds = { json: { code: BALANCE_TOO_LOW, message: '' } };
const friend = RecruitUserModel({ user_id: 'u2' });

/** A page from which the user asks, and goes on or not before the answer comes. */
async function openPage(answer: typeof room) {
  const app = await openScreens({
    real: [],
    stack: ['BottomTabScreen', 'FlyingChess'],
    // Fake timers hold the answer back for 1000 ms, which leaves room to leave the page in
    // between.
    reply: () => new Promise((resolve) => setTimeout(() => resolve(answer), 1000)),
    prepare: ({ dispatch }) => dispatch(signIn(ming)),
  });
  // The page is left at 500 ms, before the answer at 1000 ms; the further 5000 ms let the answer
  // and whatever follows from it finish. A wait of 1000 ms or more before leaving would no longer
  // test a late answer.
  const ask = async (action: Asking, goesOn: boolean) => {
    app.store.dispatch(action as AppThunk);
    await pass(500);
    if (goesOn) await app.open('Setting');
    await pass(5000);
  };
  return { ...app, ask };
}

test.each<[keyof HostMessages, string, Asking, typeof room]>([
  ['enterRoom', 'a quick start', quickStartHig('LUDO'), room],
  ['enterRoom', 'a new room', createRoom({ password: '', start_dices: '6', active_count: 4 }), room],
  ['enterRoom', 'a search', searchRoom('70001'), room],
  ['enterRoom', 'the cultivation game', enterGameRoom(), ok({ room_info: { room_id: '70001' } })],
  ['ACTION_START_CHAT', 'an applicant', chatWithApplicant(friend, '阿花'), ok({ block_status: 0 })],
  ['ACTION_LAUNCH_APP', 'the avatar', launchNoru(), ok({ code: 'once' })],
  [
    'SHOW_QUICK_RECHARGE',
    'a pet that was fed',
    feedPet(PetInfo({ _id: 'p1' }), { count: '1', wealth_type: 'dim' }, () => {}),
    noDiamonds,
  ],
])('%s for %s comes only to the page that asked', async (message, _for, action, answer) => {
  // Both rounds share one app and one host, so the messages add up.
  const { ask, host } = await openPage(answer);
  await ask(action, false);
  // The first round proves that the message is sent at all; without it the second would also pass
  // for an action that does nothing.
  expect(host.sent(message)).toHaveLength(1);
  await ask(action, true);
  // Still the one message from the first round: the second answer added none.
  expect(host.sent(message)).toHaveLength(1);
});

test('no ticket is bought for whoever has left while the count was on its way', async () => {
  const { ask, asked } = await openPage(ok({ ticketCount: 0 }));
  await ask(startChampionship(), true);
  // The count was asked for, so the empty list below means that the purchase was held back and not
  // that nothing ran.
  expect(asked('/championships/getSelfInfo')).toHaveLength(1);
  expect(asked('/championships/buyTickets')).toEqual([]);
});
