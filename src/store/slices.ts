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
import { createReducer } from './createReducer';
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

/** Slices whose feature is not built yet. */
const pending = createReducer<any>({}, {});

/**
 * Every slice of the store, under the name that screens read it by.
 * This is the only file that imports reducers.
 */
export const slices = {
  sceneReducer,
  friendReducer,
  userInfoReducer,
  chatReducer,
  registerReducer: pending,
  countryListReducer: pending,
  checkRegisterReducer,
  configReducer,
  recreationReducer: pending,
  friendStatusDataReducer,
  familyGroupReducer: pending,
  taskInfoReducer,
  familyChatReducer,
  giftManifestReducer,
  rankingReducer,
  operaReducer,
  recommendUserReducer: pending,
  roomOwnedReducer: pending,
  roomUsersReducer: pending,
  htmlReducer,
  net: netReducer,
  myFight: pending,
  watchOthers: pending,
  props: propsReducer,
  friendOnlineReducer,
  customAction: customActionReducer,
  voiceMainReducer: pending,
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
  audioMainData: pending,
  squareMedia: squareMediaReducer,
  announcement: announcementReducer,
  subjcet: subjcetReducer,
  pushMoment: pushMomentReducer,
  momentCommonList: momentCommonListReducer,
  shareConfig: shareConfigReducer,
  uploadMusic: uploadMusicReducer,
  anonymousSource: pending,
  locations: locationsReducer,
  squareRemind: squareRemindReducer,
  recommendUser: pending,
  moreFollow: moreFollowReducer,
  newUserRecommend: newUserRecommendReducer,
  block: blockReducer,
  testList: pending,
  feedback: feedbackReducer,
  voiceRoomReducer: pending,
  friendRequest: friendRequestReducer,
  zuvovereReducer: pending,
  avatorHistoryReducer: pending,
  adjust: adjustReducer,
  groupReq: groupReqReducer,
  homeUI: pending,
  customMessage: pending,
  systemMessage: systemMessageReducer,
  activity: pending,
  searchLocalFriend: searchLocalFriendReducer,
  squareCommon: squareCommonReducer,
  login: pending,
  draftMessage: draftMessageReducer,
  pet: pending,
  users: pending,
  words: pending,
  security: pending,
  appTheme: pending,
  birthday: pending,
  higGame: pending,
  eUniverse: pending,
  rank: pending,
  aiAvator: pending,
  xiuxian: pending,
};
