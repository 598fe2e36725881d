import { Constant } from '@/constants/constant';
import { sendMessage } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';

export interface ZuvovereRoomType {
  level: string;
  name: string;
  child_type?: string;
  [field: string]: unknown;
}

export interface AudioRoomType {
  k: string;
  /** the label, in simplified Chinese */
  t: string;
  [field: string]: unknown;
}

const preSimple: ZuvovereRoomType = { level: Constant.GAME_TYPE_PRE_SIMPLE, name: '6-10人局' };
const undercover: ZuvovereRoomType = { level: Constant.GAME_TYPE_UNDERCOVER, name: '谁是卧底' };

/** By level, or level, "_" and child type; empty until the lobby's types are first stored. */
let zuvovereTypes = new Map<string, ZuvovereRoomType>();
let audioTypes: Record<string, AudioRoomType> = {};
const listeners = new Set<() => void>();

/** Calls the function whenever one of the two tables is replaced. */
export function onRoomTypesChange(listener: () => void): void {
  listeners.add(listener);
}

function keyOf(type: string, childType: string | undefined): string {
  return childType ? `${type}_${childType}` : type;
}

export function findZuvovereType(type = '', childType?: string): ZuvovereRoomType | undefined {
  // Voice rooms have a kind of their own called "chat"; elsewhere it means the plain game.
  const plain = childType === Constant.VOICE_TYPE_CHAT && type !== Constant.GAME_TYPE_AUDIO;
  return zuvovereTypes.get(keyOf(type, plain ? undefined : childType));
}

/** Whether the lobby knows the room type, and its name. */
export function zuvovereGame(
  type?: string,
  childType?: string,
): { isZuvovere: boolean; zuvovereName: string } {
  const found = findZuvovereType(type, childType);
  return { isZuvovere: !!found, zuvovereName: tranlationText(found?.name) };
}

/** The name of a room type of the lobby as the server gave it, or "". */
export function getWolfName(type = '', childType?: string): string {
  return zuvovereTypes.get(keyOf(type, childType))?.name ?? '';
}

/** Replaces the lobby's room types, here and in the host. */
export function setZuvovereTypes(types: Readonly<Record<string, ZuvovereRoomType>>): void {
  zuvovereTypes = new Map(Object.entries({ ...types, pre_simple: preSimple, undercover }));
  for (const listener of listeners) listener();
  const params = { ...types, pre_simple: { ...preSimple, name: tranlationText(preSimple.name) } };
  try {
    sendMessage({ action: 'UPDATE_ALL_ZUVOVERE_TYPES', params, type: 'RN_Native' });
  } catch {
    // The store calls this while it changes, and a host that fails must not stop it.
  }
}

/** Replaces the kinds of voice rooms that the configuration names. */
export function setAudioTypes(types: Record<string, AudioRoomType>): void {
  audioTypes = types;
  for (const listener of listeners) listener();
}

export function getAudioTypes(): Record<string, AudioRoomType> {
  return audioTypes;
}
