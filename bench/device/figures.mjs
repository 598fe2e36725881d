// What a phone pays, measured on the Android bundle in the stand-in for the native runtime.
import { setFlagsFromString } from 'node:v8';
import { compile } from '../../dev/device/runtime.mjs';
import { startService } from '../../dev/service/server.mjs';
import { scriptOf } from '../../scripts/lib/deviceBundle.mjs';
import { screenFigures } from './screenFigures.mjs';
import { startTimes } from './startTimes.mjs';

const platform = 'android';

/** A phone's engine interprets. This one would compile the hot screens, which speeds them up and fills the heap. */
const INTERPRET_ONLY = '--no-opt --no-sparkplug --no-lazy-feedback-allocation --no-flush-bytecode';

export async function deviceFigures() {
  setFlagsFromString(INTERPRET_ONLY);
  const entries = ['index.ts', 'bench/device/oneText.tsx', 'bench/device/withEmptyScreen.ts'];
  const [app, oneText, steered] = (await Promise.all(entries.map((entry) => scriptOf(entry, platform)))).map(
    compile,
  );
  const service = await startService({ port: 0, quiet: true });
  const host = `http://127.0.0.1:${service.port}`;
  try {
    // First, while no earlier app is in the heap.
    const screens = await screenFigures(steered, host);
    return [...(await startTimes(app, oneText)), ...screens];
  } finally {
    await service.close();
  }
}
