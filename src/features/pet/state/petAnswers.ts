/*
 * Describes to the type checker what the pet endpoints take and answer, and which store action
 * carries which answer; it holds types alone and leaves nothing at run time. An `Endpoints` entry
 * pairs a request body with its `data`, and the `Actions` entries refer back to it through
 * `Answered`, so a changed answer shape reaches the reducers without a second edit. Every `data`
 * here may be null, and row fields are optional, so readers have to supply defaults.
 */
import type { apiPaths } from '@/constants/apiPaths';
import type { PetInfoFields } from '@/core/platform/hostTypes';
import type { Answered } from '@/core/store/types';
import type { LogRow, LogUser } from './PetLog';
import type { petActionTypes } from './petActionTypes';
import type {
  PetEggInfoFields,
  PetLevelGiftInfoFields,
  PetProductInfoFields,
  PetTabFields,
  PetTypeFields,
} from './petItems';

declare global {
  interface Endpoints {
    [apiPaths.API_PET_OPT_INFO]: { body: { pet_id: string }; data: Partial<PetInfoFields> | null };
    /**
     * `egg` can only be false or left out here, while the egg list below demands `egg: true`. That
     * keeps a request for cards from being typed as one for pets.
     */
    [apiPaths.API_PET_OPT_LIST]: {
      body: PageAsked & { egg?: false; hatching?: boolean; only_hatching?: boolean };
      data: PetPage | null;
    };
    [apiPaths.API_PET_EGG_OPT_LIST]: {
      body: PageAsked & { egg: true };
      data: { eggs?: Partial<PetEggInfoFields>[] } | null;
    };
    [apiPaths.API_PET_OPT_LOG]: {
      body: PageAsked & { pet_id: string; type: 'action' | 'grow_up' };
      data: LogPage | null;
    };
    [apiPaths.API_PET_OPT_GIFT_DETAIL]: {
      body: PageAsked & { pet_id: string; gift_type: string | number | null };
      data: LogPage | null;
    };
    [apiPaths.API_PET_DECOR_LEVEL_GIFTS]: {
      body: { pet_id: string };
      data: { gifts?: Partial<PetLevelGiftInfoFields>[] } | null;
    };
    /**
     * `limit` is optional here, so this body spells out its fields instead of using `PageAsked`.
     */
    [apiPaths.API_PET_DECOR_PACK]: {
      body: { page: number; limit?: number; user_id: string };
      data: Partial<PetProductInfoFields>[] | null;
    };
    [apiPaths.API_PET_DECOR_SELF]: {
      body: { main_type: string; user_id?: string; pid?: PetInfoFields['pid']; pet_type?: string };
      /** The user's cards of that kind, and all that the pet wears. */
      data: { list?: Partial<PetProductInfoFields>[]; loaded?: Partial<PetProductInfoFields>[] } | null;
    };
    [apiPaths.API_PET_DECOR_ALL_MAIN_TYPES]: { data: Partial<PetTabFields>[] | null };
    [apiPaths.API_PET_DECOR_SKIN_SHOP]: { body: StoreQuery; data: StoreRow[] | null };
  }
  // `GET_PET_OPT_LIST` and `GET_PET_OPT_FUSE_LIST` carry the same kind of answer but fill
  // different lists, so the action type, not the endpoint, decides where the pets go.
  interface Actions {
    [petActionTypes.GET_PET_OPT_LIST]: Answered<typeof apiPaths.API_PET_OPT_LIST>;
    [petActionTypes.GET_PET_OPT_FUSE_LIST]: Answered<typeof apiPaths.API_PET_OPT_LIST>;
    [petActionTypes.GET_PET_EGG_LIST]: Answered<typeof apiPaths.API_PET_EGG_OPT_LIST>;
    [petActionTypes.GET_PET_OPT_LOG]: Answered<typeof apiPaths.API_PET_OPT_LOG>;
    [petActionTypes.GET_PET_OPT_GIFT_DETAIL]: Answered<typeof apiPaths.API_PET_OPT_GIFT_DETAIL>;
    [petActionTypes.GET_PET_DECOR_LEVEL_GIFTS]: Answered<typeof apiPaths.API_PET_DECOR_LEVEL_GIFTS>;
    [petActionTypes.GET_PET_DECOR_PACK_LIST]: Answered<typeof apiPaths.API_PET_DECOR_PACK>;
    [petActionTypes.UPDATE_PET_DRESS_LIST]: Answered<typeof apiPaths.API_PET_DECOR_SELF>;
    [petActionTypes.GET_PET_DECOR_ALL_MAIN_TYPES]: Answered<typeof apiPaths.API_PET_DECOR_ALL_MAIN_TYPES>;
    [petActionTypes.GET_PET_DECOR_SKIN_SHOP]: Answered<typeof apiPaths.API_PET_DECOR_SKIN_SHOP>;
  }
}

/** Pages count from 0. */
type PageAsked = { page: number; limit: number };

/**
 * `page` and `limit` may come back with the rows, but neither is certain, hence the partial.
 */
interface PetPage extends Partial<PageAsked> {
  pets?: Partial<PetInfoFields>[];
  max_count?: number;
  current_count?: number;
}

/**
 * An entry holds only a `user_id`; names and pictures come once per user in `users` and are joined
 * when the entries are added.
 */
interface LogPage extends Partial<PageAsked> {
  logs?: LogRow[];
  users?: LogUser[];
}

/** The store answers its tabs without a `type`, its kinds of pet for "category", else that tab's products. */
export interface StoreQuery extends Partial<PageAsked> {
  type?: string;
  category?: string;
  pet_type?: string;
}

/**
 * One endpoint answers tabs, kinds of pet or products, so a row may have the fields of any of the
 * three. The row itself doesn't say which it is: that follows from the `type` of the request.
 */
type StoreRow = Partial<PetTabFields & PetTypeFields & PetProductInfoFields>;
