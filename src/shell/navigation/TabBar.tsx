/*
 * Draws the bottom bar for the tab navigator: a background, then one cell for each route with its
 * icon, its label and, on the message tab, the unread badge. The home style and the worn theme
 * come from the store and are handed down, so that background, icon and label follow the same
 * look. A tap runs select, which asks mayOpenTab first, then jumps to the tab, then frees picture
 * memory. Its answer tells the cell whether to play its animation.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { TabActions } from '@react-navigation/native';
import { type ImageSourcePropType, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector, useAppStore } from '@/core/store/connect';
import { NAV_BOTTOM } from '@/core/utils/sizes';
import { wornTheme } from '@/features/settings/state/wornTheme';
import { MessageBadge } from './tabBar/MessageBadge';
import { freePictureMemory, mayOpenTab } from './tabBar/selectTab';
import { TabBarBackground } from './tabBar/TabBarBackground';
import { TabCell } from './tabBar/TabCell';
import { TabIcon } from './tabBar/TabIcon';
import { iconSize, labelStyle, themeIconSize, themeIcons } from './tabBar/tabLook';

/** What each entry of `tabRoutes` says about its tab. */
interface TabOptions {
  title?: string;
  tabBarLabel?: string;
  tabBarImage: ImageSourcePropType;
  tabBarImageSelected: ImageSourcePropType;
}

/** The bar over the lower end of the tab screens, in the looks of the home style or of the worn theme. */
export function TabBar({ state, descriptors, navigation }: BottomTabBarProps) {
  // State is read through getState at the moment of a tap, so the bar need not subscribe to the
  // whole state to judge it.
  const { getState } = useAppStore();
  const homeStyle = useAppSelector(({ app }) => app.appHomeStyle);
  const theme = useAppSelector(wornTheme);

  const select = (name: string) => {
    if (!mayOpenTab(name, getState())) return false;
    navigation.dispatch(TabActions.jumpTo(name));
    // Comes after the jump, and a refused tap never gets here, so a tab that stays open keeps its
    // pictures in memory.
    freePictureMemory();
    return true;
  };

  return (
    <View style={[styles.bar, { backgroundColor: theme?.bottom_tab_bar_bg_color || '#FFFFFF' }]}>
      <TabBarBackground homeStyle={homeStyle} theme={theme} />
      {state.routes.map(({ key, name }, index) => {
        const options = descriptors[key]!.options as unknown as TabOptions;
        // With || an empty tabBarLabel falls back to the title as well, not just a missing one.
        const title = tranlationText(options.tabBarLabel || options.title);
        const selected = state.index === index;
        // The centre button differs in three ways: a larger icon, no visible text, and a fixed
        // label for screen readers.
        const isCentre = name === 'VoiceRoomManager';
        return (
          <TabCell
            key={key}
            name={name}
            // The centre button has no text to read out.
            label={isCentre ? tranlationText('语音房') : title}
            selected={selected}
            onSelect={() => select(name)}
          >
            <TabIcon
              selected={selected}
              images={[options.tabBarImage, options.tabBarImageSelected]}
              size={iconSize(homeStyle, isCentre)}
              theme={themeIcons(theme, index)}
              themeSize={themeIconSize(isCentre)}
            />
            {isCentre ? null : <Text style={labelStyle(homeStyle, selected, theme)}>{title}</Text>}
            {name === 'MainMessage' ? <MessageBadge /> : null}
          </TabCell>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    paddingBottom: NAV_BOTTOM,
    boxShadow: '0px -4px 16px rgba(111, 99, 217, 0.08)',
  },
});
