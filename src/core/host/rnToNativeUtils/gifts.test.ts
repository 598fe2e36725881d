import { perfReporter } from '@/core/perf/perfReporter';
import { installHost, setPlatform, settled } from '@/testing';
import { getGiftInfo, rnSendGift, showNativeGift } from '.';

beforeEach(() => setPlatform('android'));
afterEach(() => jest.restoreAllMocks());

it('opens the gift panel for nobody, a user and a pet', () => {
  const host = installHost();
  const hua = { name: '阿花', sex: 2, image: 'h.png', id: 'u2', type: 'Home' };
  showNativeGift(null, 'Square');
  showNativeGift(hua);
  showNativeGift({ ...hua, petId: 'p1' }, 'PetDetail');
  expect(host.sent('ACTION_SHOW_NATIVE_GIFT')).toEqual([
    { name: '', sex: 1, image: '', id: '', type: 'Square' },
    hua,
    { ...hua, type: 'PetDetail', petId: 'p1' },
  ]);
});

it('sends a sampled gift with its trace, and notes a host that can not', () => {
  jest.useFakeTimers();
  const trace = { sampled: true, generation: 3, sampleValue: 0.01, traceId: 'rn-gift-1' };
  jest.spyOn(perfReporter, 'beginTrace').mockReturnValue(trace);
  const track = jest.spyOn(perfReporter, 'trackGiftFlow').mockReturnValue(true);
  const done = jest.fn();

  const host = installHost();
  rnSendGift({ post_id: 'p1' }, done);
  rnSendGift({ post_id: 'p1' }, done);
  expect(host.calls).toHaveLength(1);
  const [json, callback] = host.calls[0].args;
  expect(JSON.parse(json)).toEqual({
    post_id: 'p1',
    perfTraceId: 'rn-gift-1',
    perfConfigGeneration: 3,
    perfSampleValue: 0.01,
  });
  callback(null, 'ok');
  expect(done).toHaveBeenCalledWith(null, 'ok');

  jest.advanceTimersByTime(1001);
  installHost({ rnSendGift: null });
  rnSendGift({ post_id: 'p1' }, done);
  expect(track.mock.calls.map(([{ phase }]: any) => phase)).toEqual([
    'rn_native_panel_start',
    'rn_native_panel_callback',
    'rn_native_panel_start',
    'rn_native_panel_missing',
  ]);
  expect(done).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});

describe('gift pictures on the device', () => {
  const answers: { [type: string]: string } = {
    rose: '{"gift_image":"/cache/rose.png","name":"玫瑰"}',
    car: '{"gift_image":"local"}',
    ring: '{"gift_image":"file:///cache/ring.png"}',
    odd: 'no JSON',
  };
  const rose = { type: 'rose', name: '玫瑰', load_type: 'cache', gift_image: 'file:///cache/rose.png' };
  const ring = { type: 'ring', load_type: 'cache', gift_image: 'file:///cache/ring.png' };

  it.each([
    [
      ['rose', 'car', 'ring'],
      [rose, ring],
    ],
    [['odd', 'ring'], [ring]],
    [['ring', null, 'rose'], [ring]],
    [[null, 'rose'], []],
    [[], []],
  ])('%j', async (types, expected) => {
    installHost({ getGiftInfo: (type, callback) => callback(answers[type]) });
    const done = jest.fn();
    getGiftInfo(types.map((type) => type && { type }) as any, done);
    await settled();
    expect(done.mock.calls).toEqual([[expected]]);
  });
});
