/*
 * Lays the pages of a pop-up side by side and tells a tap from a swipe. PagedTabView does the
 * paging: its position drives the dots and its page changes go to onShow. The wrapper watches each
 * touch, and a tap reaches onOpen only if the finger hardly moved sideways. The tabs are fixed at
 * mounting, so another list of pages needs a new mount, which OperationsPopModal brings about with
 * its key.
 */
import { useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { PagedTabView } from '@/components/PagedTabView';
import { TcImage } from '@/components/TcImage';
import type { PagePosition } from '@/components/tabs/types';
import { radii } from '@/components/theme';
import { scaleSizeW } from '@/utils/screen';
import { WINDOW_WIDTH } from '@/utils/styleConstants';
import type { OperationsPopPage } from './usePopReport';

/** A finger that moves further, in points, does not tap. */
const SWIPE = 10;

interface CarouselProps {
  pages: readonly OperationsPopPage[];
  onShow: (page?: OperationsPopPage) => void;
  onOpen: (address: string) => void;
}

/** Pictures side by side, as wide as the window. */
export function Carousel({ pages, onShow, onOpen }: CarouselProps) {
  // Made once and kept: three pages give '0', '1' and '2', and the same array is passed on in each
  // render.
  const tabs = useRef(pages.map((_page, index) => String(index))).current;
  // One object for the component's whole life. Writing to it draws nothing anew, and the tap
  // handler reads what the move handler wrote last.
  const finger = useRef({ start: 0, hasSwiped: false }).current;
  return (
    <View
      style={styles.carousel}
      // Only looks on: a browser reports a swipe with the mouse as a tap, too.
      onStartShouldSetResponderCapture={({ nativeEvent }) => {
        finger.start = nativeEvent.pageX;
        finger.hasSwiped = false;
        // Refusing the touch leaves it to the picture and the pager below; both still work.
        return false;
      }}
      onMoveShouldSetResponderCapture={({ nativeEvent }) => {
        // Once set, the mark stays until the next touch: a finger that goes 15 points aside and
        // returns has still swiped. Vertical movement does not count.
        finger.hasSwiped ||= Math.abs(nativeEvent.pageX - finger.start) > SWIPE;
        return false;
      }}
    >
      <PagedTabView
        tabs={tabs}
        locked={pages.length < 2}
        renderTabBar={({ scrollValue }) =>
          pages.length > 1 ? <Dots tabs={tabs} position={scrollValue} /> : null
        }
        onChangeTab={({ i }) => onShow(pages[i])}
        renderPage={(index) => (
          <Page
            {...pages[index]!}
            onOpen={(address) => {
              if (!finger.hasSwiped) onOpen(address);
            }}
          />
        )}
      />
    </View>
  );
}

/** One for each page; the light follows the finger. */
function Dots({ tabs, position }: { tabs: readonly string[]; position: PagePosition }) {
  return (
    <View pointerEvents="none" style={styles.dots}>
      {tabs.map((name, index) => {
        // Dot 1 has opacity 0.35 at position 0, 0.675 at 0.5 and 1 at 1, then fades again.
        // Clamping keeps it at 0.35 further away, where it would otherwise go on falling.
        const opacity = position.interpolate({
          inputRange: [index - 1, index, index + 1],
          outputRange: [0.35, 1, 0.35],
          extrapolate: 'clamp',
        });
        return <Animated.View key={name} style={[styles.dot, { opacity }]} />;
      })}
    </View>
  );
}

/**
 * A page may lack its picture or its address; without an address it can't be tapped.
 */
function Page({ image, jump_url, onOpen }: OperationsPopPage & Pick<CarouselProps, 'onOpen'>) {
  return (
    <View style={styles.page}>
      <TcImage
        source={image ? { uri: image } : null}
        displayError={false}
        resizeMode="cover"
        disabled={!jump_url}
        clickFunc={() => jump_url && onOpen(jump_url)}
        style={styles.picture}
      />
    </View>
  );
}

const HEIGHT = scaleSizeW(710);

/**
 * The carousel is 60 units taller than a picture, and the dots fill just that strip at the bottom.
 */
const styles = StyleSheet.create({
  carousel: { width: WINDOW_WIDTH, height: HEIGHT + scaleSizeW(60) },
  page: { width: WINDOW_WIDTH, alignItems: 'center' },
  picture: { width: scaleSizeW(550), height: HEIGHT, borderRadius: radii.sheet },
  dots: {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    height: scaleSizeW(60),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSizeW(16),
  },
  dot: {
    width: scaleSizeW(14),
    height: scaleSizeW(14),
    borderRadius: radii.round,
    backgroundColor: '#fff',
  },
});
