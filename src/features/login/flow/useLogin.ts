import { type RefObject, useEffect, useRef, useState } from 'react';
import { Alert } from 'react-native';
import { legacyActionTypes } from '@/constants/actionTypes';
import { Constant } from '@/constants/constant';
import { type ApiFailure, callApi } from '@/core/api/callApi';
import { tellFailure } from '@/core/api/tellFailure';
import { onStatistics } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector, useAppStore } from '@/core/store/connect';
import type { AppThunk } from '@/core/store/types';
import type { SignedInUser } from '@/socialData/serverUser';
import type {
  GesturePasswordHandle,
  GesturePasswordModalProps,
  PendingUser,
} from '../gesture/GesturePasswordModal';
import type { Credential } from '../shared/kits/thirdLogiManager';
import { loadCaptchaConfig, mayNeedCaptcha } from './captchaConfigs';
import { type AccountLoginParams, accountLogin, kitLogin, type LoginRequest } from './loginRequests';
import { completeSignIn } from './signedIn';
import { beginAttempt, type SignInAttempt } from './signInAttempt';
import { useCaptcha } from './useCaptcha';

/** The answers to an account login after which it goes on. */
const codes = { patternNeeded: 1002, patternWrong: 1012, captchaNeeded: 5302 };

/** With these codes the server tells who has to draw the pattern, or which captcha to show. */
type LoginFailure = ApiFailure<(PendingUser & { captchaId?: string; mode?: number; engine?: string }) | null>;

interface AccountLogin {
  type: string;
  params: AccountLoginParams;
  attempt: SignInAttempt;
}

interface KitLogin {
  type: string;
  credential: Credential;
  attempt: SignInAttempt;
}

interface LoginOptions {
  /** The user can draw a gesture password here when the server asks for it. */
  canDraw?: boolean;
  /** The server has refused the account, and the user has been told why. */
  onRefused?: () => void;
  /** An account login has succeeded. */
  onSignedIn?: () => void;
}

export interface Login {
  loginWithAccount: (type: string, account: AccountLoginParams) => void;
  loginWithKit: (type: string, credential: Credential) => void;
  /** A login request runs. */
  isSending: boolean;
  /** For `LoginOverlays`; none where no pattern can be drawn. */
  gesture: (GesturePasswordModalProps & { ref: RefObject<GesturePasswordHandle | null> }) | null;
}

