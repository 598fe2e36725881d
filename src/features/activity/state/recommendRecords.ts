import { Record, type RecordOf } from 'immutable';
import { readRows } from '@/core/store/answers';
import { RecommendUser, type RecommendUserFields } from '@/features/square/state/records';

export interface VoiceIntroduceFields {
  /** "" when the user has recorded none */
  url: string;
  voice_id: string;
  /** seconds */
  time: number;
  /** 1 approved, 2 in review, 0 switched off after a violation, -1 to be recorded again */
  status: number;
}

/** A recording in which a user introduces himself. */
export const VoiceIntroduce = Record<VoiceIntroduceFields>(
  { url: '', voice_id: '', time: 0, status: 1 },
  'VoiceIntroduce',
);

export interface RecommendUserConfigFields {
  /** 1 once the user has joined discovery */
  status: number;
  /** the user's card may be dealt to others */
  public: boolean;
  userId: string;
  createTime: unknown;
}

/** The user's own settings for discovery. */
export const RecommendUserConfig = Record<RecommendUserConfigFields>(
  { status: 2, public: true, userId: '', createTime: null },
  'RecommendUserConfig',
);
export type RecommendUserConfig = RecordOf<RecommendUserConfigFields>;

const SHOWN_PHOTOS = 9;

/** A user as the day's deck describes them. */
export interface DeckRow extends Partial<Omit<RecommendUserFields, 'voice_introduce'>> {
  _id: string;
  gallery?: { photos?: RecommendUserFields['photos'] } | null;
  voice_introduce?: Partial<VoiceIntroduceFields> | null;
}

/** A card of the deck. */
export const toDeckUser = (row: DeckRow): RecommendUser =>
  RecommendUser({
    ...row,
    photos: (readRows(row.gallery?.photos) ?? []).slice(0, SHOWN_PHOTOS),
    voice_introduce: VoiceIntroduce(row.voice_introduce ?? {}),
  });
