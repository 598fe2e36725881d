/** What a post begins with that the host shares; the user may change all of it. Further fields are passed over. */
export interface SharedContent extends Record<string, unknown> {
  /** Where the share began, for statistics. */
  share_from?: string;
  /** The post's text. */
  text?: string;
  /** Files on the device, with their size in pixels. */
  images?: { path: string; width: number; height: number }[];
  /** The names of up to three topics. */
  subjects?: string[];
  /** The mentioned users, each with the service's id and the address of the avatar. */
  at_users?: { id: string; name: string; image?: string }[];
}

/** A song that the user recorded in a room, and that is still on the device. */
export interface RecordedSong {
  /** The host's id of the recording. */
  local_id: string;
  /** The file. */
  file_path: string;
  /** The address of a picture; the app doesn't show it. */
  avater?: string;
  /** The service's id of the song. */
  music_id?: string;
  /** The song's name. */
  song_name: string;
  /** The number of the room. */
  room_id?: string;
  /** When it was recorded, in seconds since 1970. */
  creat_time: number;
  /** In seconds. */
  length: number;
  /** In bytes. */
  size: number;
  /** 0 uploaded, 1 not yet, 2 under way, 3 failed */
  status: number;
}
