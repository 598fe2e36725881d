import type { ComponentType } from 'react';

/** Requires a screen's module when its route is first opened, so that a screen costs nothing before. */
export type ScreenLoader = () => ComponentType<any>;

const pending: ScreenLoader = () => require('./PendingScreen').default;

/**
 * Every full-screen page that is not a bottom tab, by the route name that callers and links open it with.
 * A page that is not built yet points to `pending`.
 */
export const screens = {
  // App shell
  HtmlView: () => require('@/webview/HtmlView').default,

  // Start-up and login
  Splash: () => require('@/login/splash/Splash').default,
  LoginOther: () => require('@/login/LoginOther').default,
  Register: () => require('@/login/register/Register').default,
  ChangePassword: () => require('@/login/recovery/ChangePassWord').default,
  RegisterUserInfo: () => require('@/login/register/RegisterUserInfo').default,
  UserAgreement: () => require('@/login/agreement/UserAgreement').default,
  SelectCountry: () => require('@/login/country/Country').default,
  PerfectUserInfo: () => require('@/login/register/PerfectUserInfo').default,
  SplashLogin: () => require('@/login/SplashLogin').default,

  // Zuvovere lobby
  ZuvovereHome: pending,
  ZuvovereGameBoard: pending,
  JudgeSound: pending,
  ZuvovereHelp: pending,

  // Voice rooms
  HousePropertyCard: pending,
  HousingEstates: pending,

  // Messages and contacts
  DeleteAllContact: pending,
  DeleteAllMessage: pending,
  NewFriend: pending,
  Message: pending,
  SearchLocalFriend: pending,
  MessagePage: pending,

  // Feed list and post cells
  Square: pending,

  // Post detail and publishing
  PushVideo: pending,
  PushMoment: pending,
  MomentDetail: pending,

  // Feed pages and notifications
  Moment: pending,
  ConcernList: pending,
  FansList: pending,
  MomentReply: pending,
  SquareMessage: pending,
  SquareMessageLike: pending,
  SquareMessageReply: pending,
  SquareHtml: pending,
  SubjectList: pending,
  MomentCommonList: pending,
  UploadMusic: pending,
  UpdateCoverImage: pending,
  SearchSubject: pending,
  SelectSubject: pending,
  Remind: pending,
  SearchRemind: pending,
  CustomSubject: pending,
  MomentRemind: pending,
  SquareMessageAt: pending,
  MoreFollow: pending,
  NewUserRecommend: pending,
  FMFollowList: pending,
  SubjectSubscribeList: pending,

  // Profiles and the Me tab
  EditUserInfo: pending,
  PhotoWall: pending,
  PersonalInfo: pending,
  AvatarHistory: pending,
  Me: pending,

  // Families
  GroupList: pending,
  CreateGroup: pending,
  SearchView: pending,

  // Settings, privacy and account security
  Setting: pending,
  About: pending,
  Developer: pending,
  LauncherCacheTestPage: pending,
  TestPage: pending,
  SettingPrivacy: pending,
  SearchLocation: pending,
  GiftPackage: pending,
  IDLogin: () => require('@/settings/account/IDLogin').default,
  ResetPassword: pending,
  UpdateMessage: pending,
  DeveloperTest: pending,
  SetGesturePassword: pending,
  CheckGesturePassword: pending,
  SecurityCenter: pending,
  AppTheme: pending,
  AppStyleAndTheme: pending,
  DeviceLoginList: pending,
  ForgetPwdEmail: () => require('@/settings/account/ForgetPwdEmail').default,
  AppHomeStyle: pending,

  // Pets
  PetList: pending,
  PetDetail: pending,
  PetEdit: pending,
  PetGiftDetail: pending,
  PetDress: pending,
  PetStore: pending,
  LevelReward: pending,

  // Casual games and championships
  VexorBattlePage: pending,
  FlyingChess: pending,
  FlyingChessList: pending,
  WordTypes: pending,
  WordUpload: pending,
  RocketHistory: pending,
  HigHomePage: pending,
  ChampionshipWatchOthers: pending,
  Championship: pending,
  ChampionshipRule: pending,
  TicketsList: pending,
  ChampionshipRecord: pending,

  // Cultivation game
  WorldBattleRooms: pending,
  XiuXianHome: pending,

  // Activities and discovery
  AnonymousPage: pending,
  PushActivity: pending,
  MyActivity: pending,
  RecommendFriends: pending,
  RecommendLikeList: pending,
  EditRecommendInfo: pending,

  // Avatars
  CpInviteMessage: pending,
  AiCpAvatorGenerateHistory: pending,
  DeleteAiCpAvator: pending,
  CreateAiCpAvator: pending,
  AiCpAvatorHome: pending,
  AIAvatorGenerateHistory: pending,
  DeleteAIAvator: pending,
  CreateAIAvatorHome: pending,
  AiAvatorHome: pending,
  Avatar3D: pending,
  AvatarPalette: pending,

  // Birthdays, universe and gift rank
  BirthdayRoomApply: pending,
  BirthdayShop: pending,
  BirthdayWishes: pending,
  BirthdayWishesHistory: pending,
  UniversePage: pending,
  PlanetHistory: pending,
  PlanetApplyHistory: pending,
  GiftsRank: pending,
} satisfies Record<string, ScreenLoader>;
