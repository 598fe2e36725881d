import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { actionType } from '@/constants/actionTypes';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { shushuReport } from '@/core/host/rnToNativeUtils';
import { NavigationManager } from '@/core/routing/linkRouter';
import { push, tabsInPlace } from '@/core/routing/navigation';
import type { ScreenNavigation } from '@/core/routing/routes';
import { useAppStore } from '@/core/store/connect';
import { LoginFace } from '@/features/login/flow/LoginFace';
import { useEvent } from '@/ui/hooks/useEvent';
import { DeveloperLink } from './DeveloperLink';
import { FadeOut } from './FadeOut';
import { LaunchFace } from './LaunchFace';
import { type Launch, reportLauncher, startLaunch } from './startLaunch';

declare global {
  interface RouteParams {
    Splash: { type?: string } | undefined;
  }
}

interface SplashProps {
  navigation: ScreenNavigation;
  route: { params?: { type?: string } };
}

/** The first screen: the launch picture, then the home tabs or the login face. */
export default function Splash({ navigation, route }: SplashProps) {
  const isLogout = route.params?.type === actionType.USER_LOGOUT;
  const store = useAppStore();
  const [launch, setLaunch] = useState<Launch | null>(null);
  const [isLogin, setIsLogin] = useState(isLogout);
  const [hasDeveloperHost, setHasDeveloperHost] = useState(false);
  const running = useRef<ReturnType<typeof startLaunch>>(undefined);

  // Before the first frame is drawn; the screen's parameters never change.
  const begin = useEvent(() => {
    running.current = startLaunch({
      store,
      isLogout,
      onSettled: setLaunch,
      onDeveloperHost: () => setHasDeveloperHost(true),
      // The host may have opened a page over the launch picture.
      openTabs: () => navigation.dispatch(tabsInPlace),
      openLogin: () => {
        setIsLogin(true);
        shushuReport(analyticsEvents.EVENT_SHOW_LOGIN_PAGE, { page: 'App启动页' });
      },
    });
    return running.current.end;
  });
  useLayoutEffect(() => begin(), []);

  const leave = () => running.current?.leave();
  const openLink = async (link: string) => {
    await leave();
    NavigationManager.navigationTool('', link, store.dispatch, store.getState().userInfoReducer.data);
    reportLauncher('click', launch?.config ?? null);
  };

  return (
    <View style={styles.page}>
      {isLogin ? <LoginFace /> : null}
      {isLogin && hasDeveloperHost ? <DeveloperLink onPress={() => push('Developer')} /> : null}
      {launch && !isLogout ? (
        <FadeOut isGone={isLogin}>
          <LaunchFace {...launch} onSkip={leave} onOpenLink={openLink} />
        </FadeOut>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#FFFFFF' } });
