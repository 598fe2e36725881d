import { type ComponentType, useEffect, useState } from 'react';
import { EarlyPicture } from '@/login/splash/EarlyPicture';
import type { LaunchProps } from '@/platform/hostTypes';
import { holdHostEvents } from './hub/heldEvents';

type App = ComponentType<LaunchProps>;

/** How long the app waits for a launch picture that is still being found or decoded. */
const PICTURE_PATIENCE = 300;

/**
 * The root that the host starts. It draws the launch picture first and the app below it afterwards, so that the
 * app's start falls into the picture's time. Whatever this file imports delays that picture.
 */
export function createRoot(loadApp: () => Promise<App>): App {
  return function Root(props) {
    const [isDue, setIsDue] = useState(false);
    const [App, setApp] = useState<App>();

    useEffect(() => {
      const timer = setTimeout(setIsDue, PICTURE_PATIENCE, true);
      return () => clearTimeout(timer);
    }, []);
    useEffect(() => {
      if (!isDue) return;
      loadApp().then(
        (loaded) => setApp(() => loaded),
        // Thrown while drawing, it reaches the host like that of any root that fails.
        (error) =>
          setApp(() => {
            throw error;
          }),
      );
    }, [isDue]);

    // The app opens its hub in an effect, and the effects of children come first.
    const [releaseEvents] = useState(holdHostEvents);
    useEffect(() => {
      if (App) releaseEvents();
    }, [App]);
    useEffect(() => releaseEvents, []);

    return (
      <>
        {App ? <App {...props} /> : null}
        <EarlyPicture onDone={() => setIsDue(true)} />
      </>
    );
  };
}
