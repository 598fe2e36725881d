import { existsSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import type { Browser } from 'playwright-core';
import { screens } from '../../src/shell/navigation/screens';
import { type Device, launchBrowser, openDevice } from '../support/device';
import { root, type Service, startService } from '../support/service';
import { allStops, stopsNamed, targetOf } from './allStops';
import { drawContactSheets } from './contactSheet';
import { prepareFaces } from './faces';
import { facesOf } from './stop';
import { tabComponents, visit } from './visit';

/** Set by scripts/tour.mjs. */
const options: { names?: string[]; faces?: string[]; width?: number; out?: string } = JSON.parse(
  process.env.TOUR ?? '{}',
);
const { names = [], width = 375, out = join(root, 'test-results/tour') } = options;

const visits = (names.length === 0 ? allStops : stopsNamed(names))
  .flatMap((row) => facesOf(row.stop).map((face) => ({ ...row, face })))
  .filter(({ face }) => options.faces?.includes(face) ?? true)
  .map((row) => ({ ...row, shot: join(out, `${row.id}.${row.face}.png`) }));

let browser: Browser;
const services: Service[] = [];
const idleDevices: Device[] = [];

/** Visits run side by side, each on a device with a service of its own. */
async function newDevice(): Promise<Device> {
  const service = await startService();
  services.push(service);
  const device = await openDevice(browser, service, { width, scale: 1, hasNotch: width >= 375 });
  await prepareFaces(device.page);
  return device;
}

beforeAll(async () => {
  for (const { shot } of visits) rmSync(shot, { force: true });
  browser = await launchBrowser();
});

afterAll(async () => {
  for (const service of services) service.stop();
  for (const device of idleDevices) await device.close();
  for (const feature of new Set(visits.map((row) => row.feature))) {
    const shots = visits.filter((row) => row.feature === feature).map((row) => row.shot);
    await drawContactSheets(browser, shots.filter(existsSync), join(out, feature));
  }
  await browser.close();
});

for (const { id, stop, face, shot } of visits) {
  test.concurrent(`${id}, ${face}`, async () => {
    const device = idleDevices.pop() ?? (await newDevice());
    try {
      await device.wipe();
      expect([...new Set(await visit(device, stop, face))]).toEqual([]);
    } finally {
      await device.page.screenshot({ path: shot });
      idleDevices.push(device);
    }
  });
}

if (names.length === 0) {
  test('every route and tab has a stop', () => {
    const covered = new Set<unknown>(allStops.map(({ stop }) => targetOf(stop)));
    expect([...Object.keys(screens), ...tabComponents].filter((name) => !covered.has(name))).toEqual([]);
  });
}
