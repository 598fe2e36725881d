import { settings } from '@/constants/settings';
import { getAudioTypes } from '@/core/utils/roomTypes';
import type { TestAction } from '@/testing/store';
import { checkRegisterReducer } from './checkRegisterReducer';
import { configReducer } from './configReducer';

const load = (data?: object): TestAction => ({ type: 'check_open_register', code: 1000, data });
const start = checkRegisterReducer(undefined, { type: '' });
const keys = (types: readonly { k: string }[]) => types.map(({ k }) => k);

describe('the server configuration', () => {
  const builtIn = ['chat', 'sweety', 'merry', 'love', 'seek', 'scene'];

  it('leaves the built-in rooms in place when it names none', () => {
    const state = checkRegisterReducer(start, load({ home: { new: true } }));
    expect(keys(state.audioRoomTypes)).toEqual(builtIn);
    expect(state.data).toEqual({ home: { new: true } });
    const captions = getAudioTypes();
    expect(Object.keys(captions).sort()).toEqual(
      [...builtIn, 'fm', 'hig', 'ktv', 'sing', 'disco_dancing', 'fate', 'undercover'].sort(),
    );
    expect(captions.sweety?.t).toBe('情侣');
  });

  it('stays the same object when it comes again, and follows a change', () => {
    const state = checkRegisterReducer(start, load({ home: { new: true } }));
    expect(checkRegisterReducer(state, load({ home: { new: true } }))).toBe(state);
    expect(checkRegisterReducer(state, load({ home: { new: false } })).data).toEqual({
      home: { new: false },
    });
  });

  it('lists a room type once, and not at all when it is hidden or a main tab', () => {
    const type = (k: string, t: string, showable = true) => ({ k, t, showable });
    const state = checkRegisterReducer(
      start,
      load({
        audio_main_tabs: [type('audio', '语音房'), type('fm', '电台')],
        audio_room_tabs: [
          type('fm', '深夜电台'),
          type('chat', '闲聊'),
          type('chat', '茶馆'),
          type('audio', '语音'),
          type('quiz', '问答', false),
        ],
      }),
    );
    expect(state.audioRoomTypes.map(({ t }) => t)).toEqual(['闲聊', '语音']);
    const captions = getAudioTypes();
    expect([captions.fm?.t, captions.chat?.t, captions.quiz]).toEqual(['深夜电台', '茶馆', undefined]);
  });

  it('can take all room types away, but no main tabs', () => {
    const state = checkRegisterReducer(start, load({ audio_room_tabs: [], audio_main_tabs: [] }));
    expect(state.audioRoomTypes).toEqual([]);
    expect(keys(state.audioMainTabs)).toEqual(['recommends', 'audio', 'fm', 'hig', 'ktv']);
    expect(getAudioTypes().chat).toEqual({ k: 'chat', t: '闲聊' });
  });

  it('passes over rows that are none', () => {
    const rows = [null, 7, { k: 'chat', t: '闲聊', showable: true }];
    const state = checkRegisterReducer(
      start,
      load({ audio_room_tabs: rows, audio_main_tabs: [null], system_message_roles: 'x' }),
    );
    expect(keys(state.audioRoomTypes)).toEqual(['chat']);
    expect([state.audioMainTabs, state.systemMessageRoles]).toEqual([
      start.audioMainTabs,
      start.systemMessageRoles,
    ]);
  });

  it('turns the own feedback on for good, and the rest back when it is gone', () => {
    const first = checkRegisterReducer(
      start,
      load({ feedback_type: 'own', display: { theme: 'spring' }, system_message_roles: [{ id: '9' }] }),
    );
    expect(first).toMatchObject({
      useFeedbackSystem: true,
      theme: 'spring',
      systemMessageRoles: [{ id: '9' }],
    });
    const failed = checkRegisterReducer(first, { type: 'check_open_register_error', code: 1101 });
    expect(failed).toMatchObject({ theme: 'spring', code: 1101 });
    expect(
      checkRegisterReducer(failed, load({ feedback_type: 'sobot', system_message_roles: [] })),
    ).toMatchObject({
      useFeedbackSystem: true,
      theme: 'normal',
      systemMessageRoles: [{ id: settings.customerId }],
    });
    expect(checkRegisterReducer(start, load({ feedback_type: 'sobot' })).useFeedbackSystem).toBe(false);
  });
});

describe('shared flags', () => {
  const config = configReducer(undefined, { type: '' });

  it('keep a waiting link at sign-out', () => {
    const waiting = { type: 1, url: 'action=feedback', popData: {}, allParams: {} };
    const state = [
      { type: 'handle_notify_data', handleNotifyData: waiting },
      { type: 'update_friend_version', friendVersion: 8 },
      { type: 'USER_LOGOUT' },
    ].reduce<typeof config>(configReducer, config);
    expect(state).toMatchObject({ handleNotifyData: waiting, friendVersion: 0 });
  });

  it('take the permission for notifications alone', () => {
    const report = (authorityType: string) => ({
      type: 'ACTION_UPDATE_AUTHORITY',
      authorityType,
      authority: false,
    });
    expect(configReducer(config, report('notify')).authority).toEqual({ notify: false });
    expect(configReducer(config, report('photo'))).toBe(config);
  });

  it('fall back to the built-in reasons of a report', () => {
    const answer = (data?: object) => ({ type: 'UPDATE_REPORT_INFO_CONFIG', response: { data } });
    const served = configReducer(config, answer({ report_types: [{ type: 'spam', content: '刷屏' }] }));
    expect(served.reportTypes).toHaveLength(1);
    expect(configReducer(served, answer()).reportTypes).toBe(config.reportTypes);
  });
});
