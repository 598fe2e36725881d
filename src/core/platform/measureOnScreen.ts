import type { View } from 'react-native';

/**
 * Tells where a view shows, counted like a dialog's window from the screen's top left corner.
 * Not by `measureInWindow`: on Android it leaves out the status bar, which dialogs cover.
 */
export function measureOnScreen(
  view: View | null,
  tell: (place: { left: number; top: number; height: number }) => void,
): void {
  view?.measure((_x, _y, _width, height, left, top) => tell({ left, top, height }));
}
