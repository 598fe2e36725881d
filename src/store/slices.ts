/*
 * Joins the reducers of all features into one table and derives the type of the store's state from
 * it. Each key becomes a field of the state, so `app: appReducer` is what a screen reads as
 * `state.app`, and renaming a key breaks its readers even when the reducer stays the same. Keys
 * and reducer names do not follow one pattern: `giftManifestReducer` keeps its suffix, `net` drops
 * it, and `users` holds `petGiftUsersReducer`. Check the key here before reading a slice. The
 * types at the end follow the table, so a new slice needs an import and one entry.
 */
import { activityReducer } from '@/activity/state/activityReducer';
import { anonymousSourceReducer } from '@/activity/state/anonymousSourceReducer';
import { recommendFriendsReducer } from '@/activity/state/recommendFriendsReducer';
import { aiAvatorReducer } from '@/avatar/state/aiAvatorReducer';
import { birthdayReducer } from '@/events/state/birthdayReducer';
import { eUniverseReducer } from '@/events/state/eUniverseReducer';
import { rankReducer } from '@/events/state/rankReducer';
import { higGameReducer } from '@/fun_games/state/higGameReducer';
import { myFightReducer } from '@/fun_games/state/myFightReducer';
import { wordsReducer } from '@/fun_games/state/wordsReducer';
import { familyGroupReducer } from '@/group/state/familyGroupReducer';
import { homeUIReducer } from '@/home/state/homeUIReducer';
import { countryListReducer } from '@/login/state/countryListReducer';
import { loginReducer } from '@/login/state/loginReducer';
import { registerReducer } from '@/login/state/registerReducer';
import { customMessageReducer } from '@/message/state/customMessageReducer';
import { petGiftUsersReducer } from '@/pet/state/petGiftUsersReducer';
import { petReducer } from '@/pet/state/petReducer';
import { avatorHistoryReducer } from '@/profile/state/avatorHistoryReducer';
import { appThemeReducer } from '@/settings/state/appThemeReducer';
import { securityReducer } from '@/settings/state/securityReducer';
import { testListReducer } from '@/settings/state/testListReducer';
import { blockReducer } from '@/socialdata/state/blockReducer';
import { chatReducer } from '@/socialdata/state/chatReducer';
import { draftMessageReducer } from '@/socialdata/state/draftMessageReducer';
import { familyChatReducer } from '@/socialdata/state/familyChatReducer';
import { feedbackReducer } from '@/socialdata/state/feedbackReducer';
import { friendOnlineReducer } from '@/socialdata/state/friendOnlineReducer';
import { friendReducer } from '@/socialdata/state/friendReducer';
import { friendRequestReducer } from '@/socialdata/state/friendRequestReducer';
import { friendStatusDataReducer } from '@/socialdata/state/friendStatusDataReducer';
import { groupReqReducer } from '@/socialdata/state/groupReqReducer';
import { searchLocalFriendReducer } from '@/socialdata/state/searchLocalFriendReducer';
import { userInfoReducer } from '@/socialdata/state/userInfoReducer';
import { concernListReducer } from '@/square/state/concernListReducer';
import { fansListReducer } from '@/square/state/fansListReducer';
import { locationsReducer } from '@/square/state/locationsReducer';
import { momentCommonListReducer } from '@/square/state/momentCommonListReducer';
import { momentDetailReducer } from '@/square/state/momentDetailReducer';
import { momentReducer } from '@/square/state/momentReducer';
import { momentReplyReducer } from '@/square/state/momentReplyReducer';
import { moreFollowReducer } from '@/square/state/moreFollowReducer';
import { newUserRecommendReducer } from '@/square/state/newUserRecommendReducer';
import { pushMomentReducer } from '@/square/state/pushMomentReducer';
import { shareConfigReducer } from '@/square/state/shareConfigReducer';
import { squareCommonReducer } from '@/square/state/squareCommonReducer';
import { squareHomeRecommendReducer } from '@/square/state/squareHomeRecommendReducer';
import { squareMediaReducer } from '@/square/state/squareMediaReducer';
import { squareMessageAtReducer } from '@/square/state/squareMessageAtReducer';
import { squareMessageFollowReducer } from '@/square/state/squareMessageFollowReducer';
import { squareMessageLikeReducer } from '@/square/state/squareMessageLikeReducer';
import { squareMessageReducer } from '@/square/state/squareMessageReducer';
import { squareMessageReplyReducer } from '@/square/state/squareMessageReplyReducer';
import { squareReducer } from '@/square/state/squareReducer';
import { squareRemindReducer } from '@/square/state/squareRemindReducer';
import { subjcetReducer } from '@/square/state/subjcetReducer';
import { uploadMusicReducer } from '@/square/state/uploadMusicReducer';
import { audioMainDataReducer } from '@/voiceRoom/state/audioMainDataReducer';
import { recreationReducer } from '@/voiceRoom/state/recreationReducer';
import { roomOwnedReducer } from '@/voiceRoom/state/roomOwnedReducer';
import { roomUsersReducer } from '@/voiceRoom/state/roomUsersReducer';
import { voiceMainReducer } from '@/voiceRoom/state/voiceMainReducer';
import { voiceRoomReducer } from '@/voiceRoom/state/voiceRoomReducer';
import { xiuxianReducer } from '@/xiuxian/state/xiuxianReducer';
import { recommendUserReducer } from '@/zuvovere/state/recommendUserReducer';
import { watchOthersReducer } from '@/zuvovere/state/watchOthersReducer';
import { zuvovereReducer } from '@/zuvovere/state/zuvovereReducer';
import { adjustReducer } from './state/adjustReducer';
import { announcementReducer } from './state/announcementReducer';
import { appReducer } from './state/appReducer';
import { checkRegisterReducer } from './state/checkRegisterReducer';
import { configReducer } from './state/configReducer';
import { customActionReducer } from './state/customActionReducer';
import { giftManifestReducer } from './state/giftManifestReducer';
import { htmlReducer } from './state/htmlReducer';
import { loadingReducer } from './state/loadingReducer';
import { netReducer } from './state/netReducer';
import { operaReducer } from './state/operaReducer';
import { propsReducer } from './state/propsReducer';
import { rankingReducer } from './state/rankingReducer';
import { sceneReducer } from './state/sceneReducer';
import { systemMessageReducer } from './state/systemMessageReducer';
import { taskInfoReducer } from './state/taskInfoReducer';

