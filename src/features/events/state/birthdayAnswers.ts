import type { newActionTypes } from '@/constants/actionTypes';
import type { BirthdayThemeFields, BirthdayUserFields } from '@/core/platform/hostTypes';
import type { Answered } from '@/core/store/types';
import type { BirthdayProductFields } from './birthdayRecords';

declare global {
  interface Endpoints {
    '/activity/operator#birthday_list': {
      body: { type: 'birthday'; action: BirthdayListAction; offset: number };
      data: { docs?: Partial<BirthdayUserFields>[]; total: number; offset: number; limit: number } | null;
    };
    '/activity/operator#bless_config': {
      body: { type: 'birthday'; action: 'bless_config' };
      data: { themes?: Partial<BirthdayThemeFields>[] } | null;
    };
    '/activity/operator#unread_event_count': {
      body: { type: 'birthday'; action: 'unread_event_count' };
      data: { count?: number } | null;
    };
    '/activity/operator#discount_info': {
      body: { type: 'birthday'; action: 'discount_info'; discount_id: string };
      data: Offer | null;
    };
    '/activity/operator#discount_buy': {
      body: { type: 'birthday'; action: 'discount_buy'; discount_id: string; good_type: string };
    };
  }
  interface Actions {
    [newActionTypes.GET_BIRTHDAY_REMINDER_LIST]: Answered<'/activity/operator#birthday_list'>;
    [newActionTypes.GET_BIRTHDAY_SEND_LIST]: Answered<'/activity/operator#birthday_list'>;
    [newActionTypes.GET_BIRTHDAY_RECV_LIST]: Answered<'/activity/operator#birthday_list'>;
    [newActionTypes.GET_BIRTHDAY_THEME_LIST]: Answered<'/activity/operator#bless_config'>;
    [newActionTypes.GET_BIRTHDAY_UNREAD_EVENT_COUNT]: Answered<'/activity/operator#unread_event_count'>;
    [newActionTypes.GET_BIRTHDAY_PRODUCT_LIST]: Answered<'/activity/operator#discount_info'>;
  }
}

export type BirthdayListAction = 'paging_events' | 'bless_send_list' | 'bless_recv_list';

export interface BirthdayFreeGift {
  name?: string;
  image?: string;
  /** The shop shows the gift only while this is false. */
  sended?: boolean;
}

interface Offer {
  good_list?: Partial<BirthdayProductFields>[];
  free_gift?: BirthdayFreeGift | null;
  expire_time?: number;
  max_buy_count?: number;
  had_buy_count?: number;
  can_buy_count?: number;
  status?: string;
}
