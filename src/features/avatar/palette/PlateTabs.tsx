/*
 * Draws a bar of two picture tabs for a pager. It holds no selection itself: a press goes to
 * goToPage, and the highlight moves once the pager passes back a new selectedIndex.
 */
import { ImageBackground, Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSizeW } from '@/core/utils/screen';
import { textStyles } from '@/ui/theme/theme';

/**
 * Picture and text colour are kept in pairs, so that a tab switches both together.
 */
const selected = { picture: require('@assets/img/avatar/palette_tab_selected.png'), color: '#9c78ff' };
const normal = { picture: require('@assets/img/avatar/palette_tab.png'), color: '#443a71' };

interface PlateTabsProps {
  tabsArray?: readonly string[];
  selectedIndex: number;
  goToPage: (index: number) => void;
}

/**
 * Titles beyond the second are dropped. The title serves as the React key, so the two must differ.
 */
export function PlateTabs({ tabsArray = ['左标题', '右标题'], selectedIndex, goToPage }: PlateTabsProps) {
  return (
    <View style={styles.bar}>
      {tabsArray.slice(0, 2).map((title, index) => {
        const { picture, color } = index === selectedIndex ? selected : normal;
        return (
          <Pressable
            key={title}
            accessibilityRole="tab"
            aria-selected={index === selectedIndex}
            onPress={() => goToPage(index)}
          >
            <ImageBackground source={picture} style={styles.tab}>
              <Text style={[styles.title, { color }]}>{tranlationText(title)}</Text>
            </ImageBackground>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * ColorEditor adds the same 96 units to its height for this bar; change both together. The tabs
 * are 72 high and sit on the bottom edge, against the page.
 */
const styles = StyleSheet.create({
  bar: {
    height: scaleSizeW(96),
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'center',
    gap: scaleSizeW(24),
  },
  tab: { width: scaleSizeW(260), height: scaleSizeW(72), alignItems: 'center', justifyContent: 'center' },
  title: { ...textStyles.body, fontWeight: '600' },
});
