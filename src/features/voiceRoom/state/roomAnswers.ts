import type { apiPaths } from '@/constants/apiPaths';

/** Rooms of every kind, those of the games too, are made and found through the same two endpoints. */
declare global {
  interface Endpoints {
    [apiPaths.CREATE_AUDIO_ROOM]: { body: RoomToCreate; data: AnsweredRoom | null };
    [apiPaths.API_FIND_ROOM]: {
      body: { room_id: string; user_id: string; lc?: string };
      data: AnsweredRoom | null;
    };
  }
}

interface RoomToCreate {
  type: string;
  /** "" or four digits */
  password: string;
  child_type?: string;
  /** the user's location */
  lc?: string;
  /** of a voice room */
  title?: string;
  /** the lowest level of a player who may come in */
  limit_level?: number;
  /** These two are flying chess's. */
  start_dices?: string;
  active_count?: number;
}

/** A room that the server has made, found or picked for the user. */
export interface AnsweredRoom {
  room_id?: string;
  /** its type */
  level?: string;
}
