import type { Device } from './device';

/** Pulls down the list that shows at this height of the window. */
export async function pullDown({ page }: Device, from = 300): Promise<void> {
  await page.mouse.move(180, from);
  await page.mouse.down();
  await page.mouse.move(180, from + 200, { steps: 6 });
  await page.mouse.up();
}

/** Scrolls the list with this test id on until the condition holds. */
export async function scrollUntil(
  { page }: Device,
  testId: string,
  holds: () => Promise<boolean>,
): Promise<void> {
  const list = page.getByTestId(testId).filter({ visible: true }).last();
  for (let steps = 0; steps < 200 && !(await holds()); steps++) {
    await list.evaluate((element) => element.scrollBy(0, 400));
    await page.waitForTimeout(100);
  }
  expect(await holds()).toBe(true);
}

/** Waits until the service has been asked for a path more often than before the action. */
export async function causesRequest(
  { page, requests }: Device,
  path: string,
  action: () => Promise<unknown>,
) {
  const before = (await requests(path)).length;
  await action();
  for (let tries = 0; tries < 200 && (await requests(path)).length === before; tries++)
    await page.waitForTimeout(100);
  const request = (await requests(path))[before];
  expect(request).toBeDefined();
  return request;
}

/** Taps a title of a pager and waits for its page: acting on one that still slides would scroll the pager itself. */
export async function turnTo({ page }: Device, title: string): Promise<void> {
  await page.getByRole('tab').getByText(title, { exact: true }).filter({ visible: true }).first().click();
  await page.evaluate(async () => {
    const places = () =>
      [...document.querySelectorAll<HTMLElement>('[style*="translateX"]')]
        .filter((pages) => pages.offsetHeight > 300)
        .map((pages) => pages.style.transform)
        .join();
    for (let last = '', still = 0; still < 10; last = places()) {
      await new Promise(requestAnimationFrame);
      still = places() === last ? still + 1 : 0;
    }
  });
}
