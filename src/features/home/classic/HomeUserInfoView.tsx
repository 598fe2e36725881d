/*
 * Draws the user card at the top of the classic home, over a stretched background picture. Taps on
 * the avatar, the other items and the quick buttons go through the handler from useHeaderTaps,
 * which is built from the page's onPress and the extra pages named here. The wealth part gets both
 * that handler and onPress itself.
 */
import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { push } from '@/core/routing/navigation';
import type { RootState } from '@/core/store/types';
import { scaleSizeW } from '@/core/utils/screen';
import { NAV_PADDING, WINDOW_WIDTH } from '@/core/utils/sizes';
import { colors } from '@/ui/theme/theme';
import { cardStyles } from '../header/cardStyles';
import { HeaderAvatar } from '../header/HeaderAvatar';
import { type HeaderButton, OtherItems, QuickButtons } from '../header/HeaderButtons';
import { AnchorTag, NameBlock } from '../header/NameBlock';
import { type HeaderProps, useHeaderTaps } from '../header/useHeaderTaps';
import { Wealth } from '../header/Wealth';
import { homeConstants } from '../shared/homeConstants';

/**
 * Only an explicit false turns the treasures off. While the data is missing, undefined !== false
 * holds and they count as shown.
 */
const showTreasures = (state: RootState) => state.checkRegisterReducer.data?.treasures !== false;

/**
 * The treasures and help buttons have opposite conditions over the same selector, so exactly one
 * of the two holds at any time. Change them together, or both or neither could apply.
 */
const buttons: readonly HeaderButton[] = [
  { id: 'search', label: '搜索', picture: homeConstants.HomeSearch },
  { id: 'create', label: '创建', picture: homeConstants.HomeStore },
  {
    id: 'treasures',
    label: 'Lunvale秘宝',
    picture: require('@assets/img/home/home_treasures.png'),
    shownWhen: showTreasures,
  },
  { id: 'help', label: '帮助', picture: homeConstants.HomeHelp, shownWhen: (state) => !showTreasures(state) },
  { id: 'rank', label: '排行', picture: homeConstants.HomeRank },
  { id: 'announcement', label: '公告', picture: homeConstants.HomeLeaderbord },
];

/**
 * Built once outside the component, so the hook gets the same object on each render.
 */
const morePages = { e_universe: () => push('UniversePage') };
const nameWidths = { active: 220, expired: 180, none: 220 };

/**
 * Thanks to memo, a redraw of the home reaches this card only when onPress is a new function.
 */
export const HomeUserInfoView = memo(function HomeUserInfoView({ onPress }: HeaderProps) {
  const onClick = useHeaderTaps(onPress, morePages);
  return (
    <View>
      <Image
        source={require('@assets/img/home/new_home_userInfo_bg.png')}
        resizeMode="stretch"
        style={styles.background}
      />
      <View style={[cardStyles.card, styles.card]}>
        <View style={styles.wealth}>
          <Wealth pictured onClick={onClick} onPress={onPress} />
        </View>
        <View style={cardStyles.user}>
          <HeaderAvatar size={0.144 * WINDOW_WIDTH} displayName="HomeUserInfoView" onClick={onClick} />
          <NameBlock threeLines widths={nameWidths} color="333333" />
          <OtherItems onClick={onClick} />
        </View>
        <AnchorTag indent={156} />
        <View style={cardStyles.line} />
        <QuickButtons buttons={buttons} size={84} color={colors.text} onClick={onClick} />
      </View>
    </View>
  );
});

/**
 * The background is absolute and takes no room in the layout. It ends at 340 below the navigation
 * padding while the card starts at 48 below it, so the card lies over the picture, being drawn
 * later.
 */
const styles = StyleSheet.create({
  background: { position: 'absolute', width: WINDOW_WIDTH, height: NAV_PADDING + scaleSizeW(340) },
  card: { width: scaleSizeW(718), marginTop: NAV_PADDING + scaleSizeW(48) },
  wealth: { alignItems: 'flex-end', paddingRight: scaleSizeW(22) },
});
