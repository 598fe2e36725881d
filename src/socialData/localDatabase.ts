/**
 * The device's own copy of the signed-in user's friends and conversations. Every operation does nothing,
 * or answers nothing, while no user is signed in.
 */
export {
  type FeedCountParams,
  feedReadMarks,
  getFeedCountParams,
  isSquareMessage,
  queryMessage,
} from './database/conversationQueries';
export {
  friendlyUserRequest,
  getAllFriends,
  getFriendSortPetHomeLv,
  getFriendsV2,
  hasLocalFriends,
  isFriend,
  queryFriends,
  realmUpdateInTopList,
  realmUpdateRemarksList,
  searchFriends,
  seenWithin,
  sortFriend,
} from './database/friendLists';
export {
  getOffLineUserIds,
  updateFriendStatus,
  updateGameStatus,
  updateOffLineTime,
} from './database/friendPresence';
export {
  deleteFriend,
  insertAllData,
  insertFriend,
  type ServerFriend,
  updateUserInTop,
  updateUserRemark,
} from './database/friendRecords';
export { watchFriendRemoval } from './database/localChanges';
export { initRealmManager, resetRealmManger } from './database/manager';
export { deleteMessage, insertAllP2PChatData } from './database/serverConversations';
