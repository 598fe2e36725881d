/*
 * Holds the entries for a new room and decides what confirming does: show a toast, show the
 * captcha page or send the request. On mounting it asks whether creating a room would need a
 * captcha, and a refused creation can raise the same demand later. The page's success message then
 * sends the request, and a created room closes the dialog with what is needed to enter it.
 */
import { useRef, useState } from 'react';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { apiPaths } from '@/constants/apiPaths';
import { type ApiFailure, callApi } from '@/core/api/callApi';
import { shushuReport } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import { tranlationText } from '@/core/language/tranlation';
import type { WebMessageEvent } from '@/core/platform/webViewTypes';
import { useAppSelector, useAppStore } from '@/core/store/connect';
import type { RootState } from '@/core/store/types';
import { isRecord, textOf } from '@/core/utils/values';
import { chosenPassword, noPassword } from '@/ui/dialog/PasswordRow';
import { useKeptState } from '@/ui/dialog/useKeptState';
import { useMount } from '@/ui/hooks/useMount';
import type { EmbeddedHtmlViewHandle } from '@/ui/webPage/EmbeddedHtmlView';
import { readPageRequest } from '@/ui/webPage/pageMessages';
import { checkedRoomName } from '../../state/roomName';
import { type Opening, useOpeningRequest } from './useOpeningRequest';

declare global {
  interface Endpoints {
    /** Refuses when a request to this path would need a captcha. */
    [apiPaths.API_VERIFY_CONFIG]: { body: { path: string } };
  }
}

const CAPTCHA_NEEDED = 5302;

/**
 * The key is sent as the type and also used for entering, the label is shown and reported, and
 * child_type goes to the server. RoomKindKey follows from these keys.
 */
export const roomKinds = {
  audio: { label: '语音房', child_type: 'chat' },
  fm: { label: 'FM房', child_type: '' },
};
export type RoomKindKey = keyof typeof roomKinds;

/**
 * Without user data the name is empty, and a user without a name gets a prompt text. A user called
 * 小明 gets 小明的房间.
 */
function defaultNameOf({ userInfoReducer: { data: user } }: RootState): string {
  if (!user) return '';
  return user.name ? user.name + tranlationText('的房间') : tranlationText('输入房间主题(4~15个字符)');
}

/** The form for a new room, and the captcha that the server may put before it. */
export function useRoomCreation(opening: Opening) {
  const { dispatch, getState } = useAppStore();
  const { send, guard } = useOpeningRequest(opening, apiPaths.CREATE_AUDIO_ROOM);
  const defaultName = useAppSelector(defaultNameOf);
  // Keeps the text together with the default it was typed over. If the default changes, say from
  // '' to 小明的房间 once the user data arrives, the two no longer match and the new default is shown
  // instead of the old text.
  const [typed, setTyped] = useKeptState('name', { name: defaultName, over: defaultName });
  const name = typed.over === defaultName ? typed.name : defaultName;
  const [type, setType] = useKeptState<RoomKindKey>('kind', 'audio');
  const [lock, setLock] = useKeptState('lock', noPassword);
  /** The type of the captcha that the server demands; null while it demands none. */
  const [verifyType, setVerifyType] = useState<string | null>(null);
  // Kept apart from the demand: a timeout hides the page while verifyType stays set, so the next
  // confirmation shows the page again.
  const [showVerifyCode, setShowVerifyCode] = useState(false);
  const captchaPage = useRef<EmbeddedHtmlViewHandle>(null);

  // An empty type still counts as a demand, because only null means none. Other failure codes
  // leave an earlier demand as it is.
  const noteDemand = ({ code, data }: ApiFailure) => {
    if (code === CAPTCHA_NEEDED) setVerifyType(isRecord(data) ? textOf(data.type) : '');
  };
  // Success needs no handling, since verifyType starts as null. A failure is only noted here, not
  // told to the user.
  useMount(() => {
    const body = { path: apiPaths.CREATE_AUDIO_ROOM };
    dispatch(
      callApi({ api: apiPaths.API_VERIFY_CONFIG, method: 'GET', body, success: () => {}, fail: noteDemand }),
    );
  });

  function requestCreateApi() {
    const { label, child_type } = roomKinds[type];
    // confirmCreate has already stopped on a null password, so the fallback mainly gives the
    // request a plain string.
    const password = chosenPassword(lock) ?? '';
    const body = { type, title: name.trim(), password, lc: getState().configReducer.location, child_type };
    send(
      { api: apiPaths.CREATE_AUDIO_ROOM, body },
      {
        // An answer without a room id closes the dialog, enters nothing and reports nothing.
        // Otherwise the entry uses the password and type that were sent.
        onAnswer: (room) => {
          const room_id = room?.room_id;
          if (!room_id) return opening.close();
          opening.close({ room_id, room_password: password, room_type: type });
          shushuReport(analyticsEvents.EVENT_CREATE_CHAT_ROOM, {
            room_id,
            room_type: label,
            is_password: lock.switchIsOn,
          });
        },
        // If the page is on the screen, its captcha was not accepted and it is reloaded. If the
        // demand is new, the ref is still empty and the last line brings up a fresh page. Any
        // other failure hides the page, so the form returns.
        onFailure: (failure) => {
          const needsCaptcha = failure.code === CAPTCHA_NEEDED;
          noteDemand(failure);
          if (needsCaptcha) captchaPage.current?._onReloadButton();
          setShowVerifyCode(needsCaptcha);
        },
      },
    );
  }

  // Only the first obstacle is told: a bad name hides a bad password, and the captcha comes up
  // only once both are in order.
  const confirmCreate = guard(() => {
    if (!checkedRoomName(name)) toast('房间名称须在4～10个字之间');
    else if (chosenPassword(lock) === null) toast('密码为4位数字');
    else if (verifyType !== null) setShowVerifyCode(true);
    else requestCreateApi();
  });

  // Other actions and statuses are ignored. Success does not pass the guard, but send itself
  // checks that the opening is still open and runs one creation at a time, so a repeated message
  // makes no second room.
  const onMessage = ({ nativeEvent }: WebMessageEvent) => {
    const request = readPageRequest(nativeEvent.data);
    const status = request?.action === 'VERIFY_CAPTCHA' && request.params?.status;
    if (status === 'success') requestCreateApi();
    else if (status === 'close') opening.close();
    else if (status === 'timeout') setShowVerifyCode(false);
  };

  // Pasted line breaks are removed at once, while outer spaces stay until the request trims them.
  // The current default is stored too, or the text would not count as typed over it.
  const setName = (text: string) => setTyped({ name: text.replace(/[\r\n]/g, ''), over: defaultName });
  const captcha = showVerifyCode
    ? { ref: captchaPage, headers: { type: verifyType ?? '' }, onMessage }
    : null;
  return { name, setName, type, setType, lock, setLock, captcha, confirmCreate };
}
