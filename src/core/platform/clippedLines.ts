import type { ClippedLines } from './clippedLinesTypes';

export const clippedLines: ClippedLines = (lines) => ({ numberOfLines: lines, ellipsizeMode: 'clip' });
