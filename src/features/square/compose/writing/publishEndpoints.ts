import type { apiPaths } from '@/constants/apiPaths';
import type { OfPost } from '@/features/square/state/postEndpoints';
import type { AddonData, MomentFields, ServerPost, SubjectFields } from '@/features/square/state/records';
import type { Place } from './place';
import type { Topic } from './topics';

declare global {
  interface Endpoints {
    [apiPaths.API_ADD_MOMENT]: { body: NewPost; data: Saved | null };
    [apiPaths.API_ADD_TREE_HOLE_MOMENT]: { body: NewPost; data: Saved | null };
    [apiPaths.API_FEED_POST_UPDATE]: {
      /** A song's new name goes with the `hash` of its audio. */
      body: OfPost & NewPost & { newSongName?: string; hash?: string };
      data: Saved | null;
    };
  }
}

/** What every composer sends. */
export interface Written {
  text: string;
  subjects?: readonly (Topic | Partial<SubjectFields>)[];
  /** joined by commas */
  at_user_ids?: string;
  lc_data?: Place & { is_open: boolean };
}

export interface PostFields extends Written {
  showed_to?: number;
  addon_data?: AddonData;
  outsideInfo?: MomentFields['outsideInfo'];
}

export interface SentPicture {
  url: string | null;
  image_id: string | null;
  aspect_ratio: string | number | null;
}

interface NewPost extends PostFields {
  pictures?: SentPicture[];
  apiver: number;
}

/** The post as the server holds it now. Only an edit reads it. */
interface Saved {
  new_post: ServerPost;
  now?: number;
}
