import type { HostCallback } from '@/core/platform/hostTypes';
import { imagePicker } from '@/core/platform/imagePicker';
import { installHost } from '@/testing';
import { UploadQueue } from './UploadQueue';

jest.useFakeTimers();

const settle = () => jest.advanceTimersByTimeAsync(0);
const photo = (name: string) => ({ path: `file:${name}`, width: 3000, height: 4000 });

function openQueue(limit = 9) {
  const resizes = new Map<string, (works?: boolean) => void>();
  jest.spyOn(imagePicker, 'resize').mockImplementation(
    (path, sizeFor) =>
      new Promise((resolve, reject) => {
        resizes.set(path.slice(5), (works = true) =>
          works
            ? resolve({ path: `${path}-small`, ...sizeFor({ width: 3000, height: 4000 }) })
            : reject(new Error()),
        );
      }),
  );
  const uploads = new Map<string, HostCallback>();
  const host = installHost({
    uploadImageToQiNiu: (path, _timeout, answer) => void uploads.set(path, answer),
  });
  const queue = new UploadQueue(limit);
  return {
    queue,
    add: (...names: string[]) => queue.add(names.map(photo)),
    resizesBegun: () => [...resizes.keys()],
    uploadsBegun: () => [...uploads.keys()],
    async resized(name: string, works?: boolean) {
      resizes.get(name)!(works);
      await settle();
    },
    async answer(
      path: string,
      text = JSON.stringify({ result: true, file_url: `url/${path}`, file_id: path }),
    ) {
      uploads.get(path)!(null, text);
      await settle();
    },
    toasts: host.toasts,
  };
}

test('pictures are reduced two at a time, uploaded one by one in the order of picking, and waited for', async () => {
  const { queue, add, resized, answer, resizesBegun, uploadsBegun } = openQueue();
  add('a', 'b', 'c');
  const loaded = queue.whenLoaded();
  expect(resizesBegun()).toEqual(['a', 'b']);

  await resized('b', false);
  expect(resizesBegun()).toEqual(['a', 'b', 'c']);
  expect(uploadsBegun()).toEqual([]);
  await resized('a');
  expect(uploadsBegun()).toEqual(['a-small']);
  await answer('a-small');
  await answer('b');
  await resized('c');
  await answer('c-small');

  expect((await loaded)?.map(({ url, aspectRatio }) => `${url} ${aspectRatio}`).toArray()).toEqual([
    'url/a-small 0.75',
    'url/b 0.75',
    'url/c-small 0.75',
  ]);
});

test('pictures that are still being reduced count for the limit', () => {
  const { queue, add, toasts } = openQueue(3);
  add('a', 'b');
  add('c', 'd');
  expect(queue.images.size).toBe(3);
  expect(toasts()).toEqual(['最多只能添加3张图片']);
});

test.each([undefined, 'no json'])('the answer (%s) for a deleted picture lands on no other', async (text) => {
  const { queue, add, resized, answer, toasts } = openQueue();
  add('a');
  await resized('a');
  queue.remove(queue.images.first()!.id);
  add('b');
  await resized('b');
  await answer('a-small', text);
  expect(queue.images.toJS()).toMatchObject([{ showFilePath: 'file:b-small', uploading: true, url: null }]);
  expect(toasts()).toEqual([]);
});

test('a drag during an upload keeps what the upload has brought', async () => {
  const { queue, add, resized, answer } = openQueue();
  add('a', 'b');
  const order = queue.images.map(({ id }) => id).reverse();
  await resized('a');
  await answer('a-small');
  queue.reorder(order.toArray());
  expect(queue.images.map(({ url }) => url).toArray()).toEqual([null, 'url/a-small']);
});

test('when every picture fails, nothing is to be sent', async () => {
  const { queue, add, resized, answer, toasts } = openQueue();
  add('a');
  const loaded = queue.whenLoaded();
  await resized('a');
  await answer('a-small', '{"result":false,"file_url":"x"}');
  expect(await loaded).toBeNull();
  expect(toasts()).toEqual(['图片上传失败一张，请重新选择', '图片上传失败，请重新选择']);
});

test.each([
  { outcome: 'ends the wait, so that the user can choose another', fails: 'a', urls: null },
  { outcome: 'costs only itself', fails: 'a', takesWhatArrives: true, urls: ['url/b-small'] },
  {
    outcome: 'costs only itself once the form has closed',
    fails: 'b',
    takesWhatArrives: true,
    closes: true,
    urls: ['url/a-small'],
  },
])('a picture that fails $outcome', async ({ fails, takesWhatArrives, closes, urls }) => {
  const { queue, add, resized, answer } = openQueue();
  add('a', 'b');
  const loaded = queue.whenLoaded({ takesWhatArrives });
  await resized('a');
  await resized('b');
  for (const name of ['a', 'b']) {
    if (closes && name === 'b') queue.close();
    await answer(`${name}-small`, name === fails ? '' : undefined);
  }
  expect((await loaded)?.map(({ url }) => url).toArray() ?? null).toEqual(urls);
  expect(queue.images.size).toBe(1);
});

test('closing ends the chain and the wait', async () => {
  const { queue, add, resized, answer, uploadsBegun } = openQueue();
  add('a', 'b');
  const loaded = queue.whenLoaded();
  await resized('a');
  await resized('b');
  queue.close();
  await answer('a-small');
  expect(await loaded).toBeNull();
  expect(uploadsBegun()).toEqual(['a-small']);
});
