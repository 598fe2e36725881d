/*
 * Builds the navigation tree: a stack that starts at Splash and holds the bottom tabs as one route
 * beside the full-screen pages. The home style picks one of three tab components, each built from
 * its own rows of tabRoutes. The container is tied to navigationRef, which navigationService
 * exports.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { USE_NATIVE_DRIVER } from '@/utils/styleConstants';
import { type TabRow, tabRoutes } from '@/utils/tabRoutes';
import { navigationRef } from './navigationService';
import { type ScreenLoader, screens } from './screens';
import { TabBar } from './TabBar';
import { tabScreens } from './tabScreens';

const Tab = createBottomTabNavigator();
const Stack = createStackNavigator();

/**
 * Tabs load through getComponent, so a tab's component is fetched when it is first needed.
 */
function createTabScreen(rows: readonly TabRow[]): ComponentType {
  return function BottomTabScreen() {
    return (
      <Tab.Navigator tabBar={(props) => <TabBar {...props} />} screenOptions={{ headerShown: false }}>
        {rows.map((row) => (
          <Tab.Screen
            key={row.name}
            name={row.name}
            getComponent={tabScreens[row.component]}
            options={row.navigationOptions as object}
          />
        ))}
      </Tab.Navigator>
    );
  };
}

/**
 * The three components are created once, at module level. Made during a render, they would be new
 * component types each time, and React would unmount the tabs and lose their state.
 */
const BottomTabScreenV1 = createTabScreen(tabRoutes.routesV1);
const BottomTabScreenV2 = createTabScreen(tabRoutes.routesV2);
const BottomTabScreenV3 = createTabScreen(tabRoutes.routesV3);

/**
 * An undefined or unknown style falls to the third layout, so the app has tabs before any style is
 * chosen.
 */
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
};

/** The top of the screens: the bottom tabs of the chosen home style, and every registered page above them. */
export function AppNavigator({ appHomeStyle }: { appHomeStyle?: string }) {
  // initialRouteName decides the first page; without it the stack would start at its first entry,
  // the bottom tabs.
  return (
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator initialRouteName="Splash" screenOptions={screenOptions}>
        <Stack.Screen name="BottomTabScreen" component={tabScreenOf(appHomeStyle)} />
        {Object.entries<ScreenLoader>(screens).map(([name, getComponent]) => (
          <Stack.Screen key={name} name={name} getComponent={getComponent} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
