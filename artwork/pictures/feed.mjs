import { disc, icon } from '../kit.mjs';

export const feed = [
  [
    'square/icon_follow',
    40,
    40,
    'Post: follow its author',
    () => disc(20, 20, 20, ['#A99FFF', '#7C6EFB']) + icon('plus', 20, 20, 25, '#FFFFFF', 'bold'),
  ],
];
