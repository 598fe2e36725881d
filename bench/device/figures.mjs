// What a phone pays, measured on the Android bundle in the stand-in for the native runtime.
import { compile } from '../../dev/device/runtime.mjs';
import { startService } from '../../dev/service/server.mjs';
import { scriptOf } from '../../scripts/lib/deviceBundle.mjs';
import { screenFigures } from './screenFigures.mjs';
import { startTimes } from './startTimes.mjs';

const platform = 'android';

export async function deviceFigures() {
  const entries = ['index.ts', 'bench/device/oneText.tsx', 'bench/device/withEmptyScreen.ts'];
  const [app, oneText, steered] = (await Promise.all(entries.map((entry) => scriptOf(entry, platform)))).map(
    compile,
  );
  const service = await startService({ port: 0, quiet: true });
  const host = `http://127.0.0.1:${service.port}`;
  try {
    return [...(await startTimes(app, oneText)), ...(await screenFigures(steered, host))];
  } finally {
    await service.close();
  }
}
