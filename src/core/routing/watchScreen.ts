import { findFocusedRoute } from '@react-navigation/native';
import { watchSignIn } from '@/core/store/signIn';
import type { RootState } from '@/core/store/types';
import { dangerouslyGetState } from './navigationService';

/** The screen or bottom tab that the user sees; a dialog counts as the screen below it. */
function shownKey(): string | undefined {
  const stack = dangerouslyGetState();
  return stack && findFocusedRoute(stack)?.key;
}

/**
 * Answers a question for later: is the screen that is in front now still there, for the same user? Whoever taps is in
 * front, so a late answer that would lead elsewhere asks this first, and leaves alone who has gone on.
 */
export function watchScreen(getState: () => RootState): () => boolean {
  const isInPlace = watchForm(getState);
  // The app may also ask while a screen of the host covers it, such as one that is on its way out.
  const wasCovered = !getState().app.rnViewAppear;
  return () => isInPlace() && (wasCovered || getState().app.rnViewAppear);
}

/** `watchScreen` for a form that may wait under a page of the host: outside logins have their own. */
export function watchForm(getState: () => RootState): () => boolean {
  const key = shownKey();
  const isSameUser = watchSignIn(getState);
  return () => shownKey() === key && isSameUser();
}
