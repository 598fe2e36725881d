import { type ComponentType, useCallback, useEffect, useReducer, useState } from 'react';
import { holdHostEvents, type StartStep } from '@/core/platform/host';
import type { LaunchProps } from '@/core/platform/hostTypes';
import { whenIdle } from '@/core/utils/whenIdle';
import { EarlyPicture } from '@/features/login/splash/EarlyPicture';
import { hubEventNames } from './hub/heldEvents';

type App = ComponentType<LaunchProps>;

/** How long the app waits for a launch picture that is still being found or decoded. */
const PICTURE_PATIENCE = 300;

/** In ms: what the host reports so shortly before it starts the root is meant for that start. */
const BEFORE_START = 5000;

const allSteps = () => new Set<StartStep>(['sign-in restored', 'hub open']);

/** What the newest app still has to do before it can act on what the host reports. */
let missing = allSteps();

/** For the time without a root: a tapped notification may come before the start that it causes. */
export function awaitStart(): void {
  missing = allSteps();
  holdHostEvents(hubEventNames(), missing, BEFORE_START);
}

/** How many starts are under way or have led to an app that runs. */
let starts = 0;

/** Keeps what the host reports until the newest app is ready. Answers the way to end the start or its app. */
function beginStart(): () => void {
  starts += 1;
  const awaited = missing;
  const releaseEvents = holdHostEvents(hubEventNames(), awaited);
  return () => {
    starts -= 1;
    // After the back key, Android keeps the bundle for the next start.
    if (starts === 0) awaitStart();
    // Nothing came of this start, and the app before it was ready all the time.
    else if (awaited.size === 0) releaseEvents();
  };
}

function beginApp(): () => void {
  const own = allSteps();
  missing = own;
  const endStart = beginStart();
  return () => {
    // Its hub has closed: a sign-in that it still restores makes nobody ready.
    own.add('hub open');
    // Nobody else holds the events while a root is awaited that may never be drawn.
    if (missing === own) holdHostEvents(hubEventNames(), own);
    endStart();
  };
}

/** How each drawn root is told that it becomes the newest, or no longer is. The newest comes last. */
const roots: ((isNewest: boolean) => void)[] = [];

/** The turn counts on, too, when a newer root has gone before this one was drawn without its app. */
function useTurn() {
  const [state, tell] = useReducer(
    ({ turn }: { turn: number }, isNewest: boolean) => ({ isNewest, turn: turn + 1 }),
    { isNewest: true, turn: 0 },
  );
  useEffect(() => {
    roots.at(-1)?.(false);
    roots.push(tell);
    return () => {
      const wasNewest = roots.at(-1) === tell;
      roots.splice(roots.indexOf(tell), 1);
      if (wasNewest) roots.at(-1)?.(true);
    };
  }, []);
  return state;
}

/**
 * The root that the host starts. `loadApp` may be asked more than once, and answers the same app.
 * Android may start the next root before it ends the last. They would share what the app has only once, such as its
 * navigation, its player and the user's database. So only the newest root has an app: that of the other ends before,
 * and begins anew should the newest go first.
 */
export function createRoot(loadApp: () => Promise<App>): App {
  // Here, not in the first drawing: events that already wait for their turn come before that.
  const endWait = beginStart();
  // Once React is idle the root is drawn and has begun its own start, or the host has ended it and nothing will tell.
  whenIdle(endWait);
  return (props) => <Root loadApp={loadApp} launchProps={props} />;
}

interface RootProps {
  loadApp: () => Promise<App>;
  launchProps: LaunchProps;
}

function Root(props: RootProps) {
  const { isNewest, turn } = useTurn();
  return isNewest ? <Start key={turn} {...props} /> : null;
}

/**
 * Draws the launch picture first and the app below it afterwards, so that the app's start falls into the picture's
 * time. Whatever this file imports delays that picture.
 */
function Start({ loadApp, launchProps }: RootProps) {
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

  useEffect(beginApp, []);

  return (
    <>
      {App ? <App {...launchProps} /> : null}
      <EarlyPicture onDone={load} />
    </>
  );
}
