// @ts-nocheck: its actions and answers have no types yet

import type { RefObject } from 'react';
import { callApi } from '@/core/api/callApi';
import { tellFailure } from '@/core/api/tellFailure';
import type { AppThunk } from '@/core/store/types';
import type { LoginCodeHandle } from './LoginCode';

/** Has a text message with a code sent. The field counts down at once, and no longer when that failed. */
export const requestCode =
  (api: string, body: object, field: RefObject<LoginCodeHandle | null>): AppThunk =>
  (dispatch) => {
    field.current?.startVerifyCode();
    dispatch(
      callApi({
        api,
        method: 'GET',
        body,
        success: () => {},
        fail(failure) {
          tellFailure(failure, '发送失败');
          field.current?.resetVerifyCodeText();
        },
      }),
    );
  };