/** A login by any means with its further steps: captcha, gesture password, and the way on from the screen. */
export function useLogin({ canDraw = true, onRefused, onSignedIn }: LoginOptions): Login {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const did = useAppSelector(({ props }) => props.get('did') || '');
  /** The login that a captcha or a drawn pattern continues: the one begun last. */
  const pending = useRef<AccountLogin | KitLogin | null>(null);
  /** Whose pattern is asked for. The signed-in user stays who they are meanwhile. */
  const [waiting, setWaiting] = useState<PendingUser | null>(null);
  const [isDrawing, setDrawing] = useState(false);
  const [isSending, setSending] = useState(false);
  const dialog = useRef<GesturePasswordHandle>(null);
  const latest = useRef({ isDrawing, canDraw });
  latest.current = { isDrawing, canDraw };

  const send = (
    request: LoginRequest,
    { isAwaited, answer }: SignInAttempt,
    succeed: (user: SignedInUser) => void,
    fail: (failure: LoginFailure) => void,
  ) => {
    setSending(true);
    const action = callApi({
      ...request,
      success: answer(succeed),
      fail: (failure: LoginFailure) => {
        if (isAwaited()) fail(failure);
      },
      done: () => setSending(false),
    });
    if (request.body.gesturePassword) dispatch(asWaitingUser(waiting, action));
    else dispatch(action);
  };

  const sendAccount = ({ type, params, attempt }: AccountLogin, validate = '', engine = '') => {
    const sent = { ...params, validate, validateEngine: engine, loginType: type };
    pending.current = { type, params: sent, attempt };
    const { phone, uid, password } = params;
    const succeed = (user: SignedInUser) => {
      pending.current = null;
      setDrawing(false);
      const account = type === Constant.ID_LOGIN ? { uid } : { phone };
      dispatch(completeSignIn(user, { loginType: type, ...account }, password));
      onSignedIn?.();
    };
    send(accountLogin(store.getState(), type, params, validate, engine), attempt, succeed, continueAfter);
    if (type === Constant.ID_LOGIN) onStatistics(type);
  };

  const continueAfter = (failure: LoginFailure) => {
    const { code, data } = failure;
    const { canDraw, isDrawing } = latest.current;
    if (code === codes.patternNeeded && canDraw) {
      setWaiting(data ?? {});
      dialog.current?._onGestFail(failure);
      setDrawing(true);
    } else if (code === codes.patternWrong && isDrawing) {
      dialog.current?._onGestFail(failure);
    } else {
      setDrawing(false);
      if (code === codes.captchaNeeded) {
        showCaptcha(data?.captchaId, data?.mode, data?.engine);
        return;
      }
      tellFailure(failure);
      // Without a code there was no answer.
      if (code !== undefined && code !== codes.patternNeeded) onRefused?.();
    }
  };

  const sendKit = ({ type, credential, attempt }: KitLogin, validate?: string) => {
    const request = kitLogin(store.getState(), type, credential, validate);
    if (!request) return Alert.alert(tranlationText('无效的登录方式'));
    const succeed = (user: SignedInUser) => dispatch(completeSignIn(user, { loginType: type }));
    send(request, attempt, succeed, tellFailure);
  };

  /** With the kit's captcha setting in the store. */
  const checkCaptcha = () => {
    if (!pending.current || !('credential' in pending.current)) return;
    if (!pending.current.attempt.isAwaited()) return;
    const config = store.getState().login.captchaConfig.get(pending.current.type);
    if (config?.need_verify) showCaptcha(config.captcha_id, config.verify_type);
    else sendKit(pending.current);
  };

  const showCaptcha = useCaptcha((validate, engine) => {
    const login = pending.current;
    if (!login) return;
    if ('params' in login) sendAccount(login, validate, engine);
    else sendKit(login, validate);
  });

  // The notice of a ban covers everything, the dialog included.
  useEffect(() => {
    if (!canDraw) setDrawing(false);
  }, [canDraw]);

  return {
    isSending,
    loginWithAccount: (type, params) => sendAccount({ type, params, attempt: beginAttempt(store.getState) }),
    loginWithKit(type, credential) {
      const login = { type, credential, attempt: beginAttempt(store.getState) };
      pending.current = login;
      if (!mayNeedCaptcha(type)) sendKit(login);
      else if (store.getState().login.captchaConfig.has(type)) checkCaptcha();
      else dispatch(loadCaptchaConfig(type, checkCaptcha));
    },
    gesture: canDraw
      ? {
          ref: dialog,
          userInfo: waiting,
          did,
          visible: isDrawing,
          isChecking: isSending,
          confirmFunc(gesturePassword, isWhiteDid) {
            const login = pending.current;
            if (!login || !('params' in login)) return;
            const params = { ...login.params, gesturePassword, isWhiteDid };
            sendAccount({ ...login, params }, params.validate, params.validateEngine);
          },
          cancelFunc(message) {
            setDrawing(false);
            if (message === undefined) return;
            tellFailure({ message });
            onRefused?.();
          },
        }
      : null,
  };
}

export const isAccountLogin = (type: string) => type === Constant.PHONE_LOGIN || type === Constant.ID_LOGIN;

/**
 * Sends the request with the token of the user who still has to pass, by which the server may know them. The
 * store holds it only while the request is put together: everything else goes on as the signed-in user.
 */
function asWaitingUser(waiting: PendingUser | null, request: ReturnType<typeof callApi>): AppThunk {
  return (dispatch, getState) => {
    const { data, token } = getState().userInfoReducer;
    const type = legacyActionTypes.TEMP_USER_INFO;
    const waitingToken = waiting?.token?.access_token;
    if (waitingToken) dispatch({ type, data, token: waitingToken });
    dispatch(request);
    if (waitingToken) dispatch({ type, data, token });
  };
}
