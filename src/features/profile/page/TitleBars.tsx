/*
 * Stacks two title bars at the top of the page: a clear header that takes the taps, and above it a
 * bar whose opacity follows scrollY. The upper bar repeats the header's icons and adds the title,
 * so it can cover the header without taking over its work. Its background is a blur of the cover
 * once the cover's view is known.
 */
import { useMemo } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { isIOS } from '@/core/platform/system';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { NAV_HEIGHT, NAV_PADDING } from '@/core/utils/sizes';
import { PageHeader } from '@/ui/page/PageHeader';
import { CachedImage, type PictureSource } from '@/ui/pictures/CachedImage';
import { NewBlurView } from '@/ui/pictures/NewBlurView';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { overBar } from '@/ui/theme/theme';
import { Glyph } from '../parts/Glyph';
import { blurSourceOf } from './blurSource';

/**
 * Scroll distance at which the bar first appears; below it the bar is fully transparent.
 */
const THRESHOLD = scaleSizeW(220);
const FULLY_SHOWN = 1.3 * THRESHOLD;

interface TitleBarsProps {
  title: string;
  isMySelf: boolean;
  scrollY: Animated.Value;
  cover: PictureSource;
  /** The cover's view, once it has loaded: the bar is then a blur of it, and white before. */
  titleBarRef: View | null;
  onPressRight: () => void;
}

/** The buttons over the cover, and the bar that fades in over them. That one only shows; the taps go through it. */
export function TitleBars({ title, isMySelf, scrollY, cover, titleBarRef, onPressRight }: TitleBarsProps) {
  // One name feeds both the real button and its copy in the bar, so the two icons cannot differ.
  const rightGlyph = isMySelf ? 'edit' : 'moreActions';
  // The 0.01 step makes the bar jump in instead of fading from nothing. With a THRESHOLD of 220,
  // FULLY_SHOWN is 286: at 219.99 the opacity is 0, at 220 it is 0.77, at 253 it is 0.88, and from
  // 286 on it stays 1 through the clamp.
  const opacity = useMemo(
    () =>
      scrollY.interpolate({
        inputRange: [THRESHOLD - 0.01, THRESHOLD, FULLY_SHOWN],
        outputRange: [0, THRESHOLD / FULLY_SHOWN, 1],
        extrapolate: 'clamp',
      }),
    [scrollY],
  );
  return (
    <View style={styles.top}>
      <PageHeader
        rightIcon={iconGlyphs[rightGlyph]}
        onPressRight={onPressRight}
        containerStyle={styles.clear}
      />
      <Animated.View
        testID="profile-title-bar"
        pointerEvents="none"
        style={[
          styles.top,
          styles.bar,
          { opacity, height: NAV_HEIGHT, paddingTop: NAV_PADDING },
          !titleBarRef && styles.white,
        ]}
      >
        {titleBarRef ? <BlurredCover cover={cover} view={titleBarRef} /> : null}
        <Glyph name="back" size={36} color="#000000" />
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Glyph name={rightGlyph} size={36} color="#000000" />
      </Animated.View>
    </View>
  );
}

function BlurredCover({ cover, view }: { cover: PictureSource; view: View }) {
  // When blurSourceOf gives null, the cover is drawn again as a plain picture beneath the blur
  // view.
  const viewRef = blurSourceOf(view);
  return (
    <>
      {viewRef === null ? <CachedImage source={cover} style={StyleSheet.absoluteFill} /> : null}
      <NewBlurView
        viewRef={viewRef}
        blurType="light"
        blurRadius={isIOS() ? 25 : 40}
        blurAmount={isIOS() ? 25 : 20}
        style={StyleSheet.absoluteFill}
      />
    </>
  );
}

/**
 * The wrapper and the bar share top, which keeps the bar's icons lying over the header.
 */
const styles = StyleSheet.create({
  top: { position: 'absolute', top: 0, left: 0, right: 0 },
  // On devices the header's raised buttons would otherwise show through the bar that lies over it.
  clear: { zIndex: 0, backgroundColor: 'transparent' },
  white: { backgroundColor: '#FFFFFF' },
  bar: {
    paddingHorizontal: scaleSizeW(30),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  title: { ...overBar, maxWidth: scaleSizeW(400), fontSize: setSpText(34), color: '#000000' },
});
