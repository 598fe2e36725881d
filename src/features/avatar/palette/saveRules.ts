import type { ColorSlot, DecorColor, DecorItem, TextColorStyle } from '@/core/platform/hostTypes';
import {
  BASE_SLOT,
  checkSupportTextColor,
  defaultTextColorOf,
  type Edit,
  getMainType,
  isSameTextColor,
  loadSlot,
  type MainType,
  neutral,
  slots,
  textLayoutStylesOf,
} from './decorColors';

const channels = ['r', 'g', 'b', 'hue'] as const;

const countDifferences = (a: DecorColor, b: DecorColor) =>
  channels.filter((channel) => a[channel] !== b[channel]).length;

/** A record without `data` makes no slot empty. */
const isEmptySlot = ({ color_info }: DecorItem, slot: ColorSlot) =>
  !color_info || Boolean(color_info.data && !color_info.data[slot]);

function countChanges(item: DecorItem, { using, color, textColor }: Edit) {
  const saved = loadSlot(item, using);
  const hasOtherText =
    checkSupportTextColor(item) &&
    saved.textColor &&
    textColor &&
    !isSameTextColor(saved.textColor, textColor);
  return { color: countDifferences(color, saved.color), text: hasOtherText ? 1 : 0 };
}

export function isUnchanged(item: DecorItem, edit: Edit): boolean {
  const { color, text } = countChanges(item, edit);
  return color + text === 0;
}

/** Above 0, saving costs palette cards. */
export function getDiffCount(item: DecorItem, edit: Edit): number {
  if (edit.using === BASE_SLOT) return 0;
  const { color, text } = countChanges(item, edit);
  return (isEmptySlot(item, edit.using) ? channels.length : color) + text;
}

/** Why the edited colour need not be saved; "" when it is a new one. */
export function checkColorsRepeat(item: DecorItem, edit: Edit): string {
  const repeats = (color?: DecorColor, textColor?: TextColorStyle) =>
    color &&
    countDifferences(color, edit.color) === 0 &&
    (!checkSupportTextColor(item) || isSameTextColor(textColor, edit.textColor));
  if (repeats(neutral, defaultTextColorOf(item))) return '与原色重复，无需重复保存';
  const { data, text_data } = item.color_info ?? {};
  const twin = slots.slice(1).find((slot) => repeats(data?.[slot], text_data?.[slot]));
  return twin ? `与调色${twin.at(-1)}效果重复，无需重复保存` : '';
}

interface SlotChoice {
  main_type: MainType | '';
  loc_type: ColorSlot;
  text_info?: TextColorStyle;
}

/** `info` is the colour as JSON. */
export interface NewColor extends SlotChoice {
  child_type?: string;
  info: string;
}

/** Without `info` it only switches to the slot. */
export interface ChangedColor extends SlotChoice {
  edit_id?: string;
  info?: string;
}

export type SaveStep =
  | { step: 'refuse'; message: string }
  | { step: 'confirm' }
  /** There is nothing for the server to do. */
  | { step: 'done' }
  | { step: 'add'; body: NewColor }
  | { step: 'edit'; body: ChangedColor };

export function decideSave(item: DecorItem, edit: Edit): SaveStep {
  const isOnOffer = textLayoutStylesOf(item).some((offered) => isSameTextColor(offered, edit.textColor));
  if (checkSupportTextColor(item) && !isOnOffer) {
    return { step: 'refuse', message: '你之前的文字颜色已经下线了，请重新选择其他颜色后保存' };
  }
  if (edit.using === BASE_SLOT && !item.color_info) return { step: 'done' };
  return getDiffCount(item, edit) > 0 ? { step: 'confirm' } : decideStore(item, edit);
}

/** What follows once the user has agreed to the cost, or where there is none. */
export function decideStore(item: DecorItem, edit: Edit): SaveStep {
  const { using: loc_type, color, textColor } = edit;
  const main_type = getMainType(item);
  const switchTo = { edit_id: item.color_info?.id, loc_type, main_type };
  const isNew = loc_type !== BASE_SLOT && isEmptySlot(item, loc_type);
  if (!isNew && isUnchanged(item, edit)) return { step: 'edit', body: switchTo };

  const message = checkColorsRepeat(item, edit);
  if (message) return { step: 'refuse', message };
  const info = JSON.stringify(color, [...channels]);
  const text = checkSupportTextColor(item) && textColor ? { text_info: textColor } : null;
  if (!isNew) return { step: 'edit', body: { ...switchTo, ...text, info } };
  const child_type = main_type && item[`${main_type}_type`];
  return { step: 'add', body: { main_type, child_type, info, loc_type, ...text } };
}
