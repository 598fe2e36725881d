/*
 * Draws the store's tabs of product grids and the dialog in which a product is tried on and
 * bought. A tap in a grid sets `offer`, which opens the dialog; once it has opened, a decoration's
 * parts are put on the pet. onClick clears the offer, takes the pet away and, given a count, hands
 * product, tab and count to the purchase hook. LivePet, petTrySkin and removePet must all work
 * with the same container and pet ids.
 */
import { useState } from 'react';
import { isIOS } from '@/core/platform/system';
import { useAppSelector, useAppStore } from '@/core/store/connect';
import { onPress } from '@/core/utils/press';
import { refreshUser } from '@/socialData/state/refreshUser';
import { isSignedIn } from '@/socialData/state/selectors';
import { useEvent } from '@/ui/hooks/useEvent';
import { useMount } from '@/ui/hooks/useMount';
import { CategoryTabs } from '../parts/CategoryTabs';
import { LivePet, usePetStatus } from '../parts/LivePet';
import { PetPage } from '../parts/PetPage';
import { newPetContainerId, newUuid, petTrySkin, removePet } from '../shared/petContainer';
import type { PetProductInfo } from '../state/petItems';
import { getPetProductAllTypes } from '../state/petRequests';
import { checkedPetOf } from '../state/petSelectors';
import { BuyPetDressModal } from './BuyPetDressModal';
import { ProductsPage } from './ProductsPage';
import { usePurchase } from './usePurchase';

declare global {
  interface RouteParams {
    PetStore: undefined;
  }
}

/** Decorations are tried on a made-up pet, so that users without one see them too. */
const newTrySkinPet = (type: string) => ({
  _id: `skin_pet_${newUuid()}`,
  containerId: newPetContainerId(),
  level: { level: 1, max: 1, min: 1, stay: 1, step: 'adult' },
  type,
  scale: isIOS() ? 1.8 : 1.5,
});

/** Decorations, pet cards and items, in the server's tabs. */
export default function PetStore() {
  const store = useAppStore();
  const tabs = useAppSelector((state) => state.pet.get('petShopTabs'));
  const [page, setPage] = useState(0);
  // An index past the end falls back to the last tab, so index 4 of three tabs gives the third
  // one. Without tabs the type is empty.
  const currentTab = (tabs.get(page) ?? tabs.last())?.type ?? '';
  /** With the tab that it was tapped in. */
  const [offer, setOffer] = useState<{ product: PetProductInfo; tab: string } | null>(null);
  const buy = usePurchase();

  // The initializer runs once, which keeps both ids the same for the life of the page. Choosing
  // another kind of pet replaces `type` alone.
  const [trySkinPetInfo, setTrySkinPetInfo] = useState(() =>
    newTrySkinPet(checkedPetOf(store.getState(), currentTab)),
  );
  const { containerId, _id: trySkinPetId } = trySkinPetInfo;
  const onPetType = useEvent((type: string) => setTrySkinPetInfo((pet) => ({ ...pet, type })));
  usePetStatus(containerId, { byHost: offer !== null });
  // The work is in the returned cleanup, so it runs on unmount. removePet covers a page that
  // closes with its dialog open, and the sign-in state is read only then, because a sign-out may
  // have come before.
  useMount(() => () => {
    store.dispatch(refreshUser());
    removePet(containerId, trySkinPetId);
    if (isSignedIn(store.getState())) store.dispatch(getPetProductAllTypes());
  });

  const onPressDress = useEvent((product: PetProductInfo) => setOffer({ product, tab: currentTab }));
  const onBuyPetAnimationEnd = (shown: boolean) => {
    // The closing animation reports here too, and must not dress the pet again.
    if (!shown || offer?.product.category !== 'decor') return;
    const { component, skin_type } = offer.product;
    // A product with component ['top'] puts on that part. With an empty or missing list, its own
    // skin_type is put on instead.
    petTrySkin(containerId, trySkinPetInfo, component?.length > 0 ? component : [skin_type]);
  };
  /** Closes the dialog; with a count, buys. */
  const onClick = useEvent((count?: number) => {
    if (!offer) return;
    onPress(() => {
      setOffer(null);
      // The pet is undressed first and removed after, while its container still holds it.
      petTrySkin(containerId, trySkinPetInfo);
      removePet(containerId, trySkinPetId);
      // `offer` is still the value of this render, so clearing the state above does not lose the
      // product. Cancelling passes no count and buys nothing.
      if (count) buy(offer.product, offer.tab, count);
    });
  });

  return (
    <PetPage title="宠物商城">
      <CategoryTabs
        tabs={tabs}
        onChangeTab={setPage}
        renderPage={(tab, index) => (
          <ProductsPage
            key={tab.type}
            tab={tab}
            isFirst={index === 0}
            isShown={tab.type === currentTab}
            onPressDress={onPressDress}
            onPetType={onPetType}
          />
        )}
      />
      <BuyPetDressModal
        dressInfo={offer?.product ?? null}
        pet={
          <LivePet containerId={containerId} pet={trySkinPetInfo} from="dress" side={300} kindField="type" />
        }
        confirmFunc={onClick}
        cancelFunc={() => onClick()}
        onAnimationEnd={onBuyPetAnimationEnd}
      />
    </PetPage>
  );
}
