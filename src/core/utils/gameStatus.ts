import type { ImageSourcePropType } from 'react-native';
import { Constant } from '@/constants/constant';
import { tranlationText } from '@/core/language/tranlation';
import { textOf } from '@/core/utils/values';
import { findZuvovereType, getAudioTypes, onRoomTypesChange } from './roomTypes';

/** What the server says about where a friend is: seven fields joined by ":". */
export interface GameStatusInfo {
  /** 0 offline, 1 online, 2 in a room before the game, 3 playing */
  game_status?: number;
  /** when the status last changed, in milliseconds as text */
  updateTime?: string;
  room_id?: string;
  type?: string;
  child_type?: string;
  /** the seat; the high ones are for spectators */
  position?: string;
  /** the scene of a theme room */
  sceneType?: string;
}

interface BadgeLook {
  icon?: ImageSourcePropType;
  gameName: string;
  gameBgColor: string;
  textColor: string;
  /** the name is in the catalogue of mini-games */
  isMiniGame: boolean;
  /** the kind of a voice room */
  childName: string;
}

export interface GameStatusBadge extends BadgeLook {
  gameStatus?: number;
  gameType?: string;
  roomId?: string;
  isWatching: boolean;
  updateTime?: string;
  sceneType?: string;
}

export function getGameStatus(status: string | null | undefined): GameStatusInfo {
  const fields = textOf(status);
  if (!fields) return {};
  const [state, updateTime, room_id, type, child_type, position, sceneType] = fields.split(':');
  const game_status = Number.parseInt(state, 10);
  return {
    game_status: Number.isNaN(game_status) ? undefined : game_status,
    updateTime,
    room_id,
    type,
    child_type,
    position,
    sceneType,
  };
}

export const BLACK_COLOR_1 = '#333333';

const plainLook: BadgeLook = {
  gameName: '',
  gameBgColor: '#5B6DFA',
  textColor: '#fff',
  isMiniGame: false,
  childName: '',
};

/** Icons are read when they are first drawn, not when the app starts. */
const looks = new Map<string, () => Partial<BadgeLook>>(
  Object.entries({
    [Constant.ROOM_TYPE_CLOCKTOWER]: () => ({
      gameName: tranlationText('血染钟楼'),
      icon: require('@assets/img/ic_type_clocktower.png'),
      textColor: '#dbdbf3',
      gameBgColor: '#7677b3',
    }),
    [Constant.GAME_TYPE_PRE_SIMPLE]: () => zuvovereLook('6-10人局'),
    [Constant.ROOM_TYPE_FLYING_CHESS]: () => ({
      gameName: tranlationText('飞行棋'),
      icon: require('@assets/img/hig_ludo.png'),
      gameBgColor: '#4BAEFF',
    }),
    [Constant.VOICE_TYPE_FM]: () => ({
      gameName: 'FM',
      icon: require('@assets/img/iconTypeFM.png'),
      gameBgColor: '#eb5871',
    }),
    hig_rocket: () => ({
      gameName: tranlationText('Skarrow'),
      icon: require('@assets/img/ic_higRocket.png'),
      gameBgColor: '#6ccbe5',
    }),
    solo_sing: () => ({
      gameName: tranlationText('抢唱房'),
      icon: require('@assets/img/iconTypeSolo.png'),
      gameBgColor: '#8658EB',
    }),
    [Constant.GAME_TYPE_PRIVACY]: () => ({
      gameName: tranlationText('私密房'),
      icon: require('@assets/img/ic_type_privaty.png'),
      gameBgColor: '#FF983E',
    }),
    [Constant.GAME_TYPE_UNDERCOVER]: () => ({
      gameName: tranlationText('谁是卧底'),
      icon: require('@assets/img/iconTypeUndercover.png'),
      gameBgColor: '#67C94D',
    }),
    [Constant.GAME_TYPE_GAME_HALL]: () => ({
      gameName: tranlationText('游戏大厅'),
      icon: require('@assets/img/iconTypeGameHall.png'),
      gameBgColor: '#a967fb',
    }),
    [Constant.ROOM_TYPE_SUD_MATCH]: () => ({
      gameName: tranlationText('赏金挑战赛'),
      icon: require('@assets/img/zhuangqiu_icon.png'),
      gameBgColor: '#FF6021',
    }),
    [Constant.ROOM_TYPE_SUD_HIGH]: () => ({
      gameName: tranlationText('全民锦标赛'),
      icon: require('@assets/img/sud_hig.png'),
      gameBgColor: '#2490FF',
    }),
    // Whoever shows this one draws a gold gradient behind it.
    [Constant.ROOM_TYPE_VORAVU]: () => ({
      gameName: tranlationText('Voravu'),
      icon: require('@assets/img/voravu_room_icon.png'),
      textColor: '#5d556b',
      gameBgColor: 'transparent',
    }),
    [Constant.ROOM_TYPE_VEXOR]: () => ({
      gameName: 'Vexor',
      icon: require('@assets/img/icon_type_vexor.png'),
      gameBgColor: '#9C2F2D',
    }),
  }),
);

