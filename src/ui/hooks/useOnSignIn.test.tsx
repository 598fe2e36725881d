import { act } from '@testing-library/react-native';
import { popRoute } from '@/core/routing/navigation';
import type { Page } from '@/shell/navigation/screens';
import { hua, ming } from '@/testing';
import { post } from '@/testing/posts';
import { openScreens, pass, signIn, tap } from '@/testing/screens';

jest.useFakeTimers();

test.each<[string, Page | null, object, string]>([
  ['a profile', 'PersonalInfo', { userId: hua.id }, '/user/info'],
  ['a post', 'MomentDetail', { item: post('p') }, '/feed/post/get'],
  ["a person's posts", 'Moment', { user_id: hua.id, identity: 3 }, '/feed/list/user'],
  ["the game's lobby", 'ZuvovereHome', {}, '/wolf/display/data'],
  ['the recommended voice rooms', null, {}, '/room/collect/list'],
])('what a tourist has opened loads again once they have signed in: %s', async (_, name, params, path) => {
  const { store, open, asked } = await openScreens({
    real: name ? [name] : [],
    stack: ['BottomTabScreen'],
    tab: () => require('@/features/voiceRoom/tab/VoiceRoomManager').default,
    prepare: ({ dispatch }) => dispatch(signIn({ ...ming, id: 'tourist' }, true)),
  });
  if (name) await open(name, params);
  else await tap('推荐');
  const count = () => asked(path).length;
  const before = count();
  const leaveLogin = async (step = () => {}) => {
    await open('SplashLogin');
    act(() => {
      step();
      popRoute();
    });
    await pass(100);
  };

  await leaveLogin();
  expect(count()).toBe(before);
  await leaveLogin(() => store.dispatch(signIn(ming)));
  expect(count()).toBe(before + 1);
});
