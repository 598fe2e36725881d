/*
 * Shows a dialog in which the person at the browser chooses how the captcha ends. Both calls lead
 * to `ask`, which answers in a later turn.
 */
import type { CaptchaAnswer, HostModules } from '@/core/platform/hostTypes';
import { later } from '../events';
import { showDialog } from '../ui/dialog';

type Answer = (json: string) => void;

function ask(callback: Answer): void {
  // The callback takes JSON text. Failing and closing both give `result: false`; `type` tells them
  // apart.
  const answer = (content: CaptchaAnswer) => later(() => callback(JSON.stringify(content)));
  showDialog('安全验证', '请完成验证，证明你不是机器人', [
    {
      label: '通过验证',
      main: true,
      run: () => answer({ result: true, type: 'validate', validate: 'stand-in-validate' }),
    },
    { label: '验证失败', run: () => answer({ result: false, type: 'error' }) },
    { label: '关闭', run: () => answer({ result: false, type: 'close' }) },
  ]);
}

/** The invisible check asks too, so that both outcomes can be tried. */
export const CaptchaHelper: HostModules['CaptchaHelper'] = {
  showNoSenseCaptcha: (_captchaId, _languageFlag, callback) => ask(callback),
  showCaptcha: (_captchaId, _languageFlag, callback) => ask(callback),
};
