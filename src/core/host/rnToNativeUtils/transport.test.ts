import { installHost, setPlatform } from '@/testing';
import {
  openChatMessage,
  sendMessageToGlobalSocket,
  sendMessageToNative,
  sendMessageToNativeNew,
  showToast,
} from '.';
import { callHost } from './transport';

const ming = { id: 'u1', name: '小明', sex: 1, image: 'ming.png' };

describe.each([
  ['android', 1000],
  ['ios', 1500],
] as const)('messages on %s', (platform, toastTime) => {
  // `showToast` picks its default time when it is called, so the platform has to be set before
  // each case: 1000 on Android, 1500 on iOS.
  beforeEach(() => setPlatform(platform));

  it('hands a message over as it was built', () => {
    const host = installHost();
    sendMessageToNative('{"action":"standings"}');
    showToast('好');
    expect(host.messages).toEqual([
      { action: 'standings' },
      {
        action: 'ACTION_SHOW_NATIVE_TOAST',
        type: 'RN_Native',
        options: { needcallback: false, timeout: 0, sync: false },
        params: { message: '好', time: toastTime },
      },
    ]);
  });

  it('does without a host, and tells the caller who asks', () => {
    installHost({ sendMessageToNative: null, sendMessageToGlobalSocket: null });
    const outcome: string[] = [];
    showToast('好');
    sendMessageToGlobalSocket('notify', '{}');
    sendMessageToNativeNew(
      '{}',
      () => outcome.push('sent'),
      () => outcome.push('missing'),
    );
    // `callHost` looks the host up on every call, so the same message that was just reported
    // missing now goes through.
    installHost();
    sendMessageToNativeNew(
      '{}',
      () => outcome.push('sent'),
      () => outcome.push('missing'),
    );
    expect(outcome).toEqual(['missing', 'sent']);
  });

  it('shows the new name of the signed-in user in later chats, whether or not the host took it', () => {
    installHost({ sendMessageToNative: null });
    sendMessageToNative(JSON.stringify({ action: 'ACTION_UPDATE_USER_INFO', params: ming }), true);
    // Without `params` there is no user to keep, so the one stored by the line before must
    // survive.
    sendMessageToNative('{"action":"ACTION_UPDATE_USER_INFO"}', true);
    const host = installHost();
    openChatMessage({ id: 'u2' });
    expect(host.sent('ACTION_START_CHAT')).toMatchObject([
      { self_id: 'u1', self_name: '小明', self_sex: 1, self_image: 'ming.png' },
    ]);
  });
});

// `callHost` answers false only for a missing method. It catches nothing, so callers such as
// `upload` need their own `try`.
it('lets a failure of the host reach the caller', () => {
  installHost({
    openPayFAQ: () => {
      throw new Error('no activity');
    },
  });
  expect(() => callHost('openPayFAQ')).toThrow('no activity');
});
