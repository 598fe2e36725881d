// @ts-nocheck: its actions and answers have no types yet

import type { RefObject } from 'react';
import { callApi } from '@/actions/callApi';
import type { AppThunk } from '@/store/types';
import { tellFailure } from '../failures';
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
