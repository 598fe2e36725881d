/*
 * Builds the three pages of the pet screen: pets, cards and pack. Each page selects its own rows
 * from the store and gives them to a `PagedList`, while loading is driven by the `paging` object
 * from the parent. Taps travel up through the callbacks in the props, except for the store button,
 * which navigates directly. The pages are memoized, so the parent should pass callbacks and
 * `paging` objects that keep their identity between renders.
 */
import { memo, useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { push } from '@/core/routing/navigation';
import { useAppSelector } from '@/core/store/connect';
import { onPress } from '@/core/utils/press';
import { scaleSizeW } from '@/core/utils/screen';
import { BOTTOM_PADDING } from '@/core/utils/sizes';
import { PagedList } from '@/ui/list/PagedList';
import type { Paging } from '@/ui/list/usePaging';
import { tileGrid } from '../parts/ItemTile';
import { NoPetFace } from '../parts/PetPage';
import type { PetInfo } from '../state/PetInfo';
import type { PetEggInfo, PetProductInfo } from '../state/petItems';
import { type CardAction, EggCell, type PetAction, PetCell } from './PetCell';
import { PetPackCell, PetStoreCell } from './packCells';

interface PetsPageProps {
  paging: Paging;
  onAction: (pet: PetInfo, action: PetAction) => void;
  onOpenPet: (pet: PetInfo) => void;
}

export const PetsPage = memo(function PetsPage({ paging, onAction, onOpenPet }: PetsPageProps) {
  const petList = useAppSelector((state) => state.pet.get('petList'));
  // Both callbacks are dependencies, so a parent that creates them anew on each render would also
  // renew this function and defeat the memoized page.
  const renderRow = useCallback(
    (pet: PetInfo) => <PetCell petInfo={pet} onPress={onAction} onOpenPet={onOpenPet} />,
    [onAction, onOpenPet],
  );
  return (
    <PagedList
      testID="pet-list"
      rows={petList}
      renderRow={renderRow}
      paging={paging}
      empty={<NoPetFace />}
      contentContainerStyle={styles.list}
    />
  );
});

interface CardsPageProps {
  paging: Paging;
  onAction: (card: PetEggInfo, action: CardAction) => void;
}

export const CardsPage = memo(function CardsPage({ paging, onAction }: CardsPageProps) {
  const eggList = useAppSelector((state) => state.pet.get('eggList'));
  // One flag for the whole list, handed to each card as `enableMerge`; it is in the dependencies
  // below so that the cards follow when it changes.
  const hasPetFused = useAppSelector((state) => state.pet.get('hasPetFused'));
  const renderRow = useCallback(
    (card: PetEggInfo) => <EggCell card={card} enableMerge={hasPetFused} onPress={onAction} />,
    [hasPetFused, onAction],
  );
  return (
    <PagedList
      rows={eggList}
      renderRow={renderRow}
      paging={paging}
      columns={2}
      windowSize={2}
      lineStyle={styles.cards}
      contentContainerStyle={styles.list}
      footer={null}
      empty={<NoPetFace text="您还未获得宠物卡" />}
    />
  );
});

interface PackPageProps {
  paging: Paging;
  openPetProduct: (item: PetProductInfo) => void;
}

/**
 * Kept outside the component so that its identity is the same on each render.
 */
const openStore = () => onPress(() => push('PetStore'));

export const PackPage = memo(function PackPage({ paging, openPetProduct }: PackPageProps) {
  const petPackList = useAppSelector((state) => state.pet.get('petPackList'));
  // `data` may be missing, in which case `money` is undefined and the strip shows zeros.
  const money = useAppSelector((state) => state.userInfoReducer.data?.money);
  const renderRow = useCallback(
    (item: PetProductInfo) => <PetPackCell data={item} onPress={openPetProduct} />,
    [openPetProduct],
  );
  // The strip stands above the list, not inside it, so it stays put while the items scroll and is
  // there even when the pack is empty.
  return (
    <>
      <PetStoreCell money={money} onPress={openStore} />
      <PagedList
        {...tileGrid}
        rows={petPackList}
        renderRow={renderRow}
        paging={paging}
        footer={null}
        empty={<NoPetFace text="您还没有获得物品，可以去商城浏览购买~" />}
      />
    </>
  );
});

const styles = StyleSheet.create({
  list: { paddingTop: scaleSizeW(12), paddingBottom: BOTTOM_PADDING },
  cards: {
    justifyContent: 'space-between',
    paddingHorizontal: scaleSizeW(24),
    paddingVertical: scaleSizeW(11),
  },
});
