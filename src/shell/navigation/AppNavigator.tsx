import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType, ReactElement } from 'react';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { navigationRef } from '@/core/routing/navigationService';
import { type TabRow, tabRoutes } from '@/core/routing/tabRoutes';
import { USE_NATIVE_DRIVER } from '@/core/utils/sizes';
import { HomePrompts } from '@/features/home/start/HomePrompts';
import { ScreenGuard } from './ScreenGuard';
import { type ScreenLoader, screens } from './screens';
import { TabBar } from './TabBar';
import { tabScreens } from './tabScreens';

const Tab = createBottomTabNavigator();
const Stack = createStackNavigator();

/** What `TabBar` draws. The row's empty header would be taken for one to draw. */
function optionsOf({ navigationOptions }: TabRow) {
  const { header: _header, ...options } = navigationOptions;
  return options;
}

const screenLayout = ({ children }: { children: ReactElement }) => <ScreenGuard>{children}</ScreenGuard>;

function HomeTabs({ rows }: { rows: readonly TabRow[] }) {
  return (
    <HomePrompts>
      <Tab.Navigator
        tabBar={(props) => <TabBar {...props} />}
        screenOptions={{ headerShown: false }}
        screenLayout={screenLayout}
      >
        {rows.map((row) => (
          <Tab.Screen
            key={row.name}
            name={row.name}
            getComponent={tabScreens[row.component]}
            options={optionsOf(row) as object}
          />
        ))}
      </Tab.Navigator>
    </HomePrompts>
  );
}

// One component each: another home style then starts with fresh screens.
const BottomTabScreenV1 = () => <HomeTabs rows={tabRoutes.routesV1} />;
const BottomTabScreenV2 = () => <HomeTabs rows={tabRoutes.routesV2} />;
const BottomTabScreenV3 = () => <HomeTabs rows={tabRoutes.routesV3} />;

function tabScreenOf(appHomeStyle: string | undefined): ComponentType {
  switch (appHomeStyle) {
    case analyticsEvents.APP_TAB_STYLE_V1:
      return BottomTabScreenV1;
    case analyticsEvents.APP_TAB_STYLE_V2:
      return BottomTabScreenV2;
    default:
      return BottomTabScreenV3;
  }
}

const screenOptions = {
  headerShown: false,
  animation: USE_NATIVE_DRIVER ? ('default' as const) : ('none' as const),
  // In a browser a screen would otherwise grow with its lists, on a page that doesn't scroll.
  cardStyle: { flex: 1 },
};

/** The top of the screens: the bottom tabs of the chosen home style, and every registered page above them. */
export function AppNavigator({ appHomeStyle }: { appHomeStyle?: string }) {
  return (
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator initialRouteName="Splash" screenOptions={screenOptions} screenLayout={screenLayout}>
        <Stack.Screen name="BottomTabScreen" component={tabScreenOf(appHomeStyle)} />
        {Object.entries<ScreenLoader>(screens).map(([name, getComponent]) => (
          <Stack.Screen key={name} name={name} getComponent={getComponent} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
