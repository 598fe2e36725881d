/*
 * Joins the three tabs of the pet screen with the hooks that hold their state. Presses in the pets
 * tab go through `usePetActions`, whose `handlePet` feeds the care dialogs. Presses in the other
 * two tabs open a card dialog through `useCardDialogs`. When a card is spent,
 * `lists.onPetsChanged` is told, which closes the circle back to the lists.
 */
import { useMemo } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { openServicePage } from '@/core/host/openServicePage';
import { tranlationText } from '@/core/language/tranlation';
import { push } from '@/core/routing/navigation';
import { useAppSelector } from '@/core/store/connect';
import { onPress } from '@/core/utils/press';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { useEvent } from '@/ui/hooks/useEvent';
import { PagedTabView } from '@/ui/tabs/PagedTabView';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { PetCareDialogs } from '../care/PetCareDialogs';
import { PetPage } from '../parts/PetPage';
import { PetTabs } from '../parts/PetTabBar';
import { PictureButton } from '../parts/PictureButton';
import type { PetEggInfo, PetProductInfo } from '../state/petItems';
import { CardDialogs } from './CardDialogs';
import type { CardAction } from './PetCell';
import { CardsPage, PackPage, PetsPage } from './pages';
import { useCardDialogs } from './useCardDialogs';
import { usePetActions } from './usePetActions';
import { usePetLists } from './usePetLists';

declare global {
  interface RouteParams {
    PetList: undefined;
  }
}

/** The user's pets, the cards not hatched yet and the item pack. */
export default function PetList() {
  const dialogs = useCardDialogs();
  // Comes after the dialogs because it takes `isPickerOpen` from them: the lists have to know
  // whether a picker is open.
  const lists = usePetLists(dialogs.isPickerOpen);
  const { handlePet, onAction, onOpenPet } = usePetActions();
  // The action's name is also the dialog's kind, so 'hatch' and 'fuse' pass straight through.
  // `useEvent` keeps the function the same between renders, without which the memoized cells would
  // redraw.
  const onCardAction = useEvent((card: PetEggInfo, kind: CardAction) => dialogs.open({ kind, card }));
  const openPetProduct = useEvent((item: PetProductInfo) => dialogs.open({ kind: 'item', item }));

  // Selects the finished text, for example 养育中(1/10), so other changes in the pet state do not
  // render the screen again.
  const petsTitle = useAppSelector(({ pet }) => `养育中(${pet.get('currentCount')}/${pet.get('maxCount')})`);
  // Keeps the same array until the counts change. The titles must stay in the order of the indexes
  // in `renderPage`.
  const titles = useMemo(
    () => [petsTitle, '未激活', '宠物背包'].map((title) => tranlationText(title)),
    [petsTitle],
  );
  // Index 0 is the pets, 1 the cards and 2, like any other number, the pack. With `lazy` set, a
  // tab need not be rendered before it is visited.
  const renderPage = (index: number) => {
    if (index === 0) return <PetsPage paging={lists.pet} onAction={onAction} onOpenPet={onOpenPet} />;
    if (index === 1) return <CardsPage paging={lists.egg} onAction={onCardAction} />;
    return <PackPage paging={lists.pack} openPetProduct={openPetProduct} />;
  };

  return (
    <PetPage title="我的宠物" rightComponent={headerButtons}>
      <PagedTabView
        lazy
        tabs={titles}
        renderTabBar={PetTabs}
        renderPage={renderPage}
        onChangeTab={lists.onChangeTab}
      />
      <PetCareDialogs pet={handlePet} />
      <CardDialogs {...dialogs} onSpent={lists.onPetsChanged} />
    </PetPage>
  );
}

const openRanking = () => openServicePage('/hl/pet/rank', { noTitleBar: false });
const openInstruction = () => push('HtmlView', { url: '/hl/pet/instruction' });

/**
 * Defined outside the component, so the page gets the same function on every render.
 */
const headerButtons = () => (
  <View style={styles.buttons}>
    <PictureButton
      picture={require('@assets/img/pet/ranking.png')}
      label="宠物排行"
      size={48}
      onPress={() => onPress(openRanking)}
    />
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={tranlationText('宠物说明')}
      onPress={() => onPress(openInstruction)}
      style={styles.helpButton}
    >
      <Text style={styles.help}>{iconGlyphs.help}</Text>
    </TouchableOpacity>
  </View>
);

/**
 * The glyph's side padding widens the touch area, while the height comes from the button around
 * it.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', alignItems: 'center' },
  // Not a padding of the glyph: the header does not grow with it, and iOS draws no line that lacks room.
  helpButton: { height: scaleSizeW(76), justifyContent: 'center' },
  help: {
    paddingHorizontal: scaleSizeW(28),
    fontFamily: 'iconfont',
    fontSize: setSpText(36),
    color: '#fff',
  },
});
