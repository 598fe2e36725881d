import type { AppThunk } from '@/store/types';
import { getChatData } from './conversationStore';
import { getFamilyChat } from './familyChatStore';
import { initRealmManager, realmUpdateInTopList, realmUpdateRemarksList } from './localDatabase';
import { initFriendRealm, updateUserInTopList, updateUserRemarkList } from './state/friendActions';
import type { SignedInUser } from './state/userInfoReducer';

/**
 * Opens the device's database for the user who signs in, and shows what it holds. Every way to sign in ends
 * here; without a database the lists stay empty and fill from the server next time.
 */
export function bindSocialData({ id, group }: Pick<SignedInUser, 'id' | 'group'>): AppThunk {
  return (dispatch) => {
    initRealmManager(id, (database) => {
      if (!database) return;
      dispatch(getChatData(id, database));
      dispatch(getFamilyChat(id, database, false, group));
      dispatch(initFriendRealm(database));
      realmUpdateInTopList((inTops) => dispatch(updateUserInTopList(inTops)));
      realmUpdateRemarksList((remarks) => dispatch(updateUserRemarkList(remarks)));
    });
  };
}
