/*
 * Works out which pictures are drawn, their thumbnail limits and their size on screen.
 */
import { type Size, squareImageOneCellWH, updateImageWithLimit } from '@/core/utils/formatUtils';
import { scaleSizeW } from '@/core/utils/screen';
import { listOf } from '@/features/square/state/postKinds';
import type { Moment } from '@/features/square/state/records';

const MAX_PICTURES = 9;
const SINGLE = scaleSizeW(440);

/** The pictures that a cell draws, each with the thumbnail that suits their number. */
export function shownPictures(pictures: Moment['pictures']) {
  // Empty entries go first, so they don't affect the count below.
  const all = listOf(pictures).filter(Boolean);
  // Counts before the cut: twelve pictures give nine thumbnails limited to 350.
  const [width, height] = all.length === 1 ? [600, 450] : all.length <= 4 ? [400, 400] : [350, 350];
  return all.slice(0, MAX_PICTURES).map(({ url, aspect_ratio }) => ({
    url,
    defaultUrl: updateImageWithLimit(url, width, height),
    aspect_ratio,
  }));
}

/**
 * A missing, zero, negative or non-numeric ratio falls back to a square.
 */
export const singlePictureSize = (ratio: number | undefined): Size =>
  squareImageOneCellWH(SINGLE, SINGLE, Number(ratio) > 0 ? Number(ratio) : 1);

export const gridSide = (count: number): number => scaleSizeW(count <= 4 ? 230 : 160);
