import type { RefObject } from 'react';
import type { apiPaths } from '@/constants/apiPaths';
import type { Question } from '@/core/api/apiTypes';
import { callApi } from '@/core/api/callApi';
import { tellFailure } from '@/core/api/tellFailure';
import type { AppThunk } from '@/core/store/types';
import type { LoginCodeHandle } from './LoginCode';

type CodePath = typeof apiPaths.API_CAPTCHA_REGCODE | typeof apiPaths.API_FORGET_PASSWORD_GET_CODE;

/**
 * Has a text message with a code sent. The field counts down at once, and no longer when that failed. Of two taps
 * whose captchas both pass, one sends it.
 */
export const requestCode =
  (question: Question<CodePath>, field: RefObject<LoginCodeHandle | null>): AppThunk =>
  (dispatch) => {
    if (!field.current?.startVerifyCode()) return;
    dispatch(
      callApi({
        ...question,
        method: 'GET',
        success: () => {},
        fail(failure) {
          tellFailure(failure, '发送失败');
          field.current?.resetVerifyCodeText();
        },
      }),
    );
  };
