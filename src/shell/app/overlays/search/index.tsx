/*
 * Connects the search panel to the store: `searchModalVisible` opens it and `onClose` sets that
 * flag back to false. Nothing is drawn while `useOnDemand` reports the panel as not mounted.
 */
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { setAppSearchModal } from '@/core/store/state/appActions';
import { AppSearchModal } from '@/features/home/shared/search/AppSearchModal';
import { useOnDemand } from '@/ui/dialog/useOnDemand';

/** Finds rooms, users, families and group chats by their number. */
export function AppSearch() {
  const dispatch = useAppDispatch();
  const { mounted, visible } = useOnDemand(useAppSelector(({ app }) => app.searchModalVisible));
  // Selects a boolean, not the list, so a change from three numbers to four doesn't render this
  // again.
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
