/** Files that a browser keeps for the app, in one table of its IndexedDB. */
const DATABASE = 'kept-files';
const TABLE = 'files';

function open(): Promise<IDBDatabase> {
  return new Promise((resolve, reject) => {
    const request = indexedDB.open(DATABASE, 1);
    // Runs when this browser has no database of version 1 yet. The table has no key path, so `put`
    // must be given the name as a separate key.
    request.onupgradeneeded = () => request.result.createObjectStore(TABLE);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

/**
 * Shared by all calls, so that calls made at the same time wait for one connection.
 */
let opened: Promise<IDBDatabase> | undefined;

async function table(mode: IDBTransactionMode): Promise<IDBObjectStore> {
  opened ??= open();
  return (await opened).transaction(TABLE, mode).objectStore(TABLE);
}

const answerOf = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

export const keptFiles = {
  async readAll(): Promise<Map<string, Uint8Array>> {
    const files = await table('readonly');
    // Both requests start before either is awaited, which keeps them in one transaction. Both
    // answer in key order, so the name at index 2 belongs to the content at index 2.
    const [names, contents] = await Promise.all([answerOf(files.getAllKeys()), answerOf(files.getAll())]);
    return new Map(names.map((name, at) => [String(name), contents[at]]));
  },
  async write(name: string, content: Uint8Array): Promise<void> {
    await answerOf((await table('readwrite')).put(content, name));
  },
  async remove(name: string): Promise<void> {
    await answerOf((await table('readwrite')).delete(name));
  },
};
