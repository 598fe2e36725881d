import { settings } from '@/constants/settings';
import type { AudioRoomType } from '@/core/utils/roomTypes';
import type { AudioMainTab, ShownAudioRoomType } from './appConfig';

/** What the voice rooms offer until the server's configuration has come. */

function roomType(k: string, t: string, create: string, icon = `audio/ic_${create}`): ShownAudioRoomType {
  return {
    k,
    t,
    creatable: true,
    showable: true,
    createIcon: `${settings.imageHost}/img/audio/create_activity_${create}.png`,
    createNormalIcon: `${settings.imageHost}/img/audio/create_normal_${create}.png`,
    i: `${settings.imageHost}/img/${icon}.png`,
  };
}

export const audioRoomTypes: readonly ShownAudioRoomType[] = [
  roomType('chat', '闲聊', 'chat'),
  roomType('sweety', '情侣', 'fate'),
  roomType('merry', '婚礼', 'merry'),
  roomType('love', '相亲', 'love', 'audio_icon/ic_love'),
  roomType('seek', '情感咨询', 'seek'),
  roomType('scene', '戏说', 'undercover', 'audio/ic_scene'),
];

export const audioMainTabs: readonly AudioMainTab[] = [
  { k: 'recommends', t: '推荐', i: '' },
  { k: 'audio', t: '语音房', i: '' },
  { k: 'fm', t: 'FM', i: '' },
  { k: 'hig', t: '游戏房', i: '' },
  { k: 'ktv', t: 'KTV', i: '' },
];

/** Captions of types that rooms may have though no list offers them. */
export const fallbackAudioTypes: readonly AudioRoomType[] = [
  { k: 'sing', t: 'k歌' },
  { k: 'scene', t: '戏说' },
  { k: 'ktv', t: 'KTV' },
  { k: 'chat', t: '闲聊' },
  { k: 'disco_dancing', t: '蹦迪' },
  { k: 'love', t: '相亲' },
  { k: 'merry', t: '婚礼' },
  { k: 'fate', t: '娱乐' },
  { k: 'seek', t: '情感咨询' },
  { k: 'undercover', t: '谁是卧底' },
  { k: 'sweety', t: '情侶' },
];
