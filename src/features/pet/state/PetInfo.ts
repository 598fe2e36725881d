import { Record, type RecordOf } from 'immutable';

export interface PetActiveFields {
  /** the most stamina the pet can have */
  max: number;
  /** at 0 the pet needs a rescue */
  count: number;
}

export const PetActive = Record<PetActiveFields>({ max: 100, count: 0 }, 'PetActive');
export type PetActive = RecordOf<PetActiveFields>;

export interface PetLevelFields {
  level: number;
  /** the experience at which the level ends */
  max: number;
  /** the experience at which it began */
  min: number;
  stay: number;
  /** growth stage of the look, such as "adult" */
  step: string;
}

export const PetLevel = Record<PetLevelFields>(
  { level: 1, max: 10000, min: 0, stay: 0, step: '' },
  'PetLevel',
);
export type PetLevel = RecordOf<PetLevelFields>;

export interface PetProfileFields {
  name: string;
  signature: string;
  /** up to three replies that the pet gives to a gift */
  words: readonly string[];
  /** 0 not chosen, 1 male, 2 female; fixed once chosen */
  gender: number;
  /** milliseconds until a hatching pet is grown */
  hatch_left: number;
  /** milliseconds until a pet that is being released is gone */
  give_up_left: number;
  give_up_time: number;
}

export const PetProfile = Record<PetProfileFields>(
  { name: '', signature: '', words: [], gender: 0, hatch_left: 0, give_up_left: 0, give_up_time: 0 },
  'PetProfile',
);
export type PetProfile = RecordOf<PetProfileFields>;

export interface PetInfoFields {
  _id: string;
  /** the one pet that its owner shows on the home screens and the profile */
  enable: boolean;
  experience: number;
  active: Readonly<Partial<PetActiveFields>>;
  /** "boined" grown, "hatching", "give_uping" being released */
  state: string;
  feed_state: number;
  time: number | null;
  owner_id: string;
  /** "pet_egg_cat", "pet_egg_dog", "pet_egg_tree" or "pet_egg_bowl" */
  type: string;
  level: Readonly<Partial<PetLevelFields>>;
  profile: Readonly<Partial<PetProfileFields>>;
  /** the number that users see; a dress card names its wearer by it */
  pid: string | number;
  /** shown where the pet isn't drawn live */
  image: string;
  /** received gifts, one entry a kind */
  gifts: ReadonlyArray<{ type: string; count: number }>;
  /** how many gifts, and the popularity they brought */
  gift: { count?: number; popular?: number };
  wake: {
    /** below this stamina the pet is weak and can give no gifts */
    max?: number;
    /** diamonds that a rescue costs */
    save_cost?: number;
    export?: number;
  };
  /** picked in the pet picker */
  checked: boolean;
  /** what the pet wears, for the host's pet view */
  skinMap: object;
  /** 0 or a past time when experience isn't doubled */
  exp_double_end_time: number;
  /** level gifts that can be claimed */
  gift_count: number;
  /** drawn live by the host; offers no dress-up */
  is_new: boolean;
  new_skin: object;
}

/**
 * A pet. The parts that the server sends stay as sent, with only the fields they have: each reader has its own
 * fallback for a missing one.
 */
export const PetInfo = Record<PetInfoFields>(
  {
    _id: '',
    enable: false,
    experience: 0,
    active: PetActive(),
    state: 'boined',
    feed_state: 0,
    time: null,
    owner_id: '',
    type: '',
    level: PetLevel(),
    profile: PetProfile(),
    pid: '',
    image: '',
    gifts: [],
    gift: { count: 0, popular: 0 },
    wake: { max: 20, save_cost: 30, export: 0 },
    checked: false,
    skinMap: {},
    exp_double_end_time: 0,
    gift_count: 0,
    is_new: false,
    new_skin: {},
  },
  'PetInfo',
);
export type PetInfo = RecordOf<PetInfoFields>;
