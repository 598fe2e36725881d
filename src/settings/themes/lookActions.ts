import { setAppStyle } from '@/actions/appState';
import { callApi } from '@/actions/callApi';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { Constant } from '@/constants/constant';
import { storageKeys } from '@/constants/storageKeys';
import type { AppThunk } from '@/store/types';
import { shushuReport } from '@/support/common/rnToNativeUtils';
import { toast } from '@/support/common/toast';
import { DB } from '@/utils/storage';
import type { AppThemeEntry } from '../state/appThemeReducer';
import { updateAppThemeStatus } from '../state/themeActions';

declare global {
  interface Endpoints {
    '/app_style_operator/setAppStyle': { body: Todo; data: Todo; others: Todo };
  }
}

/** Without a theme, the worn one is taken off. */
export const wearTheme = (theme?: AppThemeEntry) =>
  updateAppThemeStatus({ theme: theme?.type ?? Constant.THEME_NORMAL });

/** The choice holds on this device at once, whatever the server answers. */
export const chooseHomeStyle =
  (style: string): AppThunk =>
  (dispatch) => {
    shushuReport(analyticsEvents.EVENT_CHANGE_APP_STYLE_KEY, { set_style_key: style });
    DB.put(storageKeys.APP_UI_STYLE, { style }).catch(() => {});
    dispatch(setAppStyle({ style, isLocalAppHomeStyle: true }));
    dispatch(
      callApi({
        api: '/app_style_operator/setAppStyle',
        method: 'GET',
        body: { styleKey: style },
        success: () => {},
      }),
    );
    toast('切换成功');
  };
