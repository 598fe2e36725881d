import type { HostCallback } from '@/platform/hostTypes';
import { launchProps } from '../../web/launchProps';
import { later, push } from '../events';

const STEP_TIME = 300;
const STEPS = 5;

const { host } = launchProps();

let songs = ['晴天', '小幸运', '起风了'].map((song_name, n) => ({
  local_id: `song${n + 1}`,
  file_path: `${host}/audio/song${n + 1}-30.wav`,
  avater: `${host}/img/cover/song${n + 1}.svg`,
  music_id: `music${n + 1}`,
  song_name,
  room_id: '10086',
  creat_time: Math.floor(Date.now() / 1000) - n * 86_400,
  length: 30,
  size: 480_000,
  status: 1,
}));

export function listSongs(callback: HostCallback): void {
  later(() => callback(null, JSON.stringify(songs)));
}

/** Reports its progress, then the end, as messages. */
export function uploadSong(local_id: string, callback: HostCallback): void {
  later(() => callback(null, JSON.stringify({ data: { local_id, status: 1 } })));
  for (let step = 1; step <= STEPS; step++) {
    later(
      () => push('ACTION_LOCAL_MUSIC_UPLOAD_PROGRESS', { local_id, progress: step / STEPS }),
      step * STEP_TIME,
    );
  }
  later(() => push('ACTION_LOCAL_MUSIC_UPLOAD_STATUS', { local_id, status: 1 }), (STEPS + 1) * STEP_TIME);
}

export function deleteSong(local_id: string, callback: HostCallback): void {
  songs = songs.filter((song) => song.local_id !== local_id);
  later(() => callback(null, JSON.stringify({ data: { local_id, status: true } })));
}
