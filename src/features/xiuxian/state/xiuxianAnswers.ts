import type { newActionTypes } from '@/constants/actionTypes';
import type { Answered } from '@/core/store/types';
import type { NewsletterMessage } from '../news/NewsQueue';
import type { WorldBattleInfoFields, WorldBattleRoomFields } from './worldBattle';
import type { XiuXianAchievementFields, XiuXianInfoFields } from './XiuXianInfo';

declare global {
  interface Endpoints {
    '/xx/activity/operator#xx_lobby_achievements': {
      body: LobbyJob<'xx_lobby_achievements'>;
      data: { achievements?: Partial<XiuXianAchievementFields> } | null;
    };
    '/xx/activity/operator#xx_lobby_friend_list': {
      body: LobbyJob<'xx_lobby_friend_list'>;
      data: { list?: { game_info?: Partial<XiuXianInfoFields> | null }[] } | null;
    };
    '/xx/activity/operator#xx_lobby_infos': {
      body: LobbyJob<'xx_lobby_infos'>;
      data: { infos?: NewsRow[] } | null;
    };
    '/xx/activity/operator#xx_lobby_activity_room': {
      body: LobbyJob<'xx_lobby_activity_room'>;
      data: { room_info?: GameRoom & { reason?: string } } | null;
    };
    '/activity/operator#world_battle_info': {
      body: BattleJob<'world_battle_info'>;
      data: Partial<WorldBattleInfoFields> | null;
    };
    '/activity/operator#world_battle_rooms': {
      body: BattleJob<'world_battle_rooms'>;
      data: { rooms?: Partial<WorldBattleRoomFields>[] } | null;
    };
    '/activity/operator#world_battle_get_video_url': {
      body: BattleJob<'world_battle_get_video_url'>;
      data: { video_url?: string } | null;
    };
    '/activity/operator#world_battle_update_notice': {
      body: BattleJob<'world_battle_update_notice'> & { notice: string };
      data: { notice?: string } | null;
    };
  }
  interface Actions {
    [newActionTypes.UPDATE_XIUXIAN_ACHIEVEMENT]: Answered<'/xx/activity/operator#xx_lobby_achievements'>;
    [newActionTypes.UPDATE_XIUXIAN_RECOMMEND_USERS]: Answered<'/xx/activity/operator#xx_lobby_friend_list'>;
    [newActionTypes.UPDATE_WORLD_BATTLE_INFO]: Answered<'/activity/operator#world_battle_info'>;
    [newActionTypes.UPDATE_XIUXIAN_WORLD_LIST]: Answered<'/activity/operator#world_battle_rooms'>;
    [newActionTypes.UPDATE_ZONG_MEN_NOTICE]: Answered<'/activity/operator#world_battle_update_notice'>;
  }
}

type LobbyJob<Action> = { type: 'cultivation'; action: Action };
type BattleJob<Action> = { type: 'zongmen_battle'; action: Action; user_id: string };

export type NewsRow = Omit<NewsletterMessage, 'id'>;

export interface GameRoom {
  room_id?: string;
  entry_from?: string;
}
