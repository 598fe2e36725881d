import { analyticsEvents as events } from '@/constants/analyticsEvents';
import { Constant } from '@/constants/constant';
import { storageKeys } from '@/constants/storageKeys';
import { mayGetToken } from '@/core/api/ownHost';
import { simpleApi } from '@/core/api/simpleApi';
import { openServicePage } from '@/core/host/openServicePage';
import { enterRoom, onFeedback, onStatistics, sendMessage, shushuReport } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import { isIOS } from '@/core/platform/system';
import { jumpToTab, push } from '@/core/routing/navigation';
import { setAppSearchModal, updateBattleLabelReadTime } from '@/core/store/state/appActions';
import { isSwitchedOn } from '@/core/store/state/appConfig';
import { checkOpenRegister } from '@/core/store/state/appConfigActions';
import type { AppDispatch, RootState } from '@/core/store/types';
import { openDiscovery } from '@/features/activity/shared/openDiscovery';
import {
  isPoolMatchOpen,
  openChampionShipRank,
  openChampionshipHall,
  openPoolChampionship,
  poolGame,
} from '@/features/funGames/shared/funGameEntries';
import { quickStartHig, quickStartKtv, startSudTrain } from '@/features/funGames/state/gameStartActions';
import { userIdOf } from '@/socialData/state/selectors';
import { getUserInfo } from '@/socialData/state/userActions';
import { followLink } from '../shared/followLink';
import { getWorldBattleRedDotType } from '../state/homeSelectors';
import { storeValue } from '../state/readStored';

/** What comes with a tap: a room, a row of the layout, a fun game or a tile's slot entry. */
export interface ModuleItem {
  room_id?: string;
  level?: string;
  type?: string;
  app_goto?: string;
  needLogin?: boolean;
  disable_tourists?: boolean;
}

/** The dialogs that the tapped screen owns. */
export interface ScreenDialogs {
  openElfGames: () => void;
  openCreateRoom?: () => void;
  toggleAnnouncements?: () => void;
}

export interface ModuleTap extends ScreenDialogs {
  state: RootState;
  dispatch: AppDispatch;
  item?: ModuleItem;
}

export interface Module {
  /** Otherwise a tourist gets the login screen. */
  admitsTourists: (tap: ModuleTap) => boolean;
  run: (tap: ModuleTap) => void;
}

const forAll = (run: Module['run']): Module => ({ admitsTourists: () => true, run });
const forUsers = (run: Module['run']): Module => ({ admitsTourists: () => false, run });

const matchInto = (room_type: string) => enterRoom({ room_id: '', room_password: '', room_type });

function openCreateRoom({ state, dispatch, openCreateRoom }: ModuleTap): void {
  dispatch(getUserInfo(userIdOf(state)));
  openCreateRoom?.();
}

function openCultivation({ state, dispatch }: ModuleTap): void {
  if (getWorldBattleRedDotType(state) === 'battle') {
    const time = Date.now();
    storeValue(storageKeys.BATTLE_LABEL_READ_TIME, { time });
    dispatch(updateBattleLabelReadTime(time));
  }
  push('XiuXianHome');
}

function openRank({ state }: ModuleTap): void {
  if (isSwitchedOn(state, 'open_rank_new'))
    openServicePage('/hl/app/rank?share_version=3&show_close=1&push=1&hideBack=true');
  else openServicePage('/rank?share_version=3', { noTitleBar: false });
}

function openTreasures({ state, dispatch }: ModuleTap): void {
  const route = state.checkRegisterReducer.data?.treasures_route;
  if (route) {
    // After the host's name, a route such as "@x.example" would lead to another server.
    openServicePage(route, { needToken: mayGetToken(simpleApi.getHost() + route) });
  } else {
    dispatch(checkOpenRegister());
    toast('网络异常，请稍后重试');
  }
}

function openCouple({ state }: ModuleTap): void {
  const { couple_user_id, couple_info_id } = state.userInfoReducer.data?.couple ?? {};
  sendMessage({
    action: 'ACTION_LAUNCH_COUPLE',
    params: {
      user_id: userIdOf(state),
      couple_user_id: couple_user_id ?? '',
      couple_info_id: couple_info_id ?? '',
    },
  });
}

function openGuidePage(): void {
  const path = '/hl/app/guide?hideBack=true';
  const options = { needToken: false, noTitleBar: true, hideBack: true };
  if (isIOS()) openServicePage(path, options);
  else push('HtmlView', { url: simpleApi.getHost() + path, ...options, statusBarColor: '#FFFFFF' });
}

