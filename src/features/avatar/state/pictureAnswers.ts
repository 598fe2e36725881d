/*
 * Types the picture requests, their answers and the store actions that carry those answers, by
 * adding to the global `Endpoints` and `Actions` interfaces. An action type is tied here to one
 * endpoint key, and through it the reducer knows the body and data that it reads. The code is
 * types only and leaves nothing at run time.
 */
import type { newActionTypes } from '@/constants/actionTypes';
import type { Answered } from '@/core/store/types';
import type { AIAvatorConfigFields, AIAvatorStyleFields, AiAvatorFields } from './AiAvator';

declare global {
  interface Endpoints {
    '/activity/operator#ai_config': {
      body: { type: PictureType; action: 'info' };
      /**
       * Partial, because the records in the store fill absent fields with their defaults.
       */
      data: { stats?: Partial<AIAvatorConfigFields>; supports?: Partial<AIAvatorStyleFields>[] } | null;
    };
    '/activity/operator#ai_list': {
      body: { type: PictureType; action: PictureListAction; limit?: number; skip?: number };
      data: PicturePage | null;
      /**
       * Set for a poll, so that the reducer renews the head of the list and does not replace it.
       */
      others: { refreshFirstPage: boolean };
    };
    '/activity/operator#ai_command': { body: { type: PictureType } & PictureCommand };
  }
  // Avatars and couple photos share one answer type each for lists and allowances, which lets one
  // handler factory serve both.
  interface Actions {
    [newActionTypes.UPDATE_AI_AVATAR_CONFIG]: Answered<'/activity/operator#ai_config'>;
    [newActionTypes.UPDATE_AI_CP_AVATAR_CONFIG]: Answered<'/activity/operator#ai_config'>;
    [newActionTypes.UPDATE_AI_AVATAR_LIST]: Answered<'/activity/operator#ai_list'>;
    [newActionTypes.UPDATE_AI_CP_AVATAR_LIST]: Answered<'/activity/operator#ai_list'>;
    [newActionTypes.UPDATE_AI_AVATAR_GENERATE_HISTORY]: Answered<'/activity/operator#ai_list'>;
    [newActionTypes.UPDATE_AI_CP_AVATAR_GENERATE_HISTORY]: Answered<'/activity/operator#ai_list'>;
    [newActionTypes.UPDATE_AI_CP_AVATOR_INVITE_LIST]: Answered<'/activity/operator#ai_list'>;
  }
}

export type PictureType = 'activity_ai_avatar' | 'activity_ai_cp_avatar';
export type PictureListAction = 'get_all_avatars' | 'get_generate_history' | 'get_invite_list';
export type OrderAction = 'gen_avatar' | 'create_cp_order';

/**
 * `action` decides which other fields a command must have.
 */
export type PictureCommand =
  | { action: OrderAction; image_url: string; style: string }
  | { action: 'accept_generate_image'; image_url: string; order_id: string }
  /** The ids are joined by ",". */
  | { action: 'delete_avatar'; order_ids: string }
  | { action: 'hide_order'; order_id: string; hide: 0 | 1 };

interface PicturePage {
  records?: Partial<AiAvatorFields>[];
  /** invitations, in place of `records` */
  orders?: Partial<AiAvatorFields>[];
  /**
   * Only `total` is certain; the reducer takes `skip` from the request and `limit` from the state
   * when they are absent.
   */
  pagination?: { total: number; skip?: number; limit?: number };
}
