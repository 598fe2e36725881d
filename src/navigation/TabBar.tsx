/*
 * Draws the bottom tab bar from the navigator's state, one cell per route in the state's order.
 * The selected index chooses between a tab's two pictures, and a press dispatches a jump to that
 * route. One route has a larger picture and no label.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { TabActions } from '@react-navigation/native';
import { Image, type ImageSourcePropType, Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSizeW, setSpText } from '@/utils/screen';
import { NAV_BOTTOM, NAV_BOTTOM_H, TABBAR_WIDTH } from '@/utils/styleConstants';
import { tranlationText } from '@/utils/tranlation';

/**
 * These picture fields are not standard tab options. They arrive through the navigationOptions of
 * the tab rows, which is why the options are cast.
 */
interface TabOptions {
  title?: string;
  tabBarImage: ImageSourcePropType;
  tabBarImageSelected: ImageSourcePropType;
}

export function TabBar({ state, descriptors, navigation }: BottomTabBarProps) {
  return (
    <View style={styles.bar}>
      {state.routes.map((route, index) => {
        // Descriptors are keyed by the route's key, not its name, and the navigator supplies one
        // for each route in its state.
        const options = descriptors[route.key]!.options as unknown as TabOptions;
        const selected = state.index === index;
        // This tab's title is not drawn, but it still reaches screen readers through
        // accessibilityLabel.
        const centre = route.name === 'VoiceRoomManager';
        return (
          <Pressable
            key={route.key}
            accessibilityRole="tab"
            accessibilityLabel={options.title}
            testID={`tab-${route.name}`}
            style={styles.cell}
            onPress={() => navigation.dispatch(TabActions.jumpTo(route.name))}
          >
            <Image
              source={selected ? options.tabBarImageSelected : options.tabBarImage}
              style={centre ? styles.centreIcon : styles.icon}
              resizeMode="contain"
            />
            {centre ? null : (
              <Text style={[styles.label, selected && styles.labelSelected]}>{tranlationText(options.title)}</Text>
            )}
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * The absolute position takes the bar out of the layout, so it lies over the bottom of the tab's
 * content. Its height is NAV_BOTTOM_H for the cells plus NAV_BOTTOM as padding beneath them.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    paddingBottom: NAV_BOTTOM,
    backgroundColor: '#FFFFFF',
  },
  cell: { width: TABBAR_WIDTH, height: NAV_BOTTOM_H, alignItems: 'center', justifyContent: 'center' },
  icon: { width: scaleSizeW(46), height: scaleSizeW(46) },
  centreIcon: { width: scaleSizeW(95), height: scaleSizeW(96), marginBottom: scaleSizeW(10) },
  label: { marginTop: setSpText(2), fontSize: setSpText(18), fontWeight: 'bold', color: '#A6A7B3' },
  labelSelected: { color: '#8F86FF' },
});
