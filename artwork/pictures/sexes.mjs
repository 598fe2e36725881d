import { circle, disc, icon } from '../kit.mjs';

const sign = (paint, name) => () =>
  circle(20, 20, 20, '#FFFFFF') + disc(20, 20, 17, paint) + icon(name, 20, 20, 23, '#FFFFFF', 'bold');

export const sexes = [
  ['ic_male', 40, 40, 'Beside a name or on an avatar: male', sign('sky', 'gender-male')],
  ['ic_female', 40, 40, 'Beside a name or on an avatar: female', sign('rose', 'gender-female')],
];
