import { legacyStorageKeys, storageKeys } from '@/constants/storageKeys';
import { DB } from '@/core/storage';
import { withTimeout } from '@/core/utils/withTimeout';
import type { LauncherConfig } from '@/features/login/launcher/launcherConfig';
import type { CountryEntry } from '@/features/login/state/countries';
import type { SignedInUser } from '@/socialData/serverUser';
import type { FeedbackFields } from '@/socialData/state/feedbackReducer';

/** What earlier runs left for this start. */
export interface LaunchStorage {
  config: LauncherConfig | null;
  country: CountryEntry | null;
  noviceCount?: number;
  /** Whoever was signed in, a tourist included. */
  user: SignedInUser | null;
  /** The users' feedback conversations by user id. */
  feedback: Record<string, Partial<FeedbackFields>> | null;
  isFirstStart: boolean;
  hasDeveloperHost: boolean;
}

const { LAUNCHER_CONFIG, COUNTRY_DATA, LOCAL_FEEDBACK_MAP, NOT_FIRST_TIME_INSTALL_ONLY } = storageKeys;
const { USER_INFO, TOURIST_CONFIG, HOST_URL } = legacyStorageKeys;

interface Stored {
  [LAUNCHER_CONFIG]: LauncherConfig;
  [COUNTRY_DATA]: CountryEntry;
  [LOCAL_FEEDBACK_MAP]: LaunchStorage['feedback'];
  [NOT_FIRST_TIME_INSTALL_ONLY]: unknown;
  [USER_INFO]: SignedInUser;
  [TOURIST_CONFIG]: { noviceCount?: number };
  [HOST_URL]: unknown;
}

/** A device that has not answered by then is taken to be unable to. */
const PATIENCE = 5000;

/** Reads everything at once. Answers nothing when the device's store fails. */
export async function readLaunchStorage(): Promise<LaunchStorage | null> {
  try {
    const keys = [LAUNCHER_CONFIG, COUNTRY_DATA, LOCAL_FEEDBACK_MAP, NOT_FIRST_TIME_INSTALL_ONLY];
    const stored = await withTimeout(
      DB.multiGet<Stored>([...keys, USER_INFO, TOURIST_CONFIG, HOST_URL]),
      PATIENCE,
    );
    const user = recordOf(stored[USER_INFO]);
    return {
      config: recordOf(stored[LAUNCHER_CONFIG]),
      country: stored[COUNTRY_DATA] || null,
      noviceCount: recordOf(stored[TOURIST_CONFIG])?.noviceCount,
      user: user?.id && user.token?.access_token ? user : null,
      feedback: recordOf(stored[LOCAL_FEEDBACK_MAP]),
      isFirstStart: !stored[NOT_FIRST_TIME_INSTALL_ONLY],
      hasDeveloperHost: !!stored[HOST_URL],
    };
  } catch {
    return null;
  }
}

/** A sign-out leaves an empty text, and a broken entry reads as a text. */
const recordOf = <Value>(value: Value) => (value !== null && typeof value === 'object' ? value : null);
