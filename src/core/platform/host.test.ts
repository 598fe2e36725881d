import { NativeModules } from 'react-native';
import { setPlatform } from '@/testing/platform';
import {
  hostCalls,
  hostView,
  onAppEvent,
  onHostEvent,
  raiseAppEvent,
  raiseHostEvent,
  standInForHost,
} from './host';

const emitter = () => ({ addListener: jest.fn(), removeListeners: jest.fn() });

it('starts without any host, and finds one that appears later', () => {
  setPlatform('ios');
  expect(hostCalls()).toBeUndefined();
  expect(hostView('HeadDecorView')).toBeNull();
  NativeModules.MainViewController = { openPayFAQ() {} };
  expect(hostCalls()).toBe(NativeModules.MainViewController);
  setPlatform('android');
  expect(hostCalls()).toBeUndefined();
});

it('listens where each platform sends its events, until told to stop', () => {
  const RNMessageSender = emitter();
  const NTESRNRouter = emitter() as any;
  standInForHost({ RNMessageSender, NTESRNRouter });
  const heard: unknown[] = [];

  setPlatform('android');
  const stopAndroid = onHostEvent('EVENT_CHAT', ({ CHAT_MESSAGE }) => heard.push(CHAT_MESSAGE));
  raiseHostEvent('EVENT_CHAT', { CHAT_MESSAGE: 'one' });
  stopAndroid();
  expect(RNMessageSender.addListener).not.toHaveBeenCalled();

  setPlatform('ios');
  const stopIOS = onHostEvent('EVENT_CHAT', ({ CHAT_MESSAGE }) => heard.push(CHAT_MESSAGE));
  raiseHostEvent('EVENT_CHAT', { CHAT_MESSAGE: 'two' });
  stopIOS();
  raiseHostEvent('EVENT_CHAT', { CHAT_MESSAGE: 'three' });
  onHostEvent('verifyCodeValidateFinish', () => {});
  onHostEvent('onPlayChange', () => {});
  expect(heard).toEqual(['one', 'two']);
  expect(RNMessageSender.addListener.mock.calls).toEqual([['EVENT_CHAT']]);
  expect(NTESRNRouter.addListener).toHaveBeenCalledWith('verifyCodeValidateFinish');
});

it('carries the events between parts of the app past the host', () => {
  setPlatform('ios');
  const heard = jest.fn();
  const stop = onAppEvent('PROFILE_VOICE_PLAYER', heard);
  raiseAppEvent('PROFILE_VOICE_PLAYER', { status: 'stop' });
  stop();
  raiseAppEvent('PROFILE_VOICE_PLAYER', { status: 'release' });
  expect(heard.mock.calls).toEqual([[{ status: 'stop' }]]);
});
