/*
 * Asks the host for the songs recorded on this device, and to upload or delete one, then brings
 * the store in line with its answers. Each thunk hands the host a callback and dispatches only
 * from there, so the store stays unchanged until an answer comes. Upload and delete read theirs
 * through `withData`.
 */
import { storageKeys } from '@/constants/storageKeys';
import {
  deleteLocalRecordMusic,
  getLocalRecordMusicList,
  uploadLocalRecordMusic,
} from '@/core/host/rnToNativeUtils';
import type { HostCallback } from '@/core/platform/hostTypes';
import { DB } from '@/core/storage';
import type { AppThunk } from '@/core/store/types';
import { parseJson, parseJsonList } from '@/core/utils/parseJson';
import { isRecord } from '@/core/utils/values';
import { deleteLocalMusic, updateLocalMusicList, updateLocalMusicUploadStatus } from './uploadMusicActions';
import { type LocalMusic, uploadStatus } from './uploadMusicReducer';

interface SongAnswer {
  local_id?: string;
  status?: number | boolean;
}

/** An error, or an answer that can't be read, changes nothing. */
const withData =
  (take: (data: SongAnswer) => void): HostCallback =>
  (error, json) => {
    const data = error ? undefined : parseJson<{ data: SongAnswer }>(json)?.data;
    if (data) take(data);
  };

export const loadRecordedSongs = (): AppThunk => (dispatch) =>
  getLocalRecordMusicList((error, json) => {
    const datas = error ? undefined : parseJsonList(json);
    // Entries that aren't objects are dropped, the rest of the list is still used.
    if (datas) dispatch(updateLocalMusicList({ datas: datas.filter(isRecord) }));
  });

/** Progress and the end come later, as messages of the host. */
export const uploadRecordedSong =
  (song: LocalMusic): AppThunk =>
  (dispatch) => {
    const id = song.local_id ?? '';
    uploadLocalRecordMusic(
      id,
      withData(({ local_id = id, status }) => {
        const isUnderWay = status === 1 || status === 2;
        if (isUnderWay) DB.put(storageKeys.REFRESH_MOMENT, 'true');
        // Status 1 or 2 means uploading and 0 uploaded; any other value, a missing one or `true`
        // included, puts the song back to not uploaded.
        const atRest = status === 0 ? uploadStatus.uploaded : uploadStatus.notUploaded;
        dispatch(
          updateLocalMusicUploadStatus({ local_id, status: isUnderWay ? uploadStatus.uploading : atRest }),
        );
      }),
    );
  };

export const deleteRecordedSong =
  (song: LocalMusic): AppThunk =>
  (dispatch) => {
    const id = song.local_id ?? '';
    deleteLocalRecordMusic(
      id,
      song.file_path ?? '',
      withData(({ local_id = id, status }) => {
        // Here a truthy status means success, unlike in the upload, where 0 stands for done. With
        // 0, `false` or no status the song stays in the list.
        if (status) dispatch(deleteLocalMusic({ local_id }));
      }),
    );
  };
