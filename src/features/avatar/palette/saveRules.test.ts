/*
 * Checks the colour rules without any screen: the green scale, the loading of slots, and what a
 * save leads to. The fixtures go from a decoration never recoloured to one with text. Edits are
 * made by loading a slot and overriding parts of it, then passed to decideSave and, where that
 * asks for confirmation, to decideStore as well.
 */
import type { ColorSlot, DecorItem } from '@/core/platform/hostTypes';
import {
  type Edit,
  firstSlotOf,
  loadSlot,
  neutral,
  shownGreen,
  storedGreen,
  textLayoutStylesOf,
} from './decorColors';
import { decideSave, decideStore, getDiffCount } from './saveRules';

/**
 * Green 54 is a stored value; the slider shows it as 59.
 */
const red = { r: 90, g: 54, b: 50, hue: 0 };
const blue = { ...neutral, b: 90 };
const fresh: DecorItem = { mic_effect_type: 'wave' };
const used: DecorItem = {
  ...fresh,
  color_info: { id: 'c1', using: 'loc_1', data: { loc_1: red, loc_2: blue } },
};
/**
 * A colour record with an id but no slots. It tells "has a record" apart from "has colours": a
 * save must edit this record, not add a new one.
 */
const withoutData: DecorItem = { ...fresh, color_info: { id: 'c1' } };
/**
 * The default style stands second on purpose, so the test can see it being moved to the front.
 */
const textSlot = {
  styles: [{ id: 'gold' }, { id: 'white' }],
  layouts: [{ id: 'low', fontSize: 9 }],
  defaultStyleId: 'white',
  defaultLayoutId: 'low',
};
/**
 * The style id is the saved text colour of loc_1. One that is missing from textSlot, such as
 * "gone", plays a colour no longer on offer.
 */
const worded = (style_id: string): DecorItem => ({
  avatar_box_type: 'plate',
  has_text: true,
  animate: { textSlot },
  color_info: { id: 'c1', data: { loc_1: red }, text_data: { loc_1: { layout_id: 'low', style_id } } },
});
const [white, gold] = textLayoutStylesOf(worded('white'));
/**
 * The change is laid over the loaded slot as it is; displayedG is not worked out again when only
 * the colour is replaced.
 */
const editOf = (item: DecorItem, slot: ColorSlot, change: Partial<Edit>) => ({
  ...loadSlot(item, slot),
  ...change,
});
const refused = (message: string) => ({ step: 'refuse', message });
const edited = (loc_type: ColorSlot, more = {}) => ({
  step: 'edit',
  body: { edit_id: 'c1', loc_type, main_type: 'mic_effect', ...more },
});

// Shown 75 is stored as 24 × 19 / 49, rounded to 9, plus 51, which is 60. On the way back a stored
// 90 would come to 152 and is capped at 100.
test('the upper half of the green slider is stored compressed', () => {
  expect([50, 51, 52, 60, 75, 99, 100].map(storedGreen)).toEqual([50, 51, 51, 54, 60, 70, 70]);
  expect([50, 54, 60, 70, 90].map(shownGreen)).toEqual([50, 59, 74, 100, 100]);
});

test("the slot in use opens first, and the frame's own text colour leads those on offer", () => {
  expect([fresh, used, withoutData].map(firstSlotOf)).toEqual(['loc_1', 'loc_1', 'loc_0']);
  // toEqual ignores undefined properties, so the position and colours missing from the fixture
  // need not be listed.
  expect([white, gold?.style_id]).toEqual([{ layout_id: 'low', style_id: 'white', fontSize: 9 }, 'gold']);
  expect(loadSlot(used, 'loc_1')).toMatchObject({ color: red, displayedG: 59 });
  expect(loadSlot(worded('gold'), 'loc_0')).toMatchObject({ color: neutral, textColor: white });
});

// In these cases nothing differs, and decideSave gives the final step at once, with no
// confirmation in between.
test.each<[string, DecorItem, ColorSlot, Partial<Edit>, object]>([
  ['the base colour of a fresh decoration', fresh, 'loc_0', {}, { step: 'done' }],
  ['the base colour of a recoloured one', used, 'loc_0', {}, edited('loc_0')],
  ['an unchanged slot', used, 'loc_2', {}, edited('loc_2')],
  [
    'a withdrawn text colour',
    worded('gone'),
    'loc_1',
    {},
    refused('你之前的文字颜色已经下线了，请重新选择其他颜色后保存'),
  ],
])('%s is settled without a question', (_name, item, slot, change, step) => {
  const edit = editOf(item, slot, change);
  expect([getDiffCount(item, edit), decideSave(item, edit)]).toEqual([0, step]);
});

/**
 * Compared as a string, so the key order r, g, b, hue matters as well as the values.
 */
const info = '{"r":90,"g":54,"b":50,"hue":0}';
// Here decideSave only asks for confirmation; the outcome, a refusal included, comes from
// decideStore. A new text colour alone still sends the unchanged colour along with it.
test.each<[string, DecorItem, ColorSlot, Partial<Edit>, object]>([
  ['the neutral colour', fresh, 'loc_1', {}, refused('与原色重复，无需重复保存')],
  ["another slot's colour", used, 'loc_2', { color: red }, refused('与调色1效果重复，无需重复保存')],
  [
    'a first colour',
    fresh,
    'loc_3',
    { color: red },
    { step: 'add', body: { main_type: 'mic_effect', child_type: 'wave', info, loc_type: 'loc_3' } },
  ],
  ['a colour for a record without colours', withoutData, 'loc_1', { color: red }, edited('loc_1', { info })],
  [
    'another text colour alone',
    worded('white'),
    'loc_1',
    { textColor: gold },
    edited('loc_1', { main_type: 'avatar_box', info, text_info: gold }),
  ],
])('%s is asked about first', (_name, item, slot, change, step) => {
  const edit = editOf(item, slot, change);
  expect([decideSave(item, edit), decideStore(item, edit)]).toEqual([{ step: 'confirm' }, step]);
});
