import { connect } from 'node:net';

/** Whether something answers on a port of this machine, whichever address it listens on. */
export async function isTaken(port) {
  const answers = ['127.0.0.1', '::1'].map(
    (host) =>
      new Promise((resolve) => {
        const socket = connect({ port, host });
        socket.once('connect', () => resolve(true)).once('error', () => resolve(false));
        socket.once('close', () => resolve(false));
        socket.once('connect', () => socket.destroy());
      }),
  );
  return (await Promise.all(answers)).includes(true);
}

/** For each port itself or the next one that is free, no two the same. */
export async function freePorts(wanted) {
  const found = [];
  for (let port of wanted) {
    while (found.includes(port) || (await isTaken(port))) port += 1;
    found.push(port);
  }
  return found;
}
