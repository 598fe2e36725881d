import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Browser } from 'playwright-core';
import { type Device, launchBrowser, openDevice } from './support/device';
import { root, type Service, startService } from './support/service';

export type Journey = Device;

type JourneyTest = (title: string, steps: (journey: Journey) => Promise<void>) => void;

/**
 * One browser and one service for a file of journeys. Each journey gets an empty device, and begins with
 * `start()` as somebody signed in, or with `page.goto(address)` at the login.
 */
export function describeJourneys(name: string, journeys: (test: JourneyTest) => void): void {
  describe(name, () => {
    let browser: Browser;
    let service: Service;

    beforeAll(async () => {
      service = await startService();
      browser = await launchBrowser();
    });
    afterAll(async () => {
      await browser?.close();
      service?.stop();
    });

    journeys((title, steps) => {
      test(title, async () => {
        await service.reset();
        const device = await openDevice(browser, service);
        try {
          await steps(device);
          expect(device.errors).toEqual([]);
        } catch (error) {
          const folder = join(root, 'test-results');
          mkdirSync(folder, { recursive: true });
          const file = `${name} ${title}`.replace(/\W+/g, '-').slice(0, 80);
          await device.page.screenshot({ path: join(folder, `${file}.png`) });
          throw error;
        } finally {
          await device.close();
        }
      });
    });
  });
}
