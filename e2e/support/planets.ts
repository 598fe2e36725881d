import type { Device } from './device';
import { takeABreath } from './waiting';

/** Stand-in planets: the ordinary account's own hides nothing, the others what their names say. */
export const planets = { own: '天琴1号星', superReward: '南河1号星', twoOwnersAndReward: '参宿1号星' };

/** A planet moves, and may be behind another one: the tap goes to it wherever it is. */
export async function openPlanet({ page }: Device, name: string): Promise<void> {
  await page.getByLabel(name, { exact: true }).dispatchEvent('click');
  await page.waitForFunction(
    () => document.querySelector('[data-testid="planet-panel"]')?.getBoundingClientRect().left === 0,
  );
  await takeABreath(page);
}
