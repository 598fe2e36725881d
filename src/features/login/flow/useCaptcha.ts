import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { CaptchaAnswer } from '@/core/platform/hostTypes';
import { isIOS } from '@/core/platform/system';
import { useEvent } from '@/ui/hooks/useEvent';
import { useTimer } from '@/ui/hooks/useTimer';
import { captchaBridge, validationOf } from '../captcha';

/** The service takes a moment between being set up and being shown. */
const SHOW_DELAY = 100;

type Passed = (validate: string, engine: string) => void;

/**
 * Shows the captcha that the server asks for. Only a passed one is told, and only while the screen is in front:
 * on iOS all login screens hear the same answer.
 */
export function useCaptcha(onPassed: Passed) {
  const isFocused = useIsFocused();
  const latest = useRef({ isFocused, onPassed });
  latest.current = { isFocused, onPassed };
  const timer = useTimer();

  const finish = (answer: string | CaptchaAnswer, engine = '') => {
    const validate = validationOf(answer);
    if (validate && latest.current.isFocused) latest.current.onPassed(validate, engine);
  };

  const onValidated = useEvent(finish);
  useEffect(() => {
    if (!isFocused || !isIOS()) return;
    const listener = captchaBridge.NTESRNRouterEmitter.addListener('verifyCodeValidateFinish', onValidated);
    return () => listener.remove();
  }, [isFocused]);
  useEffect(
    () => () => {
      latest.current.isFocused = false;
    },
    [],
  );

  return (captchaId?: string, mode?: number, engine?: string) => {
    captchaBridge.configVerifyCode(captchaId, mode);
    timer.start(
      () => captchaBridge.showVerifyCode(captchaId, mode, (answer) => finish(answer, engine)),
      SHOW_DELAY,
    );
  };
}
