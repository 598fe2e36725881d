import { List, Record, type RecordOf } from 'immutable';
import { actionType, newActionTypes } from '@/constants/actionTypes';
import { readAnswer } from '@/core/store/answers';
import { createReducer } from '@/core/store/createReducer';
import { recordList } from '@/core/store/recordList';
import { WorldBattleInfo, WorldBattleRedDot, WorldBattleRoom } from './worldBattle';
import { readPlayer, XiuXianAchievement, type XiuXianInfo } from './XiuXianInfo';

export interface XiuXianFields {
  /** the signed-in user */
  user: XiuXianInfo | null;
  /** handed to the native game as the server sent it */
  appConfig: object | null;
  /** the era runs only while `is_era_ended` is there and false */
  eraInfo: { era?: string | number; is_era_ended?: boolean | number; has_video?: boolean | number } | null;
  /** fellow players */
  recommendUsers: List<XiuXianInfo>;
  xiuXianAchievement: XiuXianAchievement;
  xiuXianHasNew: number;
  worldBattleRoomList: List<WorldBattleRoom>;
  noMoreWorldBattleRoomList: boolean;
  worldBattleRoomListSkip: number;
  worldBattleRoomListLimit: number;
  worldBattleRedDot: WorldBattleRedDot;
  /** when the user last saw that a battle is on, in milliseconds; 0 for not yet */
  battleLabelReadTime: number;
  worldBattleInfo: WorldBattleInfo | null;
  /** the device's clock when `worldBattleInfo` arrived, so when the server's read `server_time` */
  worldBattleReceivedAt: number;
}

const XiuXianState = Record<XiuXianFields>(
  {
    user: null,
    appConfig: null,
    eraInfo: null,
    recommendUsers: List(),
    xiuXianAchievement: XiuXianAchievement(),
    xiuXianHasNew: 0,
    worldBattleRoomList: List(),
    noMoreWorldBattleRoomList: false,
    worldBattleRoomListSkip: 0,
    worldBattleRoomListLimit: 30,
    worldBattleRedDot: WorldBattleRedDot(),
    battleLabelReadTime: 0,
    worldBattleInfo: null,
    worldBattleReceivedAt: 0,
  },
  'XiuXianState',
);
const start = XiuXianState();

/** What the app shows around the cultivation game, which itself runs in the host. */
export const xiuxianReducer = createReducer<RecordOf<XiuXianFields>>(start, {
  [newActionTypes.UPDATE_XIUXIAN_INFO]: (state, action) => {
    const { data } = readAnswer(action);
    if (!data) return state;
    return state.merge({
      user: readPlayer(data.game_info),
      appConfig: data.app_config ?? null,
      eraInfo: data.era_info ?? null,
    });
  },
  [newActionTypes.UPDATE_XIUXIAN_RECOMMEND_USERS]: (state, action) =>
    state.set(
      'recommendUsers',
      recordList(readAnswer(action).data?.list, ({ game_info }) => readPlayer(game_info)),
    ),
  [newActionTypes.UPDATE_XIUXIAN_ACHIEVEMENT]: (state, action) => {
    const achievements = readAnswer(action).data?.achievements;
    return achievements ? state.set('xiuXianAchievement', XiuXianAchievement(achievements)) : state;
  },
  [newActionTypes.UPDATE_XIUXIAN_WORLD_LIST]: (state, action) =>
    state.set('worldBattleRoomList', recordList(readAnswer(action).data?.rooms, WorldBattleRoom)),
  [newActionTypes.UPDATE_WORLD_BATTLE_RED_DOT]: (state, action) => {
    const { data } = readAnswer(action);
    return data ? state.set('worldBattleRedDot', WorldBattleRedDot(data)) : state;
  },
  [newActionTypes.UPDATE_BATTLE_LABEL_READ_TIME]: (state, { payload }) =>
    state.set('battleLabelReadTime', payload?.time || 0),
  [newActionTypes.UPDATE_WORLD_BATTLE_INFO]: (state, action) => {
    const { data } = readAnswer(action);
    return data
      ? state.merge({ worldBattleInfo: WorldBattleInfo(data), worldBattleReceivedAt: Date.now() })
      : state;
  },
  [newActionTypes.UPDATE_ZONG_MEN_NOTICE]: (state, action) => {
    const { body, data } = readAnswer(action);
    const notice = data?.notice || body.notice || '';
    return state.worldBattleInfo
      ? state.set('worldBattleInfo', state.worldBattleInfo.set('notice', notice))
      : state;
  },
  [actionType.USER_LOGOUT]: () => start,
});
