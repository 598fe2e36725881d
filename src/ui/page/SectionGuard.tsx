import { Children, type ReactNode, useEffect } from 'react';
import { useAppStore } from '@/core/store/connect';
import { DrawingGuard } from './DrawingGuard';

/** Data that stay broken cost at most one failed drawing in this time, in milliseconds. */
const PAUSE = 200;

/** A part of a screen that fails to draw shows nothing, and is tried again when it or the store has something new. */
export function SectionGuard({ children }: { children: ReactNode }) {
  return (
    <DrawingGuard shows={children} fallback={(retry) => <AwaitNews onNews={retry} />}>
      {children}
    </DrawingGuard>
  );
}

/** Each child is a section under a guard of its own. */
export function Sections({ children }: { children: ReactNode }) {
  return Children.map(children, (child) => child && <SectionGuard>{child}</SectionGuard>);
}

/** Each child is a row under a guard of its own: one that fails to draw is left out. */
export function Rows({ children }: { children: ReactNode }) {
  return Children.map(
    children,
    (child) =>
      child && (
        <DrawingGuard isRow shows={child}>
          {child}
        </DrawingGuard>
      ),
  );
}

function AwaitNews({ onNews }: { onNews: () => void }) {
  const store = useAppStore();
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const unsubscribe = store.subscribe(() => {
      timer ??= setTimeout(onNews, PAUSE);
    });
    return () => {
      unsubscribe();
      clearTimeout(timer);
    };
  }, [onNews]);
  return null;
}
