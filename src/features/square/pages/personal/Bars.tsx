/*
 * Stacks two header bars at the top of the page. The lower one is clear with light text; the upper
 * one, added once the page's first answer is in, has black text and a title, and its opacity
 * follows scrollY. The upper bar takes no touches and is hidden from screen readers, so the lower
 * one's buttons do the work at any scroll position, and both must keep the same layout.
 */
import { Animated, Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { isIOS } from '@/core/platform/system';
import { pressInPlace } from '@/core/utils/press';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { useThrottle } from '@/ui/hooks/useThrottle';
import { PageHeader } from '@/ui/page/PageHeader';
import { NewBlurView } from '@/ui/pictures/NewBlurView';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { colors } from '@/ui/theme/theme';
import { COVER_GREY, type LoadedCover } from './Cover';

interface BarsProps {
  title: string;
  /** The page's first answer has come. */
  hasPage: boolean;
  /**
   * Null until the cover picture has loaded; until then the title bar has a plain white ground in
   * place of the blur. The address serves as the blur's key, so a new picture mounts a new blur
   * view.
   */
  cover: LoadedCover | null;
  scrollY: Animated.Value;
  onGoBack: () => void;
  onPublish?: () => void;
}

const FADE_FROM = scaleSizeW(150);

/** The clear bar on the cover, and over it the title bar that comes with scrolling. Both have the same buttons. */
export function Bars({ title, hasPage, cover, scrollY, onGoBack, onPublish }: BarsProps) {
  // The hook runs even when onPublish is missing, since hooks can't be conditional; the button
  // itself is left out in that case.
  const publish = useThrottle(() => onPublish?.(), 1000);
  // Builds either bar from the same handlers and button, so the two line up. Until the first
  // answer the lower bar is given COVER_GREY, as there is no cover behind it yet.
  const bar = (color: string, backgroundColor: string, text?: string) => (
    <PageHeader
      title={text}
      containerStyle={{ backgroundColor }}
      themeTextStyle={{ color }}
      onPressLeft={onGoBack}
      rightComponent={() =>
        onPublish ? (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={tranlationText('发布动态')}
            style={styles.publish}
            onPress={() => pressInPlace(publish)}
          >
            <Text style={[styles.glyph, { color }]}>{iconGlyphs.edit}</Text>
          </Pressable>
        ) : null
      }
    />
  );
  // The bar jumps in and then firms up. With FADE_FROM at 150, a scroll of 149 gives 0, 150 gives
  // about 0.77, and from 195 on it is 1. The 0.01 step is what makes the jump all but immediate.
  const opacity = scrollY.interpolate({
    inputRange: [FADE_FROM - 0.01, FADE_FROM, 1.3 * FADE_FROM],
    outputRange: [0, 1 / 1.3, 1],
    extrapolate: 'clamp',
  });
  return (
    <View style={styles.bars}>
      {bar(colors.onMain, hasPage ? 'transparent' : COVER_GREY)}
      {hasPage ? (
        // The lower bar takes the taps.
        <Animated.View
          aria-hidden
          pointerEvents="none"
          style={[StyleSheet.absoluteFill, { opacity }, !cover && styles.white]}
        >
          {cover ? (
            <NewBlurView
              key={cover.address}
              viewRef={cover.handle}
              blurType="light"
              blurRadius={isIOS() ? 25 : 40}
              blurAmount={isIOS() ? 25 : 20}
              style={StyleSheet.absoluteFill}
            />
          ) : null}
          {bar('#000', 'transparent', tranlationText(title))}
        </Animated.View>
      ) : null}
    </View>
  );
}

/**
 * The container has no height of its own: it takes that of the lower bar, and the upper one fills
 * it absolutely.
 */
const styles = StyleSheet.create({
  bars: { position: 'absolute', top: 0, left: 0, right: 0 },
  white: { backgroundColor: colors.card },
  publish: { height: scaleSizeW(88), justifyContent: 'center', paddingHorizontal: scaleSizeW(30), zIndex: 1 },
  glyph: { fontFamily: 'iconfont', fontSize: setSpText(40) },
});
