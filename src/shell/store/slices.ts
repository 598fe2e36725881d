/*
 * Gathers the reducers of the core, the features and the social data into one object, and derives
 * the types of their states from it. The key names the slice, not the reducer: `users` is
 * petGiftUsersReducer, and `recommendUser` is recommendFriendsReducer, while
 * `recommendUserReducer` is a slice of its own. Each reducer is a function that also carries
 * `handlers`, keyed by action type; tests walk these to find every type that the slices answer, so
 * an entry without them would break those tests.
 */
import { adjustReducer } from '@/core/store/state/adjustReducer';
import { announcementReducer } from '@/core/store/state/announcementReducer';
import { appReducer } from '@/core/store/state/appReducer';
import { checkRegisterReducer } from '@/core/store/state/checkRegisterReducer';
import { configReducer } from '@/core/store/state/configReducer';
import { customActionReducer } from '@/core/store/state/customActionReducer';
import { giftManifestReducer } from '@/core/store/state/giftManifestReducer';
import { htmlReducer } from '@/core/store/state/htmlReducer';
import { loadingReducer } from '@/core/store/state/loadingReducer';
import { netReducer } from '@/core/store/state/netReducer';
import { operaReducer } from '@/core/store/state/operaReducer';
import { propsReducer } from '@/core/store/state/propsReducer';
import { rankingReducer } from '@/core/store/state/rankingReducer';
import { sceneReducer } from '@/core/store/state/sceneReducer';
import { systemMessageReducer } from '@/core/store/state/systemMessageReducer';
import { taskInfoReducer } from '@/core/store/state/taskInfoReducer';
import { activityReducer } from '@/features/activity/state/activityReducer';
import { anonymousSourceReducer } from '@/features/activity/state/anonymousSourceReducer';
import { recommendFriendsReducer } from '@/features/activity/state/recommendFriendsReducer';
import { aiAvatorReducer } from '@/features/avatar/state/aiAvatorReducer';
import { birthdayReducer } from '@/features/events/state/birthdayReducer';
import { eUniverseReducer } from '@/features/events/state/eUniverseReducer';
import { rankReducer } from '@/features/events/state/rankReducer';
import { higGameReducer } from '@/features/funGames/state/higGameReducer';
import { myFightReducer } from '@/features/funGames/state/myFightReducer';
import { wordsReducer } from '@/features/funGames/state/wordsReducer';
import { familyGroupReducer } from '@/features/group/state/familyGroupReducer';
import { homeUIReducer } from '@/features/home/state/homeUIReducer';
import { countryListReducer } from '@/features/login/state/countryListReducer';
import { loginReducer } from '@/features/login/state/loginReducer';
import { registerReducer } from '@/features/login/state/registerReducer';
import { customMessageReducer } from '@/features/message/state/customMessageReducer';
import { petGiftUsersReducer } from '@/features/pet/state/petGiftUsersReducer';
import { petReducer } from '@/features/pet/state/petReducer';
import { avatorHistoryReducer } from '@/features/profile/state/avatorHistoryReducer';
import { appThemeReducer } from '@/features/settings/state/appThemeReducer';
import { securityReducer } from '@/features/settings/state/securityReducer';
import { testListReducer } from '@/features/settings/state/testListReducer';
import { concernListReducer } from '@/features/square/state/concernListReducer';
import { fansListReducer } from '@/features/square/state/fansListReducer';
import { followChangesReducer } from '@/features/square/state/followChangesReducer';
import { locationsReducer } from '@/features/square/state/locationsReducer';
import { momentCommonListReducer } from '@/features/square/state/momentCommonListReducer';
import { momentDetailReducer } from '@/features/square/state/momentDetailReducer';
import { momentReducer } from '@/features/square/state/momentReducer';
import { momentReplyReducer } from '@/features/square/state/momentReplyReducer';
import { moreFollowReducer } from '@/features/square/state/moreFollowReducer';
import { newUserRecommendReducer } from '@/features/square/state/newUserRecommendReducer';
import { pushMomentReducer } from '@/features/square/state/pushMomentReducer';
import { shareConfigReducer } from '@/features/square/state/shareConfigReducer';
import { squareCommonReducer } from '@/features/square/state/squareCommonReducer';
import { squareHomeRecommendReducer } from '@/features/square/state/squareHomeRecommendReducer';
import { squareMediaReducer } from '@/features/square/state/squareMediaReducer';
import { squareMessageAtReducer } from '@/features/square/state/squareMessageAtReducer';
import { squareMessageFollowReducer } from '@/features/square/state/squareMessageFollowReducer';
import { squareMessageLikeReducer } from '@/features/square/state/squareMessageLikeReducer';
import { squareMessageReducer } from '@/features/square/state/squareMessageReducer';
import { squareMessageReplyReducer } from '@/features/square/state/squareMessageReplyReducer';
import { squareReducer } from '@/features/square/state/squareReducer';
import { squareRemindReducer } from '@/features/square/state/squareRemindReducer';
import { subjcetReducer } from '@/features/square/state/subjcetReducer';
import { uploadMusicReducer } from '@/features/square/state/uploadMusicReducer';
import { audioMainDataReducer } from '@/features/voiceRoom/state/audioMainDataReducer';
import { recreationReducer } from '@/features/voiceRoom/state/recreationReducer';
import { roomOwnedReducer } from '@/features/voiceRoom/state/roomOwnedReducer';
import { roomUsersReducer } from '@/features/voiceRoom/state/roomUsersReducer';
import { voiceMainReducer } from '@/features/voiceRoom/state/voiceMainReducer';
import { voiceRoomReducer } from '@/features/voiceRoom/state/voiceRoomReducer';
import { xiuxianReducer } from '@/features/xiuxian/state/xiuxianReducer';
import { recommendUserReducer } from '@/features/zuvovere/state/recommendUserReducer';
import { watchOthersReducer } from '@/features/zuvovere/state/watchOthersReducer';
import { zuvovereReducer } from '@/features/zuvovere/state/zuvovereReducer';
import { blockReducer } from '@/socialData/state/blockReducer';
import { chatReducer } from '@/socialData/state/chatReducer';
import { draftMessageReducer } from '@/socialData/state/draftMessageReducer';
import { familyChatReducer } from '@/socialData/state/familyChatReducer';
import { feedbackReducer } from '@/socialData/state/feedbackReducer';
import { friendOnlineReducer } from '@/socialData/state/friendOnlineReducer';
import { friendReducer } from '@/socialData/state/friendReducer';
import { friendRequestReducer } from '@/socialData/state/friendRequestReducer';
import { friendStatusDataReducer } from '@/socialData/state/friendStatusDataReducer';
import { groupReqReducer } from '@/socialData/state/groupReqReducer';
import { searchLocalFriendReducer } from '@/socialData/state/searchLocalFriendReducer';
import { userInfoReducer } from '@/socialData/state/userInfoReducer';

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
  followChanges: followChangesReducer,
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
 * Maps each key of `slices` to what its reducer returns: `net` gets the return type of netReducer,
 * `users` that of petGiftUsersReducer. No state is described a second time by hand, so a field
 * added to a reducer's state shows up here by itself, and a renamed key makes code that uses the
 * old name through this type fail to compile. This works because `slices` has no type annotation:
 * one such as a record of strings to reducers would wipe out the single names and states.
 * ReturnType also demands that every entry can be called.
 */
type States = { [Key in keyof typeof slices]: ReturnType<(typeof slices)[Key]> };

/**
 * Puts the type into the global scope, so that code can name the states of all slices without
 * importing this module. An import would point back from the code that reducers build on to the
 * module that imports all reducers. `declare global` is allowed here because the imports and the
 * export make this file a module; in a plain script it would be an error. It exists for the
 * compiler alone and leaves nothing behind at run time, so it neither creates a global variable
 * nor loads a reducer.
 */
declare global {
  // An interface and not a type alias, because interfaces of one name merge across files, whereas
  // a second alias of the same name is an error. The body is empty since all members come from
  // States. An interface can extend a mapped type only while its keys are known one by one, which
  // holds as long as `slices` is a literal object with fixed keys. A new slice therefore needs no
  // change here: its entry in `slices` is enough to give SliceStates a member with the same key.
  interface SliceStates extends States {}
}
