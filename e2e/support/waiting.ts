import { availableParallelism, loadavg } from 'node:os';
import type { Locator, Page } from 'playwright-core';

/** How long to wait for what must come, in ms: the longer, the more the machine has to do beside this. */
export const patience = () =>
  Number(process.env.PATIENCE) || 30_000 * Math.max(1, loadavg()[0] / availableParallelism());

/**
 * The app drops a tap that follows another one within a second. The wait is a timer of the page: however busy the
 * machine, it ends after the app's own.
 */
export const takeABreath = (page: Page) =>
  page.evaluate(() => new Promise<void>((resolve) => setTimeout(resolve, 1050)));

/** Repeats a check until its expectations hold, and answers its value. */
export async function eventually<Value>(check: () => Promise<Value>): Promise<Value> {
  const limit = Date.now() + patience();
  for (;;) {
    try {
      return await check();
    } catch (error) {
      if (Date.now() > limit) throw error;
    }
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
}

/** Where a view is once it has stopped moving. */
export async function restingBox(view: Locator) {
  await (await view.elementHandle())!.waitForElementState('stable');
  return (await view.boundingBox())!;
}
