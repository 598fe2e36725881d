import { tellFailure } from '@/core/api/tellFailure';
import { watchForm } from '@/core/routing/watchScreen';
import { watchSignIn } from '@/core/store/signIn';
import type { AppThunk, RootState } from '@/core/store/types';
import type { SignedInUser } from '@/socialData/serverUser';
import { userIdOf } from '@/socialData/state/selectors';
import { type Credential, thirdLogiManager } from '../shared/kits/thirdLogiManager';

type TakeUser = (user: SignedInUser) => void;

/** A way into an account, by whichever form, from the tap that begins it. */
export type SignInAttempt = ReturnType<typeof beginAttempt>;

export function beginAttempt(getState: () => RootState) {
  const isSameSignIn = watchSignIn(getState);
  /** Whoever has left the form, gone on to another one or signed in since wants no answer any more. */
  const isAwaited = watchForm(getState);
  return {
    isAwaited,
    /**
     * Makes the `success` of the request that signs in. `renew` gets the signed-in user's own record with the new
     * token when the form has been left.
     */
    answer:
      (signIn: TakeUser, renew?: TakeUser) =>
      ({ data: user }: { data: SignedInUser | null }) => {
        const isComplete = user?.id && user.token?.access_token;
        if (isAwaited()) isComplete ? signIn(user) : tellFailure();
        else if (isComplete && isSameSignIn() && userIdOf(getState()) === user.id) renew?.(user);
      },
  };
}

/** Has an outside kit authorise the user. Its answer may take as long as they look around in another app. */
export const authorise =
  (loginType: string, onAuthorised: (credential: Credential) => void): AppThunk =>
  (_dispatch, getState) => {
    const { isAwaited } = beginAttempt(getState);
    thirdLogiManager(loginType, (credential) => {
      if (isAwaited()) onAuthorised(credential);
    });
  };
