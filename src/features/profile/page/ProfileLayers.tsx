/*
 * Draws the three things that lie over the profile: the pet, the full-page effect and the sent
 * gift, each only when its data allow it. The pet and the gift view take the same petContainerId,
 * which ties both to this page. Mounting also starts a request to the host for gifts if the store
 * holds none.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { isIOS } from '@/core/platform/system';
import { useAppStore } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { NAV_HEIGHT, WINDOW_HEIGHT, WINDOW_WIDTH } from '@/core/utils/sizes';
import { FloatPet } from '@/features/pet/shared/FloatPet';
import { isTreeOrBowl } from '@/features/pet/shared/petContainer';
import { useMount } from '@/ui/hooks/useMount';
import { useScreenVisible } from '@/ui/hooks/useScreenVisible';
import { DecorCommonView } from '@/ui/hostViews/DecorCommonView';
import { SentGift } from '@/ui/hostViews/SentGift';
import { usePlayWhile } from '@/ui/hostViews/usePlayStatus';
import { isBlockedEitherWay } from '../state/ProfileUser';
import { useProfilePet } from './useProfilePet';
import type { Profile } from './useProfileUser';

interface LayerProps {
  profile: Profile;
  /** Names the pet's view for the host, and this page for the gift panel. */
  petContainerId: string;
}

/** What floats over a profile: the user's pet, their page effect, and a gift that was just sent from here. */
export function ProfileLayers(props: LayerProps) {
  const { user, merged } = props.profile;
  const store = useAppStore();
  useMount(() => {
    // Reads the store once instead of subscribing, so later changes to giftSources neither redraw
    // this nor ask again.
    if (store.getState().giftManifestReducer.giftSources.isEmpty()) askForGifts();
  });

  // Outside iOS the effect waits for merged. Without a user or an effect, decor stays undefined
  // and nothing is drawn.
  const decor = isIOS() || merged ? user?.page_effect?.decor_type : undefined;
  return (
    <>
      <Pet {...props} />
      {decor && decor !== 'page_none' ? <PageEffect decor={decor} /> : null}
      {user ? <SentGift from={props.petContainerId} /> : null}
    </>
  );
}

function askForGifts(): void {
  const data = '用户进入profile时本地礼物资源为空，需要主动去获取礼物资源';
  sendMessage({ action: 'ACTION_RN_LOGGER', params: { type: 'sync_Gift_Manifest_log', data } });
  sendMessage({ action: 'ACTION_GET_APP_SUPPORT_GIFTS', params: {} });
}

function Pet({ profile, petContainerId }: LayerProps) {
  const pet = useProfilePet(profile, petContainerId);
  const ownerImg = profile.user?.image;
  // The memo keeps petInfo the same object until the pet or the owner's picture changes; a missing
  // pet stays falsy.
  const petInfo = useMemo(() => pet && { ...pet, ownerImg }, [pet, ownerImg]);
  // The hooks above must run on each draw, so this return has to stay below them.
  if (!pet?._id || isBlockedEitherWay(profile.user)) return null;
  // leastPageY starts from two thirds of NAV_HEIGHT: a height of 90 gives 60, less scaleSizeW(50)
  // unless the pet is a tree or bowl.
  return (
    <FloatPet
      {...{ petContainerId, petInfo }}
      leastPageY={(NAV_HEIGHT * 2) / 3 - (isTreeOrBowl(pet.type) ? 0 : scaleSizeW(50))}
      buttonInitX={WINDOW_WIDTH - scaleSizeW(isIOS() ? 210 : 260)}
      petParams={JSON.stringify({
        from: 'profile',
        containerId: petContainerId,
        petId: pet._id,
        petType: pet.type,
        status: 1,
        width: scaleSizeW(220),
        height: scaleSizeW(220),
        is_new: pet.is_new,
        disabled: true,
      })}
    />
  );
}

/**
 * The effect covers the window, so without pointerEvents="none" it would take the touches meant
 * for the page.
 */
function PageEffect({ decor }: { decor: string }) {
  const ref = usePlayWhile(useScreenVisible());
  return (
    <View pointerEvents="none" style={StyleSheet.absoluteFill}>
      <DecorCommonView
        ref={ref}
        decorJson={JSON.stringify({ decor, type: 'full_profile' })}
        style={styles.window}
      />
    </View>
  );
}

const styles = StyleSheet.create({ window: { width: WINDOW_WIDTH, height: WINDOW_HEIGHT } });
