import { blockReducer } from '@/socialdata/state/blockReducer';
import { chatReducer } from '@/socialdata/state/chatReducer';
import { familyChatReducer } from '@/socialdata/state/familyChatReducer';
import { friendOnlineReducer } from '@/socialdata/state/friendOnlineReducer';
import { friendReducer } from '@/socialdata/state/friendReducer';
import { friendStatusDataReducer } from '@/socialdata/state/friendStatusDataReducer';
import { userInfoReducer } from '@/socialdata/state/userInfoReducer';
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
  square: pending,
  fansList: pending,
  concernList: pending,
  momentDetail: pending,
  moment: pending,
  momentReply: pending,
  loading: loadingReducer,
  squareMessage: pending,
  squareMessageLike: pending,
  squareMessageFollow: pending,
  squareMessageReply: pending,
  squareMessageAt: pending,
  squareHomeRecommend: pending,
  audioMainData: pending,
  squareMedia: pending,
  announcement: announcementReducer,
  subjcet: pending,
  pushMoment: pending,
  momentCommonList: pending,
  shareConfig: pending,
  uploadMusic: pending,
  anonymousSource: pending,
  locations: pending,
  squareRemind: pending,
  recommendUser: pending,
  moreFollow: pending,
  newUserRecommend: pending,
  block: blockReducer,
  testList: pending,
  feedback: pending,
  voiceRoomReducer: pending,
  friendRequest: pending,
  zuvovereReducer: pending,
  avatorHistoryReducer: pending,
  adjust: adjustReducer,
  groupReq: pending,
  homeUI: pending,
  customMessage: pending,
  systemMessage: systemMessageReducer,
  activity: pending,
  searchLocalFriend: pending,
  squareCommon: pending,
  login: pending,
  draftMessage: pending,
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
