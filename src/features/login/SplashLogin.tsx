import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { NavigationManager } from '@/core/routing/linkRouter';
import { popRoute, push } from '@/core/routing/navigation';
import { useAppDispatch, useAppStore } from '@/core/store/connect';
import { updateShareToSquareData } from '@/core/store/state/appActions';
import { touristLoginResetAppUI } from '@/core/store/state/configActions';
import type { AppThunk } from '@/core/store/types';
import { pressGuard } from '@/core/utils/press';
import { scaleSizeW } from '@/core/utils/screen';
import { NAV_PADDING } from '@/core/utils/sizes';
import { GlyphButton } from '@/ui/controls/GlyphButton';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { loadCaptchaConfigs } from './flow/captchaConfigs';
import { LoginWays } from './flow/LoginWays';
import { useLogin } from './flow/useLogin';
import type { Credential } from './shared/kits/thirdLogiManager';
import { loginForms, moduleOf, SPLASH_PAGE } from './shared/loginPages';
import { reportLoginClick, reportLoginPage } from './shared/reports';

declare global {
  interface RouteParams {
    SplashLogin: { updateBarColor?: boolean } | undefined;
  }
}

/** Where a tourist signs in when something in the app needs an account. */
export default function SplashLogin() {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const login = useLogin({ canDraw: false });

  useEffect(() => {
    // Every login screen then leads back to the screen that asked for an account.
    const { resetAppUIConfig } = store.getState().configReducer;
    if (!Object.keys(resetAppUIConfig ?? {}).length) dispatch(touristLoginResetAppUI({ resetApp: false }));
    dispatch(loadCaptchaConfigs({ isQuiet: false }));
    reportLoginPage(SPLASH_PAGE);
    return () => dispatch(resumeShare());
  }, []);

  const onPressLogin = (type: string, credential: Credential) => {
    const form = loginForms[type];
    if (form) push(form);
    else login.loginWithKit(type, credential);
    reportLoginClick(SPLASH_PAGE, moduleOf(type));
  };

  return (
    <LoginWays login={login} disableGuestMode loginThirdParty={onPressLogin}>
      <GlyphButton
        glyph={iconGlyphs.back}
        label="关闭"
        color="#fff"
        hitSlop={10}
        onPress={() => pressGuard.onPress(popRoute)}
        style={[styles.close, { top: NAV_PADDING + scaleSizeW(16) }]}
      />
    </LoginWays>
  );
}

/** What the tourist wanted to share waits for the login; without one it is dropped. */
const resumeShare = (): AppThunk => (dispatch, getState) => {
  const { app, userInfoReducer } = getState();
  if (!app.shareSquareData) return;
  if (userInfoReducer.isTourist) dispatch(updateShareToSquareData());
  else NavigationManager.handelShareToSquare(false, dispatch, app.shareSquareData);
};

const BUTTON = scaleSizeW(72);

const styles = StyleSheet.create({
  close: {
    position: 'absolute',
    left: scaleSizeW(24),
    width: BUTTON,
    height: BUTTON,
    borderRadius: BUTTON / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.2)',
  },
});
