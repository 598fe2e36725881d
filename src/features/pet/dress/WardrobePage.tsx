/*
 * Draws one tab of the wardrobe as a grid of the user's cards of one main type. The parent
 * supplies the request and decides through revision when it runs. The answer goes to the store,
 * and the cards are read from there only once this page has loaded, so rows of an earlier visit
 * stay hidden. A tapped card is handed to the parent, which opens the dialog for it.
 */
import { memo, useCallback, useEffect } from 'react';
import { Image, StyleSheet, Text, View } from 'react-native';
import type { CallApiOptions } from '@/core/api/callApi';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { textOf } from '@/core/utils/values';
import { EmptyFace } from '@/ui/list/faces';
import { PagedList } from '@/ui/list/PagedList';
import { usePaging } from '@/ui/list/usePaging';
import { colors, textStyles } from '@/ui/theme/theme';
import { ItemTile, tileGrid } from '../parts/ItemTile';
import { PetPicture } from '../parts/PetPicture';
import type { PetProductInfo } from '../state/petItems';
import { wearerOf } from '../state/petRules';
import { dressCardsOf, noCards } from '../state/petSelectors';

interface WardrobePageProps {
  mainType: string;
  /** Null while another tab is shown; each other value reloads the page. */
  revision: number | null;
  getPetDressList: (mainType: string) => CallApiOptions;
  /**
   * Should keep its identity between renders, because a new function rebuilds renderRow and
   * defeats the memo around the page.
   */
  onPressDress: (card: PetProductInfo) => void;
  onStore: () => void;
}

/** The user's dress cards of one main type. */
export const WardrobePage = memo(function WardrobePage(props: WardrobePageProps) {
  const { mainType, revision, getPetDressList, onPressDress, onStore } = props;
  // With auto off, the effect below makes the first request, so tabs that were not opened yet ask
  // for nothing.
  const paging = usePaging({ first: () => getPetDressList(mainType), auto: false });
  const { refresh, loaded } = paging;
  // Runs on mount and on each change: null to 3 when the tab is opened, 3 to 4 after a change of
  // dress. Going back to null loads nothing and leaves the rows, but the next opening reloads even
  // if the number is still 4.
  useEffect(() => {
    if (revision !== null) refresh();
  }, [revision, refresh]);
  // Those of an earlier visit were asked for another pet.
  const cards = useAppSelector((state) => (loaded ? dressCardsOf(state, mainType) : noCards));
  // One stable function per handler spares the list a new renderRow on each render of the page.
  const renderRow = useCallback(
    (card: PetProductInfo) => <PetDressCell dressInfo={card} onPress={onPressDress} />,
    [onPressDress],
  );

  const empty = (
    <EmptyFace
      text="衣橱空空如也，快去买件新衣服装扮自己吧"
      picture={require('@assets/img/pet/no_dress.png')}
      action={{ text: '去购买', onPress: onStore }}
    />
  );
  // The refresh indicator is kept for reloads; during the first load loaded is still false, so it
  // stays off.
  return (
    <PagedList
      {...tileGrid}
      rows={cards}
      renderRow={renderRow}
      paging={paging}
      refreshing={paging.refreshing && loaded}
      footer={null}
      empty={empty}
    />
  );
});

interface PetDressCellProps {
  dressInfo: PetProductInfo;
  onPress: (card: PetProductInfo) => void;
}

function PetDressCell({ dressInfo, onPress }: PetDressCellProps) {
  const { title, img, left_days, list_type, count, pet } = dressInfo;
  // Any wearer counts, not just the pet on the stage, which is why the tile also names the pet.
  const isWorn = wearerOf(dressInfo) !== '';
  // With no days left the text is empty, and a card without a count reads *0. The overlay covers
  // all cards that are not active.
  return (
    <ItemTile title={title} highlighted={isWorn} onPress={() => onPress(dressInfo)}>
      <Text style={styles.days}>{left_days ? tranlationText(`剩余${left_days}天`) : ''}</Text>
      <PetPicture uri={img} width={160} thumbnail={150} />
      {list_type === 'active' ? null : (
        <View style={styles.cover}>
          <Image source={require('@assets/img/pet/not_active.png')} style={styles.lock} />
          <Text numberOfLines={1} style={styles.label}>
            {tranlationText(`未激活*${count || 0}`)}
          </Text>
        </View>
      )}
      {isWorn ? (
        <Text numberOfLines={1} style={[styles.label, styles.worn]}>
          {textOf(pet.pet_name) + tranlationText('使用中')}
        </Text>
      ) : null}
    </ItemTile>
  );
}

/**
 * The worn style follows label in the style array, so its background replaces the mask, while the
 * label of an inactive card keeps it.
 */
const styles = StyleSheet.create({
  days: { ...textStyles.caption, position: 'absolute', top: scaleSizeW(12), color: colors.danger },
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(110, 112, 135, 0.35)',
  },
  lock: { width: scaleSizeW(64), height: scaleSizeW(64) },
  label: {
    ...textStyles.caption,
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingVertical: scaleSizeW(7),
    textAlign: 'center',
    color: '#fff',
    backgroundColor: colors.mask,
  },
  worn: { backgroundColor: colors.main },
});
