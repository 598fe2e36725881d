import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/actions/navigationService';
import { userInfo } from '@/socialdata/state/userActions';
import { type HttpCall, type HttpReply, ok } from './http';
import { openScreens, pass } from './screens';
import { ming } from './users';

type Answer = HttpReply | ((call: HttpCall) => HttpReply | Promise<HttpReply>);

/** A grown pet whose name is its id. */
export const testPet = (_id: string, more: object = {}) => ({
  _id,
  pid: _id,
  type: 'pet_egg_cat',
  profile: { name: _id },
  active: { count: 50, max: 100 },
  ...more,
});

/** The pets' screens for 小明. `answers` are by path, and may be changed later. Needs fake timers. */
export const openPets = (answers: Record<string, Answer>) =>
  openScreens({
    real: ['PetList', 'PetDetail', 'PetEdit', 'PetGiftDetail', 'PetDress', 'PetStore'],
    stack: ['BottomTabScreen'],
    reply(call) {
      const answer = answers[new URL(call.url).pathname] ?? ok();
      return typeof answer === 'function' ? answer(call) : answer;
    },
    prepare: (store) => store.dispatch(userInfo({ ...ming, token: { access_token: ming.token } }, true)),
  });

export async function leave(): Promise<void> {
  act(() => navigationRef.goBack());
  await pass(1000);
}

/** A tap on one of several things with this text, after the time in which the app drops a second one. */
export async function tapAt(text: string, place: number): Promise<void> {
  await pass(1001);
  fireEvent.press(screen.getAllByText(text).at(place)!);
  await pass();
}
