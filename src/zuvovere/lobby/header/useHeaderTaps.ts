/*
 * Maps the key of a header tap to its action and returns one handler for the whole header. The
 * keys fall into two tables: those open to everybody, and those that need an account, for which a
 * tourist gets a reminder instead. The user is read from the store at each tap, so a login between
 * two taps counts at once.
 */
import { push, showRemindTourist } from '@/actions/navigation';
import { homeConstants } from '@/home/shared/homeConstants';
import { useCloseSelf } from '@/hooks/useCloseSelf';
import { useEvent } from '@/hooks/useEvent';
import { openProfile } from '@/profile/shared/openProfile';
import { useAppStore } from '@/store/connect';
import { openServicePage } from '@/support/common/openServicePage';
import { sendMessage } from '@/support/common/rnToNativeUtils';

export type LobbyDialog = 'create' | 'search' | 'wolfKing';

/** What a tap in the lobby's header does, by its key. */
export function useHeaderTaps(showDialog: (dialog: LobbyDialog) => void): (key: string) => void {
  const store = useAppStore();
  const goBack = useCloseSelf();

  return useEvent((key: string) => {
    const { data: user, isTourist } = store.getState().userInfoReducer;
    const openHelp = () => push('ZuvovereHelp', { fromZuvovere: true });
    const forAll: Record<string, (() => void) | undefined> = {
      pop: goBack,
      wolfKing: () => showDialog('wolfKing'),
      [homeConstants.ACTION_HELP]: openHelp,
      [homeConstants.GAME_MODEL_WATCHOTHER]: openHelp,
    };
    const withAccount: typeof forAll = {
      [homeConstants.ACTION_CREATE]: () => showDialog('create'),
      [homeConstants.ACTION_SEARCH]: () => showDialog('search'),
      record: () => sendMessage({ action: 'standings', type: 'RN_Native' }),
      [homeConstants.ACTION_RANK]: () => openServicePage('/rank_wolf', { noTitleBar: false }),
      [homeConstants.ACTION_RANK_ACHIEVEMENT]: () => push('HtmlView', { url: '/rank_wolf?tab=0' }),
      // Does nothing while the store holds no user data.
      type_userInfo: () => user && openProfile(user.id, { userInfo: user, isCompleteInfo: true }),
    };
    // A tourist's tap on `record` ends in the reminder, while `pop` still goes back. A key found
    // in neither table is ignored.
    if (withAccount[key] && isTourist) showRemindTourist('', false);
    else (forAll[key] ?? withAccount[key])?.();
  });
}
