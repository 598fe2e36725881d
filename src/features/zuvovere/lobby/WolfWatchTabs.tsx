/*
 * Draws the lobby's tab bar: a beam picture with three tappable plates over it. It keeps no state;
 * a tap goes to `goToPage`, and the mark moves once the parent passes a new `selectedIndex`.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { Plate } from '../parts/Plate';

/**
 * `tabsArray` should hold three texts, as three tabs are drawn whatever its length; a missing one
 * leaves a blank plate.
 */
interface WolfWatchTabsProps {
  selectedIndex: number;
  /** Already translated. */
  tabsArray: readonly string[];
  goToPage: (index: number) => void;
}

const chosenPicture = require('@assets/img/zuvovere/watch_tab_activity.png');
const otherPicture = require('@assets/img/zuvovere/watch_tab_normal.png');

/** The three tabs of the lobby. */
export function WolfWatchTabs({ selectedIndex, tabsArray, goToPage }: WolfWatchTabsProps) {
  return (
    <View style={styles.bar}>
      <CachedImage source={require('@assets/img/zuvovere/watch_tab_containerV3.png')} style={styles.beam} />
      {[0, 1, 2].map((index) => {
        // Decides the plate's picture, the text style and what a screen reader is told, so the
        // three agree.
        const isChosen = index === selectedIndex;
        return (
          <TouchableOpacity
            key={index}
            accessibilityRole="tab"
            aria-selected={isChosen}
            activeOpacity={0.8}
            onPress={() => goToPage(index)}
          >
            <Plate source={isChosen ? chosenPicture : otherPicture} style={styles.tab}>
              <Text style={[styles.label, isChosen && styles.chosen]}>{tabsArray[index]}</Text>
            </Plate>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

/**
 * In design units the bar's inner width is 704 - 2 × 20 = 664. Three tabs of 216 take 648, which
 * leaves two gaps of 8. The beam is taken out of the row by its absolute position, so it doesn't
 * count as a fourth item.
 */
const styles = StyleSheet.create({
  bar: {
    alignSelf: 'center',
    width: scaleSizeW(704),
    height: scaleSizeW(72),
    marginVertical: scaleSizeW(8),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: scaleSizeW(20),
  },
  beam: {
    position: 'absolute',
    top: scaleSizeW(22),
    left: 0,
    width: scaleSizeW(704),
    height: scaleSizeW(26),
  },
  tab: {
    width: scaleSizeW(216),
    height: scaleSizeW(62),
    paddingBottom: scaleSizeW(6),
    alignItems: 'center',
    justifyContent: 'center',
  },
  label: { fontSize: setSpText(30), fontWeight: '600', color: '#3c220f' },
  chosen: {
    color: '#000000',
    textShadowColor: '#ffe79f',
    textShadowOffset: { width: 2, height: 2 },
    textShadowRadius: 4,
  },
});
