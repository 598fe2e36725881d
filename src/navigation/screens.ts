/*
 * Maps route names to functions that load the screens. AppNavigator walks the map with
 * Object.entries and hands each function to the stack as getComponent, so the stack decides when a
 * module is loaded. The imports here are types only, which keeps this module from pulling in any
 * screen by itself. A new page needs both its name in RouteName and an entry here; the Record type
 * refuses one without the other.
 */
import type { ComponentType } from 'react';
import type { RouteName } from '@/actions/routes';

/** Requires a screen's module when its route is first opened, so that a screen costs nothing before. */
export type ScreenLoader = () => ComponentType<object>;

/**
 * BottomTabScreen is left out because AppNavigator registers it directly, with a component chosen
 * by the home style. Any other name added to RouteName makes the map below fail to compile until
 * it has a loader.
 */
type Page = Exclude<RouteName, 'BottomTabScreen'>;

/** Every full-screen page that is not a bottom tab, by the route name that callers and links open it with. */
export const screens: Record<Page, ScreenLoader> = {
  // App shell
  HtmlView: () => require('@/webview/HtmlView').default,

  // Start-up and login
  Splash: () => require('@/login/splash/Splash').default,
  // The path must be a literal string, because the bundler finds modules by reading the require
  // calls. A path put together from the route name would not be bundled.
  LoginOther: () => require('@/login/LoginOther').default,
  // A module is evaluated on the first require and cached afterwards, so later calls return the
  // same component and React keeps the mounted screen.
  Register: () => require('@/login/register/Register').default,
  // The file name has a capital W that the route name lacks. Keep the two spellings apart, since a
  // case-sensitive file system finds only the exact one.
  ChangePassword: () => require('@/login/recovery/ChangePassWord').default,
  RegisterUserInfo: () => require('@/login/register/RegisterUserInfo').default,
  UserAgreement: () => require('@/login/agreement/UserAgreement').default,
  // Callers know only the key, so a module can be moved or renamed by changing its path here, as
  // with Country behind SelectCountry.
  SelectCountry: () => require('@/login/country/Country').default,
  PerfectUserInfo: () => require('@/login/register/PerfectUserInfo').default,
  // This is a separate page from Splash, the stack's initial route. The order of entries sets only
  // the order of registration, not which page opens first.
  SplashLogin: () => require('@/login/SplashLogin').default,

  // Zuvovere lobby
  ZuvovereHome: () => require('@/zuvovere/lobby/ZuvovereHome').default,
  // The result of require is untyped, so the compiler does not check that the module has a default
  // export. A module without one fails only when its route is opened.
  ZuvovereGameBoard: () => require('@/zuvovere/board/ZuvovereGameBoard').default,
  JudgeSound: () => require('@/zuvovere/JudgeSound').default,
  ZuvovereHelp: () => require('@/zuvovere/help/ZuvovereHelp').default,

  // Voice rooms
  HousingEstates: () => require('@/voiceRoom/owned/HousingEstates').default,
  HousePropertyCard: () => require('@/voiceRoom/owned/HousePropertyCard').default,

  // Messages and contacts
  Message: () => require('@/message/conversations/MessageScreen').default,
  // This and Message are two routes with different modules, so a change to one page does not show
  // in the other.
  MessagePage: () => require('@/message/legacy/MessagePage').default,
  // The route for new friends is served by the friend request page in the requests folder.
  NewFriend: () => require('@/message/requests/FriendRequestPage').default,
  // The module adds its own entry to the global RouteParams, typed undefined, so this route is
  // opened without params.
  SearchLocalFriend: () => require('@/message/search/SearchLocalFriend').default,
  // MessageTabBar passes this name as a string to deleteSeveralEntry, so renaming the key means
  // changing the friends menu too.
  DeleteAllContact: () => require('@/message/deletion/DeleteAllContact').default,
  DeleteAllMessage: () => require('@/message/deletion/DeleteAllMessage').default,

  // Feed list and post cells
  Square: () => require('@/square/home/Square').default,

  // Post detail and publishing
  MomentDetail: () => require('@/square/detail/MomentDetail').default,
  PushMoment: () => require('@/square/compose/post/PushMoment').default,
  PushVideo: () => require('@/square/compose/video/PushVideo').default,

  // Feed pages and notifications
  Moment: () => require('@/square/pages/personal/MomentPage').default,
  UpdateCoverImage: () => require('@/square/pages/cover/UpdateCoverImage').default,
  MomentCommonList: () => require('@/square/pages/lists/MomentCommonList').default,
  // This is the reply thread of a post; SquareMessageReply below belongs to the notices.
  MomentReply: () => require('@/square/pages/thread/MomentReply').default,
  UploadMusic: () => require('@/square/pages/songs/UploadMusic').default,
  SquareHtml: () => require('@/square/pages/SquareHtml').default,
  SquareMessage: () => require('@/square/pages/notices/SquareMessage').default,
  // The three routes from here on share the notices folder with SquareMessage, but each has its
  // own module.
  SquareMessageLike: () => require('@/square/pages/notices/SquareMessageLike').default,
  SquareMessageReply: () => require('@/square/pages/notices/SquareMessageReply').default,
  SquareMessageAt: () => require('@/square/pages/notices/SquareMessageAt').default,
  SubjectList: () => require('@/square/pages/topics/SubjectList').default,
  SubjectSubscribeList: () => require('@/square/pages/topics/SubjectSubscribeList').default,
  SelectSubject: () => require('@/square/pages/topics/SelectSubject').default,
  SearchSubject: () => require('@/square/pages/topics/SearchSubject').default,
  CustomSubject: () => require('@/square/pages/topics/CustomSubject').default,
  Remind: () => require('@/square/pages/mentions/Remind').default,
  SearchRemind: () => require('@/square/pages/mentions/SearchRemind').default,
  MomentRemind: () => require('@/square/pages/mentions/MomentRemind').default,
  ConcernList: () => require('@/square/pages/people/ConcernList').default,
  FansList: () => require('@/square/pages/people/FansList').default,
  MoreFollow: () => require('@/square/pages/people/MoreFollow').default,
  NewUserRecommend: () => require('@/square/pages/people/NewUserRecommend').default,
  FMFollowList: () => require('@/square/pages/people/FMFollowList').default,

  // Profiles and the Me tab
  PersonalInfo: () => require('@/profile/page/PersonalInfo').default,
  Me: () => require('@/profile/me/Me').default,
  // The route says EditUserInfo while the module is EditProfile, so look for the page under the
  // second name.
  EditUserInfo: () => require('@/profile/edit/EditProfile').default,
  PhotoWall: () => require('@/profile/edit/PhotoWall').default,
  AvatarHistory: () => require('@/profile/edit/AvatarHistory').default,

  // Families
  GroupList: () => require('@/group/directory/NewGroupList').default,
  // As with GroupList above, the module's name starts with New and the route's does not. Callers
  // use the shorter one.
  CreateGroup: () => require('@/group/create/NewCreateGroup').default,
  // Despite its general name, this search page belongs to the group folder.
  SearchView: () => require('@/group/search/SearchView').default,

  // Settings, privacy and account security
  Setting: () => require('@/settings/system/Setting').default,
  About: () => require('@/settings/about/About').default,
  Developer: () => require('@/settings/developer/Developer').default,
  LauncherCacheTestPage: () => require('@/settings/developer/LauncherCacheTestPage').default,
  TestPage: () => require('@/settings/developer/TestPage').default,
  UpdateMessage: () => require('@/settings/developer/UpdateMessage').default,
  DeveloperTest: () => require('@/settings/developer/DeveloperTest').default,
  SettingPrivacy: () => require('@/settings/privacy/SettingPrivacy').default,
  SearchLocation: () => require('@/settings/location/SearchLocation').default,
  GiftPackage: () => require('@/settings/giftCode/GiftPackage').default,
  // ChangePassword, listed with the login pages, is a different module. Choose the route by the
  // page that is wanted, as neither name leads to the other.
  ResetPassword: () => require('@/settings/account/ResetPassword').default,
  SecurityCenter: () => require('@/settings/security/SecurityCenter').default,
  SetGesturePassword: () => require('@/settings/security/SetGesturePassword').default,
  CheckGesturePassword: () => require('@/settings/security/CheckGesturePassword').default,
  DeviceLoginList: () => require('@/settings/security/DeviceLoginList').default,
  AppTheme: () => require('@/settings/themes/AppTheme').default,
  AppHomeStyle: () => require('@/settings/themes/AppHomeStyle').default,
  AppStyleAndTheme: () => require('@/settings/themes/AppStyleAndTheme').default,
  // This page and ForgetPwdEmail live under the account settings, not with the login modules near
  // the top of the map.
  IDLogin: () => require('@/settings/account/IDLogin').default,
  ForgetPwdEmail: () => require('@/settings/account/ForgetPwdEmail').default,

  // Pets
  PetList: () => require('@/pet/list/PetList').default,
  PetDetail: () => require('@/pet/detail/PetDetail').default,
  PetEdit: () => require('@/pet/detail/PetEdit').default,
  PetGiftDetail: () => require('@/pet/detail/PetGiftDetail').default,
  PetDress: () => require('@/pet/dress/PetDress').default,
  PetStore: () => require('@/pet/store/PetStore').default,
  LevelReward: () => require('@/pet/store/LevelReward').default,

  // Casual games and championships
  HigHomePage: () => require('@/fun_games/lobby/HigHomePage').default,
  Championship: () => require('@/fun_games/championship/hub/Championship').default,
  ChampionshipRule: () => require('@/fun_games/championship/rules/ChampionshipRule').default,
  ChampionshipWatchOthers: () => require('@/fun_games/championship/ChampionshipWatchOthers').default,
  TicketsList: () => require('@/fun_games/championship/TicketsList').default,
  // The version is part of the path only. Pointing the route at another version of the page leaves
  // its callers untouched.
  ChampionshipRecord: () => require('@/fun_games/championship/records/ChampionshipRecordV2').default,
  FlyingChess: () => require('@/fun_games/flyingChess/lobby/FlyingChess').default,
  FlyingChessList: () => require('@/fun_games/flyingChess/rooms/FlyingChessList').default,
  WordTypes: () => require('@/fun_games/words/WordTypes').default,
  WordUpload: () => require('@/fun_games/words/WordUpload').default,
  RocketHistory: () => require('@/fun_games/rocket/RocketHistory').default,
  VexorBattlePage: () => require('@/fun_games/vexor/VexorBattlePage').default,

  // Cultivation game
  XiuXianHome: () => require('@/xiuxian/lobby/XiuXianHome').default,
  WorldBattleRooms: () => require('@/xiuxian/battle/WorldBattleRooms').default,

  // Activities and discovery
  MyActivity: () => require('@/activity/mine/MyActivity').default,
  PushActivity: () => require('@/activity/publish/PushActivity').default,
  // Here and in the next entry the module has a shorter name than the route, because its folder
  // already says recommend.
  RecommendFriends: () => require('@/activity/recommend/Recommend').default,
  RecommendLikeList: () => require('@/activity/recommend/LikeList').default,
  EditRecommendInfo: () => require('@/activity/recommend/EditRecommendInfo').default,
  AnonymousPage: () => require('@/activity/anonymous/AnonymousPage').default,

  // Avatars
  AiAvatorHome: () => require('@/avatar/ai/gallery/AIAvatorHome').default,
  CreateAIAvatorHome: () => require('@/avatar/ai/create/CreateAIAvatorHome').default,
  DeleteAIAvator: () => require('@/avatar/ai/delete/DeleteAIAvator').default,
  AIAvatorGenerateHistory: () => require('@/avatar/ai/history/GenerateHistory').default,
  // Route names are matched by exact case: the key has Ai where the file has AI, and navigating
  // with the file's spelling would not find this route.
  AiCpAvatorHome: () => require('@/avatar/ai/gallery/AICpAvatorHome').default,
  CreateAiCpAvator: () => require('@/avatar/ai/create/CreateAiCpAvator').default,
  DeleteAiCpAvator: () => require('@/avatar/ai/delete/DeleteAiCpAvator').default,
  // The two history pages share a folder; the Cp prefix on the file tells this one from
  // GenerateHistory.
  AiCpAvatorGenerateHistory: () => require('@/avatar/ai/history/CpGenerateHistory').default,
  CpInviteMessage: () => require('@/avatar/ai/invitations/CpInviteMessage').default,
  AvatarPalette: () => require('@/avatar/palette/AvatarPalette').default,
  Avatar3D: () => require('@/avatar/noru/Avatar3D').default,

  // Birthdays, universe and gift rank
  BirthdayShop: () => require('@/events/birthday/shop/BirthdayShop').default,
  BirthdayWishes: () => require('@/events/birthday/wishes/BirthdayWishes').default,
  BirthdayWishesHistory: () => require('@/events/birthday/history/BirthdayWishesHistory').default,
  BirthdayRoomApply: () => require('@/events/birthday/room/BirthdayRoomApply').default,
  // Keys have to be unique across all the groups, since the comments between them are only
  // headings within one object.
  UniversePage: () => require('@/events/universe/UniversePage').default,
  PlanetHistory: () => require('@/events/universe/history/PlanetHistory').default,
  PlanetApplyHistory: () => require('@/events/universe/requests/PlanetApplyHistory').default,
  GiftsRank: () => require('@/events/gifts_rank/GiftsRank').default,
};
