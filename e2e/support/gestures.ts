import type { Locator, Page } from 'playwright-core';
import type { Device } from './device';
import { restingBox, takeABreath } from './waiting';

type Phone = Pick<Device, 'page'>;
type Point = [x: number, y: number];

/** A tap, after the time in which the app drops a second one. */
export async function tap({ page, text }: Device, target: string | RegExp | Locator): Promise<void> {
  await takeABreath(page);
  await (typeof target === 'string' || 'exec' in target ? text(target) : target).click();
}

const headerButton = ({ page }: Phone, side: 'back' | 'right') =>
  page.getByRole('button', { name: `id_button_pageheader_${side}` }).last();

/**
 * The two taps of a quick finger, `gap` ms apart by the page's own clock, however busy the machine. The second lands
 * on whatever is there by then, `aside` points away.
 */
export async function tapTwice({ page }: Phone, view: Locator, gap: number, aside: Point = [0, 0]) {
  const { x, y, width, height } = await restingBox(view);
  const first: Point = [x + width / 2, y + height / 2];
  const second: Point = [first[0] + aside[0], first[1] + aside[1]];
  await page.evaluate(
    async ([points, ms]) => {
      const tapAt = ([clientX, clientY]: [number, number]) => {
        const options = { bubbles: true, cancelable: true, view: window, clientX, clientY };
        for (const type of ['mousedown', 'mouseup', 'click'])
          document.elementFromPoint(clientX, clientY)?.dispatchEvent(new MouseEvent(type, options));
      };
      const isTime = new Promise((resolve) => setTimeout(resolve, ms));
      tapAt(points[0]);
      await isTime;
      tapAt(points[1]);
    },
    [[first, second], gap] as const,
  );
}

/** Taps the back button of the topmost page. */
export const tapBack = (device: Device) => tap(device, headerButton(device, 'back'));

/** Taps the right side of the topmost page's header. */
export const tapHeaderButton = (device: Device) => tap(device, headerButton(device, 'right'));

/** Presses at the first point and lets go at the last. */
export async function drag({ page }: Phone, [first, ...others]: Point[], steps = 8): Promise<void> {
  await page.mouse.move(...first);
  await page.mouse.down();
  for (const point of others) await page.mouse.move(...point, { steps });
  await page.mouse.up();
}

/** From a point near the view's upper middle. */
export async function dragBy(phone: Phone, view: Locator, dx: number, dy: number): Promise<void> {
  await view.scrollIntoViewIfNeeded();
  const box = await restingBox(view);
  const [x, y] = [box.x + box.width / 2, box.y + Math.min(box.height / 2, 70)];
  await drag(
    phone,
    [
      [x, y],
      [x + dx, y + dy],
    ],
    20,
  );
}

export const swipe = (phone: Phone, [x, y]: Point, toX: number) =>
  drag(
    phone,
    [
      [x, y],
      [toX, y],
    ],
    12,
  );

/** Pulls down the list that shows at this height of the window. */
export const pullDown = (phone: Phone, from = 300) =>
  drag(
    phone,
    [
      [180, from],
      [180, from + 200],
    ],
    6,
  );

/** Moves the pointer over the pattern pad, from point to point. */
export async function drawPattern(page: Page, pattern: string): Promise<void> {
  const pad = await restingBox(page.getByTestId('gesture-pad'));
  const at = (point: number): Point => [
    pad.x + (pad.width / 3) * ((point % 3) + 0.5),
    pad.y + (pad.height / 3) * (Math.floor(point / 3) + 0.5),
  ];
  await drag({ page }, [...pattern].map(Number).map(at), 5);
}
