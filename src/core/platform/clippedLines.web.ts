import type { ClippedLines } from './clippedLinesTypes';

/** A browser's line limit always draws an ellipsis. */
export const clippedLines: ClippedLines = (lines, lineHeight) => ({
  style: { maxHeight: lines * lineHeight, overflow: 'hidden' },
});
