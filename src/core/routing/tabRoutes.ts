/*
 * Holds the bottom tabs of the three home layouts as fixed tables, built at load by one helper and
 * handed out together. A row ties the name that jumps use to the screen shown and its icons. The
 * layouts give the first tab the same name but different screens, so a jump to 'Home' works in
 * whichever is mounted. The order in the classic table is also an address: `goTab` and a numeric
 * `jumpToTab` look their index up there.
 */
import type { ImageSourcePropType } from 'react-native';

export interface TabRow {
  /** The route name that tab jumps address the tab by. */
  name: 'Home' | 'Square' | 'VoiceRoomManager' | 'HomeGame' | 'MainMessage' | 'Me';
  /** The screen shown in the tab: `tabScreens.lazy.ts` exports it by this name. */
  component:
    | 'Home'
    | 'HomeV2'
    | 'HomeMenu'
    | 'Square'
    | 'VoiceRoomManager'
    | 'HomeGame'
    | 'MainMessage'
    | 'Me';
  navigationOptions: {
    header: null;
    /** Chinese source text; the tab bar translates it. */
    title: string;
    tabBarImage: ImageSourcePropType;
    tabBarImageSelected: ImageSourcePropType;
  };
}

/**
 * Without a selected image the tab keeps one picture in both states, as the middle tab of the
 * first two layouts does. Callers pass `require` with a literal path, because Metro resolves
 * assets while bundling and can't follow a path put together at run time.
 */
function tab(
  name: TabRow['name'],
  component: TabRow['component'],
  title: string,
  tabBarImage: ImageSourcePropType,
  tabBarImageSelected = tabBarImage,
): TabRow {
  return { name, component, navigationOptions: { header: null, title, tabBarImage, tabBarImageSelected } };
}

/**
 * Moving a row changes where numeric jumps lead: 0 is Home, 1 Square, 2 VoiceRoomManager, 3
 * MainMessage and 4 Me.
 */
const routesV1: readonly TabRow[] = [
  tab(
    'Home',
    'Home',
    '首页',
    require('@assets/img/tabbar/tabOne.png'),
    require('@assets/img/tabbar/tabOneSelected.png'),
  ),
  tab(
    'Square',
    'Square',
    '广场',
    require('@assets/img/tabbar/tabTwo.png'),
    require('@assets/img/tabbar/tabTwoSelected.png'),
  ),
  tab('VoiceRoomManager', 'VoiceRoomManager', ' ', require('@assets/img/tabbar/tabThreeAndroid.png')),
  tab(
    'MainMessage',
    'MainMessage',
    '消息',
    require('@assets/img/tabbar/tabFour.png'),
    require('@assets/img/tabbar/tabFourSelected.png'),
  ),
  tab(
    'Me',
    'Me',
    '我的',
    require('@assets/img/tabbar/tabFive.png'),
    require('@assets/img/tabbar/tabFiveSelected.png'),
  ),
];

/**
 * Places differ from the classic ones: HomeGame is fourth and MainMessage fifth. `goTab(3)` still
 * reaches the messages, since it turns 3 into the name 'MainMessage' before it jumps.
 */
const routesV2: readonly TabRow[] = [
  tab(
    'Home',
    'HomeV2',
    '首页',
    require('@assets/img/tabbar/v2/tabOne.png'),
    require('@assets/img/tabbar/v2/tabOneSelected.png'),
  ),
  tab(
    'Square',
    'Square',
    '广场',
    require('@assets/img/tabbar/v2/tabTwo.png'),
    require('@assets/img/tabbar/v2/tabTwoSelected.png'),
  ),
  tab('VoiceRoomManager', 'VoiceRoomManager', ' ', require('@assets/img/tabbar/v2/tabThreeAndroid.png')),
  tab(
    'HomeGame',
    'HomeGame',
    '游戏',
    require('@assets/img/tabbar/v2/tabFour.png'),
    require('@assets/img/tabbar/v2/tabFourSelected.png'),
  ),
  tab(
    'MainMessage',
    'MainMessage',
    '消息',
    require('@assets/img/tabbar/v2/tabFive.png'),
    require('@assets/img/tabbar/v2/tabFiveSelected.png'),
  ),
];

const routesV3: readonly TabRow[] = [
  tab(
    'Home',
    'HomeMenu',
    '首页',
    require('@assets/img/tabbar/v3/tab1.png'),
    require('@assets/img/tabbar/v3/tab1_1.png'),
  ),
  tab(
    'Square',
    'Square',
    '广场',
    require('@assets/img/tabbar/v3/tab2.png'),
    require('@assets/img/tabbar/v3/tab2_1.png'),
  ),
  tab(
    'VoiceRoomManager',
    'VoiceRoomManager',
    ' ',
    require('@assets/img/tabbar/v3/tab3.png'),
    require('@assets/img/tabbar/v3/tab3_1.png'),
  ),
  tab(
    'MainMessage',
    'MainMessage',
    '消息',
    require('@assets/img/tabbar/v3/tab4.png'),
    require('@assets/img/tabbar/v3/tab4_1.png'),
  ),
  tab(
    'Me',
    'Me',
    '我的',
    require('@assets/img/tabbar/v3/tab5.png'),
    require('@assets/img/tabbar/v3/tab5_1.png'),
  ),
];

/** The bottom tabs of the classic home, the tabbed home with a games tab, and the menu home. */
export const tabRoutes = { routesV1, routesV2, routesV3 };
