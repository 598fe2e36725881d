import { useMemo, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { freeText } from '@/core/api/queryText';
import { openServicePage } from '@/core/host/openServicePage';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector, useAppStore } from '@/core/store/connect';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { BOTTOM_PADDING } from '@/core/utils/sizes';
import { GlyphButton } from '@/ui/controls/GlyphButton';
import { PillButton } from '@/ui/controls/PillButton';
import { useEvent } from '@/ui/hooks/useEvent';
import { useMount } from '@/ui/hooks/useMount';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { EmptyFace, FailedFace, LoadingFace } from '@/ui/list/faces';
import { usePaging } from '@/ui/list/usePaging';
import { PageHeader } from '@/ui/page/PageHeader';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { gradients } from '@/ui/theme/theme';
import { pageStyles } from '../parts/pageStyles';
import { Backdrop } from '../parts/pictures';
import { updateGiftSliderActiveIndex } from '../state/giftRankActions';
import { getGiftGroupInfo, getGiftGroups } from '../state/giftRankRequests';
import type { GiftGroup, RankedGift } from '../state/rankReducer';
import { GiftRankRuleModal } from './GiftRankRuleModal';
import { GiftCards, GiftShow } from './GiftStage';
import { giftsOf, placeWithin } from './giftIndex';

declare global {
  interface RouteParams {
    GiftsRank: undefined;
  }
}

const FIRST_GROUP = 'group_1';
const quietTab = ['rgba(255, 255, 255, 0.14)'];

function openRanking(group: string, giftType: string): void {
  const query = `group=${freeText(String(group))}&gift_type=${freeText(String(giftType))}`;
  openServicePage(`/hl/activity/gift_rank?${query}&hideBack=true&show_close=1`);
}

/** Who collected most of each gift. */
export default function GiftsRank() {
  const store = useAppStore();
  const guard = useTapGuard(500);
  const groups = useAppSelector(({ rank }) => rank.giftGroups);
  const [ruleModalVisible, setRuleModalVisible] = useState(false);
  /** Null until the store has forgotten the card of the last visit. */
  const [groupIndex, setGroupIndex] = useState<number | null>(null);
  const group = groupIndex === null ? undefined : groups.get(placeWithin(groupIndex, groups.size));
  const gifts = useMemo(() => giftsOf(group) ?? [], [group]);

  const [rtime] = useState(Date.now);
  const loadFirstGroup = () => store.dispatch(getGiftGroupInfo({ rtime, group: FIRST_GROUP }));
  useMount(() => {
    store.dispatch(updateGiftSliderActiveIndex({ index: 0 }));
    setGroupIndex(0);
    loadFirstGroup();
  });
  const request = usePaging({ first: () => getGiftGroups({ rtime }) });
  const retry = () => {
    loadFirstGroup();
    request.retry();
  };

  const onTabChanged = (next: GiftGroup, place: number) => {
    const centred = placeWithin(store.getState().rank.giftSliderActiveIndex, gifts.length);
    setGroupIndex(place);
    store.dispatch(updateGiftSliderActiveIndex({ index: placeWithin(centred, giftsOf(next)?.length ?? 0) }));
    store.dispatch(getGiftGroupInfo({ rtime: Date.now(), group: next.group }));
  };
  const onPressCard = useEvent(({ gift_type }: RankedGift) =>
    guard(() => group && openRanking(group.group, gift_type)),
  );

  const face = () => {
    if (request.loading) return <LoadingFace onDark />;
    return request.failed ? <FailedFace onDark onRetry={retry} /> : <EmptyFace onDark />;
  };

  return (
    <View style={pageStyles.night}>
      <Backdrop covers source={require('@assets/img/giftsRank/background.jpg')} />
      {gifts.length > 0 ? <GiftShow gifts={gifts} /> : null}
      <PageHeader
        containerStyle={pageStyles.clearHeader}
        rightComponent={() => (
          <GlyphButton
            glyph={iconGlyphs.help}
            label="榜单规则"
            color="#fff"
            style={pageStyles.headerButton}
            onPress={() => guard(() => setRuleModalVisible(true))}
          />
        )}
      />
      <View style={styles.title}>
        <Backdrop source={require('@assets/img/giftsRank/title.png')} />
        <Text style={styles.titleText}>{tranlationText('礼物守护榜')}</Text>
      </View>
      <View style={styles.stage}>
        {gifts.length > 0 ? <GiftCards gifts={gifts} onPressCard={onPressCard} /> : face()}
      </View>
      <View style={styles.tabs}>
        {groups.size > 1 &&
          groups
            .toArray()
            .map((tab, place) => (
              <PillButton
                key={tab.group}
                text={tab.name ?? ''}
                colors={tab === group ? gradients.gold : quietTab}
                onPress={() => guard(() => onTabChanged(tab, place))}
                style={styles.tab}
                textStyle={[styles.tabText, tab === group && styles.shownTabText]}
              />
            ))}
      </View>
      <GiftRankRuleModal visible={ruleModalVisible} onClose={() => setRuleModalVisible(false)} />
    </View>
  );
}

const styles = StyleSheet.create({
  title: {
    width: scaleSizeW(620),
    height: scaleSizeW(190),
    marginTop: -scaleSizeW(20),
    paddingTop: scaleSizeW(70),
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  titleText: { fontSize: setSpText(64), fontWeight: '900', letterSpacing: scaleSizeW(4), color: '#FFE9B0' },
  stage: { flex: 1, justifyContent: 'center' },
  tabs: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: scaleSizeW(18),
    paddingHorizontal: scaleSizeW(24),
    paddingBottom: BOTTOM_PADDING + scaleSizeW(56),
  },
  tab: { height: scaleSizeW(68), paddingHorizontal: scaleSizeW(36) },
  tabText: { fontSize: setSpText(28) },
  shownTabText: { color: '#7A3B00' },
});
