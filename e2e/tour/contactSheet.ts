import { readFileSync } from 'node:fs';
import { basename } from 'node:path';
import type { Browser } from 'playwright-core';

const COLUMNS = 4;
const SHOTS_PER_SHEET = 8;
const SHOT_WIDTH = 310;

/** Lays screenshots side by side, in as many files `<path>-<n>.png` as they need. */
export async function drawContactSheets(browser: Browser, shots: string[], path: string): Promise<void> {
  const page = await browser.newPage({ viewport: { width: COLUMNS * (SHOT_WIDTH + 10), height: 100 } });
  for (let from = 0; from < shots.length; from += SHOTS_PER_SHEET) {
    const figures = shots.slice(from, from + SHOTS_PER_SHEET).map(
      (shot) => `<div style="margin:5px">${basename(shot, '.png')}<br>
        <img width="${SHOT_WIDTH}" src="data:image/png;base64,${readFileSync(shot, 'base64')}"></div>`,
    );
    await page.setContent(
      `<body style="margin:0;display:flex;flex-wrap:wrap;background:#333;color:#fff;font:14px sans-serif">${figures.join('')}`,
    );
    await page.screenshot({ path: `${path}-${from / SHOTS_PER_SHEET + 1}.png`, fullPage: true });
  }
  await page.close();
}
