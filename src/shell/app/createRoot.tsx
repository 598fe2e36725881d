import { type ComponentType, useCallback, useEffect, useState } from 'react';
import { holdHostEvents } from '@/core/platform/host';
import type { LaunchProps } from '@/core/platform/hostTypes';
import { EarlyPicture } from '@/features/login/splash/EarlyPicture';
import { hubEventNames } from './hub/heldEvents';

type App = ComponentType<LaunchProps>;

/** How long the app waits for a launch picture that is still being found or decoded. */
const PICTURE_PATIENCE = 300;

/**
 * Keeps what the host reports until the hub hears it and its user is signed in. Whoever calls this again takes over
 * what is kept.
 */
export const holdEvents = () => holdHostEvents(hubEventNames(), ['sign-in restored', 'hub open']);

/**
 * The root that the host starts. It draws the launch picture first and the app below it afterwards, so that the
 * app's start falls into the picture's time. Whatever this file imports delays that picture.
 * `loadApp` may be asked more than once, and answers the same app.
 */
export function createRoot(loadApp: () => Promise<App>): App {
  // Not when it is drawn: events that wait already come before that.
  const releaseEvents = holdEvents();
  return (props) => <Root loadApp={loadApp} launchProps={props} releaseEvents={releaseEvents} />;
}

interface RootProps {
  loadApp: () => Promise<App>;
  launchProps: LaunchProps;
  releaseEvents: () => void;
}

function Root({ loadApp, launchProps, releaseEvents }: RootProps) {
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

  useEffect(() => releaseEvents, [releaseEvents]);

  return (
    <>
      {App ? <App {...launchProps} /> : null}
      <EarlyPicture onDone={load} />
    </>
  );
}
