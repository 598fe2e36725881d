/*
 * Shows a pet live on its stage, with badges for the dress it wears, above a tabbed wardrobe of
 * cards. The wardrobe hook tells what is worn and carries out changes, while the screen keeps only
 * the open page and the tapped card. Tapping a card stores it, which opens the dialog; the
 * dialog's choice comes back to onClick, which calls the wardrobe and clears the card. One
 * container id ties together the live pet, the wardrobe and the removal on leaving.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { push } from '@/core/routing/navigation';
import type { ScreenProps } from '@/core/routing/routes';
import { useAppSelector, useAppStore } from '@/core/store/connect';
import { onPress } from '@/core/utils/press';
import { scaleSizeW } from '@/core/utils/screen';
import { isSignedIn } from '@/socialData/state/selectors';
import { useEvent } from '@/ui/hooks/useEvent';
import { useMount } from '@/ui/hooks/useMount';
import { colors, radii } from '@/ui/theme/theme';
import { CategoryTabs } from '../parts/CategoryTabs';
import { LivePet, usePetStatus } from '../parts/LivePet';
import { NoPetPage, PetPage } from '../parts/PetPage';
import { PetPicture } from '../parts/PetPicture';
import { PictureButton } from '../parts/PictureButton';
import { newPetContainerId, removePet } from '../shared/petContainer';
import type { PetProductInfo } from '../state/petItems';
import { getPetDecorAllTypes, getPetOptInfo } from '../state/petRequests';
import type { DressedPet } from './dressRules';
import { type DressChoice, PetDressModal } from './PetDressModal';
import { useWardrobe } from './useWardrobe';
import { WardrobePage } from './WardrobePage';

/**
 * Declaration merging adds this screen's params to the app-wide route table, which types the route
 * prop below.
 */
declare global {
  interface RouteParams {
    PetDress: { petInfo: DressedPet };
  }
}

const TITLE = '宠物装扮';
/**
 * The first column takes four badges and the second takes whatever is left, so six badges split
 * into 4 and 2.
 */
const BADGES_IN_COLUMN = 4;
const cover = { picture: require('@assets/img/pet/dress_bg.png'), height: 686 };
const openStore = () => onPress(() => push('PetStore'));

/** A pet on its stage, over the user's dress cards. */
export default function PetDress({ route }: ScreenProps<'PetDress'>) {
  const pet = route.params?.petInfo;
  // The key gives another pet a new room, with its own container id, page and tapped card, instead
  // of reusing the state of the last one.
  return pet?._id ? <DressingRoom key={pet._id} pet={pet} /> : <NoPetPage title={TITLE} />;
}

