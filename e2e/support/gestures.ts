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
