import { settings } from '@/constants/settings';
import { languageCodes, localeRegion } from '@/core/language/localeRegion';
import { hostModule, onHostEvent } from '@/core/platform/host';
import type { CaptchaAnswer, HostEvents } from '@/core/platform/hostTypes';
import { isIOS } from '@/core/platform/system';
import { parseJson } from '@/core/utils/parseJson';
import { textOf } from '@/core/utils/values';

/** The mode of the check that the user doesn't see; every other one asks for the challenge dialog. */
const INVISIBLE = 2;

const isTraditional = localeRegion() !== languageCodes.LANGUAGE_ZH;
const androidLanguage = isTraditional ? '1' : '0';
const iosLanguage = isTraditional ? 3 : 1;

type Id = string | null;

/** The server's own, which Android takes as a text only. */
const idOf = (captchaId?: Id): string => textOf(captchaId) || settings.captchaBusinessId;

/** On iOS the captcha must know what it is to ask before it is shown. */
function configVerifyCode(captchaId?: Id, mode = INVISIBLE): void {
  if (!isIOS()) return;
  hostModule('NTESRNRouter')?.configVerifyCode?.({
    captchaid: idOf(captchaId),
    mode,
    captchaLangTypeIos: iosLanguage,
  });
}

/** Android answers through the callback, in JSON text; iOS by the event "verifyCodeValidateFinish". */
function showVerifyCode(
  captchaId?: Id,
  mode = INVISIBLE,
  callback: (answer: string) => void = () => {},
): void {
  if (isIOS()) {
    hostModule('NTESRNRouter')?.showVerifyCode?.();
    return;
  }
  const helper = hostModule('CaptchaHelper');
  const id = idOf(captchaId);
  if (mode === INVISIBLE) helper?.showNoSenseCaptcha?.(id, androidLanguage, callback);
  else helper?.showCaptcha?.(id, androidLanguage, callback);
}

/** Every login screen hears the answer, so each listens only while it is in front. */
const NTESRNRouterEmitter = {
  addListener<Name extends keyof HostEvents>(event: Name, listener: (answer: HostEvents[Name]) => void) {
    return { remove: onHostEvent(event, listener) };
  },
};

/** The host's captcha service. */
export const captchaBridge = {
  configVerifyCode,
  showVerifyCode,
  NTESRNRouterEmitter,
  get NTESRNRouter() {
    return hostModule('NTESRNRouter');
  },
};

/** The text that the server checks, or "" when the captcha wasn't passed. */
export function validationOf(answer: string | CaptchaAnswer | null | undefined): string {
  const { result, type, validate } =
    (typeof answer === 'string' ? parseJson<CaptchaAnswer>(answer) : answer) ?? {};
  return (result === true || type === 'validate') && validate ? validate : '';
}
