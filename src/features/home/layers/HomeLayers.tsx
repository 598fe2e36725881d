import { memo, useEffect, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Constant } from '@/constants/constant';
import { useAppSelector, useAppStore } from '@/core/store/connect';
import { updateGiftPlayMap } from '@/core/store/state/giftManifestActions';
import { WINDOW_HEIGHT, WINDOW_WIDTH } from '@/core/utils/sizes';
import { FloatPet } from '@/features/pet/shared/FloatPet';
import { homeContainerId, sendPetStatus } from '@/features/pet/shared/petContainer';
import { wornTheme } from '@/features/settings/state/wornTheme';
import { userIdOf } from '@/socialData/state/selectors';
import { DecorCommonView } from '@/ui/hostViews/DecorCommonView';
import { SentGift } from '@/ui/hostViews/SentGift';
import { usePlayWhile } from '@/ui/hostViews/usePlayStatus';
import { Sections } from '@/ui/page/SectionGuard';
import { TaskButtons } from './TaskButtons';
import { useHomeShown } from './useAnimates';

/** What lies over a home: the pet, the task buttons, the theme's effect and a gift that plays. */
export const HomeLayers = memo(function HomeLayers({ withEffect }: { withEffect: boolean }) {
  const containerId = homeContainerId(useAppSelector(userIdOf));
  return (
    <Sections>
      <HomePet containerId={containerId} />
      <TaskButtons />
      {withEffect ? <FullScreenEffect /> : null}
      <SentGift from={containerId} />
    </Sections>
  );
});

function HomePet({ containerId }: { containerId: string }) {
  const { dispatch, getState } = useAppStore();
  const pet = useAppSelector((state) => state.pet.get('myEnablePet'));
  const ownerImg = useAppSelector(({ userInfoReducer }) => userInfoReducer.data?.image);
  const isWanted = useAppSelector(
    ({ userInfoReducer: { data } }) =>
      Boolean(data?.pet?.id) && !((data?.privacy?.state ?? 0) & Constant.HOME_UNSHOW_PET),
  );
  const petInfo = useMemo(() => pet && { ...pet.toObject(), ownerImg }, [pet, ownerImg]);

  const isShown = useHomeShown();
  const wasShown = useRef(isShown);
  useEffect(() => {
    if (wasShown.current === isShown) return;
    wasShown.current = isShown;
    if (!getState().pet.get('myEnablePet')) return;
    sendPetStatus(containerId, isShown ? 1 : 0);
    if (!isShown) dispatch(updateGiftPlayMap({ type: containerId }));
  }, [isShown, containerId, dispatch, getState]);

  return isWanted ? <FloatPet petContainerId={containerId} petInfo={petInfo} /> : null;
}

function FullScreenEffect() {
  const decor = useAppSelector((state) => wornTheme(state)?.decor_type);
  const view = usePlayWhile(useHomeShown());
  if (!decor) return null;
  return (
    <View pointerEvents="none" style={styles.window}>
      <DecorCommonView
        ref={view}
        decorJson={JSON.stringify({ decor, type: 'full_profile' })}
        style={styles.window}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  window: { position: 'absolute', top: 0, left: 0, width: WINDOW_WIDTH, height: WINDOW_HEIGHT },
});
