/*
 * Maps the "action" named in a link to the function that carries it out. Each function gets one
 * `LinkContext` and ends in one of a few ways: a screen or tab of this app, a command to the host,
 * a change in the store or an address for the system. The values of `query` are raw texts, so the
 * functions turn them into numbers or decode them where the target needs it. Functions that lack a
 * value they can't do without mostly return quietly.
 */
import { Linking } from 'react-native';
import { newActionTypes } from '@/constants/actionTypes';
import { Constant } from '@/constants/constant';
import { mayGetToken } from '@/core/api/ownHost';
import { linkText } from '@/core/api/queryText';
import * as bridge from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import type { ServerRecord } from '@/core/platform/hostTypes';
import { isIOS } from '@/core/platform/system';
import type { AppDispatch } from '@/core/store/types';
import { addFriendByShareCode } from './addFriendByShareCode';
import { sendLinkCommand } from './linkEnvelope';
import { jumpToTab, push } from './navigation';
import { navigateByLink } from './navigationService';

declare global {
  interface Actions {
    [newActionTypes.SET_BIRTHDAY_SURPRISE_VISIBLE_STATUS]: {
      payload: { visible?: boolean; discount_id?: string };
    };
  }
}

/** The signed-in user as far as links look at it. */
export interface LinkUser {
  id?: string;
  isTourist?: boolean;
}

export type ScreenOpener = (name: string, params: ServerRecord) => void;

export interface LinkContext {
  /** The link's keys and values as written, never decoded. */
  query: { [key: string]: string | undefined };
  /**
   * May be missing; the actions that need it then do nothing.
   */
  dispatch?: AppDispatch | null;
  user?: LinkUser | null;
  /** The caller's own way to open a screen. */
  openScreen?: ScreenOpener | null;
  /**
   * Laid over the link's own values by `birthdaySurprise`.
   */
  popData: ServerRecord;
  /** Everything that a notification brought along. */
  allParams: ServerRecord;
  /** A foreign page asks: no address that it names gets the token, not even one of the service. */
  isForeign: boolean;
}

type LinkAction = (context: LinkContext) => void;

/** Places of the bottom tabs in the classic home. */
const tabs = { home: 0, square: 1, audioHome: 2, message: 3, me: 4 } as const;
/**
 * A map and not a plain object, as the key comes from the link: `constructor` finds nothing here,
 * where an object would answer with an inherited member.
 */
const audioTabIndexes = new Map([
  ['audio', 1],
  ['ktv', 2],
  ['fm', 3],
  ['scene', 4],
]);

/** Screens that lie in front of a native page only after the host has switched to this app's view. */
const screensToSwitchTo = new Set(['UniversePage', 'MomentDetail', 'AvatarPalette', 'PushMoment']);

/**
 * Reads the leading digits: "12a" gives 12. A missing, empty or wordy text gives NaN, which
 * becomes 0.
 */
const toInteger = (text: string | undefined): number => Number.parseInt(text ?? '', 10) || 0;

/**
 * A user without the `isTourist` mark counts as one with an account.
 */
const hasAccount = (user: LinkUser | null | undefined): boolean => !!user && !user.isTourist;

const openHigRocket: LinkAction = ({ query, user }) => {
  if (!hasAccount(user)) return;
  bridge.sendMessage({ action: 'hig_rocket_home', params: { where: query.where ?? '' }, type: 'RN_Native' });
};

const openPetHome: LinkAction = ({ user }) => {
  // `hasAccount` answers a plain boolean, which tells the compiler nothing about `user`; the first
  // test is what rules out null for the code below.
  if (user && hasAccount(user)) {
    bridge.sendMessage({ action: 'ACTION_OPEN_PET_HOME', params: { userInfo: user } });
  }
};

const enterChatRoom: LinkAction = ({ query }) => {
  const { image, id, name, conversation_id } = query;
  // The texts go on as the link has them, still percent-encoded; only `sex` becomes a number.
  bridge.openChatMessage({ image, id, name, conversation_id, sex: toInteger(query.sex) });
};

