import type { Files } from './filesTypes';

/**
 * A browser has no files. Here they are entries of the page's Cache Storage, named by their paths: the
 * directory of a file is what stands before its last "/". A picture view gets a copy in memory.
 */
const open = () => caches.open('app-files');

const SAVED_AT = 'x-saved-at';
const pathOf = (request: Request) => decodeURI(new URL(request.url).pathname);
const addresses = new Map<string, string>();

function forget(path: string): void {
  URL.revokeObjectURL(addresses.get(path) ?? '');
  addresses.delete(path);
}

async function write(path: string, content: Blob): Promise<void> {
  forget(path);
  const headers = { [SAVED_AT]: String(Date.now()), 'content-type': content.type };
  await (await open()).put(encodeURI(path), new Response(content, { headers }));
}

async function read(path: string): Promise<Blob | undefined> {
  return (await (await open()).match(encodeURI(path)))?.blob();
}

/** The files of a directory and of its sub-directories. */
async function below(directory: string): Promise<string[]> {
  const requests = await (await open()).keys();
  return requests.map(pathOf).filter((path) => path.startsWith(`${directory}/`));
}

export const files: Files = {
  cacheDirectory: () => '/cache',
  addressOf: (path) => addresses.get(path) ?? path,

  async exists(path) {
    if (addresses.has(path)) return true;
    const content = await read(path);
    if (content) addresses.set(path, URL.createObjectURL(content));
    return content !== undefined || (await below(path)).length > 0;
  },

  async list(directory) {
    const cache = await open();
    const paths = (await below(directory)).filter((path) => path.lastIndexOf('/') === directory.length);
    return Promise.all(
      paths.map(async (path) => {
        const content = await cache.match(encodeURI(path));
        return {
          path,
          name: path.slice(directory.length + 1),
          size: (await content?.blob())?.size ?? 0,
          mtime: Number(content?.headers.get(SAVED_AT)),
        };
      }),
    );
  },

  async remove(path) {
    const cache = await open();
    for (const found of [path, ...(await below(path))]) {
      forget(found);
      await cache.delete(encodeURI(found));
    }
  },

  async move(from, to) {
    const content = await read(from);
    if (!content) throw new Error(`No file ${from}`);
    await write(to, content);
    await files.remove(from);
  },

  download(address, path, headers) {
    const stop = new AbortController();
    const get = async () => {
      const answer = await fetch(address, { headers, signal: stop.signal });
      if (!answer.ok) throw new Error(`status ${answer.status}`);
      await write(path, await answer.blob());
    };
    return { done: get(), cancel: () => stop.abort() };
  },
};
