import { useEffect, useRef, useState } from 'react';
import { apiPaths } from '@/constants/apiPaths';
import { callApi } from '@/core/api/callApi';
import type { PetInfoFields } from '@/core/platform/hostTypes';
import { isIOS } from '@/core/platform/system';
import { useAppDispatch } from '@/core/store/connect';
import { updateGiftPlayMap } from '@/core/store/state/giftManifestActions';
import { sendPetStatus } from '@/features/pet/shared/petContainer';
import { updateMyEnablePet } from '@/features/pet/state/petActions';
import { useEvent } from '@/ui/hooks/useEvent';
import { useAppEvent } from '@/ui/hooks/useHostMessage';
import { useMount } from '@/ui/hooks/useMount';
import { useScreenVisible } from '@/ui/hooks/useScreenVisible';
import type { Profile } from './useProfileUser';

type Pet = Partial<PetInfoFields>;

/** The pet that the user shows. The host is told whenever its page goes out of sight or comes back. */
export function useProfilePet({ merged, isMySelf }: Profile, petContainerId: string): Pet | null {
  const dispatch = useAppDispatch();
  const [petInfo, setPetInfo] = useState<Pet | null>(null);

  const getPetOptInfo = useEvent((pet_id: string) =>
    dispatch(
      callApi({
        api: apiPaths.API_PET_OPT_INFO,
        body: { pet_id },
        success({ data }) {
          if (!data) return;
          setPetInfo({ ...data, is_new: data.is_new ?? false });
          if (isMySelf) dispatch(updateMyEnablePet({ data }));
        },
      }),
    ),
  );

  useEffect(() => {
    if (merged?.pet?.id) getPetOptInfo(merged.pet.id);
    else setPetInfo(null);
  }, [merged, getPetOptInfo]);

  useAppEvent('ACTION_UPDATE_PETINFO', ({ petId, type }) => {
    if (!petInfo || petInfo._id !== petId) return;
    if (type === 'unexport') setPetInfo(null);
    else getPetOptInfo(petId);
  });

  const sendPetStatusMessageToNative = useEvent((status: 0 | 1 | 2) => {
    // A gift that waits would otherwise play when the page is shown again.
    if (status === 0) dispatch(updateGiftPlayMap({ type: petContainerId }));
    if (petInfo) sendPetStatus(petContainerId, status);
  });

  const visible = useScreenVisible({ ignoreBackground: true });
  const told = useRef(visible);
  useEffect(() => {
    if (told.current !== visible) sendPetStatusMessageToNative(visible ? 1 : 0);
    told.current = visible;
  }, [visible, sendPetStatusMessageToNative]);
  useMount(() => () => {
    if (isIOS()) sendPetStatusMessageToNative(2);
  });

  return petInfo;
}
