import { analyticsEvents } from '@/constants/analyticsEvents';
import { Constant } from '@/constants/constant';
import { storageKeys } from '@/constants/storageKeys';
import { callApi } from '@/core/api/callApi';
import { shushuReport } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import { DB } from '@/core/storage';
import { setAppStyle } from '@/core/store/state/appActions';
import type { AppThunk } from '@/core/store/types';
import type { AppThemeEntry } from '../state/appThemeReducer';
import { updateAppThemeStatus } from '../state/themeActions';

declare global {
  interface Endpoints {
    '/app_style_operator/setAppStyle': { body: { styleKey: string } };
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
