import { Constant } from '@/constants/constant';
import { createGiftBridgeTelemetry, createGiftNativeMessageTelemetry } from '@/core/perf/giftFlowTelemetry';
import { perfReporter } from '@/core/perf/perfReporter';
import { isIOS } from '@/core/platform/system';
import { regroupFilePath } from '@/core/utils/commonUtils';
import { guarded } from '@/core/utils/guarded';
import { onPress } from '@/core/utils/press';
import { textOf } from '@/core/utils/values';
import { callHost, fireAndForget, hostHas, sendMessage } from './transport';

export interface GiftReceiver {
  name?: string;
  sex?: number;
  image?: string;
  id?: string;
  type?: string;
  petId?: string;
}

/** Opens the gift panel for a user or a pet. The outcome comes as "ACTION_NATIVE_SEND_GIFT_END". */
export function showNativeGift(user?: GiftReceiver | null, type = ''): void {
  const { name = '', sex = 1, image = '', id = '', petId } = user ?? {};
  const { params, trackStart } = createGiftNativeMessageTelemetry({
    perfReporter,
    params: { name, sex, image, id, type: type || user?.type || '', ...(petId && { petId }) },
  });
  trackStart();
  sendMessage({
    action: 'ACTION_SHOW_NATIVE_GIFT',
    type: 'RN_Native',
    options: fireAndForget,
    params,
  });
}

/** Sends a gift to a post. The outcome comes as "ACTION_SQUARE_SEND_GIFT_END". Repeated taps are dropped. */
export function rnSendGift(params: object, callback?: (...outcome: unknown[]) => void): void {
  onPress(() => {
    const traced = createGiftBridgeTelemetry({ perfReporter, params, callback });
    const json = JSON.stringify(traced.params);
    traced.trackStart();
    if (!callHost('rnSendGift', json, traced.callback)) traced.trackMissing();
  });
}

/** The picture of a gift, as the host keeps it on the device. */
export interface GiftCacheEntry {
  type: string;
  gift_image: string;
  load_type: string;
  [field: string]: unknown;
}

/** Answers the gifts whose pictures are files on the device; the others belong to the app. */
export function getGiftInfo(
  list: readonly ({ type: string } | null | undefined)[],
  callback: (gifts: GiftCacheEntry[]) => void,
): void {
  if (isIOS() || list.length === 0) {
    callback([]);
    return;
  }
  if (!hostHas('getGiftInfo')) return;
  const end = list.findIndex((entry) => !entry);
  const asked = (end < 0 ? list : list.slice(0, end)).filter((entry) => !!entry);
  if (asked.length === 0) {
    callback([]);
    return;
  }
  const found: GiftCacheEntry[] = [];
  let waitingFor = asked.length;
  let failed = false;
  try {
    for (const { type } of asked) {
      callHost('getGiftInfo', textOf(type), (json) => {
        if (failed) return;
        const gift = readGift(json, type);
        if (gift) found.push(gift);
        waitingFor -= 1;
        if (waitingFor === 0) callback(found);
      });
    }
  } catch {
    failed = true;
    callback([]);
  }
}

function readGift(json: string, type: string): GiftCacheEntry | undefined {
  let gift: GiftCacheEntry | null;
  try {
    gift = JSON.parse(json);
  } catch {
    return undefined;
  }
  if (!gift?.gift_image || gift.gift_image === Constant.giftLoadTypeLocal) return undefined;
  const entry = { ...gift, type, load_type: Constant.giftLoadTypeCache };
  regroupFilePath(gift.gift_image, (address) => {
    entry.gift_image = address;
  });
  return entry;
}

/** Opens the gifts that a user has received. */
export function enterExhibitionRecord(userId: string): void {
  guarded(() => callHost(isIOS() ? 'showAllGifts' : 'enterExhibitionRecord', textOf(userId)));
}

export function openRedEnvelope(a: unknown, b: unknown): void {
  callHost('openRedEnvelope', a, b);
}

/** The host's panel for buying diamonds, the answer to result code 1008. */
export function openQuickRecharge(): void {
  sendMessage({ action: 'SHOW_QUICK_RECHARGE', type: 'RN_Native', options: {}, params: {} });
}
