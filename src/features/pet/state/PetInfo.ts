import { Record, type RecordOf } from 'immutable';
import type {
  PetActiveFields,
  PetInfoFields,
  PetLevelFields,
  PetProfileFields,
} from '@/core/platform/hostTypes';

export const PetActive = Record<PetActiveFields>({ max: 100, count: 0 }, 'PetActive');
export type PetActive = RecordOf<PetActiveFields>;

export const PetLevel = Record<PetLevelFields>(
  { level: 1, max: 10000, min: 0, stay: 0, step: '' },
  'PetLevel',
);
export type PetLevel = RecordOf<PetLevelFields>;

export const PetProfile = Record<PetProfileFields>(
  { name: '', signature: '', words: [], gender: 0, hatch_left: 0, give_up_left: 0, give_up_time: 0 },
  'PetProfile',
);
export type PetProfile = RecordOf<PetProfileFields>;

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
