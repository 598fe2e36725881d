import { act } from '@testing-library/react-native';
import { legacyActionTypes } from '@/constants/actionTypes';
import { hua, ming } from '.';
import { openScreens, pass } from './screens';

type Surroundings = Parameters<typeof openScreens>[0];

/** 小明 is signed in and calls his friend 阿花 "花花". The first of the real routes is opened. */
export async function openPage(surroundings: Surroundings, params?: object, before: readonly object[] = []) {
  const app = await openScreens(surroundings);
  const actions = [
    { type: legacyActionTypes.USER_INFO, data: ming },
    { type: legacyActionTypes.ACTION_UPDATE_REMARK_LIST, payload: { [hua.id]: '花花' } },
    ...before,
  ];
  act(() => {
    for (const action of actions) app.store.dispatch(action as { type: string });
  });
  await app.open(surroundings.real[0]!, params);
  await pass(10);
  return app;
}

export const huaAsPoster = { user_id: hua.id, name: hua.name, image: hua.image };
