import { petShapes } from '../things.mjs';
import { box, dot, line, oval, shape } from './shapes.mjs';

const ink = '#43364c';
const face = (y) =>
  `${dot(39, y, 4, ink)}${dot(61, y, 4, ink)}${oval(50, y + 9, 4.5, 3.2, ink)}${line(`M43 ${y + 15}q7 6 14 0`, ink, 2.5)}`;

/** A pet as it sits in a picture of 100 by 100. */
export const pet = (name) => `<g transform="translate(0 -6) scale(.5)">${petShapes(name)}</g>`;
export const somePet = ({ random }) => pet(`${random.pick(['cat', 'dog'])}-${random.int(0, 4)}`);

/** Other creatures, 100 by 100 each. */
export const animals = {
  rabbit: `${oval(35, 26, 10, 25, '#fff')}${oval(65, 26, 10, 25, '#fff')}${oval(35, 26, 4.5, 17, '#ffb3c1')}${oval(65, 26, 4.5, 17, '#ffb3c1')}${oval(50, 66, 34, 28, '#fff')}${face(62)}`,
  bear: `${dot(22, 26, 14, '#b97a48')}${dot(78, 26, 14, '#b97a48')}${oval(50, 56, 39, 36, '#c98b58')}${oval(50, 64, 17, 14, '#ffe2c0')}${face(48)}`,
  tiger: `${dot(22, 26, 13, '#f08a2f')}${dot(78, 26, 13, '#f08a2f')}${oval(50, 56, 40, 36, '#ffa53c')}${oval(50, 69, 19, 14, '#fff')}${line('M41 27h18M43 34h14M41 41h18M50 27v14M12 52h11M13 63h10M77 52h11M77 63h10', ink, 3)}${face(53)}`,
  wolf: `${shape('M14 6l26 18h20L86 6l2 42 8 14-46 32L4 62l8-14z', '#6f74a8')}${shape('M20 18l12 10-11 8zM80 18L68 28l11 8zM8 62l28-4 14-10 14 10 28 4-42 31z', '#e6e6fa')}${shape('M26 44l16 6-11 4zM74 44l-16 6 11 4z', '#ffd76a')}${oval(50, 72, 8, 6, ink)}`,
  witch: `${oval(50, 70, 30, 26, '#d46a8c')}${dot(50, 68, 23, '#ffe0cc')}${dot(41, 68, 3, ink)}${dot(59, 68, 3, ink)}${line('M44 78q6 5 12 0', '#c9556b', 2.5)}${shape('M28 48L50 4l24 10-12 4 10 30z', '#4f3a9e')}${oval(50, 50, 46, 9, '#4f3a9e')}${box(31, 37, 38, 7, '#ffc648')}`,
  octopus: `${line('M30 56Q24 82 8 72M42 60q0 30-14 28M58 60q0 30 14 28M70 56q6 26 22 16', '#ff7b9c', 11)}${oval(50, 38, 33, 31, '#ff7b9c')}${dot(38, 40, 4.5, ink)}${dot(62, 40, 4.5, ink)}${oval(50, 53, 5, 6, '#d93a5e')}`,
  frog: `${oval(22, 84, 17, 8, '#3fa96f')}${oval(78, 84, 17, 8, '#3fa96f')}${oval(50, 58, 38, 30, '#5fcf85')}${dot(30, 30, 15, '#5fcf85')}${dot(70, 30, 15, '#5fcf85')}${dot(30, 30, 9, '#fff')}${dot(70, 30, 9, '#fff')}${dot(31, 30, 5, ink)}${dot(69, 30, 5, ink)}${line('M32 56q18 16 36 0', ink, 3.5)}`,
  swan: `${shape('M2 50q22 16 58 14l22 6q2 22-24 22H32Q6 90 2 50z', '#fff')}${line('M72 78Q50 50 58 26q10-18 24-2', '#fff', 11)}${shape('M88 22l9 16-17-8z', '#ff9a3c')}${dot(78, 22, 1.8, ink)}${line('M22 70q14 14 32 6', '#d9d0ff', 3)}`,
  fish: shape('M30 60L4 40v40z', '#ff9a3c') + oval(58, 60, 34, 22, '#ffc648') + dot(76, 55, 4, ink),
};
