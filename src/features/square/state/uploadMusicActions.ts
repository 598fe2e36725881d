/*
 * Creates the actions for songs on the device and declares their payloads in the global `Actions`.
 * The list action replaces all songs, while the others name one song by its `local_id`. The
 * reducer ignores an id that it doesn't hold, so a late progress report for a deleted song has no
 * effect.
 */
import { actionType } from '@/constants/actionTypes';
import { actionCreator } from '@/core/store/actionCreator';
import type { HostSong } from './uploadMusicReducer';

declare global {
  interface Actions {
    [actionType.UPDATE_LOACL_MUSIC_LIST]: { payload: { datas?: readonly HostSong[] | null } };
    [actionType.UPDATE_LOACL_MUSIC_UPLOAD_PROGRESS]: { payload: { local_id: string; progress: number } };
    /**
     * With `uploadStatus.failed` the reducer also sets the song's progress back to null.
     */
    [actionType.UPDATE_LOACL_MUSIC_UPLOAD_STATUS]: { payload: { local_id: string; status: number } };
    [actionType.DELETE_LOACL_MUSIC]: { payload: { local_id: string } };
  }
}

/** The songs recorded on this device, as the host lists them. */
export const updateLocalMusicList = (payload: { datas?: readonly HostSong[] | null }) =>
  actionCreator({ type: actionType.UPDATE_LOACL_MUSIC_LIST, payload });

/** `progress` goes from 0 to 1. */
export const updateLocalMusicUploadProgress = (payload: { local_id: string; progress: number }) =>
  actionCreator({ type: actionType.UPDATE_LOACL_MUSIC_UPLOAD_PROGRESS, payload });

/** `status` is one of `uploadStatus`, not the host's own number. */
export const updateLocalMusicUploadStatus = (payload: { local_id: string; status: number }) =>
  actionCreator({ type: actionType.UPDATE_LOACL_MUSIC_UPLOAD_STATUS, payload });

/**
 * Takes the song out of the list in the store; the reducer doesn't touch the recorded file.
 */
export const deleteLocalMusic = (payload: { local_id: string }) =>
  actionCreator({ type: actionType.DELETE_LOACL_MUSIC, payload });
