import type { AppDispatch } from '@/core/store/types';
import type { PetCommonModalDataFields } from '../state/PetCommonModalData';
import { setPetCommonModalData } from '../state/petActions';

const prompts = {
  /** The record's own texts ask for the rescue. */
  save: {},
  give_up: {
    title: '确定放生',
    message: '宠物放生是一个不可逆的过程，确定放生后，将在24小时后完成；24小时内可取消放生或加速进程',
    cancelMessage: '取消',
    confirmMessage: '确定放生',
  },
  confirm_give_up: {
    title: '是否加速进程',
    message: '加速进程会让宠物直接消失，此过程不可恢复',
    cancelMessage: '取消',
    confirmMessage: '确定',
  },
  cancel_give_up: { message: '是否取消放生', cancelMessage: '取消', confirmMessage: '确定' },
} satisfies Record<string, Partial<PetCommonModalDataFields>>;

export type PromptKind = keyof typeof prompts;

export function openPrompt(dispatch: AppDispatch, type: PromptKind): void {
  dispatch(setPetCommonModalData({ ...prompts[type], type, visible: true }));
}
