/*
 * Draws the top of the tabbed home: a bar with the way to the user's own page and the wealth
 * display, and under it a card with avatar, name and quick buttons. Taps pass through one handler
 * that `useHeaderTaps` builds from `onPress`, and the parts of the header share it. The worn theme
 * acts in two separate places: whether the home is themed decides on the gradient, and the theme's
 * own card picture decides on the card's background.
 */
import { memo } from 'react';
import { Image, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { NAV_PADDING, WINDOW_WIDTH } from '@/core/utils/sizes';
import { wornTheme } from '@/features/settings/state/wornTheme';
import { FastImage } from '@/ui/pictures/FastImage';
import { GradientView } from '@/ui/pictures/GradientView';
import { colors, radii } from '@/ui/theme/theme';
import { cardStyles } from '../header/cardStyles';
import { HeaderAvatar } from '../header/HeaderAvatar';
import { type HeaderButton, OtherItems, QuickButtons } from '../header/HeaderButtons';
import { AnchorTag, NameBlock } from '../header/NameBlock';
import { type HeaderProps, useHeaderTaps } from '../header/useHeaderTaps';
import { Wealth } from '../header/Wealth';
import { isThemed } from '../state/homeSelectors';

/**
 * Each theme key belongs to its entry, not to its position: moving a button keeps its key, so the
 * numbers 1 to 5 would then no longer follow the order of the list. The labels are Chinese source
 * texts.
 */
const buttons: readonly HeaderButton[] = [
  {
    id: 'search',
    label: '搜索',
    picture: require('@assets/img/home/styleV2/search_icon.png'),
    themeKey: 'home_top_button1',
  },
  {
    id: 'create',
    label: '创建',
    picture: require('@assets/img/home/styleV2/creat_icon.png'),
    themeKey: 'home_top_button2',
  },
  {
    id: 'rank',
    label: '排行',
    picture: require('@assets/img/home/styleV2/rank_icon.png'),
    themeKey: 'home_top_button3',
  },
  {
    id: 'announcement',
    label: '公告',
    picture: require('@assets/img/home/styleV2/announcement_icon.png'),
    themeKey: 'home_top_button4',
  },
  {
    id: 'help',
    label: '帮助',
    picture: require('@assets/img/home/styleV2/help_icon.png'),
    themeKey: 'home_top_button5',
  },
];

/**
 * Plain numbers, not scaled here, unlike the avatar's size below. An active state leaves the name
 * 80 less than none. The object stands outside the component so that each render passes the same
 * one.
 */
const nameWidths = { active: 160, expired: 200, none: 240 };

export const HomeUserInfoViewV2 = memo(function HomeUserInfoViewV2({ onPress }: HeaderProps) {
  const onClick = useHeaderTaps(onPress);
  const themed = useAppSelector(isThemed);
  // Selects just the address, so another change to the theme doesn't redraw the header. With no
  // theme worn, or a theme without this picture, it is undefined and the card keeps its plain
  // background.
  const cardPicture = useAppSelector((state) => wornTheme(state)?.home_v2_top_user_bg);
  // The gradient comes first and is absolute, so it lies behind the rest and takes no room. It is
  // left out under a theme because it would cover the top of the background that the home draws
  // behind the scroll view. The card picture likewise precedes the user's row to stay behind it,
  // and is stretched to fill the card whatever its height.
  return (
    <View>
      {themed ? null : (
        <GradientView
          colorsArray={['#7658FF', colors.page]}
          gradientDirection="column"
          style={styles.gradient}
        />
      )}
      <View style={styles.topBar}>
        <TouchableOpacity accessibilityRole="button" onPress={() => onClick('me')} style={styles.me}>
          <Image source={require('@assets/img/home/styleV2/me_icon.png')} style={styles.meIcon} />
          <Text style={styles.meText}>{tranlationText('我的')}</Text>
        </TouchableOpacity>
        <Wealth onClick={onClick} onPress={onPress} />
      </View>
      <View style={[cardStyles.card, styles.card]}>
        {cardPicture ? (
          <FastImage
            source={{ uri: cardPicture }}
            resizeMode="stretch"
            showErrorImage={false}
            style={styles.cardPicture}
          />
        ) : null}
        <View style={cardStyles.user}>
          <HeaderAvatar size={scaleSizeW(100)} displayName="HomeUserInfoViewV2" onClick={onClick} />
          <NameBlock widths={nameWidths} color="333333" />
          <OtherItems onClick={onClick} />
        </View>
        <AnchorTag indent={148} />
        <View style={cardStyles.line} />
        <QuickButtons buttons={buttons} size={80} color="#7E7E7E" themedColor="#000000" onClick={onClick} />
      </View>
    </View>
  );
});

/**
 * The bar starts below `NAV_PADDING` and is 100 high, while the gradient starts at the very top
 * and runs to 460 below that padding. It therefore continues 360 past the bar, behind the card,
 * and ends in the page colour so that no edge shows. The card is 710 wide, like the rows of tiles
 * beneath it.
 */
const styles = StyleSheet.create({
  gradient: { position: 'absolute', width: WINDOW_WIDTH, height: NAV_PADDING + scaleSizeW(460) },
  topBar: {
    marginTop: NAV_PADDING,
    height: scaleSizeW(100),
    paddingHorizontal: scaleSizeW(25),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  me: { flexDirection: 'row', alignItems: 'center' },
  meIcon: { width: scaleSizeW(80), height: scaleSizeW(80) },
  meText: { fontSize: setSpText(30), fontWeight: '600', color: colors.onMain },
  card: { width: scaleSizeW(710), paddingTop: scaleSizeW(28) },
  cardPicture: { ...StyleSheet.absoluteFill, borderRadius: radii.sheet },
});
