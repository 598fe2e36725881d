import type { RootState } from './types';

let signIns = 0;

/** Called for each user who is set, the same one included. */
export function beginSignIn(): void {
  signIns += 1;
}

/** Differs for each sign-in: in a target of `runOnce`, it keeps a former user's work from holding up the next's. */
export const signInNumber = (): number => signIns;

/**
 * Answers a question for later: does the sign-in of this moment still last? What the server answers after a
 * sign-out belongs to nobody, least of all to the next user.
 */
export function watchSignIn(getState: () => RootState): () => boolean {
  const began = signIns;
  const { isLoginIn } = getState().userInfoReducer;
  return () => signIns === began && getState().userInfoReducer.isLoginIn === isLoginIn;
}

/** `watchSignIn` for what many users share: when it is asked for before anybody has signed in, it is for whoever does. */
export const watchAudience = (getState: () => RootState): (() => boolean) =>
  getState().userInfoReducer.isLoginIn ? watchSignIn(getState) : () => true;
