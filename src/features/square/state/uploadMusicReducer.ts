/*
 * Keeps the songs recorded on the device together with the state of their uploads. A list from the
 * host replaces everything held, including progress and status set since the last one; after that,
 * single songs are found by `local_id` and changed one at a time. A missing or unknown id gives
 * back the same state object.
 */
import { List, Record, type RecordOf } from 'immutable';
import { actionType } from '@/constants/actionTypes';
import { createReducer } from '@/core/store/createReducer';
import { recordList } from '@/core/store/recordList';

/** What `LocalMusic.status` can be. */
export const uploadStatus = { uploaded: 0, notUploaded: 1, uploading: 2, failed: 3 } as const;

export interface LocalMusicFields {
  /** the host's id of the recording */
  local_id: string | null;
  file_path: string | null;
  avater: string | null;
  music_id: string | null;
  song_name: string | null;
  /** where it was sung */
  room_id: string | null;
  /** Unix time in seconds */
  creat_time: number | null;
  /** in seconds */
  length: number | null;
  /** in bytes */
  fileSize: number | null;
  status: number | null;
  /** from 0 to 1, null while nothing is uploaded */
  uploadProgress: number | null;
}

/** A song that the user recorded and that is still on the device. */
export const LocalMusic = Record<LocalMusicFields>(
  {
    local_id: null,
    file_path: null,
    avater: null,
    music_id: null,
    song_name: null,
    room_id: null,
    creat_time: null,
    length: null,
    fileSize: null,
    status: null,
    uploadProgress: null,
  },
  'LocalMusic',
);
export type LocalMusic = RecordOf<LocalMusicFields>;

/** A song as the host lists it. */
export type HostSong = Partial<LocalMusicFields> & { size?: number };

export interface UploadMusicFields {
  /** in the host's order */
  uploadMusicList: List<LocalMusic>;
}

const UploadMusic = Record<UploadMusicFields>({ uploadMusicList: List() }, 'UploadMusic');
export type UploadMusicState = RecordOf<UploadMusicFields>;

type SongKey = { local_id?: string } | undefined;

/**
 * -1 stands for both a missing id and an unknown song. The null check matters because `local_id`
 * is null by default in a record: without it, a null id would find the first song that has none.
 */
const positionOf = ({ uploadMusicList }: UploadMusicState, payload: SongKey): number =>
  payload?.local_id == null ? -1 : uploadMusicList.findIndex(({ local_id }) => local_id === payload.local_id);

/**
 * The record is replaced at its own position, so the host's order stays. An undefined value in
 * `change` makes the field read as its default, null.
 */
function changeSong(state: UploadMusicState, payload: SongKey, change: Partial<LocalMusicFields>) {
  const position = positionOf(state, payload);
  return position < 0
    ? state
    : state.update('uploadMusicList', (songs) => songs.set(position, songs.get(position)!.merge(change)));
}

export const uploadMusicReducer = createReducer<UploadMusicState>(UploadMusic(), {
  // The host gives the bytes as `size`. Standing after the spread, it wins over a `fileSize` in
  // the same row, and without it `fileSize` is null. The record drops keys it doesn't know, `size`
  // among them.
  [actionType.UPDATE_LOACL_MUSIC_LIST]: (state, { payload }) =>
    state.set(
      'uploadMusicList',
      recordList(payload?.datas, (song) => LocalMusic({ ...song, fileSize: song.size })),
    ),
  [actionType.UPDATE_LOACL_MUSIC_UPLOAD_PROGRESS]: (state, { payload }) =>
    changeSong(state, payload, { uploadProgress: payload?.progress }),
  // A song at 0.4 that fails goes back to null, while any other status leaves the 0.4 in place:
  // spreading false adds no keys.
  [actionType.UPDATE_LOACL_MUSIC_UPLOAD_STATUS]: (state, { payload }) => {
    const status = payload?.status;
    return changeSong(state, payload, {
      status,
      ...(status === uploadStatus.failed && { uploadProgress: null }),
    });
  },
  [actionType.DELETE_LOACL_MUSIC]: (state, { payload }) => {
    const position = positionOf(state, payload);
    return position < 0 ? state : state.set('uploadMusicList', state.uploadMusicList.delete(position));
  },
  [actionType.USER_LOGOUT]: () => UploadMusic(),
});
