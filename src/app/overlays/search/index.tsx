/*
 * Connects the search modal to the store, which holds both its visibility and the numbers searched
 * before.
 */
import { setAppSearchModal } from '@/actions/appState';
import { AppSearchModal } from '@/home/shared/search/AppSearchModal';
import { useOnDemand } from '@/hooks/useOnDemand';
import { useAppDispatch, useAppSelector } from '@/store/connect';

/** Finds rooms, users, families and group chats by their number. */
export function AppSearch() {
  const dispatch = useAppDispatch();
  const { mounted, visible } = useOnDemand(useAppSelector(({ app }) => app.searchModalVisible));
  // Selects a boolean, not the set itself: going from 3 stored numbers to 4 gives the same value.
  const hasHistory = useAppSelector(({ app }) => app.historicalSearchNumbers.size > 0);
  if (!mounted) return null;
  return (
    <AppSearchModal
      visible={visible}
      hasHistory={hasHistory}
      onClose={() => dispatch(setAppSearchModal(false))}
    />
  );
}
