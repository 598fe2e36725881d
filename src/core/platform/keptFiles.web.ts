/** Files that a browser keeps for the app, in one table of its IndexedDB. */
const DATABASE = 'kept-files';
const TABLE = 'files';

function open(): Promise<IDBDatabase> {
  return new Promise((resolve, reject) => {
    const request = indexedDB.open(DATABASE, 1);
    request.onupgradeneeded = () => request.result.createObjectStore(TABLE);
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

let database: IDBDatabase | undefined;

function table(mode: IDBTransactionMode): IDBObjectStore {
  if (!database) throw new Error('The browser keeps no files');
  return database.transaction(TABLE, mode).objectStore(TABLE);
}

const answerOf = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

/** Commits at once: a page that is being left does not live to see the answer. */
async function change(write: (files: IDBObjectStore) => IDBRequest): Promise<void> {
  const files = table('readwrite');
  const answer = answerOf(write(files));
  files.transaction.commit();
  await answer;
}

export const keptFiles = {
  /** Comes first: the other operations need what it opens. */
  async readAll(): Promise<Map<string, Uint8Array>> {
    database ??= await open();
    const files = table('readonly');
    const [names, contents] = await Promise.all([answerOf(files.getAllKeys()), answerOf(files.getAll())]);
    return new Map(names.map((name, at) => [String(name), contents[at]]));
  },
  write: (name: string, content: Uint8Array) => change((files) => files.put(content, name)),
  remove: (name: string) => change((files) => files.delete(name)),
};
