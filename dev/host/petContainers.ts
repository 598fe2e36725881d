/** What the app has told the host about a pet view. */
export interface Container {
  /** Tried on, in place of what the pet wears. */
  skin?: readonly string[];
  isHidden?: boolean;
  removedPet?: string;
  isCuddled?: boolean;
}

type Listener = (change: Container) => void;

const CUDDLE_TIME = 1200;
const views = new Set<{ id: string; listener: Listener }>();

export function watchContainer(id: string, listener: Listener): () => void {
  const view = { id, listener };
  views.add(view);
  return () => void views.delete(view);
}

export function changeContainer(id: string, change: Container): void {
  for (const view of views) if (view.id === id) view.listener(change);
}

export function cuddle(id: string): void {
  changeContainer(id, { isCuddled: true });
  setTimeout(() => changeContainer(id, { isCuddled: false }), CUDDLE_TIME);
}
