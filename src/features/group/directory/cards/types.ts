import type { Ref } from 'react';
import type { PlayHandle } from '@/ui/hostViews/usePlayStatus';
import type { FamilySummary } from '../../state/familyGroupReducer';

export interface GroupCellProps {
  /** Pauses and resumes the avatar's decoration. */
  ref?: Ref<PlayHandle>;
  itemData: FamilySummary;
  onPress?: () => void;
  /** The user's own family. */
  mySlefGroup?: boolean;
  /** The card with the family's figures, in place of that with its news. */
  active?: boolean;
  /** The active card shows some members. */
  showUsers?: boolean;
}
