/*
 * Draws the square's card on the classic and tabbed homes: a background picture, a looping
 * carousel of recommended posts and a button that enters the square. `looks` holds what differs
 * between the variants, and the same variant name goes on to `SquareSlide`, which has a table of
 * its own. Posts come from the store; a tap on a slide is handled there, a tap on the button here.
 */
import { useCallback, useMemo } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW, setSpText, sized } from '@/core/utils/screen';
import { wornTheme } from '@/features/settings/state/wornTheme';
import type { Moment } from '@/features/square/state/records';
import { FastImage } from '@/ui/pictures/FastImage';
import { Carousel, type CarouselDots } from '@/ui/tabs/Carousel';
import { colors } from '@/ui/theme/theme';
import { useAnimates } from '../layers/useAnimates';
import { enterSquare } from '../modules/moduleEffects';
import { homeConstants } from '../shared/homeConstants';
import { reportModule } from '../shared/reportModule';
import { SquareSlide } from './SquareSlide';

/**
 * `size` is used as given while `bottom` is scaled to the screen: `dots(6, …, 18)` gives dots of 6
 * by 6, raised by `scaleSizeW(18)`.
 */
const dots = (size: number, color: string, bottom: number): CarouselDots => ({
  style: { bottom: scaleSizeW(bottom) },
  dot: { width: size, height: size, backgroundColor: color },
  activeDot: { backgroundColor: '#fff' },
});

/**
 * Slides are narrower than the frame to leave room for the button: in the classic look 718 - 32 of
 * margin - 500 = 186, and the button needs 100 + 35. A new key here needs one in the `looks` of
 * `SquareSlide` too.
 */
const looks = {
  classic: {
    frame: { ...sized(718, 214), marginVertical: scaleSizeW(8) },
    slides: sized(500, 214),
    picture: homeConstants.HomeSquare,
    dots: dots(6, '#d865ba', 18),
  },
  tabbed: {
    frame: { ...sized(710, 154), marginVertical: scaleSizeW(10) },
    slides: sized(460, 154),
    picture: require('@assets/img/home/styleV2/home_square.png'),
    dots: dots(4, '#82B8FF', 24),
  },
};

function onPressEnter(): void {
  enterSquare();
  reportModule(analyticsEvents.MODULE_SQUARE);
}

/** The square's latest posts, one at a time, and the way to the square. */
export function SquareEntrance({ variant }: { variant: keyof typeof looks }) {
  const look = looks[variant];
  const autoplay = useAnimates(variant === 'classic');
  // Only the tabbed look takes a picture from the worn theme. With one, the button's text is left
  // out but its accessibility label stays; without one, `look.picture` is the background.
  const uri = useAppSelector((state) =>
    variant === 'tabbed' ? wornTheme(state)?.home_v2_square_recommend_bg : undefined,
  );
  const entries = useAppSelector(({ squareHomeRecommend }) => squareHomeRecommend.squareHomeRecommends);
  // `toArray` builds a new array at each call, so it stays out of the selector and is memoized;
  // the carousel gets new `data` only when the entries change.
  const posts = useMemo(() => entries.toArray().map(({ item }) => item), [entries]);
  const renderItemView = useCallback(
    (post: Moment) => <SquareSlide post={post} variant={variant} />,
    [variant],
  );

  return (
    <View style={[styles.card, look.frame]}>
      <FastImage
        source={uri ? { uri } : null}
        defaultSource={look.picture}
        resizeMode="contain"
        style={StyleSheet.absoluteFill}
      />
      <Carousel
        {...look.slides}
        data={posts}
        renderItem={renderItemView}
        loop
        autoplay={autoplay}
        interval={3000}
        dots={look.dots}
        style={styles.slides}
      />
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={tranlationText('去广场')}
        hitSlop={scaleSizeW(20)}
        onPress={onPressEnter}
        style={styles.enter}
      >
        {uri ? null : <Text style={styles.enterText}>{tranlationText('去广场')}</Text>}
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  slides: { marginLeft: scaleSizeW(32) },
  enter: {
    ...sized(100, 40),
    position: 'absolute',
    right: scaleSizeW(35),
    bottom: scaleSizeW(40),
    justifyContent: 'center',
  },
  enterText: { fontSize: setSpText(22), fontWeight: 'bold', color: colors.deep, textAlign: 'center' },
});
