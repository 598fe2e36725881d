import { bright } from './colours.mjs';
import { across, box, dot, faint, line, oval, shape, strew, times } from './shapes.mjs';

// What lies behind a motif's subject. Those that take the view run on over a picture of any size.

export const stars = (view) => strew(view, 22, (x, y, i) => dot(x, y, 0.3 + (i % 3) * 0.2, '#fffc'), 56);

export const glow = (x, y, r, colour = '#ffe9a8') =>
  faint(0.13, dot(x, y, r, colour)) + faint(0.16, dot(x, y, r * 0.72, colour));

export const cloud = (x, y, fill = '#fffb') =>
  shape(`M${x - 10} ${y}a4 4 0 0 1 3-7a6 6 0 0 1 11-2a4.600 4.600 0 0 1 5 9z`, fill);

export const clouds = (view, fill) => strew(view, 3, (x, y) => cloud(x, y + 6, fill), 32);

export const fairyLights = (view) =>
  across(
    view,
    34,
    (x, n) =>
      line(`M${x} 6q17 12 34 0`, '#fff6', 0.5) +
      times(3, (i) => {
        const [cx, cy] = [x + 7 + i * 10, i === 1 ? 13.4 : 11.4];
        return faint(0.25, dot(cx, cy, 3, bright(n + i))) + dot(cx, cy, 1.5, bright(n + i));
      }),
  );

export const bunting = (view) =>
  across(view, 11, (x, i) => shape(`M${x} 7h10l-5 9z`, bright(i))) +
  line(`M${view.left} 7H${view.right}`, '#fff9', 0.6);

export const wallpaper = (view) => across(view, 14, (x) => box(x, view.top, 7, 70 - view.top, '#ffffff12'));

export const skyline = (view, foot, colour) =>
  across(view, 11, (x) => {
    const top = foot - view.random.int(10, 32);
    const lit = times(3, (i) => box(x + 2 + view.random.int(0, 1) * 4, top + 3 + i * 4, 1.8, 2, '#ffe9a8'));
    return box(x, top, 10, foot - top, colour) + lit;
  });

export const firs = (view, foot, colour) =>
  across(view, 9, (x) => {
    const top = foot - view.random.int(14, 26);
    return shape(`M${x} ${top}l4 9h-8zM${x} ${top + 4}L${x + 7} ${foot}h-14z`, colour);
  });

export const ripples = (view) =>
  across(view, 9, (x) => box(x, view.random.int(72, 94), view.random.int(5, 14), 0.7, '#fff5', 0.4));

export const confetti = (view) =>
  strew(view, 20, (x, y, i) => box(x, y, 1.2 + (i % 2), 2.2 - (i % 2), bright(i), 0.4));

export const moon = (x, y, r) => glow(x, y, r * 1.7) + dot(x, y, r, '#fff3d0');

export const petals = (view) => strew(view, 18, (x, y) => oval(x, y, 1.3, 0.8, '#fff0f6'), 80);

export const hills = (view, colour) =>
  across(view, 46, (x) => shape(`M${x - 36} 70q36-${view.random.int(26, 50)} 72 0z`, colour));