const openRNPage: LinkAction = ({ query, openScreen, allParams, isForeign }) => {
  const { pageName, title } = query;
  if (!pageName) return;
  // Has to be sent before the screen opens, or the screen would open behind the native page.
  if (!isIOS() && screensToSwitchTo.has(pageName)) {
    bridge.sendMessage({ action: 'ACTION_SWITCH_CONTROLLER', params: { operate: 'openRN' } });
  }
  const open = openScreen ?? navigateByLink;
  // The order decides who wins. What follows `...query` replaces keys of the same name in the
  // link, so `allParams=x` can't displace the notification's data, and a foreign page's
  // `needToken=true` turns into false. The title is the one value decoded here.
  open(pageName, {
    ...query,
    ...(title && { title: linkText(title) }),
    ...(isForeign && { needToken: false }),
    allParams,
  });
};

/**
 * The host gets all five keys whatever the link holds, with an empty text for a missing one. The
 * password changes its name on the way, from `password` to `room_password`.
 */
const enterRoom: LinkAction = ({ query }) =>
  sendLinkCommand(
    {
      room_id: query.room_id ?? '',
      room_password: query.password ?? '',
      room_type: query.room_type ?? '',
      child_type: query.child_type ?? '',
      entry_from: query.entry_from ?? '',
    },
    Constant.ACTION_ENTER_ROOM,
  );

const gotoTabBas: LinkAction = ({ query }) => {
  const { tabName, childTabName, forcedSwitch } = query;
  // No name at all does nothing, whereas an unknown name goes to the home tab below.
  if (!tabName) return;
  // The test is on the text, so "0" counts as given and becomes page 0. Without a value the whole
  // object is left out.
  const initialPage = query.initialPage ? { initialPage: toInteger(query.initialPage) } : undefined;
  switch (tabName) {
    case 'square':
      return jumpToTab(tabs.square, {
        ...initialPage,
        ...(forcedSwitch === 'true' && { forcedSwitch: true }),
      });
    case 'audioHome': {
      // `fm` gives 3. An unknown or missing child opens the tab without params, which leaves its
      // inner page alone.
      const tabIndex = audioTabIndexes.get(childTabName ?? '');
      return jumpToTab(tabs.audioHome, tabIndex === undefined ? undefined : { tabIndex });
    }
    case 'message':
      return jumpToTab(tabs.message, initialPage);
    case 'me':
      return jumpToTab(tabs.me);
    default:
      return jumpToTab(tabs.home);
  }
};

const linkingAppStore: LinkAction = ({ query }) => {
  // Each system has a key of its own: a link with only `ios_appid` does nothing on Android.
  const id = isIOS() ? query.ios_appid : query.android_appid;
  if (!id) return;
  const store = isIOS() ? 'itms-apps://' : 'market://details?id=';
  // A device without an app store refuses.
  Linking.openURL(store + id).catch(() => {});
};

const enterSquare: LinkAction = ({ query, user, dispatch }) => {
  if (!dispatch) return;
  const { user_id, square_type, postId } = query;
  // Nobody signed in counts as a stranger.
  const identity = user && user.id === user_id ? Constant.IDENTITY_IS_MYSELF : Constant.IDENTITY_STRANGER;
  if (square_type === 'all') push('Square');
  else if (square_type === 'musicAlbum') push('Moment', { user_id, identity, isAudio: true });
  else if (square_type === 'momentDetail') {
    // A missing `postId` ends here and does not fall through to the user's moments, even if the
    // link has a `user_id`. The poster is added only if the link names one.
    if (postId) push('MomentDetail', { postId, ...(user_id && { poster: { user_id } }) });
  } else if (user_id) push('Moment', { user_id, identity });
};

const enterSquareMessage: LinkAction = ({ query }) => {
  // The types are compared as texts, and any other value opens nothing.
  if (query.messageType === '1') push('SquareMessageLike');
  else if (query.messageType === '2') push('SquareMessageReply');
  else if (query.messageType === '3') push('FansList', { title: tranlationText('新的粉丝') });
};

