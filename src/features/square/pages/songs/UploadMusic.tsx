/*
 * Lists the recorded songs from the store and turns the taps on a row into actions. Mounting loads
 * the list, and later changes to it arrive through the selector. For playing, a song is wrapped as
 * a post with one audio, where missing fields become an empty text or 0. A long press deletes
 * nothing yet: it only remembers the song, which opens the question whose right button dispatches
 * the deletion.
 */
import { useCallback, useState } from 'react';
import { settings } from '@/constants/settings';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { playMusic } from '@/features/square/shared/actions/hostActions';
import {
  deleteRecordedSong,
  loadRecordedSongs,
  uploadRecordedSong,
} from '@/features/square/state/recordedSongRequests';
import { Moment } from '@/features/square/state/records';
import type { LocalMusic } from '@/features/square/state/uploadMusicReducer';
import { RemindModal } from '@/ui/dialog/RemindModal';
import { useEvent } from '@/ui/hooks/useEvent';
import { useMount } from '@/ui/hooks/useMount';
import { LoadMoreFooter } from '@/ui/list/LoadMoreFooter';
import { PagedList } from '@/ui/list/PagedList';
import { Page } from '@/ui/page/Page';
import { EmptyNotice } from '../frame';
import { UploadMusicCell } from './UploadMusicCell';

declare global {
  interface RouteParams {
    UploadMusic: undefined;
  }
}

/** The music player plays posts. */
const asPost = (song: LocalMusic) =>
  Moment({
    _id: song.local_id,
    isLocal: true,
    audios: [
      {
        default_img: settings.defaultSongCover,
        song_img: settings.defaultSongCover,
        url: song.file_path ?? '',
        length: song.length ?? 0,
        size: song.fileSize ?? 0,
        local_id: song.local_id ?? '',
        room_id: song.room_id ?? '',
        music_id: song.music_id ?? '',
        song_name: song.song_name ?? '',
      },
    ],
  });

/**
 * Rows are identified by the device's own id, since a song that is not uploaded is no post yet.
 */
const idOf = (song: LocalMusic) => song.local_id;

/** The songs that were recorded on this device: to play, upload and delete. */
export default function UploadMusic() {
  const dispatch = useAppDispatch();
  const songs = useAppSelector((state) => state.uploadMusic.uploadMusicList);
  // One value serves as both the dialog's visibility and its target, so the question cannot be
  // open without a song.
  const [toDelete, setToDelete] = useState<LocalMusic | null>(null);
  useMount(() => dispatch(loadRecordedSongs()));

  const play = useEvent((song: LocalMusic) => dispatch(playMusic(asPost(song))));
  const upload = useEvent((song: LocalMusic) => dispatch(uploadRecordedSong(song)));
  // The empty list relies on play, upload and setToDelete keeping their identity; a value that
  // changes between draws would stay frozen here at its first state. Steady functions also let the
  // memoized cells skip drawing when their song is unchanged.
  const renderRow = useCallback(
    (song: LocalMusic) => (
      <UploadMusicCell
        song={song}
        onPressPlayBtn={play}
        onPressUploadBtn={upload}
        onLongPress={setToDelete}
      />
    ),
    [],
  );

  return (
    <Page title="上传歌曲">
      <PagedList
        rows={songs}
        idOf={idOf}
        renderRow={renderRow}
        empty={<EmptyNotice text="还没有本地歌曲，赶快去KTV房间录制吧~" />}
        footer={<LoadMoreFooter isNoMore />}
      />
      <RemindModal
        visible={toDelete !== null}
        remindText={tranlationText('是否删除此歌曲')}
        leftButtonText={tranlationText('取消')}
        rightButtonText={tranlationText('确定')}
        onClose={() => setToDelete(null)}
        rightButtonOnpress={() => toDelete && dispatch(deleteRecordedSong(toDelete))}
      />
    </Page>
  );
}
