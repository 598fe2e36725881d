import { type RefObject, useRef } from 'react';
import { apiPaths } from '@/constants/apiPaths';
import { callApi } from '@/core/api/callApi';
import { useAppDispatch } from '@/core/store/connect';
import { useMount } from '@/ui/hooks/useMount';
import { captchaBridge } from '../captcha';
import { useCaptcha } from '../flow/useCaptcha';
import type { LoginCodeHandle } from '../shared/forms/LoginCode';
import { requestCode } from '../shared/forms/requestCode';
import type { CaptchaConfig } from '../state/loginRecords';

declare global {
  interface Endpoints {
    [apiPaths.API_CAPTCHA_REGCODE]: { body: { phone: string; captcha_result?: string } };
  }
}

const API = apiPaths.API_CAPTCHA_REGCODE;

/** Has the code for a registration sent, after a captcha where the server wants one. */
export function useRegisterCode(field: RefObject<LoginCodeHandle | null>): (phone: string) => void {
  const dispatch = useAppDispatch();
  /** Asked for once; it then serves every code. */
  const config = useRef<CaptchaConfig>(undefined);
  const phone = useRef('');

  const request = (captcha_result?: string) => {
    const body = { phone: phone.current, ...(captcha_result && { captcha_result }) };
    dispatch(requestCode({ api: API, body }, field));
  };
  const showCaptcha = useCaptcha(request);

  const loadConfig = (onLoaded?: () => void) =>
    dispatch(
      callApi({
        api: apiPaths.API_CAPTCHA_API,
        method: 'GET',
        body: { api: API },
        success({ data }) {
          if (!data) return;
          config.current = data;
          if (data.need_verify) captchaBridge.configVerifyCode(data.captcha_id, data.verify_type);
          onLoaded?.();
        },
      }),
    );
  useMount(() => loadConfig());

  const send = () => {
    const { need_verify, captcha_id, verify_type } = config.current ?? {};
    if (need_verify) showCaptcha(captcha_id, verify_type);
    else request();
  };
  return (number) => {
    phone.current = number;
    if (config.current) send();
    else loadConfig(send);
  };
}
