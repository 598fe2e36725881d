/*
 * Gathers the dialogs of the home in one place: callers spread the openers into their tap handling
 * and draw `dialogs` once. Creating a room keeps two states in step, the modal mark in the store
 * and the local isCreating.
 */
import { useState } from 'react';
import { showRNModal } from '@/actions/appState';
import { releaseModalMark } from '@/components/modalMark';
import { useMount } from '@/hooks/useMount';
import { useOnDemand } from '@/hooks/useOnDemand';
import { useAppDispatch } from '@/store/connect';
import { CreateZuvovere } from '@/zuvovere/shared/CreateZuvovere';
import { AnnouncementDialog } from '../shared/AnnouncementDialog';
import { useAnnouncements } from '../shared/useAnnouncements';
import { useElfGames } from './useElfGames';

const CREATE_ROOM = 'CreateZuvoVere';

/** The dialogs that modules of the classic and the tabbed home open. */
export function useHomeDialogs() {
  const dispatch = useAppDispatch();
  const { openElfGames, elfGames } = useElfGames('首页');
  const announcements = useAnnouncements();
  const [isCreating, setCreating] = useState(false);
  // Being mounted and being visible are separate here, so the dialog can be in the tree while it
  // isn't shown.
  const create = useOnDemand(isCreating);

  const releaseMark = () => dispatch(releaseModalMark(CREATE_ROOM));
  // The arrow returns releaseMark as the cleanup instead of calling it. Without it, leaving with
  // the dialog open would leave its mark in the store.
  useMount(() => releaseMark);
  const openCreateRoom = () => {
    dispatch(showRNModal(CREATE_ROOM));
    setCreating(true);
  };
  const closeCreateRoom = () => {
    releaseMark();
    setCreating(false);
  };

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
