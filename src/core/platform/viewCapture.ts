import type { RefObject } from 'react';
import { Platform, type View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

/** Answers the address of a JPEG file that shows the view, in the app's cache. */
export function captureView(view: RefObject<View | null>): Promise<string> {
  // A browser has no files to write: the address then holds the picture itself.
  const result = Platform.OS === 'web' ? 'data-uri' : 'tmpfile';
  return captureRef(view, { format: 'jpg', quality: 0.9, result });
}
