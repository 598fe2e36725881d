import { Map as ImmutableMap } from 'immutable';
import { installHost, setPlatform } from '@/testing';
import {
  ChatUserInfo,
  enterCp,
  initFamilyGroup,
  newRnEnterNativeRoom,
  openChatMessage,
  openPersonalInfo,
  rnEnterNativeRoom,
  setDraftSignle,
} from '.';

it('opens a chat with the draft that was kept, and with a text only when there is one', () => {
  const host = installHost();
  const peer = ChatUserInfo({ id: 'u2', name: '阿花', sex: 2, conversation_id: 'c1', draft_message: 'old' });
  setDraftSignle(ImmutableMap({ c1: '没说完' }));
  openChatMessage(peer);
  setDraftSignle(ImmutableMap());
  openChatMessage(peer.set('last_read_at', '1700000000000'), '你好', 'CROWD');

  const [first, second] = host.sent('ACTION_START_CHAT');
  expect(first).toMatchObject({
    msg_type: 'SINGLE',
    conversation_id: 'c1',
    id: 'u2',
    name: '阿花',
    draft_message: '没说完',
    last_read_at: 0,
  });
  expect(first).not.toHaveProperty('message');
  expect(second).toMatchObject({
    msg_type: 'CROWD',
    draft_message: '',
    last_read_at: 1_700_000_000_000,
    message: '你好',
  });
});

it('opens a person as each platform expects it', () => {
  const host = installHost();
  setPlatform('android');
  openPersonalInfo('u1');
  setPlatform('ios');
  openPersonalInfo('u1');
  expect(host.calls).toEqual([{ name: 'LaunchPersonalInfoActivity', args: ['u1'] }]);
  expect(host.sent('ACTION_SHOW_USER_INFO')).toEqual([{ user_id: 'u1' }]);
});

it('tells the host of a family, of none, and of a couple', () => {
  const host = installHost();
  const couple = { user_id: 'u1', couple_user_id: 'u2', couple_info_id: 'c' };
  initFamilyGroup({ _id: 'g1' });
  initFamilyGroup();
  enterCp(couple);
  expect(host.messages.map(({ params }) => params)).toEqual([
    { group: { _id: 'g1' } },
    { group: null },
    couple,
  ]);
});

it('enters one room for repeated taps', () => {
  jest.useFakeTimers();
  const host = installHost();
  rnEnterNativeRoom('', '', 'pair');
  jest.advanceTimersByTime(600);
  newRnEnterNativeRoom({ room_id: '2', room_password: '' });
  jest.advanceTimersByTime(500);
  newRnEnterNativeRoom({ room_id: '3', room_password: 'x', where: 'search' });
  expect(host.messages).toEqual([
    { action: 'enterRoom', type: 'RN_Native', params: { room_id: '', room_password: '', room_type: 'pair' } },
    { action: 'enterRoom', type: 'RN_Native', params: { room_id: '3', room_password: 'x', where: 'search' } },
  ]);
  jest.useRealTimers();
});
