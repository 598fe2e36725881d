/**
 * Files for tests: the browser's form, on a Cache Storage in memory. A test file that uses them says
 * `jest.mock('@/core/platform/files', () => jest.requireActual('@/core/platform/files.web'))`.
 */
export interface TestDisk {
  /** Paths of all files. */
  paths(): string[];
  /** Puts a file there, as an earlier run did. */
  put(path: string, file?: { size?: number; savedAt?: number }): void;
  /** The addresses that were asked for, in order. */
  readonly requested: string[];
}

/** An empty device; `reply` answers each download with a status, at once or later, or fails it. */
export function installFiles(reply: (address: string) => number | Promise<number> = () => 200): TestDisk {
  const entries = new Map<string, Response>();
  const requested: string[] = [];
  const cache = {
    put: async (path: string, answer: Response) => void entries.set(path, answer),
    match: async (path: string | { url: string }) => entries.get(keyOf(path))?.clone(),
    keys: async () => [...entries.keys()].map((path) => ({ url: `http://page${path}` })),
    delete: async (path: string | { url: string }) => entries.delete(keyOf(path)),
  };
  Object.assign(globalThis, {
    caches: { open: async () => cache },
    fetch: async (address: string, { signal }: { signal?: AbortSignal } = {}) => {
      requested.push(address);
      const status = await reply(address);
      if (signal?.aborted) throw new Error('aborted');
      return new Response(new Blob([`${status} of ${address}`]), { status });
    },
  });
  let copies = 0;
  URL.createObjectURL = () => `blob:${++copies}`;
  URL.revokeObjectURL = () => {};
  return {
    requested,
    paths: () => [...entries.keys()],
    put(path, { size = 1, savedAt = Date.now() } = {}) {
      const headers = { 'x-saved-at': String(savedAt) };
      entries.set(path, new Response(new Blob(['x'.repeat(size)]), { headers }));
    },
  };
}

const keyOf = (path: string | { url: string }) =>
  typeof path === 'string' ? path : new URL(path.url).pathname;
