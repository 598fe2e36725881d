import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { shushuReport } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { raiseAppEvent } from '@/core/platform/host';
import { useAppSelector, useAppStore } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { NAV_PADDING } from '@/core/utils/sizes';
import { apiChampionshipsConfig } from '@/features/funGames/state/gameStartActions';
import { wornTheme } from '@/features/settings/state/wornTheme';
import { useMount } from '@/ui/hooks/useMount';
import { useOnRefocus } from '@/ui/hooks/useOnRefocus';
import { FastImage } from '@/ui/pictures/FastImage';
import { AnimatedTabBar } from '@/ui/tabs/AnimatedTabBar';
import { PagedTabView } from '@/ui/tabs/PagedTabView';
import type { PagedTabs } from '@/ui/tabs/types';
import { HomeGameV2 } from '../gameCentre/HomeGameV2';
import { HomeFrame } from '../layers/HomeFrame';
import { isThemed } from '../state/homeSelectors';
import { HomeV3 } from './HomeV3';

const GAME_CENTRE = 1;

const renderPage = (index: number) => (index === GAME_CENTRE ? <HomeGameV2 /> : <HomeV3 />);
const renderTabBar = (bar: PagedTabs) => <TabStrip {...bar} />;

/** The home of the menu style: the home page and the game centre, side by side. */
export default function HomeMenu() {
  const { dispatch, getState } = useAppStore();
  const background = useAppSelector((state) => wornTheme(state)?.home_v3_bg);
  const activityTabIndex = useRef(0);

  const reportGameCentre = () => {
    if (activityTabIndex.current === GAME_CENTRE) shushuReport(analyticsEvents.EVENT_GAME_CENTER_DISPLAY);
  };
  const onChangeTab = ({ i: index }: { i: number }) => {
    raiseAppEvent('HOME_MENU_TAB_ON_CHANGE', { index });
    activityTabIndex.current = index;
    reportGameCentre();
  };
  useOnRefocus(reportGameCentre);
  useMount(() => {
    if (!getState().higGame.championshipsMap.has(analyticsEvents.MODULE_ZHUOQIU))
      dispatch(apiChampionshipsConfig());
  });

  return (
    <HomeFrame withEffect>
      <FastImage
        source={background ? { uri: background } : null}
        defaultSource={require('@assets/img/home/styleV3/home_background.jpg')}
        style={StyleSheet.absoluteFill}
      />
      <PagedTabView
        tabs={[tranlationText('首页'), tranlationText('游戏中心')]}
        {...{ renderPage, renderTabBar, onChangeTab }}
        style={styles.pager}
      />
    </HomeFrame>
  );
}

function TabStrip(bar: PagedTabs) {
  const themed = useAppSelector(isThemed);
  const color = themed && styles.white;
  return (
    <AnimatedTabBar
      {...bar}
      outputOpacity={themed ? 1 : 0.5}
      activeTextStyle={[styles.active, color]}
      normalTextStyle={[color]}
      tabButton={styles.tab}
    />
  );
}

const styles = StyleSheet.create({
  pager: { marginTop: NAV_PADDING },
  tab: { marginLeft: scaleSizeW(30) },
  active: { fontWeight: 'bold' },
  white: { color: '#FFFFFF' },
});