/**
 * Every slice of the store, under the name that screens read it by.
 * This is the only file that imports reducers.
 */
export const slices = {
  sceneReducer,
  friendReducer,
  userInfoReducer,
  chatReducer,
  registerReducer,
  countryListReducer,
  checkRegisterReducer,
  configReducer,
  recreationReducer,
  friendStatusDataReducer,
  familyGroupReducer,
  taskInfoReducer,
  familyChatReducer,
  giftManifestReducer,
  rankingReducer,
  operaReducer,
  recommendUserReducer,
  roomOwnedReducer,
  roomUsersReducer,
  htmlReducer,
  net: netReducer,
  myFight: myFightReducer,
  watchOthers: watchOthersReducer,
  props: propsReducer,
  friendOnlineReducer,
  customAction: customActionReducer,
  voiceMainReducer,
  app: appReducer,
  square: squareReducer,
  fansList: fansListReducer,
  concernList: concernListReducer,
  momentDetail: momentDetailReducer,
  moment: momentReducer,
  momentReply: momentReplyReducer,
  loading: loadingReducer,
  squareMessage: squareMessageReducer,
  squareMessageLike: squareMessageLikeReducer,
  squareMessageFollow: squareMessageFollowReducer,
  squareMessageReply: squareMessageReplyReducer,
  squareMessageAt: squareMessageAtReducer,
  squareHomeRecommend: squareHomeRecommendReducer,
  audioMainData: audioMainDataReducer,
  squareMedia: squareMediaReducer,
  announcement: announcementReducer,
  subjcet: subjcetReducer,
  pushMoment: pushMomentReducer,
  momentCommonList: momentCommonListReducer,
  shareConfig: shareConfigReducer,
  uploadMusic: uploadMusicReducer,
  anonymousSource: anonymousSourceReducer,
  locations: locationsReducer,
  squareRemind: squareRemindReducer,
  recommendUser: recommendFriendsReducer,
  moreFollow: moreFollowReducer,
  newUserRecommend: newUserRecommendReducer,
  block: blockReducer,
  testList: testListReducer,
  feedback: feedbackReducer,
  voiceRoomReducer,
  friendRequest: friendRequestReducer,
  zuvovereReducer,
  avatorHistoryReducer,
  adjust: adjustReducer,
  groupReq: groupReqReducer,
  homeUI: homeUIReducer,
  customMessage: customMessageReducer,
  systemMessage: systemMessageReducer,
  activity: activityReducer,
  searchLocalFriend: searchLocalFriendReducer,
  squareCommon: squareCommonReducer,
  login: loginReducer,
  draftMessage: draftMessageReducer,
  pet: petReducer,
  users: petGiftUsersReducer,
  words: wordsReducer,
  security: securityReducer,
  appTheme: appThemeReducer,
  birthday: birthdayReducer,
  higGame: higGameReducer,
  eUniverse: eUniverseReducer,
  rank: rankReducer,
  aiAvator: aiAvatorReducer,
  xiuxian: xiuxianReducer,
};

/**
 * Maps each key to what its reducer returns, which is the state of that slice. For `app`, the
 * reducer is a `SliceReducer<AppState>`, so `States['app']` is `AppState`. A reducer returns its
 * state even when it is called with undefined, so no field here becomes optional. Because the type
 * is computed from `slices`, it cannot drift from the table: a removed entry takes its field
 * along, and code that still reads that field through this type stops compiling. A reducer with a
 * loosely typed state makes its field equally loose.
 */
type States = { [Key in keyof typeof slices]: ReturnType<(typeof slices)[Key]> };

/**
 * Puts the state's shape in the global scope, so other code can name `SliceStates` without
 * importing this module. That matters because this module imports the reducers: a reducer or
 * selector that imported it back for the type would add a cycle. The block is allowed only because
 * the file has imports and exports, which make it a module. It exists for the type checker alone
 * and leaves nothing at run time, so it cannot be used to reach the reducers.
 */
declare global {
  // The body is empty because every field comes from `States`; add fields to the table, not here.
  // An interface is used since interfaces of one name merge, so a further global declaration of
  // `SliceStates` would add to this one, where a type alias would clash. Extending works because
  // the keys of `slices` are known when compiling. Reducers should keep an explicit state type, as
  // `createReducer<AppState>` does: one whose type were inferred from `SliceStates` would depend
  // on itself.
  interface SliceStates extends States {}
}