function zuvovereLook(name: string): Partial<BadgeLook> {
  return {
    gameName: tranlationText(name),
    icon: require('@assets/img/ic_type_zuvovere.png'),
    textColor: BLACK_COLOR_1,
    gameBgColor: '#FFDE3B',
  };
}

function voiceRoomLook(childType = ''): Partial<BadgeLook> {
  if (childType === Constant.VOICE_TYPE_SCENE) {
    return { icon: require('@assets/img/icon_scene.png'), gameBgColor: '#38B8B3' };
  }
  const kind = getAudioTypes()[childType];
  const childName = tranlationText(kind?.t);
  if (childType === Constant.VOICE_TYPE_VIDEO || childType === Constant.VOICE_TYPE_INTERACTIVE) {
    return {
      gameName: tranlationText(childType === Constant.VOICE_TYPE_VIDEO ? 'Lunvale影院' : 'LIVE'),
      childName,
      icon: require('@assets/img/ic_type_video.png'),
      gameBgColor: '#8E60FF',
    };
  }
  return {
    gameName: tranlationText(kind ? '语音' : '语音房'),
    childName,
    icon: require('@assets/img/ic_type_audio.png'),
  };
}

function readLook(type: string, childType: string | undefined): Partial<BadgeLook> | undefined {
  const zuvovere = findZuvovereType(type, childType);
  if (zuvovere) return zuvovereLook(zuvovere.name);
  if (type === Constant.GAME_TYPE_AUDIO) return voiceRoomLook(childType);
  return looks.get(type)?.() ?? (type.includes('game_') ? { isMiniGame: true } : undefined);
}

/** Lists ask for the badge of every friend they draw; there are few kinds of rooms. */
const MAX_KNOWN = 200;
const knownLooks = new Map<string, BadgeLook>();
onRoomTypesChange(() => knownLooks.clear());

function lookOf(type = '', childType?: string): BadgeLook {
  const key = `${type}:${childType ?? ''}`;
  let look = knownLooks.get(key);
  if (!look) {
    look = { ...plainLook, ...readLook(type, childType) };
    if (knownLooks.size >= MAX_KNOWN) knownLooks.clear();
    knownLooks.set(key, look);
  }
  return look;
}

/** The badge for a friend's status text; ":::" + type + ":" + child type asks for a type's name only. */
export function formatGameStatusData(status: string | null | undefined, _unused?: unknown): GameStatusBadge {
  const { game_status, updateTime, room_id, type, child_type, position, sceneType } = getGameStatus(status);
  const lastSeat = type === Constant.ROOM_TYPE_CLOCKTOWER ? 12 : 11;
  return {
    ...lookOf(type, child_type),
    gameStatus: game_status,
    gameType: type,
    roomId: room_id,
    isWatching: Number(position) > lastSeat,
    updateTime,
    sceneType,
  };
}
