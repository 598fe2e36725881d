import { Directory, File, Paths } from 'expo-file-system';
import { escapedAddress } from './escapedAddress';
import type { Files } from './filesTypes';

const SCHEME = 'file://';

const addressOf = (path: string) => SCHEME + path;
const pathOf = (address: string) => address.replace(SCHEME, '').replace(/\/$/, '');

export const files: Files = {
  addressOf,
  cacheDirectory: () => pathOf(Paths.cache.uri),

  async exists(path) {
    return Paths.info(addressOf(path)).exists;
  },

  async list(directory) {
    return new Directory(addressOf(directory))
      .list()
      .filter((entry) => entry instanceof File)
      .map((file) => {
        const { size = 0, modificationTime = 0 } = file.info();
        return { path: `${directory}/${file.name}`, name: file.name, size, mtime: modificationTime };
      });
  },

  async remove(path) {
    const address = addressOf(path);
    if (Paths.info(address).isDirectory) new Directory(address).delete();
    else new File(address).delete();
  },

  async move(from, to) {
    const target = new File(addressOf(to));
    target.parentDirectory.create({ intermediates: true, idempotent: true });
    await new File(addressOf(from)).move(target, { overwrite: true });
  },

  download(address, path, headers) {
    const target = new File(addressOf(path));
    target.parentDirectory.create({ intermediates: true, idempotent: true });
    const task = File.createDownloadTask(escapedAddress(address), target, { headers });
    let cancel = () => {};
    // On Android a cancelled task may never answer.
    const cancelled = new Promise<never>((_resolve, reject) => {
      cancel = () => {
        task.cancel();
        reject(new Error('cancelled'));
      };
    });
    const done = Promise.race([task.downloadAsync(), cancelled]).then(() => {});
    return { done, cancel: () => cancel() };
  },
};