function DressingRoom({ pet }: { pet: DressedPet }) {
  const store = useAppStore();
  // The function itself is passed, so React calls it once and the id stays the same until the room
  // unmounts. The cleanup relies on that to remove the right container.
  const [petContainerId] = useState(newPetContainerId);
  const wardrobe = useWardrobe(pet, petContainerId);
  const tabs = useAppSelector((state) => state.pet.get('petDressTabs'));
  const [page, setPage] = useState(0);
  // The page index can lie past the end when there are fewer tabs, so the last tab stands in. With
  // no tabs at all the type is undefined.
  const currentTab = (tabs.get(page) ?? tabs.last())?.type;
  const [currentClickDress, setCurrentClickDress] = useState<PetProductInfo | null>(null);
  const activePetDress = wardrobe.wornAs(currentTab);

  usePetStatus(petContainerId, { byScreen: true, byHost: true });
  // Nothing happens on mount; the returned function is the cleanup for leaving the room.
  useMount(() => () => {
    removePet(petContainerId, pet._id);
    // Sign-in is read from the store at the moment of leaving, so a user who signed out on the way
    // causes no requests.
    if (!isSignedIn(store.getState())) return;
    store.dispatch(getPetDecorAllTypes());
    // The homes draw the shown pet in its new dress.
    const shownId = store.getState().pet.get('myEnablePet')?._id;
    if (shownId) store.dispatch(getPetOptInfo(shownId));
  });

  const onClick = useEvent((choice: DressChoice) => {
    if (!currentClickDress) return;
    onPress(() => {
      // A false answer from the wardrobe keeps the card, and with it the dialog, open.
      if (choice === 'dressAction' && !wardrobe.dressAction(currentClickDress)) return;
      // The tapped card is used up and the worn one receives its time, so the order of the
      // arguments matters. A cancel matches neither condition and only closes the dialog.
      if (choice === 'dressMerge' && activePetDress) wardrobe.dressMerge(currentClickDress, activePetDress);
      setCurrentClickDress(null);
    });
  });

  // Types with nothing worn, or without a picture, are dropped before the split into columns, so
  // they leave no gaps.
  const badges = tabs.toArray().flatMap(({ type }) => {
    const img = wardrobe.wornAs(type)?.img;
    return img ? [{ type, img }] : [];
  });
  // Only the shown page gets the revision number and the others get null, so a change of dress
  // reloads one page, and another page reloads when its tab is opened.
  return (
    <PetPage title={TITLE} cover={cover}>
      <View style={styles.stage}>
        <StagedPet pet={pet} containerId={petContainerId} />
        <View style={styles.currenDisplayDress}>
          <Badges worn={badges.slice(0, BADGES_IN_COLUMN)} />
          <Badges worn={badges.slice(BADGES_IN_COLUMN)} />
        </View>
        <PictureButton
          picture={require('@assets/img/pet/store.png')}
          label="宠物商城"
          size={96}
          onPress={openStore}
          style={styles.store}
        />
      </View>
      <CategoryTabs
        tabs={tabs}
        style={styles.cards}
        onChangeTab={setPage}
        renderPage={({ type }) => (
          <WardrobePage
            key={type}
            mainType={type}
            revision={type === currentTab ? wardrobe.revision : null}
            getPetDressList={wardrobe.getPetDressList}
            onPressDress={setCurrentClickDress}
            onStore={openStore}
          />
        )}
      />
      <PetDressModal
        dressInfo={currentClickDress}
        currentPetInfo={pet}
        activePetDress={activePetDress}
        onClick={onClick}
      />
    </PetPage>
  );
}

function StagedPet({ pet, containerId }: { pet: DressedPet; containerId: string }) {
  const hasOwner = useAppSelector(isSignedIn);
  const ownerImg = useAppSelector((state) => state.userInfoReducer.data?.image);
  // The memo keeps the same object through renders that change neither the pet nor the owner's
  // image, such as a change of tab.
  const staged = useMemo(
    () => ({ ...pet, ownerImg, scale: pet.type === 'pet_egg_tree' ? 1 : 2 }),
    [pet, ownerImg],
  );
  // Without a signed-in user the stage stays empty.
  return hasOwner ? (
    <LivePet containerId={containerId} pet={staged} from="dress" side={360} toldSide={400} />
  ) : null;
}

const Badges = ({ worn }: { worn: { type: string; img: string }[] }) => (
  <View style={styles.badges}>
    {worn.map(({ type, img }) => (
      <View key={type} testID="worn-badge" style={styles.badge}>
        <PetPicture uri={img} width={56} thumbnail={80} />
      </View>
    ))}
  </View>
);

/**
 * The badges and the store button are positioned absolutely, so their number and size do not push
 * the pet off centre.
 */
const styles = StyleSheet.create({
  stage: { height: scaleSizeW(470), alignItems: 'center', justifyContent: 'center' },
  currenDisplayDress: {
    position: 'absolute',
    top: scaleSizeW(30),
    left: scaleSizeW(24),
    flexDirection: 'row',
    gap: scaleSizeW(10),
  },
  badges: { gap: scaleSizeW(16) },
  badge: { padding: scaleSizeW(12), borderRadius: radii.round, backgroundColor: 'rgba(255, 255, 255, 0.85)' },
  store: { position: 'absolute', right: scaleSizeW(30), bottom: scaleSizeW(36) },
  cards: {
    borderTopLeftRadius: radii.sheet,
    borderTopRightRadius: radii.sheet,
    backgroundColor: colors.page,
  },
});
