import { legacyActionTypes } from '@/constants/actionTypes';
import { ok, settled } from '@/testing';
import { signedInStore } from '@/testing/requests';
import { beginSignIn } from '../signIn';
import { taskInfo } from './taskInfoActions';

test('the tasks of one user never reach the next', async () => {
  const store = signedInStore(() => ok({ tasks: [] }));
  const taken = () => store.actions.filter(({ type }) => type === legacyActionTypes.TASK_INFO).length;
  store.dispatch(taskInfo());
  beginSignIn();
  await settled();
  expect(taken()).toBe(0);
  store.dispatch(taskInfo());
  await settled();
  expect(taken()).toBe(1);
});
