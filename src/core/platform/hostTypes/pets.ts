/** A pet's stamina. */
export interface PetActiveFields {
  /** The most that it can have. */
  max: number;
  /** What it has; at 0 the pet needs a rescue. */
  count: number;
}

/** A pet's level. */
export interface PetLevelFields {
  /** The level itself. */
  level: number;
  /** The experience at which it ends. */
  max: number;
  /** The experience at which it began. */
  min: number;
  /** The service's; the app only hands it on. */
  stay: number;
  /** The growth stage of the pet's look, such as "adult". */
  step: string;
}

/** What a pet's owner says about it, and its countdowns. */
export interface PetProfileFields {
  /** The pet's name. */
  name: string;
  /** A text below the name. */
  signature: string;
  /** Up to three replies that the pet gives to a gift. */
  words: readonly string[];
  /** 0 not chosen, 1 male, 2 female; fixed once chosen. */
  gender: number;
  /** In ms, until a hatching pet is grown. */
  hatch_left: number;
  /** In ms, until a pet that is being released is gone. */
  give_up_left: number;
  /** The service's; the app only hands it on. */
  give_up_time: number;
}

/** A pet. Its parts have only the fields that the service sent. */
export interface PetInfoFields {
  /** The service's id of the pet. */
  _id: string;
  /** The one pet that its owner shows on the home screens and the profile. */
  enable: boolean;
  /** All that it has earned. */
  experience: number;
  /** Its stamina. */
  active: Readonly<Partial<PetActiveFields>>;
  /** "boined" grown, "hatching", "give_uping" being released */
  state: string;
  /** The service's; the app only hands it on. */
  feed_state: number;
  /** The service's; the app only hands it on. */
  time: number | null;
  /** The owner's user id. */
  owner_id: string;
  /** "pet_egg_cat", "pet_egg_dog", "pet_egg_tree" or "pet_egg_bowl" */
  type: string;
  /** Its level, and the experience that this takes. */
  level: Readonly<Partial<PetLevelFields>>;
  /** Its name, and what else the owner chose. */
  profile: Readonly<Partial<PetProfileFields>>;
  /** The number that users see; a dress card names its wearer by it. */
  pid: string | number;
  /** The address of a picture, for where the pet isn't drawn live. */
  image: string;
  /** Received gifts, one entry a kind. */
  gifts: ReadonlyArray<{ type: string; count: number }>;
  /** How many gifts, and the popularity they brought. */
  gift: { count?: number; popular?: number };
  /** Below `max` of stamina the pet is weak and can give no gifts; a rescue costs `save_cost` diamonds. */
  wake: { max?: number; save_cost?: number; export?: number };
  /** Picked in the app's pet picker. */
  checked: boolean;
  /** What the pet wears, for the host's pet view. */
  skinMap: object;
  /** In ms since 1970: the end of a time of double experience, if it lies ahead. */
  exp_double_end_time: number;
  /** Level gifts that can be claimed. */
  gift_count: number;
  /** Drawn live by the host; offers no dress-up. */
  is_new: boolean;
  /** The service's, for the host's pet view. */
  new_skin: object;
}
