/*
 * Ties two web task pages to their levels in the app slice. A level decides whether a page is
 * mounted at all and, through isOpen, whether it is slid into view or waits hidden but loaded.
 * Closing a page first sets a level that hides it, then dispatches a refresh of its state.
 */
import { apiPaths } from '@/constants/apiPaths';
import { navigateByLink } from '@/core/routing/navigationService';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { showNewbieGuide, showUserBack } from '@/core/store/state/appActions';
import type { RootState } from '@/core/store/types';
import { refreshNewMemberState, refreshUserBackState } from '@/socialData/state/welcomeActions';
import { MaskTaskDialog } from './MaskTaskDialog';

/** Levels of the app slice at which a page is open; at the others only its entry button shows, or nothing. */
const OPENED_BY_ITSELF = 3;
const OPENED_BY_BUTTON = 4;
const isOpen = (level: number) => level === OPENED_BY_ITSELF || level === OPENED_BY_BUTTON;

const userOf = ({ userInfoReducer }: RootState) => userInfoReducer.data;

/** Tasks for people who are new. */
export function NewbieTasks() {
  const level = useAppSelector(({ app }) => app.newbieGuideShowLevel);
  // Level 0 unmounts the page and loses what it had loaded; a level such as 1 keeps it mounted out
  // of sight.
  return level ? <NewbiePage level={level} /> : null;
}

function NewbiePage({ level }: { level: number }) {
  const dispatch = useAppDispatch();
  const userInfo = useAppSelector(userOf);
  const close = (buttonStatus?: unknown) => {
    // A truthy status gives level 1, so the page can come back. A missing status or 0 gives level
    // 0, which ends it.
    dispatch(showNewbieGuide(buttonStatus ? 1 : 0));
    dispatch(refreshNewMemberState());
  };
  return (
    <MaskTaskDialog
      visible={isOpen(level)}
      url={apiPaths.API_ROUTE_NEW_USER_GUID}
      step={level === OPENED_BY_ITSELF ? 0 : 1}
      userInfo={userInfo}
      navigate={navigateByLink}
      onClose={close}
    />
  );
}

const FINISHED = -1;

/** Rewards for people who were away for long. */
export function ReturnRewards() {
  const level = useAppSelector(({ app }) => app.userBackActivityShowLevel);
  // Unlike the newbie page, this one is mounted at level 0 too, since just null and -1 are ruled
  // out.
  return level !== null && level !== FINISHED ? <ReturnPage level={level} /> : null;
}

function ReturnPage({ level }: { level: number }) {
  const dispatch = useAppDispatch();
  const userInfo = useAppSelector(userOf);
  // Ignores the status that the page closes with: the level goes to 1, whatever it was.
  const close = () => {
    dispatch(showUserBack(1));
    dispatch(refreshUserBackState());
  };
  return (
    <MaskTaskDialog
      visible={isOpen(level)}
      url="/hl/activity/user_back"
      userInfo={userInfo}
      navigate={navigateByLink}
      onClose={close}
    />
  );
}
