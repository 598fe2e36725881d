import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import type { LoginRecord } from '@/core/store/state/appActions';
import { scaleSizeW } from '@/core/utils/screen';
import { BOTTOM_PADDING, WINDOW_HEIGHT, WINDOW_WIDTH } from '@/core/utils/sizes';
import { useAgreement } from '../agreement/useAgreement';
import { SPLASH_PAGE } from '../shared/loginPages';
import { LoginOverlays } from './LoginOverlays';
import { SplashLoginView, type SplashLoginViewProps } from './SplashLoginView';
import type { Login } from './useLogin';

interface LoginWaysProps extends Pick<SplashLoginViewProps, 'loginThirdParty' | 'disableGuestMode'> {
  login: Login;
  historyAccount?: LoginRecord | null;
  /** Over the picture, but below the progress of a login. */
  children?: ReactNode;
}

/** The ways to sign in at the foot of a picture, as the splash screen and the in-app login show them. */
export function LoginWays({ login, children, ...view }: LoginWaysProps) {
  const dispatch = useAppDispatch();
  const loginType = useAppSelector((state) => state.login.loginType);
  const thirdPartyList = useAppSelector((state) => state.login.thirdPartyLogin);
  // Only phones from Huawei's own store have its login; the server says how large it is offered.
  const huaweiMode = useAppSelector(({ props, checkRegisterReducer }) =>
    props.get('channel') === 'huawei' ? checkRegisterReducer.data?.huawei_mode || 'large' : null,
  );
  const { row: agreement } = useAgreement(SPLASH_PAGE);
  return (
    <>
      <View style={styles.page}>
        <Image
          source={require('@assets/img/zuvovere_background_v2.jpg')}
          resizeMode="cover"
          style={styles.picture}
        />
        <SplashLoginView
          {...{ loginType, thirdPartyList, huaweiMode, dispatch, ...view }}
          useraggrement={agreement.aggrement}
          checkAgreement={agreement.onPress}
        />
      </View>
      {children}
      <LoginOverlays login={login} />
    </>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    paddingBottom: scaleSizeW(40) + BOTTOM_PADDING,
    backgroundColor: '#2A1768',
  },
  // Low screens lose some of the sky, so that the fair stands above the buttons on all.
  picture: {
    position: 'absolute',
    bottom: 0,
    width: WINDOW_WIDTH,
    height: Math.max(WINDOW_HEIGHT, (WINDOW_WIDTH * 2436) / 1125),
  },
});
