/** A browser's `measure` overlooks transforms, such as that of a bar which slides with its header. */
export const measureOnScreen: typeof import('./measureOnScreen').measureOnScreen = (view, tell) =>
  view?.measureInWindow((left, top, _width, height) => tell({ left, top, height }));
