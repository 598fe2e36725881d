import { Record, type RecordOf } from 'immutable';

export interface PetCommonModalDataFields {
  visible: boolean;
  message: string;
  /** which question it is; the confirm handler acts on it */
  type: string;
  confirmMessage: string;
  cancelMessage: string;
  title: string;
}

/** What the pets' confirm dialog asks; by itself, whether to rescue a pet. */
export const PetCommonModalData = Record<PetCommonModalDataFields>(
  {
    visible: false,
    message: '您的宠物当前体力值为零\n是否救治？',
    type: 'save',
    confirmMessage: '救治',
    cancelMessage: '狠心离开',
    title: '',
  },
  'PetCommonModalData',
);
export type PetCommonModalData = RecordOf<PetCommonModalDataFields>;