export function enterSquare(): void {
  jumpToTab('Square');
  shushuReport(events.EVENT_SQUARE_ENTER);
}

/** What a tap on a module does, by the module's id. Each screen takes those that it knows. */
export const modules = {
  zuvovere: forAll(() => push('ZuvovereHome')),
  hig_game: forAll(() => push('HigHomePage')),
  help: forAll(() => push('ZuvovereHelp')),
  sud_hig: forAll(() => openChampionshipHall('首页')),
  undercover: forAll(() => matchInto(Constant.VOICE_TYPE_UNDERCOVER)),
  announcement: forAll(({ toggleAnnouncements }) => toggleAnnouncements?.()),
  square: forAll(enterSquare),
  audioTab: forAll(() => jumpToTab('VoiceRoomManager', { tabIndex: 1 })),
  FEEDBACK: forAll(() => onFeedback()),
  NETWORK_DIAGNOSTICS: forAll(() =>
    sendMessage({
      action: 'OPEN_REPAIR_TOOL',
      params: { type: 'network_diagnostics' },
      options: { needcallback: false, sync: true },
      type: 'RN_Native',
    }),
  ),

  VEXOR: forUsers(() => push('VexorBattlePage')),
  ai_avator: forUsers(() => push('AiAvatorHome')),
  ludo: forUsers(() => push('FlyingChess')),
  gifts_rank: forUsers(() => push('GiftsRank')),
  e_universe: forUsers(() => push('UniversePage')),
  pet: forUsers(() => push('PetList')),
  xiu_xian: forUsers(openCultivation),
  recommend_user: forUsers(({ state }) => openDiscovery(state)),
  // The activities are the page after the server's tabs.
  square_activity: forUsers(({ state }) =>
    jumpToTab('Square', { initialPage: state.square.get('squareTabs').size }),
  ),
  block_elf: forUsers(({ openElfGames }) => openElfGames()),
  search: forUsers(({ dispatch }) => dispatch(setAppSearchModal(true))),
  create: forUsers((tap) => {
    openCreateRoom(tap);
    onStatistics(Constant.CREATE_ROOM);
  }),
  rank: forUsers(openRank),
  treasures: forUsers(openTreasures),
  constellation: forUsers(() => openServicePage('/constellation/list', { noTitleBar: false })),
  cp: forUsers(openCouple),
  pet_home: forUsers(({ state }) =>
    sendMessage({ action: 'ACTION_OPEN_PET_HOME', params: { userInfo: state.userInfoReducer.data ?? {} } }),
  ),
  solo_sing: forUsers(() => sendMessage({ action: 'solo_sing_home', params: {}, type: 'RN_Native' })),
  hig_rocket: forUsers(() =>
    sendMessage({ action: 'hig_rocket_home', params: { where: 'home' }, type: 'RN_Native' }),
  ),
  mini_game: forUsers(() => matchInto(Constant.GAME_TYPE_GAME_HALL)),
  enterRoom: forUsers(({ item }) => {
    if (item?.room_id) enterRoom({ room_id: item.room_id, room_password: '', room_type: item.level });
  }),
  NEW_KTV: forUsers(({ dispatch }) => dispatch(quickStartKtv())),
  training: forUsers(({ dispatch, item }) => item?.type && dispatch(startSudTrain(item.type))),
  // The report's "游戏中" is what the statistics know this entry by.
  ZHUOQIU_RANK: forUsers(() => openChampionShipRank('游戏中')),

  ZHUOQIU2: {
    admitsTourists: ({ state }) => isPoolMatchOpen(state),
    run: ({ state, dispatch }) =>
      isPoolMatchOpen(state) ? openPoolChampionship('首页') : dispatch(quickStartHig(poolGame.type)),
  },
  customClick: {
    admitsTourists: ({ item }) => !item?.needLogin,
    run: ({ dispatch, item }) => dispatch(followLink('', item?.app_goto)),
  },
} satisfies Record<string, Module>;

/** Where the tabbed home does something else. */
export const tabbedVariants = { create: forUsers(openCreateRoom), help: forAll(openGuidePage) };

export const quickStart = (type: string): Module => forUsers(({ dispatch }) => dispatch(quickStartHig(type)));

export const slotLink: Module = {
  ...modules.customClick,
  admitsTourists: ({ item }) => !item?.disable_tourists,
};
