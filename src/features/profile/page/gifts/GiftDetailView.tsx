/*
 * Shows a user's received gifts under a title, either in tabs or, when no category is usable, in
 * one plain grid. giftTabsOf decides the tabs, and the chosen index gives the current kind, which
 * useGiftLists needs to load and reveal rows. The rows come back through pageOf, which serves both
 * the grid that is drawn and the height reserved for it. The page that owns the scrolling reports
 * its end through the ref, and that call is passed on to the hook.
 */
import { memo, type Ref, useImperativeHandle, useMemo, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { scaleSize, scaleSizeW, setSpText } from '@/core/utils/screen';
import type { GiftCategory, ReceivedGift, ReceivedGifts } from '@/socialData/serverUser';
import { HeaderTitle } from '@/ui/page/HeaderTitle';
import { CachedImage } from '@/ui/pictures/CachedImage';
import { PagedTabView } from '@/ui/tabs/PagedTabView';
import { lookOf, whose } from '../../parts/look';
import { Stars } from '../../parts/Stars';
import { entriesOf } from '../../state/ProfileUser';
import { GiftGrid, gridHeight } from './GiftGrid';
import { GiftTabs } from './GiftTabs';
import { CLASSIC, CLASSIC_EMPTY_TEXT, giftTabsOf, rowsOf } from './giftRows';
import { useGiftLists } from './useGiftLists';

/**
 * Used both for the banner's style and in the height of the pager, which must agree.
 */
const BANNER_HEIGHT = scaleSizeW(160);

export interface GiftDetailViewHandle {
  /** The page was scrolled to its end. */
  onEndReachedClassicGift(step?: number): void;
}

interface GiftDetailViewProps {
  ref?: Ref<GiftDetailViewHandle>;
  userId: string;
  gifts?: readonly ReceivedGift[];
  giftCatMta?: readonly GiftCategory[];
  /**
   * Decides where birthday cards go: at the head of the constellation tab when true, after the
   * last classic gift when false.
   */
  useNewGift: boolean;
  curLevel?: ReceivedGifts['cur_level'];
  /** How many kinds of gifts the user has collected. */
  receivedCount: number;
  isMySelf: boolean;
  mode: string;
  onGiftPress?: () => void;
  onGiftCollection: () => void;
}

/** What a user has received, a tab for each kind. The grids don't scroll: the page does. */
export const GiftDetailView = memo(function GiftDetailView(props: GiftDetailViewProps) {
  const { userId, gifts, giftCatMta, useNewGift, curLevel, isMySelf, mode, onGiftPress } = props;
  const tabs = useMemo(() => giftTabsOf(giftCatMta), [giftCatMta]);
  // The server's own name for a category wins; without one, the app's title is translated.
  const titles = useMemo(() => tabs.map(({ name, title }) => name || tranlationText(title)), [tabs]);
  const [currentTabIndex, setTabIndex] = useState(0);
  // The tabs may become fewer while a later one is chosen. With index 3 and only two tabs left,
  // the last one counts as current; with no tabs the kind is undefined.
  const currentKind = (tabs[currentTabIndex] ?? tabs.at(-1))?.kind;
  const { manifest, awaitsManifest, pageOf, onEndReachedClassicGift } = useGiftLists({
    userId,
    gifts,
    useNewGift,
    currentKind,
  });
  // Without a dependency list the handle is renewed on each render, so the parent calls the
  // function that knows the current kind.
  useImperativeHandle(props.ref, () => ({ onEndReachedClassicGift }));

  // The level is also the address of the banner's picture, so without one there is nothing to
  // draw.
  const hasBanner = (kind: number | undefined) => kind === CLASSIC && !!curLevel?.level;
  // The pager can't take its height from a scrolling parent, so it is computed from the current
  // tab's rows. Nine classic gifts count as three grid rows, plus the fixed 110 and, if shown, the
  // banner. Anything added to renderPage has to be added here too.
  const height =
    gridHeight(pageOf(currentKind).rows.length) +
    scaleSize(110) +
    (hasBanner(currentKind) ? BANNER_HEIGHT : 0);

  const renderPage = (index: number) => {
    // An index without a tab gives an undefined kind instead of throwing.
    const { kind, emptyText = '' } = tabs[index] ?? {};
    return (
      <View>
        {hasBanner(kind) ? <CollectionBanner {...props} /> : null}
        <GiftGrid {...pageOf(kind)} {...{ emptyText, mode, onGiftPress }} />
      </View>
    );
  };

  // The plain grid takes its rows straight from the manifest: all gifts at once, whatever their
  // kind, with no banner and no step-by-step reveal.
  return (
    <>
      <HeaderTitle title={whose(isMySelf, '的礼物')} mode={mode} />
      {tabs.length === 0 ? (
        <GiftGrid
          rows={rowsOf(entriesOf(gifts), manifest)}
          isWaiting={awaitsManifest}
          emptyText={CLASSIC_EMPTY_TEXT}
          {...{ mode, onGiftPress }}
        />
      ) : (
        <View style={{ height }}>
          <PagedTabView
            locked
            lazy
            tabs={titles}
            renderPage={renderPage}
            renderTabBar={(bar) => <GiftTabs {...bar} mode={mode} />}
            onChangeTab={({ i }) => setTabIndex(i)}
          />
        </View>
      )}
    </>
  );
});

/**
 * Gets all of the view's props by spreading and uses four. The count turns white only in the dark
 * look; otherwise it inherits the note colour from the text around it.
 */
function CollectionBanner({ curLevel, receivedCount, mode, onGiftCollection }: GiftDetailViewProps) {
  return (
    <Pressable accessibilityRole="button" onPress={() => onGiftCollection()} style={styles.banner}>
      <View>
        <CachedImage source={{ uri: curLevel?.level }} resizeMode="contain" style={styles.level} />
        <Stars star={curLevel?.star} size={26} style={styles.stars} />
      </View>
      <Text style={[styles.collected, { color: lookOf(mode).note }]}>
        {tranlationText('已收集礼物 ')}
        <Text style={[styles.number, lookOf(mode).isDark && styles.white]}>{receivedCount}</Text>
        {tranlationText(' 款 查看详情')}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  banner: { height: BANNER_HEIGHT, paddingTop: scaleSizeW(14), alignItems: 'center' },
  level: { width: scaleSizeW(670), height: scaleSizeW(100) },
  stars: { bottom: 0 },
  collected: {
    marginTop: scaleSizeW(8),
    fontSize: setSpText(22),
    textDecorationLine: 'underline',
  },
  number: { fontWeight: 'bold' },
  white: { color: '#FFFFFF' },
});
