/*
 * Draws one tab of the store as a paged grid, with a row of pet kinds above it where they apply.
 * Products, the page reached and the checked kind are read from the store by the tab's type, and
 * each request is built from that same state. Choosing a kind therefore updates the store first
 * and refreshes after. Taps on products and kinds are also passed up, so the page can open its
 * dialog and change the try-on pet.
 */
import type { List } from 'immutable';
import { memo, useCallback, useEffect } from 'react';
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import type { RootState } from '@/core/store/types';
import { scaleSizeW } from '@/core/utils/screen';
import { useEvent } from '@/ui/hooks/useEvent';
import { PagedList } from '@/ui/list/PagedList';
import { usePaging } from '@/ui/list/usePaging';
import { colors, radii, textStyles } from '@/ui/theme/theme';
import { ItemTile, tileGrid } from '../parts/ItemTile';
import { PetPicture } from '../parts/PetPicture';
import { updateShopPetType } from '../state/petActions';
import type { PetProductInfo, PetTab, PetType } from '../state/petItems';
import { getPetStoreList } from '../state/petRequests';
import { checkedPetOf, hasMoreProducts, productsOf, productsPageOf } from '../state/petSelectors';

/**
 * Any wealth type other than 'dim' is shown as gold.
 */
export const currencyOf = ({ wealth_type }: PetProductInfo) => (wealth_type === 'dim' ? '钻' : '金币');

interface ProductsPageProps {
  tab: PetTab;
  /** The first tab is loaded anew at each visit; the others show what they hold. */
  isFirst: boolean;
  /**
   * Loading starts by itself only in the tab in view.
   */
  isShown: boolean;
  onPressDress: (product: PetProductInfo) => void;
  onPetType: (petType: string) => void;
}

/**
 * The skin type identifies a row, so it has to be unique within a tab.
 */
const idOf = ({ skin_type }: PetProductInfo) => skin_type;

/** One tab of the store. */
export const ProductsPage = memo(function ProductsPage(props: ProductsPageProps) {
  const { isFirst, isShown, onPressDress, onPetType } = props;
  const { type, category } = props.tab;
  const dispatch = useAppDispatch();
  const products = useAppSelector((state) => productsOf(state, type));
  // Pages count from 0, so this holds once a second page has been loaded. Before that, the grid
  // gets no footer.
  const isPaged = useAppSelector((state) => productsPageOf(state, type) > 0);
  const checkedPet = useAppSelector((state) => checkedPetOf(state, type));
  const petTypes = useAppSelector((state) => state.pet.get('petTypes'));

  // The kind comes from the state passed in, not from `checkedPet`, which still holds the old kind
  // when updatePetCheck refreshes before the next render.
  const request = (state: RootState, page: number) =>
    getPetStoreList({ type, page, limit: 20, category, pet_type: checkedPetOf(state, type) });
  const paging = usePaging({
    first: (state) => request(state, 0),
    // Null means that there is nothing more to ask for. With page 1 loaded and more to come, page
    // 2 is requested.
    next: (state) => (hasMoreProducts(state, type) ? request(state, productsPageOf(state, type) + 1) : null),
    isHeld: !isFirst && products.size > 0,
    auto: isShown,
  });
  // Gives a tab that loaded but holds no products another try when it comes into view. useEvent
  // lets the effect below call it with current values without listing them as dependencies.
  const askAgainIfEmpty = useEvent(() => {
    if (paging.loaded && products.size === 0) paging.refresh();
  });
  // Hangs on `isShown` alone: a list that turns empty while in view must not start a request
  // beside the refresh that a change of kind already makes.
  useEffect(() => {
    if (isShown) askAgainIfEmpty();
  }, [isShown]);

  // The dispatch must come before the refresh, because the request takes its pet_type from the
  // store. In between, the page learns the kind for its try-on pet.
  const updatePetCheck = (pet_type: string) => {
    dispatch(updateShopPetType({ tab: type, pet_type }));
    onPetType(pet_type);
    paging.refresh();
  };
  // Keeps its identity while `onPressDress` does, so other changes in this tab do not hand the
  // list a new renderer.
  const renderRow = useCallback(
    (product: PetProductInfo) => <PetProductCell dressInfo={product} onPress={onPressDress} />,
    [onPressDress],
  );

  // The pet card tab has no choice of kind, and the others have none until the kinds are loaded.
  const hasChips = type !== 'pet_card' && petTypes.size > 0;
  return (
    <PagedList
      {...tileGrid}
      testID={`pet-store-${type}`}
      windowSize={5}
      rows={products}
      renderRow={renderRow}
      idOf={idOf}
      paging={paging}
      header={
        hasChips ? (
          <PetTypesList petTypes={petTypes} checkedPet={checkedPet} onPress={updatePetCheck} />
        ) : null
      }
      footer={isPaged && products.size > 0 ? undefined : null}
      empty={null}
    />
  );
});

interface PetProductCellProps {
  dressInfo: PetProductInfo;
  onPress: (product: PetProductInfo) => void;
}

function PetProductCell({ dressInfo, onPress }: PetProductCellProps) {
  // Number and currency are translated as one text: a price of 20 in 'dim' is looked up as "20钻".
  const price = (
    <Text numberOfLines={1} style={styles.price}>
      {tranlationText(`${dressInfo.price}${currencyOf(dressInfo)}`)}
    </Text>
  );
  return (
    <ItemTile title={dressInfo.title} note={price} onPress={() => onPress(dressInfo)}>
      <PetPicture uri={dressInfo.img} width={200} height={dressInfo.category === 'card' ? 260 : 140} />
    </ItemTile>
  );
}

interface PetTypesListProps {
  petTypes: List<PetType>;
  checkedPet: string;
  onPress: (petType: string) => void;
}

/**
 * The chips act as a radio group whose state lives in the store, not here. If `checkedPet` matches
 * no kind, no chip is marked.
 */
function PetTypesList({ petTypes, checkedPet, onPress }: PetTypesListProps) {
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
      {petTypes.toArray().map(({ title, pet_type }) => {
        // The checked styles stand last in their arrays, so their colours win over the plain ones.
        const isChecked = pet_type === checkedPet;
        return (
          <Pressable
            key={pet_type}
            accessibilityRole="radio"
            aria-checked={isChecked}
            onPress={() => onPress(pet_type)}
            style={[styles.chip, isChecked && styles.checked]}
          >
            <Text numberOfLines={1} style={[styles.chipText, isChecked && styles.checkedText]}>
              {tranlationText(title)}
            </Text>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  price: { ...textStyles.note, fontWeight: '600', color: colors.main },
  chips: { gap: scaleSizeW(12), paddingHorizontal: scaleSizeW(33), paddingTop: scaleSizeW(24) },
  chip: {
    width: scaleSizeW(162),
    height: scaleSizeW(53),
    borderRadius: radii.round,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.card,
  },
  checked: { backgroundColor: colors.main },
  chipText: { ...textStyles.note, color: colors.secondary },
  checkedText: { color: colors.onMain },
});
