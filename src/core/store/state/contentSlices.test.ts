import { adjustReducer } from './adjustReducer';
import { announcementReducer } from './announcementReducer';
import { updateGiftManifest, updateGiftPlayMap } from './giftManifestActions';
import { giftManifestReducer } from './giftManifestReducer';
import { operaReducer } from './operaReducer';
import { taskInfoReducer } from './taskInfoReducer';

it('knows the gifts on the device and plays one on the screen that sent it last', () => {
  const gifts = [
    { type: '7', gift_name: '玫瑰', gift_image: 'http://i.example/7.png' },
    {
      type: '7',
      gift_name: '红玫瑰',
      gift_image: 'http://i.example/7.png',
      gift_image_local: '/gifts/7.png',
    },
    { type: 8, gift_name: '火箭', gift_image: 'http://i.example/8.png' },
  ];
  let state = giftManifestReducer(undefined, updateGiftManifest(gifts));
  expect(state.giftSources.toJS()).toEqual({
    7: { type: '7', gift_name: '红玫瑰', gift_image: 'file:///gifts/7.png', load_type: 'cache' },
    8: { type: 8, gift_name: '火箭', gift_image: 'http://i.example/8.png', load_type: 'cache' },
  });

  state = giftManifestReducer(state, updateGiftPlayMap({ type: 'Home', gift_type: '7' }));
  state = giftManifestReducer(state, updateGiftPlayMap({ type: 'Square', gift_type: '7' }));
  expect([...state.giftPlayMap.keys()]).toEqual(['Square']);
  state = giftManifestReducer(state, updateGiftPlayMap({ type: 'Square' }));
  expect(state.giftPlayMap.get('Square')?.type).toBe('');

  state = giftManifestReducer(state, { type: 'USER_LOGOUT' });
  expect([state.giftSources.size, state.giftPlayMap.size]).toEqual([2, 0]);
});

it('learns the ids of the device bit by bit', () => {
  const steps = [
    [{ type: 'INIT_ADJUST_DATA', payload: { gps_adid: 'g', host: 'h' } }, { gps_adid: 'g' }],
    [
      { type: 'UPDATE_ADJUST_DATA_V2', payload: { gps_adid: '', oaid: 'o', host: 'h' } },
      { gps_adid: 'g', oaid: 'o' },
    ],
    [
      { type: 'UPDATE_ADJUST_DATA', payload: { key: 'host', value: 'h' } },
      { gps_adid: 'g', oaid: 'o' },
    ],
    [
      { type: 'UPDATE_ADJUST_DATA', payload: { key: 'gps_adid', value: '' } },
      { gps_adid: '', oaid: 'o' },
    ],
  ] as const;
  const unknown = {
    adid: '',
    idfa: '',
    gps_adid: '',
    android_id: '',
    idfv: '',
    adon: false,
    oaid: '',
    device: '',
  };
  let state = adjustReducer(undefined, { type: '' });
  for (const [action, known] of steps) {
    state = adjustReducer(state, action);
    expect(state.adjustData.toObject()).toEqual({ ...unknown, ...known });
  }
});

it('keeps the last good answers, and drops those of the user at sign-out', () => {
  const notes = announcementReducer(undefined, {
    type: 'ANNOUNCEMENT_LIST',
    response: { data: { version: 3, docs: [{ id: 1 }, { id: 2 }] } },
  });
  expect(notes.announcementList.size).toBe(2);
  expect(announcementReducer(notes, { type: 'ANNOUNCEMENT_LIST', response: { code: 1000 } })).toBe(notes);

  const banners = operaReducer(undefined, { type: 'get_audio_opera_list_data', data: { datas: [] } });
  expect(banners.audioOperaData).toEqual({ datas: [] });
  expect(operaReducer(banners, { type: 'USER_LOGOUT' }).audioOperaData).toBeNull();

  const tasks = taskInfoReducer(undefined, { type: 'task_info', data: { complete: 2 } });
  expect(taskInfoReducer(tasks, { type: 'reset_task_info' }).data).toBeNull();
  expect(taskInfoReducer(tasks, { type: 'USER_LOGOUT' }).data).toEqual({ complete: 0 });
});
