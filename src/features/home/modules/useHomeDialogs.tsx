/*
 * Keeps the state behind the dialogs that home modules open, and returns two halves: `openers`,
 * which modules call, and `dialogs`, which the screen must render. Without the second half an
 * opener changes state and nothing appears.
 */
import { useState } from 'react';
import { CreateZuvovere } from '@/features/zuvovere/shared/CreateZuvovere';
import { useModalMark } from '@/ui/dialog/useModalMark';
import { useOnDemand } from '@/ui/dialog/useOnDemand';
import { AnnouncementDialog } from '../shared/AnnouncementDialog';
import { useAnnouncements } from '../shared/useAnnouncements';
import { useElfGames } from './useElfGames';

/** The dialogs that modules of the classic and the tabbed home open. */
export function useHomeDialogs() {
  const { openElfGames, elfGames } = useElfGames('首页');
  const announcements = useAnnouncements();
  const [isCreating, setCreating] = useState(false);
  // `mounted` decides whether the dialog is in the tree at all and `visible` whether it shows, so
  // the two are passed on separately.
  const create = useOnDemand(isCreating);
  useModalMark('CreateZuvoVere', isCreating);
  const openCreateRoom = () => setCreating(true);
  const closeCreateRoom = () => setCreating(false);

  return {
    openers: { openElfGames, openCreateRoom, toggleAnnouncements: announcements.toggle },
    dialogs: (
      <>
        {create.mounted ? (
          <CreateZuvovere
            createModalVisible={create.visible}
            onClose={closeCreateRoom}
            cancelFunc={closeCreateRoom}
          />
        ) : null}
        <AnnouncementDialog {...announcements.dialog} />
        {elfGames}
      </>
    ),
  };
}
