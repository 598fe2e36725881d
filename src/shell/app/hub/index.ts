import { onHostEvent, reportStartStep } from '@/core/platform/host';
import type { HostEvents, ServerRecord } from '@/core/platform/hostTypes';
import { parseJson } from '@/core/utils/parseJson';
import { isRecord, textOf } from '@/core/utils/values';
import { reportContinuedLogin } from '../continuedLogin';
import { accountRows } from './account';
import { appStateRows, onLeaveRoom } from './appState';
import { onChatData, onLeaveChat } from './chatEvents';
import { chatRows } from './chats';
import { friendRows } from './friends';
import { giftRows } from './gifts';
import { type HubEventName, hubEventNames } from './heldEvents';
import { linkRows } from './links';
import { petRows } from './pets';
import { socketRows } from './socket';
import { squareRows } from './square';
import type { HubEvent, HubRow, HubTools } from './types';
import { onReturnFromWebPage, onWeChat } from './visits';

/** What each message of the host does, by its action. */
export const hubTable = {
  ...accountRows,
  ...appStateRows,
  ...chatRows,
  ...friendRows,
  ...giftRows,
  ...linkRows,
  ...petRows,
  ...socketRows,
  ...squareRows,
};

// biome-ignore lint/suspicious/noExplicitAny: here the host's parameters are taken for what their row declares
const rows: ReadonlyMap<string, HubRow<any>> = new Map(Object.entries(hubTable));

/** Takes one message of the host to its row. One that nobody knows, or that lacks what its row needs, is dropped. */
export function nativeMessage(tools: HubTools, event: { Data?: unknown } | null | undefined): void {
  const message = event?.Data ? parseJson<ServerRecord>(event.Data) : undefined;
  const row = rows.get(textOf(message?.action));
  if (!message || !row) return;

  const hasParams = isRecord(message.params);
  const params = isRecord(message.params) ? { ...message.params } : {};
  for (const name of row.needs ?? []) {
    params[name] = textOf(params[name]);
    if (!params[name]) return;
  }
  const options = isRecord(message.options) ? message.options : {};
  const hubEvent: HubEvent = { ...tools, params, hasParams, options, state: tools.getState() };
  if (row.when?.(hubEvent) ?? true) row.run(hubEvent);
}

type Handler<Name extends keyof HostEvents> = (tools: HubTools, payload: HostEvents[Name]) => void;

const events: { [Name in HubEventName]: Handler<Name> } = {
  ReactNativeBridge: nativeMessage,
  EVENT_CHAT: onChatData,
  LEAVE_EVENT_CHAT: onLeaveChat,
  CONTINUE_LOGIN: reportContinuedLogin,
  EVENT_USER_LEAVE: onLeaveRoom,
  EVENT_USER_LEAVE_FROM_WEB: onReturnFromWebPage,
  WeChat_Resp: (_tools, response) => onWeChat(response),
};

/** Listens to the host until the returned function is called. */
export function openHub({ dispatch, getState }: Pick<HubTools, 'dispatch' | 'getState'>): () => void {
  const tools: HubTools = { dispatch, getState, memory: { petHomeSyncedAt: 0, webPushAskedAt: 0 } };
  const subscriptions = hubEventNames().map((name) =>
    onHostEvent(name, (payload) => (events[name] as Handler<HubEventName>)(tools, payload)),
  );
  reportStartStep('hub open');
  return () => {
    for (const unsubscribe of subscriptions) unsubscribe();
  };
}
