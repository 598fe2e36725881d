import { circle, emoji, glint, rect, shadow } from '../kit.mjs';

const reportHeader = () =>
  rect(0, 0, 620, 190, 0, ['#A99FFF', '#7C6EFB']) +
  circle(530, 100, 130, '#fff', 'opacity="0.12"') +
  circle(530, 100, 88, '#fff', 'opacity="0.14"') +
  circle(20, 210, 90, '#fff', 'opacity="0.08"') +
  shadow(emoji('shield', 520, 96, 136, 8) + emoji('police-car-light', 566, 134, 68, 10)) +
  glint(420, 46, 11) +
  glint(392, 140, 6) +
  glint(594, 40, 7, '#FFE28A');

export default [
  ['feedpages/report_header', 620, 190, 'Report dialog: head; white text at the left', reportHeader],
];
