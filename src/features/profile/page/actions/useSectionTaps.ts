/*
 * Builds the tap handlers for a profile's sections, which lead to app routes or host pages. Some
 * pass a tap guard first, and those that need an account then go through withAccount. Opening the
 * gift collection also sets a flag that the visibility callback reads later, so that the gift list
 * is fetched again on return.
 */
import { useRef } from 'react';
import { Constant } from '@/constants/constant';
import { enterExhibitionRecord } from '@/core/host/rnToNativeUtils';
import { push, showRemindTourist } from '@/core/routing/navigation';
import { useAppStore } from '@/core/store/connect';
import { onPress } from '@/core/utils/press';
import { useEvent } from '@/ui/hooks/useEvent';
import { useWhileVisible } from '@/ui/hooks/useScreenVisible';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { openFamily, openGiftCollection, openGuardRanking, openNexusList } from '../../parts/hostPages';
import type { Profile } from '../useProfileUser';
import type { SideLists } from '../useSideLists';

/** Where the sections of a profile lead. The callbacks never change. */
export function useSectionTaps({ user, id, isMySelf }: Profile, lists: SideLists) {
  const store = useAppStore();
  const nexusGuard = useTapGuard();
  const collectionGuard = useTapGuard(500);
  const isOpenGiftCollection = useRef(false);

  useWhileVisible(
    () => {
      // Clearing the flag limits the refresh to the first return from the collection; coming back
      // from another page fetches nothing.
      if (isOpenGiftCollection.current) lists.updateGiftList();
      isOpenGiftCollection.current = false;
    },
    { ignoreBackground: true },
  );

  // The tourist state is read at the tap, so this hook needs no subscription to it.
  const withAccount = (action: () => void) =>
    store.getState().userInfoReducer.isTourist ? showRemindTourist('', false) : action();

  // Until the user's record has come, someone else's profile counts as a stranger's.
  const relation = user?.is_friend ? Constant.IDENTITY_IS_FRIEND : Constant.IDENTITY_STRANGER;
  const posts = { user_id: id, identity: isMySelf ? Constant.IDENTITY_IS_MYSELF : relation };
  return {
    openFamilyDetail: useEvent(() => withAccount(() => openFamily(user?.group))),
    openNexusList: useEvent(() => nexusGuard(() => withAccount(() => openNexusList(id, lists.nexusData)))),
    onPressRankGuardList: useEvent(() => openGuardRanking({ ...user, id })),
    onPressSquare: useEvent(() => push('Moment', posts)),
    onPressMomentAudio: useEvent(() => withAccount(() => push('Moment', { ...posts, isAudio: true }))),
    openGiftCollection: useEvent(() =>
      collectionGuard(() => {
        // Set inside the guard, so a tap that the guard drops doesn't cause a refresh.
        isOpenGiftCollection.current = true;
        openGiftCollection({ ...user, id });
      }),
    ),
    onShowDetailGift: useEvent(() => onPress(() => withAccount(() => enterExhibitionRecord(id)))),
  };
}
