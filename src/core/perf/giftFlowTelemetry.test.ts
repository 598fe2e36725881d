import {
  createGiftBridgeTelemetry,
  createGiftNativeMessageTelemetry,
  trackGiftNativeResult,
} from './giftFlowTelemetry';

/**
 * Counts on across the tests. The module's map of open traces outlives a single test, so an id
 * must not come up twice.
 */
let started = 0;

/** A reporter that samples every gift, or none, and keeps what it is told. */
function makeReporter(sampled = true) {
  const events: any[] = [];
  const reporter: any = {
    // Read on each call, so it moves along with `advanceTimersByTime`.
    now: () => Date.now(),
    beginTrace: () => {
      started += 1;
      return sampled
        ? {
            sampled,
            generation: 4,
            sampleValue: 0.02,
            traceId: `gift-${started}`,
            callSite: 'square/Cell.tsx',
          }
        : { sampled, generation: 4 };
    },
    trackGiftFlow: (event: any) => events.push(event),
  };
  return { reporter, events };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('follows a gift to its outcome', () => {
  const { reporter: perfReporter, events } = makeReporter();
  const callback = jest.fn();
  const gift = createGiftBridgeTelemetry({
    perfReporter,
    params: { type: 'Square', post_id: 'p1', sendCount: '3' },
    callback,
  });
  gift.trackStart();
  // Reaches the default limit exactly, so the time-out is reported first. The late callback after
  // it is still tracked and passed on.
  jest.advanceTimersByTime(15_000);
  gift.callback({ code: 7 }, 'late');
  jest.advanceTimersByTime(1000);
  // The outcome is built from `gift.params` because these carry the trace id that links it to the
  // start. The code is a text here, and `'1000'` counts as success like the number. The duration
  // is 15,000 + 1000 = 16,000 ms.
  const outcome = { ...gift.params, code: '1000', gift_type: 'rose', use_card: true };
  expect(
    trackGiftNativeResult({ perfReporter, action: 'ACTION_SQUARE_SEND_GIFT_END', params: outcome }),
  ).toBe(true);

  expect(callback.mock.calls).toEqual([[{ code: 7 }, 'late']]);
  const common = {
    perfSampled: true,
    perfConfigGeneration: 4,
    perfSampleValue: 0.02,
    callSite: 'square/Cell.tsx',
    transport: 'native_bridge',
    scene: 'Square',
    targetType: 'feed_post',
    sendCount: 3,
    targetCount: 1,
  };
  expect(events).toMatchObject([
    { ...common, phase: 'rn_native_panel_start', entry: 'rn_send_gift' },
    { ...common, phase: 'rn_native_panel_timeout', errorType: 'native_callback_timeout', timeoutMs: 15_000 },
    { ...common, phase: 'rn_native_panel_callback', success: false, errorCode: 7 },
    {
      ...common,
      phase: 'rn_native_result_received',
      entry: 'rn_native_result',
      resultAction: 'ACTION_SQUARE_SEND_GIFT_END',
      durationMs: 16_000,
      success: true,
      giftKind: 'card',
      giftType: 'rose',
    },
  ]);
});

it('leaves a gift alone that is not sampled', () => {
  const { reporter: perfReporter, events } = makeReporter(false);
  const params = { id: 'u1' };
  const callback = jest.fn();
  const gift = createGiftBridgeTelemetry({ perfReporter, params, callback });
  gift.trackStart();
  gift.trackMissing();
  jest.runAllTimers();
  // `toBe` asks for the very same objects: a gift that is not sampled is neither copied nor
  // wrapped.
  expect(gift.params).toBe(params);
  expect(gift.callback).toBe(callback);
  expect(trackGiftNativeResult({ perfReporter, action: 'a', params })).toBe(false);
  expect(events).toEqual([]);
});

it('waits for no callback of the gift panel', () => {
  const { reporter: perfReporter, events } = makeReporter();
  createGiftNativeMessageTelemetry({ perfReporter, params: { id: 'u1' } }).trackStart();
  // A pending time-out would add a second event here. The panel's limit of 0 sets no timer.
  jest.runAllTimers();
  expect(events.map(({ phase }) => phase)).toEqual(['rn_native_panel_start']);
});

// The 51st gift pushes out the first. The first outcome therefore has no start time and no call
// site, reports 0 ms, and takes its generation from the returned parameters. The second is still
// remembered and reports 800 ms.
it('remembers the last fifty gifts; of others it knows what the host brings back', () => {
  const { reporter: perfReporter, events } = makeReporter();
  const gifts = Array.from(
    { length: 51 },
    () => createGiftBridgeTelemetry({ perfReporter, params: {} }).params,
  );
  jest.advanceTimersByTime(800);
  for (const params of gifts.slice(0, 2)) {
    trackGiftNativeResult({ perfReporter, action: 'a', params: { ...params, code: 1011 } });
  }
  const failure = {
    success: false,
    errorCode: 1011,
    errorType: 'native_result_code',
    perfConfigGeneration: 4,
  };
  expect(events).toMatchObject([
    { ...failure, durationMs: 0, callSite: undefined },
    { ...failure, durationMs: 800, callSite: 'square/Cell.tsx' },
  ]);
});

// A known target without a count stands for 1. The count 2.9 is cut to 2, and of four peers the
// empty text and null drop out, which leaves 2. A negative count is dropped, and without a target
// nothing takes its place.
it.each([
  [{ petId: 'p' }, 'pet', 1],
  [{ user_id: 'u', target_count: 2.9 }, 'user', 2],
  [{ user_id: 'u', peer_ids: ['a', '', null, 'b'] }, 'user', 2],
  [{ targetCount: -1 }, undefined, undefined],
])('reads the target of %j', (params, targetType, targetCount) => {
  const { reporter: perfReporter, events } = makeReporter();
  createGiftBridgeTelemetry({ perfReporter, params }).trackMissing();
  expect(events).toMatchObject([{ phase: 'rn_native_panel_missing', targetType, targetCount }]);
});
