import { once } from 'node:events';
import { parentPort, Worker, workerData } from 'node:worker_threads';
import { drawEveryScreen, rounds } from './drawEveryScreen.mjs';

/** `drawEveryScreen` with the rounds of these names, beside other work. */
export async function drawInThread(code, platform, roundNames) {
  const worker = new Worker(new URL(import.meta.url), { workerData: { code, platform, roundNames } });
  const [result] = await once(worker, 'message');
  await worker.terminate();
  return result;
}

if (workerData?.roundNames) {
  const { code, platform, roundNames } = workerData;
  const chosen = roundNames.map((name) => rounds[name]);
  parentPort.postMessage(await drawEveryScreen(code, platform, chosen));
}
