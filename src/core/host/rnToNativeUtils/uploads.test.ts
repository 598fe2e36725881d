import { installHost, onEmptyPhone, setPlatform } from '@/testing';
import { uploadFile, uploadImageToQiNiu, uploadVideoToQiNiu } from '.';

const uploaded = '{"result":true,"file_url":"u","file_id":"f"}';

onEmptyPhone();

/** A host that answers after the given times. */
function hostAnsweringAt(...times: number[]) {
  const answer = (_file: string, _timeout: number, callback: any) => {
    // Every given time calls back once more, so `[10, 20]` makes a host that answers twice, and
    // `[60_001]` one that answers a millisecond after the default limit.
    for (const time of times) setTimeout(() => callback(null, uploaded), time);
  };
  return installHost({ uploadImageToQiNiu: answer, uploadVideoToQiNiu: answer });
}

it.each([
  ['the first of two answers', [10, 20], [null, uploaded]],
  ['a time-out, not the late answer', [60_001], [new Error('Upload timeout')]],
])('gives the caller %s', async (_title, times, expected) => {
  const host = hostAnsweringAt(...times);
  const onPicture = jest.fn();
  const onVideo = jest.fn();
  uploadImageToQiNiu('/a.png', undefined, onPicture);
  uploadVideoToQiNiu('{"path":"/a.mp4","size":1}', undefined, onVideo);
  await jest.advanceTimersByTimeAsync(70_000);
  // A time-out reaches the callback as `(error, undefined)`. `toEqual` compares the lengths of
  // arrays, so the expected arguments need that second `undefined` as well.
  expect(onPicture.mock.calls).toEqual([[...expected, ...(expected.length === 1 ? [undefined] : [])]]);
  expect(onVideo.mock.calls).toEqual(onPicture.mock.calls);
  // The limit was passed as undefined, so this also shows that the default goes to the host and
  // not just to the local timer.
  expect(host.calls[0].args.slice(0, 2)).toEqual(['/a.png', 60_000]);
});

it('still gives the answer after the time limit was taken away', async () => {
  hostAnsweringAt(60_001);
  const done = jest.fn();
  // The trailing call runs the returned function at once. It clears the timer but leaves the
  // upload open, so the answer at 60,001 ms still counts as the first.
  uploadImageToQiNiu('/a.png', 60_000, done)();
  await jest.advanceTimersByTimeAsync(70_000);
  expect(done.mock.calls).toEqual([[null, uploaded]]);
});

it('answers at once, and once, when the host lacks the upload or fails', () => {
  const done = jest.fn();
  installHost({ uploadImageToQiNiu: null });
  uploadImageToQiNiu('/a.png', undefined, done);
  setPlatform('ios');
  uploadImageToQiNiu('/a.png', undefined, done);
  installHost({
    uploadImageToQiNiu: () => {
      throw new Error('no file');
    },
  });
  uploadImageToQiNiu('/a.png', undefined, done);
  // A time limit left running after an early failure would fire here; the three messages below
  // show that none adds a second answer.
  jest.runAllTimers();
  expect(done.mock.calls.map(([error]) => error.message)).toEqual([
    'Android native method not available',
    'iOS native method not available',
    'no file',
  ]);
});

it('uploads by message under the action that the caller waits for', () => {
  const host = installHost();
  uploadFile('/log.txt', 'LOG_SENT', 5000);
  expect(host.messages).toEqual([
    {
      action: 'LOG_SENT',
      type: 'RN_Native',
      options: { needcallback: true, timeout: 5000 },
      params: { path: '/log.txt', platform: 'qiniu' },
    },
  ]);
});
