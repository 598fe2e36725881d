/*
 * Opens the song list with a test host that holds one song and gives the same prepared answer to
 * uploads and deletions, then checks the button, the refresh flag and the row.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { DB } from '@/core/storage';
import { installHost } from '@/testing';
import { openPage } from '@/testing/feedPages';
import { press } from '@/testing/touches';

beforeEach(async () => {
  jest.useFakeTimers();
  // Resets the flag, so that a true left by an earlier case cannot pass for this one's result.
  await DB.put('refreshMoment', 'false');
});

/**
 * Status 3 is what makes the button read '重新上传', which the upload test presses.
 */
const song = { local_id: 's', song_name: '夏夜', size: 3_407_872, length: 182, status: 3 };

function openSongs(answer: string) {
  const host = installHost({
    getLocalRecordMusicList: (callback) => callback(null, JSON.stringify([song])),
    uploadLocalRecordMusic: (_id, callback) => callback(null, answer),
    // The callback is taken as the last argument, however many come before it.
    deleteLocalRecordMusic: (...args) => (args.at(-1) as (error: null, json: string) => void)(null, answer),
  });
  return openPage({ host, real: ['UploadMusic'] });
}
const withStatus = (status: unknown) => JSON.stringify({ data: { local_id: 's', status } });

// Only the answer with status 1 raises the refresh flag. An answer that is not JSON counts as a
// failed upload, so the button offers another try.
test.each([
  [withStatus(0), '已上传', false],
  [withStatus(1), '上传中', true],
  [withStatus(5), '上传', false],
  ['<html>', '重新上传', false],
])('after the upload answer %s the button reads %s', async (answer, button, reloadsPage) => {
  await openSongs(answer);
  expect(screen.getByText('3.3M   182s')).toBeTruthy();
  await press('重新上传');
  expect(screen.getByText(button)).toBeTruthy();
  expect(await DB.get('refreshMoment')).toBe(reloadsPage);
});

test.each([true, false])('a song goes only when the host has deleted it: %s', async (isDeleted) => {
  await openSongs(withStatus(isDeleted));
  fireEvent(screen.getByText('《夏夜》'), 'longPress');
  await press('确定');
  expect(screen.queryByText('《夏夜》') === null).toBe(isDeleted);
});