const birthdaySurprise: LinkAction = ({ query, dispatch, popData }) => {
  // `popData` comes last, so the notification's values win over the link's `discount_id`.
  dispatch?.({
    type: newActionTypes.SET_BIRTHDAY_SURPRISE_VISIBLE_STATUS,
    payload: { visible: true, discount_id: query.discount_id, ...popData },
  });
};

const openSquareVideo: LinkAction = ({ query: { post_id } }) => {
  if (post_id) sendLinkCommand({ post_id }, Constant.ACTION_OPEN_SQUARE_VIDEO);
  else bridge.showToast(tranlationText('无效的数据'));
};

/** Runs any command of the host, so it is not for foreign pages. The link has no say in who gets the token. */
const openNativePage: LinkAction = ({ query, isForeign }) => {
  const { pageAction } = query;
  if (!pageAction || isForeign) return;
  const opensWebPage = pageAction === Constant.ACTION_OPEN_WEBVIEW;
  // `needToken` stands after the link's own keys and so overrides what the link says about it; the
  // page's address alone decides. For other commands the query goes on whole, with `action` and
  // `pageAction` still in it.
  sendLinkCommand(opensWebPage ? { ...query, needToken: mayGetToken(query.url ?? '') } : query, pageAction);
};

const squarePushVideo: LinkAction = ({ query }) => {
  if (query.video_from === 'youtube') return push('PushVideo', { video_type: 2 });
  // Answers later, with an error first or else with the video as JSON text. The error is either a
  // text or an object with a message.
  bridge.openVideoPicker({}, (error, result) => {
    if (error) {
      const message = typeof error === 'string' ? error : error.message;
      return bridge.showToast(tranlationText(message));
    }
    const video = parseVideo(result);
    if (video) push('PushVideo', { video_type: 1, ...video });
  });
};

/**
 * Picks out the four fields that the composer takes. A missing answer is parsed as an empty text,
 * which throws like broken JSON does, and so does taking fields from a JSON `null`; all of them
 * end as undefined, and no screen opens.
 */
function parseVideo(json: string | undefined) {
  try {
    const { cover_path, video_ratio, video_path, video_file_size } = JSON.parse(json ?? '');
    return { cover_path, video_ratio, video_path, video_file_size };
  } catch {
    return undefined;
  }
}

/** What a link's "action" does. Every value in a link is a text from outside. */
export const linkActions: ReadonlyMap<string, LinkAction> = new Map<string, LinkAction>([
  ['openHigRocket', openHigRocket],
  ['openPetHome', openPetHome],
  ['enterChatRoom', enterChatRoom],
  ['feedback', ({ query }) => bridge.onFeedback({ type: query.ftype || 'default' })],
  ['openRNPage', openRNPage],
  ['showGroupInfo', ({ query }) => bridge.openFamilyInfo(query.group_id ?? '')],
  ['showUserInfo', ({ query }) => query.user_id && push('PersonalInfo', { userId: query.user_id })],
  ['enterRoom', enterRoom],
  ['jumpAudioPage', ({ query }) => jumpToTab(tabs.audioHome, { tabIndex: toInteger(query.tabIndex) })],
  ['gotoTabBas', gotoTabBas],
  ['linkingAppStore', linkingAppStore],
  ['enterSquare', enterSquare],
  ['enterSquareMessage', enterSquareMessage],
  [
    'gotoMiniGameList',
    ({ query }) => navigateByLink('MiniGameManager', { from: query.from ?? '', child: query.child ?? '' }),
  ],
  [
    'shareAddFriends',
    ({ query, user, dispatch }) => {
      // Tourists pass this test on purpose of the lookup itself, which sends them to the login.
      if (user && dispatch) addFriendByShareCode(query.code ?? '', user, dispatch);
    },
  ],
  ['birthdaySurprise', birthdaySurprise],
  ['openSquareVideo', openSquareVideo],
  ['openNativePage', openNativePage],
  ['squarePushVideo', squarePushVideo],
]);
