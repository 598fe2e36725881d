import type { HostCallback, RecordedSong } from '@/core/platform/hostTypes';
import { launchProps } from '../../web/launchProps';
import { later, push } from '../events';
import { signedInUser } from '../signedIn';

const STEP_TIME = 300;
const STEPS = 5;

const { host } = launchProps();

let songs: RecordedSong[] = ['晴天', '小幸运', '起风了'].map((song_name, n) => ({
  local_id: `song${n + 1}`,
  file_path: `${host}/audio/song${n + 1}-30.wav`,
  avater: `${host}/img/cover/record-${n + 1}.svg`,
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
  later(
    async () => {
      const song = songs.find((other) => other.local_id === local_id);
      const isPosted = song !== undefined && (await post(song).catch(() => false));
      if (isPosted) song.status = 0;
      push('ACTION_LOCAL_MUSIC_UPLOAD_STATUS', { local_id, status: isPosted ? 1 : 0 });
    },
    (STEPS + 1) * STEP_TIME,
  );
}

async function post(song: object): Promise<boolean> {
  const answer = await fetch(`${host}/host/song`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', 'x-access-token': signedInUser().token ?? '' },
    body: JSON.stringify(song),
  });
  return (await answer.json()).code === 1000;
}

export function deleteSong(local_id: string, callback: HostCallback): void {
  songs = songs.filter((song) => song.local_id !== local_id);
  later(() => callback(null, JSON.stringify({ data: { local_id, status: true } })));
}
