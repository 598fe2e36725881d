/*
 * Turns header keys into actions: leaving, dialogs, pages and messages to the host app. Tourists
 * get a reminder instead, except for the few open keys.
 */
import { openServicePage } from '@/core/host/openServicePage';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { push, showRemindTourist } from '@/core/routing/navigation';
import { useAppStore } from '@/core/store/connect';
import { homeConstants } from '@/features/home/shared/homeConstants';
import { openProfile } from '@/features/profile/shared/openProfile';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useEvent } from '@/ui/hooks/useEvent';

export type LobbyDialog = 'create' | 'search' | 'wolfKing';

/**
 * `as const` keeps the literal values, from which `HeaderKey` is partly built. A key added here is
 * thus both a valid tap and open to tourists.
 */
const openToTourists = [
  'pop',
  'wolfKing',
  homeConstants.ACTION_HELP,
  homeConstants.GAME_MODEL_WATCHOTHER,
] as const;

export type HeaderKey =
  | (typeof openToTourists)[number]
  | (typeof homeConstants)['ACTION_CREATE' | 'ACTION_SEARCH' | 'ACTION_RANK' | 'ACTION_RANK_ACHIEVEMENT']
  | 'record'
  | 'type_userInfo';

export type OnHeaderTap = (key: HeaderKey) => void;

const openHelp = () => push('ZuvovereHelp', { fromZuvovere: true });

/** What a tap in the lobby's header does, by its key. */
export function useHeaderTaps(showDialog: (dialog: LobbyDialog) => void): OnHeaderTap {
  const store = useAppStore();
  const goBack = useCloseSelf();

  return useEvent((key: HeaderKey) => {
    // Read at the moment of the tap, so the hook needs no subscription and a fresh sign-in counts
    // at once.
    const { data: user, isTourist } = store.getState().userInfoReducer;
    // The `Record` type makes a new `HeaderKey` without an action a compile error.
    const taps: Record<HeaderKey, () => void> = {
      pop: goBack,
      wolfKing: () => showDialog('wolfKing'),
      [homeConstants.ACTION_HELP]: openHelp,
      [homeConstants.GAME_MODEL_WATCHOTHER]: openHelp,
      [homeConstants.ACTION_CREATE]: () => showDialog('create'),
      [homeConstants.ACTION_SEARCH]: () => showDialog('search'),
      record: () => sendMessage({ action: 'standings', type: 'RN_Native' }),
      [homeConstants.ACTION_RANK]: () => openServicePage('/rank_wolf', { noTitleBar: false }),
      [homeConstants.ACTION_RANK_ACHIEVEMENT]: () => push('HtmlView', { url: '/rank_wolf?tab=0' }),
      // Does nothing while no user is loaded.
      type_userInfo: () => user && openProfile(user.id, { userInfo: user, isCompleteInfo: true }),
    };
    // A tourist tapping 'record' gets the reminder; 'wolfKing' opens its dialog.
    if (isTourist && !openToTourists.some((open) => open === key)) showRemindTourist('', false);
    else taps[key]();
  });
}
