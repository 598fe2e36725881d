/*
 * Declares the answers that the fun games' reducer works with. Endpoints ties a path to its
 * request body and its data, and Actions ties an action type to the path whose answer it carries,
 * so a handler gets both typed from the action type alone. Nothing here exists at run time.
 */
import type { newActionTypes } from '@/constants/actionTypes';
import type { Answered } from '@/core/store/types';
import type { RoomListEndpoint } from '@/features/voiceRoom/state/roomSources';
import type {
  ChampionshipConfig,
  CrowdInfo,
  HigType,
  MatchPlayer,
  MatchRecord,
  VexorRow,
} from './higGameState';
import type { TicketFields } from './Ticket';

/**
 * The imports make this a module, so the shared interfaces can be extended only through global.
 * Other modules add their own paths to the same Endpoints.
 */
declare global {
  interface Endpoints {
    '/hig/typeList': { data: { type_list?: HigType[] } | null };
    '/championships/config': { data: { [gameType: string]: ChampionshipConfig } | null };
    '/championships/getSelfInfo': {
      body: { game_type: string };
      /**
       * Fields the server may omit are optional, and the reducer puts 0 and an empty text in their
       * place.
       */
      data: { ticketCount?: number; rankSelf?: { rank_url?: string } | null } | null;
    };
    '/room/sudMatchList': RoomListEndpoint;
    '/championships/getTicketList': {
      body: Stretch & { game_type: string };
      data: (Stretch & { docs?: Partial<TicketFields>[] }) | null;
    };
    '/championships/getRecordList': MatchesEndpoint;
    '/championships/getServerRecordList': MatchesEndpoint;
    '/room/hig/sud_battle/team/list': VexorEndpoint;
    '/room/hig/sud_battle/room/list': VexorEndpoint;
    '/crowd_chat/crowd_info_v2': { body: { crowd_id: string }; data: CrowdInfo | null };
  }
  // The constants serve as computed keys, which works only while each has a literal type.
  interface Actions {
    [newActionTypes.ACTION_UPDATE_NEW_HIG_GAME_TYPES]: Answered<'/hig/typeList'>;
    [newActionTypes.ACTION_UPDATE_CHAMPIONSHIPS_SELF_INFO]: Answered<'/championships/getSelfInfo'>;
    [newActionTypes.ACTION_UPDATE_CHAMPIONSHIPS_WATCHOTHERS]: Answered<'/room/sudMatchList'>;
    [newActionTypes.ACTION_UPDATE_CHAMPIONSHIPS_TICKETS_LIST]: Answered<'/championships/getTicketList'>;
    [newActionTypes.ACTION_UPDATE_CHAMPIONSHIPS_RECORD]: Answered<'/championships/getRecordList'>;
    [newActionTypes.ACTION_UPDATE_CHAMPIONSHIPS_PUBLIC_RECORD]: Answered<'/championships/getServerRecordList'>;
    [newActionTypes.ACTION_UPDATE_CHAMPIONSHIPS_CONFIG]: Answered<'/championships/config'>;
    [newActionTypes.ACTION_UPDATE_VEXOR_BATTLE_LIST]: Answered<'/room/hig/sud_battle/room/list'>;
    [newActionTypes.ACTION_UPDATE_VEXOR_TEAM_LIST]: Answered<'/room/hig/sud_battle/team/list'>;
    [newActionTypes.ACTION_UPDATE_VEXOR_CROWD_INFO]: Answered<'/crowd_chat/crowd_info_v2'>;
  }
}

/** The part of a list that is asked for; the answer repeats it. */
interface Stretch {
  skip: number;
  limit: number;
}

/**
 * One shape for the user's own matches and everybody's, which lets one handler take both. The rows
 * in docs refer to players by id; userInfos brings the players themselves.
 */
interface MatchesEndpoint {
  body: Stretch & { user_id?: string; game_type: string };
  data: (Stretch & { docs?: MatchRecord[]; userInfos?: MatchPlayer[] }) | null;
}

/**
 * These lists count in pages rather than in skipped rows, and the answer also tells how many pages
 * there are.
 */
interface VexorEndpoint {
  body: { page: number; size: number; game_type: string };
  data: { items?: VexorRow[]; page?: number; pages?: number; size?: number } | null;
}
