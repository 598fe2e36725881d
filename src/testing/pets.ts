import { act } from '@testing-library/react-native';
import { navigationRef } from '@/core/routing/navigationService';
import { userInfo } from '@/socialData/state/userActions';
import { type Answers, byPath } from './http';
import { openScreens, pass } from './screens';
import { ming } from './users';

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
export const openPets = (answers: Answers) =>
  openScreens({
    real: ['PetList', 'PetDetail', 'PetEdit', 'PetGiftDetail', 'PetDress', 'PetStore'],
    stack: ['BottomTabScreen'],
    reply: byPath(answers),
    prepare: (store) => store.dispatch(userInfo({ ...ming, token: { access_token: ming.token } }, true)),
  });

export async function leave(): Promise<void> {
  act(() => navigationRef.goBack());
  await pass(1000);
}
