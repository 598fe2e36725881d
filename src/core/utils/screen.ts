import { Dimensions } from 'react-native';
import { isIOS } from '@/core/platform/system';

/** Screens are laid out in units of this design. */
const DESIGN_WIDTH = 750;
const DESIGN_HEIGHT = 1334;

// Read once: a rotation does not lay the app out anew.
const { width, height } = Dimensions.get('window');
const scale = Math.min(width / DESIGN_WIDTH, height / DESIGN_HEIGHT);

export function scaleSizeW(size: number): number {
  return (size * width) / DESIGN_WIDTH;
}

export function scaleSizeHIgnore(size: number): number {
  return (size * height) / DESIGN_HEIGHT;
}

/** Heights follow the width on the tall 375 by 812 iPhones, which would stretch them. */
export function scaleSizeH(size: number): number {
  return isIOS() && width === 375 && height === 812 ? size * 0.5 : scaleSizeHIgnore(size);
}

/** Font sizes; the font size of the system settings is left out. */
export function setSpText(size: number): number {
  return size * scale;
}

export function scaleSize(size: number): number {
  return Math.round(size * scale);
}

/** The style of a box of this many design units; a square without a height. */
export function sized(boxWidth: number, boxHeight = boxWidth): { width: number; height: number } {
  return { width: scaleSizeW(boxWidth), height: scaleSizeW(boxHeight) };
}

export const screenScale = { setSpText, scaleSize, scaleSizeH, scaleSizeW, scaleSizeHIgnore };
