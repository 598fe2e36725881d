import { NormalModalCard } from '@/ui/dialog/CommonNormalModal';
import { PetDialog } from '../parts/dialogFrames';
import type { PetCommonModalDataFields } from '../state/PetCommonModalData';

interface PetCommonModalProps extends PetCommonModalDataFields {
  isBusy: boolean;
  /** Diamonds that a rescue costs. */
  saveCost: number;
  cancelFunc: () => void;
  confirmFunc: () => void;
}

/** A question about a pet, which only its two buttons end. */
export function PetCommonModal({ visible, isBusy, type, saveCost, ...card }: PetCommonModalProps) {
  return (
    <PetDialog visible={visible} isBusy={isBusy}>
      <NormalModalCard {...card} confirmNote={type === 'save' ? `-${saveCost}钻石` : undefined} />
    </PetDialog>
  );
}
