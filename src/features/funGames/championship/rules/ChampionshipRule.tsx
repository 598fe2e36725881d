/*
 * Draws the scrolling page of championship rules, with a fixed button over it that closes the
 * screen. The component only reads the config from the store and hands it to each section that
 * needs it, undefined or not. Two route flags steer the rest: one makes the page jump to its end
 * after the first layout, the other has the apply dialog shown once the page is left.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import type { ScreenProps } from '@/core/routing/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { updateHigApplyVisible } from '@/core/store/state/appActions';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { BOTTOM_PADDING } from '@/core/utils/sizes';
import { isTrue } from '@/core/utils/values';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useMount } from '@/ui/hooks/useMount';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { GradientView } from '@/ui/pictures/GradientView';
import { centred } from '@/ui/theme/theme';
import { bold, lettering } from '../../parts/looks';
import { PictureButton, Plate } from '../../parts/pictures';
import { championshipConfigOf } from '../../state/championshipActions';
import { PoolPage, poolColors } from '../poolLooks';
import { Awards, Leaderboard, RuleCards, SectionTitle } from './ruleSections';

/**
 * Merged into the app-wide route table, which is how the screen's props know these flags. Both may
 * come as strings, so they are read through `isTrue` and not by truthiness: the string 'false' is
 * truthy.
 */
declare global {
  interface RouteParams {
    /** `scrollBottom` opens at the table of levels; after `firstApply` the hub shows its apply dialog. */
    ChampionshipRule: { scrollBottom?: boolean | string; firstApply?: boolean | string } | undefined;
  }
}

/** The page sinks into this before it passes under the button. */
const fade = [`${poolColors.night}00`, `${poolColors.night}F2`, poolColors.night, poolColors.night];

export default function ChampionshipRule({ route }: ScreenProps<'ChampionshipRule'>) {
  const dispatch = useAppDispatch();
  const config = useAppSelector(championshipConfigOf);
  const guard = useTapGuard();
  const closeSelf = useCloseSelf();
  const page = useRef<ScrollView>(null);
  // Only once it is laid out does the page know where its end is.
  const isScrollDue = useRef(isTrue(route.params?.scrollBottom));
  // The content can change its height more than once, so the ref lets only the first height above
  // zero scroll; later changes leave the reader where they are. A height of 0 keeps the jump
  // pending.
  const onContentSizeChange = (_width: number, height: number) => {
    if (!isScrollDue.current || !height) return;
    isScrollDue.current = false;
    // Without animation the reader does not watch the page run past.
    page.current?.scrollToEnd({ animated: false });
  };

  // The outer function does nothing but return the cleanup, so the dispatch waits for the unmount.
  // That covers the other ways of leaving the page too, not just the button.
  useMount(() => () => {
    if (isTrue(route.params?.firstApply)) dispatch(updateHigApplyVisible({ visible: true }));
  });

  // The fade and the button follow the ScrollView and therefore lie over it. The fade takes no
  // touches, so the page can still be dragged through it.
  return (
    <PoolPage>
      <ScrollView
        ref={page}
        bounces={false}
        showsVerticalScrollIndicator={false}
        onContentSizeChange={onContentSizeChange}
        contentContainerStyle={styles.content}
      >
        <Plate picture={require('@assets/img/fun_games/pool/rules_title.png')} style={styles.head}>
          <Text style={styles.title}>{tranlationText('赏金挑战赛')}</Text>
        </Plate>
        <SectionTitle text="规则介绍" />
        <RuleCards config={config} />
        <SectionTitle text="赛事奖励" />
        <Awards config={config} />
        <SectionTitle text="榜单说明" />
        <Leaderboard config={config} />
      </ScrollView>
      <GradientView colorsArray={fade} gradientDirection="column" pointerEvents="none" style={styles.fade} />
      <PictureButton
        picture={require('@assets/img/fun_games/pool/button.png')}
        onPress={() => guard(closeSelf)}
        style={styles.button}
      >
        <Text style={styles.buttonText}>{tranlationText('我知道了')}</Text>
      </PictureButton>
    </PoolPage>
  );
}

/**
 * The content's bottom padding equals the height of the fade, so the last section can scroll clear
 * of it. The button starts 50 above BOTTOM_PADDING and is 96 high, which ends it at 146 of the
 * 220; change these sizes together.
 */
const styles = StyleSheet.create({
  content: { paddingBottom: BOTTOM_PADDING + scaleSizeW(220) },
  head: { ...sized(750, 480), alignItems: 'center', justifyContent: 'flex-end' },
  title: { ...lettering(84, '#FF7A1A'), color: '#FFF3C2' },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: BOTTOM_PADDING + scaleSizeW(220) },
  button: {
    ...sized(460, 96),
    ...centred,
    position: 'absolute',
    alignSelf: 'center',
    bottom: BOTTOM_PADDING + scaleSizeW(50),
  },
  buttonText: bold(34, poolColors.onGold),
});
