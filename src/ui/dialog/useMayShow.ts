import { useAppSelector } from '@/core/store/connect';

/** Whether no other dialog is the store's current one. */
export function useMayShow(name: string): boolean {
  return useAppSelector(({ app }) => app.currentModal === '' || app.currentModal === name);
}
