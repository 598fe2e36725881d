/*
 * Draws the ranking of celebrity families from three pieces of store state: the top places, the
 * ranked families behind them and the sections of famous users. The paging hook describes the
 * request and names the action type for its success, and the page reads what it shows back from
 * familyGroupReducer. FamilyList gets the carousel as its header and the podiums as its footer, so
 * the whole page scrolls as one list.
 */
import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { actionType } from '@/constants/actionTypes';
import { apiPaths } from '@/constants/apiPaths';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { useTabPaging } from '@/ui/list/useTabPaging';
import { Carousel } from '@/ui/tabs/Carousel';
import { night } from '../../parts/NightPage';
import type { FamilySummary } from '../../state/familyGroupReducer';
import { FamilyList, openFamily, PAGE_SIZE } from '../FamilyList';
import { GoupNumberRankView } from './GoupNumberRankView';
import { CELEBRITY_HEIGHT, CELEBRITY_WIDTH, GroupCelebrityCell } from './GroupCelebrityCell';

/** The top three in a carousel, the families behind them, and the podiums of famous users. */
export const CelebrityPage = memo(function CelebrityPage({ isShown }: { isShown: boolean }) {
  // Selects a boolean, not the map, so that new contents alone don't render the page again;
  // TopThree reads the map itself.
  const hasTop = useAppSelector(
    ({ familyGroupReducer }) => familyGroupReducer.groupCelebrityTopList.size > 0,
  );
  const ranked = useAppSelector(({ familyGroupReducer }) => familyGroupReducer.groupCelebrityList);
  const sections = useAppSelector(({ familyGroupReducer }) => familyGroupReducer.groupCelebrityOtherList);
  const paging = useTabPaging({
    isShown,
    isEmpty: !hasTop,
    refill: 'refresh',
    isHeld: hasTop,
    first: () => ({
      api: apiPaths.API_GET_GROUP_STAR_DATAS,
      method: 'GET',
      body: { limit: PAGE_SIZE, skip: null },
      success: actionType.GET_GROUP_CELEBRITY_LIST_DATA,
    }),
  });
  // A section without datas becomes an empty list, for which GoupNumberRankView draws nothing.
  const podiums = sections.map(({ title, datas }, place) => (
    <GoupNumberRankView key={place} title={title} list={datas ?? []} />
  ));
  // With a carousel or a filled podium on the page, null keeps a notice of emptiness out of the
  // list even when there are no ranked rows. Otherwise undefined counts as a prop that was not
  // given.
  const hasMore = hasTop || sections.some(({ datas }) => Boolean(datas?.length));
  return (
    <FamilyList
      active
      rows={ranked}
      paging={paging}
      header={hasTop ? <TopThree /> : null}
      footer={<View>{podiums}</View>}
      empty={hasMore ? null : undefined}
    />
  );
});

const renderTop = (family: FamilySummary) => (
  <GroupCelebrityCell itemData={family} onPress={() => openFamily(family)} containerStyle={styles.top} />
);

function TopThree() {
  const top = useAppSelector(({ familyGroupReducer }) => familyGroupReducer.groupCelebrityTopList);
  // Puts place 0 in the middle: a full map gives the places 1, 0, 2, and initialIndex 1 starts at
  // place 0. A missing place becomes an empty array that flatMap drops, so without place 2 the
  // slides are 1, 0 and index 1 still meets place 0.
  const slides = useMemo(() => [1, 0, 2].flatMap((place) => top.get(place) ?? []), [top]);
  return (
    <Carousel
      testID="top-families"
      data={slides}
      renderItem={renderTop}
      height={CELEBRITY_HEIGHT}
      itemWidth={CELEBRITY_WIDTH}
      sideScale={0.86}
      initialIndex={1}
      dots={{ style: styles.dots, dot: styles.dot, activeDot: styles.activeDot }}
      style={styles.carousel}
    />
  );
}

const styles = StyleSheet.create({
  carousel: { marginBottom: scaleSizeW(64) },
  top: { width: CELEBRITY_WIDTH },
  dots: { bottom: scaleSizeW(-36) },
  dot: { width: scaleSizeW(12), height: scaleSizeW(12), backgroundColor: night.faint },
  activeDot: { width: scaleSizeW(27), backgroundColor: night.gold },
});
