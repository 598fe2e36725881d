import { Record, type RecordOf } from 'immutable';

export interface PetEggInfoFields {
  /** the kind of card; hatching and fusing send it as `type` */
  _id: string;
  /** how many cards of this kind the user has */
  count: number;
  display: { icon?: string; bg?: string; name?: string };
  /** the look that the card gives */
  new_skin_type: string;
}

/** A kind of pet card that the user owns. */
export const PetEggInfo = Record<PetEggInfoFields>(
  { _id: '', count: 1, display: { icon: '', bg: '', name: '' }, new_skin_type: '' },
  'PetEggInfo',
);
export type PetEggInfo = RecordOf<PetEggInfoFields>;

export interface PetTabFields {
  title: string;
  /** "pet_decor_suit" or another kind of dress, "pet_card" or another section of the store */
  type: string;
  /** "decor" for store sections whose products can be tried on */
  category: string;
}

/** A tab of the dress-up screen or of the pet store. */
export const PetTab = Record<PetTabFields>({ title: '', type: '', category: '' }, 'PetTab');
export type PetTab = RecordOf<PetTabFields>;

export interface PetProductInfoFields {
  _id: string;
  /** "active" days are running, "unactive" not activated yet, "unused" a gift card */
  list_type: string;
  /** the look or the kind of item: "dim" is meat, "gold" pet food */
  skin_type: string;
  /** the kind of dress */
  type: string;
  img: string;
  title: string;
  /** the pet's level that wearing it takes */
  level: number;
  price: number;
  /** days of use that an activation gives */
  days: number;
  introduce: string;
  left_days: number;
  count: number;
  /** who wears the card; `pid` 0 or empty: nobody */
  pet: { pid?: number | string; pet_name?: string };
  /** "dim" diamonds, "gold" gold coins */
  wealth_type: string;
  category: string;
  /** "send": a gift card, given to oneself and then used */
  use_type: string;
  /** the looks of a suit's parts */
  component: readonly string[];
}

/** A dress card, a product of the store or an item of the pack. */
export const PetProductInfo = Record<PetProductInfoFields>(
  {
    _id: '',
    list_type: '',
    skin_type: '',
    type: '',
    img: '',
    title: '',
    level: 0,
    price: 0,
    days: 0,
    introduce: '',
    left_days: 0,
    count: 0,
    pet: { pid: 0, pet_name: '' },
    wealth_type: 'dim',
    category: '',
    use_type: '',
    component: [],
  },
  'PetProductInfo',
);
export type PetProductInfo = RecordOf<PetProductInfoFields>;

export interface LevelGift {
  icon?: string;
  count?: number;
  /** for what runs out */
  days?: number;
}

export interface PetLevelGiftInfoFields {
  /** the level that earns it */
  level: number;
  gifts: ReadonlyArray<LevelGift | null>;
  /** "on_going" the level is still ahead, "complete" can be claimed, "finished" was */
  state: string;
}

export const PetLevelGiftInfo = Record<PetLevelGiftInfoFields>(
  { level: 0, gifts: [], state: 'on_going' },
  'PetLevelGiftInfo',
);
export type PetLevelGiftInfo = RecordOf<PetLevelGiftInfoFields>;

export interface PetMoneyInfoFields {
  /** meat */
  dim: number;
  /** pet food */
  gold: number;
}

/** What the user owns to feed pets; beyond it feeding costs diamonds or gold coins. */
export const PetMoneyInfo = Record<PetMoneyInfoFields>({ dim: 0, gold: 0 }, 'PetMoneyInfo');
export type PetMoneyInfo = RecordOf<PetMoneyInfoFields>;

export interface PetTypeFields {
  title: string;
  /** as in `PetInfo.type` */
  pet_type: string;
}

/** A kind of pet to filter the store by. */
export const PetType = Record<PetTypeFields>({ title: '', pet_type: '' }, 'PetType');
export type PetType = RecordOf<PetTypeFields>;
