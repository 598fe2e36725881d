/*
 * Runs the log sentences and the experience rule over small records. Each record is read once as
 * the action log and once as the grow log, with its pieces flattened to one string.
 */
import { PetLog, type PetLogFields } from '../state/PetLog';
import { experienceOf, logLine } from './logLine';

/**
 * The cut to three comes before entries without an icon are dropped, so a and c remain, as x1 and
 * x3, and d does not show.
 */
const icons = [{ icon: 'a' }, {}, { icon: 'c', count: 3 }, { icon: 'd' }];

// The stay lasts from 1000 to 62000 ms, which is 61 seconds and rounds up to 2 minutes.
test.each<[Partial<PetLogFields>, action: string, grow: string]>([
  [{ type: 'feed', text: '你好' }, '你好', '你好'],
  [{ type: 'export', child_type: 'KTV' }, '我被召唤到KTV房间', ''],
  [
    { type: 'export', child_type: 'KTV', time: 1000, extra: { leave_time: 62_000 } },
    '我在KTV房间停留了2分钟',
    '',
  ],
  [{ type: 'save', child_type: 'dim', count: 2, user_image: 'u' }, '', 'avatar 喂了我 2 份宠物肉'],
  [{ type: 'gift', user_image: 'u' }, '送了我 gift', 'avatar 送了我 gift'],
  [{ type: 'send_gift', count: 2 }, '我帮主人赠送给 avatar gift x2', '我帮主人赠送给 avatar gift x2'],
  [{ type: 'merge', count: 2 }, '', '我融合了2张 gift'],
  [{ type: 'level_gift', extra: { gifts: icons } }, '我获得了 icon x1 icon x3', '我获得了 icon x1 icon x3'],
  [{ type: 'new kind' }, '', ''],
])('%j in both logs', (fields, action, grow) => {
  const read = (list: 'action' | 'grow') =>
    logLine(PetLog(fields), list)
      .map((piece) => (typeof piece === 'string' ? piece : 'text' in piece ? piece.text : piece.kind))
      .join(' ');
  expect([read('action'), read('grow')]).toEqual([action, grow]);
});

// Gain is divided by multi, so 20 reads +10x2; 15 of a real 30 counts as capped.
test.each([
  [20, { real_exp: 20, multi: 2 }, { gain: '+10x2', isCapped: false }],
  [15, { real_exp: 30 }, { gain: '+15', isCapped: true }],
  [0, { real_exp: 30 }, { gain: '', isCapped: true }],
  [5, {}, null],
])('%d experience of %j', (exp, extra, shown) => expect(experienceOf(PetLog({ exp, extra }))).toEqual(shown));
