import type { EnterRoomParams } from '@/core/platform/hostTypes';
import { launchProps } from '../../web/launchProps';
import { emit, push } from '../events';
import { signedInUser } from '../signedIn';
import { avatar, element } from '../ui/element';
import { showPage } from '../ui/page';
import { waysOn } from './waysOn';

const types: Record<string, string> = {
  audio: '语音房',
  fm: 'FM房',
  ktv: 'KTV房',
  pair: '游戏大厅',
  undercover: '谁是卧底',
  pre_simple: '6-10人局',
  anonymous: '匿名房间',
  privacy_double: '双人私聊',
};

const voiceRooms = new Set(['audio', 'fm', 'ktv']);

/** A room to come into and leave again; an empty room id finds one of that type. */
export function openRoom({ room_id, room_type = '' }: EnterRoomParams): void {
  const number = room_id || String(10_000 + Math.floor(Math.random() * 90_000));
  const seats = element('div', { className: 'seats' });
  for (let n = 1; n <= 8; n++) seats.append(seat(n));
  const leave = element('button', { className: 'button', onclick: () => page.close() }, '离开房间');
  const ways = waysOn(room_type, () => page.close());
  const page = showPage(
    `${types[room_type] ?? '房间'} ${number}`,
    [
      element('div', { className: 'body' }, seats),
      element('div', { className: 'foot buttons' }, ...ways, leave),
    ],
    {
      look: 'room',
      onClose: () => {
        emit('EVENT_USER_LEAVE', { room_id: number });
        if (voiceRooms.has(room_type)) push('LEAVE_AUDIO_ROOM');
      },
    },
  );
  push('ENTER_ROOM_SUCCESS');
}

function seat(n: number): HTMLElement {
  if (n > 5) return element('div', {}, element('i', { className: 'seat' }), `${n}号`);
  const { image, name } = signedInUser();
  const picture = avatar(n === 1 && image ? image : `${launchProps().host}/img/avatar/f${n + 40}.svg`, 56);
  picture.classList.add('seat');
  return element('div', {}, picture, n === 1 ? name || '我' : `${n}号`);
}
