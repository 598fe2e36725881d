import type { Device } from './device';
import { eventually } from './waiting';
import { worded } from './worded';

/** Scrolls the list with this test id on until the condition holds. */
export async function scrollUntil(
  { page }: Pick<Device, 'page'>,
  testId: string,
  holds: () => Promise<boolean>,
): Promise<void> {
  const list = page.getByTestId(testId).filter({ visible: true }).last();
  await eventually(async () => {
    if (await holds()) return;
    await list.evaluate((element) => element.scrollBy(0, 400));
    throw new Error(`Scrolling "${testId}" did not bring what was waited for`);
  });
}

/** Waits until the service has been asked this often for a path, and answers the latest request. */
export const asked = ({ requests }: Device, path: string, times = 1) =>
  eventually(async () => {
    const all = await requests(path);
    expect(all).toHaveLength(times);
    return all[times - 1];
  });

/** Answers the first request for a path that follows the action. */
export async function causesRequest({ requests }: Device, path: string, action: () => Promise<unknown>) {
  const before = (await requests(path)).length;
  await action();
  return eventually(async () => {
    const all = await requests(path);
    expect(all.length).toBeGreaterThan(before);
    return all[before];
  });
}

/** Taps a title of a pager and waits for its page: acting on one that still slides would scroll the pager itself. */
export async function turnTo({ page }: Device, title: string): Promise<void> {
  await page
    .getByRole('tab')
    .getByText(worded(title), { exact: true })
    .filter({ visible: true })
    .first()
    .click();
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
