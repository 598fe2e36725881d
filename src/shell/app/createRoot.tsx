import { type ComponentType, useCallback, useEffect, useState } from 'react';
import { holdHostEvents } from '@/core/platform/host';
import type { LaunchProps } from '@/core/platform/hostTypes';
import { EarlyPicture } from '@/features/login/splash/EarlyPicture';
import { hubEventNames } from './hub/heldEvents';

type App = ComponentType<LaunchProps>;

/** How long the app waits for a launch picture that is still being found or decoded. */
const PICTURE_PATIENCE = 300;

/** In ms: what the host reports so shortly before it starts the root is meant for that start. */
const BEFORE_START = 5000;

/** Keeps what the host reports until the hub hears it and its user is signed in. */
const holdEvents = (lifetime?: number) =>
  holdHostEvents(hubEventNames(), ['sign-in restored', 'hub open'], lifetime);

/** For the time without a root: a tapped notification may come before the start that it causes. */
export const awaitStart = () => holdEvents(BEFORE_START);

/** How many roots were started and have not gone. */
let roots = 0;

/**
 * The root that the host starts. It draws the launch picture first and the app below it afterwards, so that the
 * app's start falls into the picture's time. Whatever this file imports delays that picture.
 * `loadApp` may be asked more than once, and answers the same app.
 */
export function createRoot(loadApp: () => Promise<App>): App {
  roots += 1;
  // Here, not in the first drawing: events that already wait for their turn come before that.
  const releaseEvents = holdEvents();
  const onLeave = () => {
    roots -= 1;
    // After the back key, Android keeps the bundle for the next start. What was kept for this one goes unheard.
    releaseEvents();
    Promise.resolve().then(() => roots === 0 && awaitStart());
  };
  return (props) => <Root loadApp={loadApp} launchProps={props} onLeave={onLeave} />;
}

interface RootProps {
  loadApp: () => Promise<App>;
  launchProps: LaunchProps;
  onLeave: () => void;
}

function Root({ loadApp, launchProps, onLeave }: RootProps) {
  const [App, setApp] = useState<App>();
  const load = useCallback(() => {
    loadApp().then(
      (loaded) => setApp(() => loaded),
      // Thrown while drawing, it reaches the host like that of any root that fails.
      (error) =>
        setApp(() => {
          throw error;
        }),
    );
  }, [loadApp]);
  useEffect(() => {
    const timer = setTimeout(load, PICTURE_PATIENCE);
    return () => clearTimeout(timer);
  }, [load]);

  useEffect(() => onLeave, [onLeave]);

  return (
    <>
      {App ? <App {...launchProps} /> : null}
      <EarlyPicture onDone={load} />
    </>
  );
}
