import { memo } from 'react';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import type { PetInfoFields } from '@/core/platform/hostTypes';
import { scaleSizeW } from '@/core/utils/screen';
import { NAV_BOTTOM, NAV_BOTTOM_H, NAV_HEIGHT, WINDOW_HEIGHT, WINDOW_WIDTH } from '@/core/utils/sizes';
import { DraggableFloat } from '@/ui/controls/DraggableFloat';
import { PetAnimateView } from './PetAnimateView';
import { isTreeOrBowl } from './petContainer';

interface FloatPetProps {
  /** Plain data. Keep the object while the pet is the same: it goes to the host as JSON text. */
  petInfo?: (Partial<PetInfoFields> & { ownerImg?: string }) | null;
  petContainerId?: string;
  /** A ready `setPet` text, in place of that of the homes. */
  petParams?: string;
  buttonInitX?: number;
  /** The highest that it can be dragged. */
  leastPageY?: number;
}

const buttonWH = scaleSizeW(220);
/** How far it reaches above the bottom bar before it is dragged. */
export const FLOAT_PET_REACH = 1.2 * buttonWH;
const buttonInitY = WINDOW_HEIGHT - NAV_BOTTOM_H - NAV_BOTTOM - FLOAT_PET_REACH;
const square = { width: buttonWH, height: buttonWH };

/** A pet over a screen, to be dragged about and tapped. */
export const FloatPet = memo(function FloatPet(props: FloatPetProps) {
  const { petInfo, petContainerId: containerId = '', buttonInitX = 0, leastPageY = NAV_HEIGHT / 2 } = props;
  if (!petInfo) return null;

  const isSmall = isTreeOrBowl(petInfo.type);
  const setPet =
    props.petParams ??
    JSON.stringify({
      from: 'home',
      disabled: true,
      containerId,
      petId: petInfo._id,
      petType: petInfo.type,
      status: 1,
      ...square,
      x: 0,
      y: 0,
      is_new: petInfo.is_new ?? false,
    });

  return (
    <DraggableFloat
      testID="float-pet"
      accessibilityLabel={tranlationText('宠物')}
      width={buttonWH}
      initialX={buttonInitX}
      initialY={buttonInitY}
      minY={leastPageY}
      maxX={WINDOW_WIDTH - (isSmall ? scaleSizeW(260) : buttonWH)}
      onPress={() =>
        sendMessage({ action: 'ACTION_ONCLICK_PET', params: { containerId, petId: petInfo._id ?? '' } })
      }
    >
      <PetAnimateView
        nativeID={containerId}
        petInfo={JSON.stringify({ ...petInfo, scale: isSmall ? 0.6 : 1 })}
        setPet={setPet}
        style={square}
      />
    </DraggableFloat>
  );
});
