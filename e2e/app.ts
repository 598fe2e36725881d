import { type ChildProcess, spawn } from 'node:child_process';
import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { type Browser, chromium, type Page } from 'playwright-core';

const root = join(__dirname, '..');

/** Starts the stand-in service with the browser build on a free port and answers its address. */
function startService(): Promise<{ address: string; process: ChildProcess }> {
  const service = spawn(process.execPath, [
    join(root, 'dev/service/server.mjs'),
    '--port',
    '0',
    '--web',
    join(root, 'build/web'),
  ]);
  return new Promise((resolve, reject) => {
    let output = '';
    const read = (chunk: Buffer) => {
      output += chunk;
      const [address] = /http:\/\/127\.0\.0\.1:\d+/.exec(output) ?? [];
      if (address) resolve({ address, process: service });
    };
    service.stdout.on('data', read);
    service.stderr.on('data', read);
    service.once('exit', () => reject(new Error(`The stand-in service ended:\n${output}`)));
  });
}

export interface Journey {
  page: Page;
  address: string;
  /** Makes a path of the stand-in service slow, failing or unreadable. */
  trouble: (order: { path: string; [how: string]: unknown }) => Promise<void>;
}

/** One browser and one service for a file of journeys; each journey gets a fresh person with an empty device. */
export function describeJourneys(name: string, journeys: (test: JourneyTest) => void): void {
  describe(name, () => {
    let browser: Browser;
    let service: { address: string; process: ChildProcess };

    beforeAll(async () => {
      service = await startService();
      browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH || '/usr/bin/chromium' });
    });
    afterAll(async () => {
      await browser?.close();
      service?.process.kill();
    });

    journeys((title, steps) => {
      test(title, async () => {
        const { address } = service;
        await fetch(`${address}/__dev/reset`, { method: 'POST' });
        await fetch(`${address}/__dev/trouble`, { method: 'DELETE' });
        const context = await browser.newContext({
          viewport: { width: 375, height: 812 },
          deviceScaleFactor: 2,
          hasTouch: true,
          locale: 'zh-CN',
        });
        const page = await context.newPage();
        const errors: string[] = [];
        page.on('pageerror', (error) => errors.push(String(error)));
        try {
          await page.goto(address);
          await steps({
            page,
            address,
            trouble: async (order) => {
              await fetch(`${address}/__dev/trouble`, {
                method: 'POST',
                headers: { 'Content-Type': 'application/json' },
                body: JSON.stringify(order),
              });
            },
          });
          expect(errors).toEqual([]);
        } catch (error) {
          const folder = join(root, 'test-results');
          mkdirSync(folder, { recursive: true });
          await page.screenshot({ path: join(folder, `${name} ${title}.png`.replace(/[^\w.]+/g, '-')) });
          throw error;
        } finally {
          await context.close();
        }
      });
    });
  });
}

type JourneyTest = (title: string, steps: (journey: Journey) => Promise<void>) => void;
