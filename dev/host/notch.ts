import { insets } from '../web/launchProps';

/** Draws the two over everything, and tints what they keep free, so that a screenshot shows what lies under them. */
export function drawInsets(): void {
  if (insets.top === 0) return;
  const cover = document.createElement('div');
  cover.style.cssText = `position:fixed;inset:0;z-index:2147483647;pointer-events:none;
    border:solid #00000014;border-width:${insets.top}px 0 ${insets.bottom}px`;
  const shape = 'position:fixed;left:50%;translate:-50%;background:#000';
  cover.innerHTML = `<div style="${shape};top:0;width:160px;height:32px;border-radius:0 0 20px 20px"></div>
    <div style="${shape};bottom:8px;width:134px;height:5px;border-radius:3px"></div>`;
  document.body.append(cover);
}
