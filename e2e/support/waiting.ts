import type { Locator, Page } from 'playwright-core';

const PATIENCE_MS = 40_000;

/**
 * The app drops a tap that follows another one within a second. The wait is a timer of the page: however busy the
 * machine, it ends after the app's own.
 */
export const takeABreath = (page: Page) =>
  page.evaluate(() => new Promise<void>((resolve) => setTimeout(resolve, 1050)));

/** Repeats a check until its expectations hold, and answers its value. */
export async function eventually<Value>(check: () => Promise<Value>): Promise<Value> {
  const limit = Date.now() + PATIENCE_MS;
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
