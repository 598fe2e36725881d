import { actionType, newActionTypes as types } from '@/constants/actionTypes';
import { updateBattleLabelReadTime } from '@/core/store/state/appActions';
import { createTestStore } from '@/testing';
import { sendOddAnswers } from '@/testing/oddAnswers';
import { success } from '@/testing/posts';
import { xiuxianReducer } from './xiuxianReducer';

test('the player, the fellows and the sect in its battle, until the sign-out', () => {
  const store = createTestStore();
  const start = store.getState().xiuxian;
  const now = () => store.getState().xiuxian;
  const take = (type: string, data?: unknown, body = {}) => store.dispatch(success(type, data, { body }));

  take(types.UPDATE_XIUXIAN_INFO, { game_info: { name: '云游子', avatar: 'a.png', image: 'old.png' } });
  expect(now()).toMatchObject({ user: { name: '云游子', image: 'a.png' }, appConfig: null, eraInfo: null });
  take(types.UPDATE_XIUXIAN_INFO, { app_config: { v: 1 }, era_info: { era: 3 } });
  expect(now()).toMatchObject({ user: { name: '' }, appConfig: { v: 1 }, eraInfo: { era: 3 } });

  const fellow = { avatar: '', image: 'own.png' };
  take(types.UPDATE_XIUXIAN_RECOMMEND_USERS, { list: [{ game_info: fellow }, {}] });
  expect(
    now()
      .recommendUsers.map(({ image }) => image)
      .toArray(),
  ).toEqual(['own.png', '']);
  take(types.UPDATE_XIUXIAN_RECOMMEND_USERS, {});
  expect(now().recommendUsers.size).toBe(0);

  take(types.UPDATE_ZONG_MEN_NOTICE, { notice: '早了' });
  expect(now().worldBattleInfo).toBeNull();
  take(types.UPDATE_WORLD_BATTLE_INFO, { joined: true, notice: '今晚八点' });
  take(types.UPDATE_ZONG_MEN_NOTICE, {}, { notice: '胜&败' });
  expect(now().worldBattleInfo).toMatchObject({ joined: true, notice: '胜&败', awards_rate: 1 });
  take(types.UPDATE_ZONG_MEN_NOTICE, { notice: '第#1' }, { notice: '胜&败' });
  expect(now().worldBattleInfo?.notice).toBe('第#1');

  store.dispatch(updateBattleLabelReadTime(99));
  expect(now().battleLabelReadTime).toBe(99);
  store.dispatch({ type: actionType.USER_LOGOUT });
  expect(now()).toBe(start);
});

test('whatever the server answers, nothing breaks', () => {
  sendOddAnswers(xiuxianReducer, ['list', 'rooms']);
});
