/*
 * Keeps one decoration, the user's card count and the colour being edited, and turns a screen's
 * presses into changes of these. A save goes through `decideSave`, and `follow` carries out the
 * step that comes back: a message, the cost dialog or a request. The dialog's consent enters at
 * `decideStore` instead, which does not ask about the cost again. An answer with data is merged
 * into the held decoration, so later decisions compare against what is stored by then.
 */
import { useState } from 'react';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { apiPaths } from '@/constants/apiPaths';
import type { ApiResponse } from '@/core/api/callApi';
import { callOnce } from '@/core/api/callOnce';
import { shushuReport } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import type {
  ColorSlot,
  DecorColor,
  DecorColorInfo,
  DecorItem,
  TextColorStyle,
} from '@/core/platform/hostTypes';
import { useAppDispatch } from '@/core/store/connect';
import { press } from '@/core/utils/press';
import { useEvent } from '@/ui/hooks/useEvent';
import { firstSlotOf, getMainType, loadSlot, storedGreen } from './decorColors';
import { type ChangedColor, decideSave, decideStore, type NewColor, type SaveStep } from './saveRules';

declare global {
  // Interface merging adds these paths to the global `Endpoints`, which ties each path to its own
  // body type.
  interface Endpoints {
    [apiPaths.API_DECOR_COLOR_ADD_BIND]: { body: NewColor; data: Stored | null };
    [apiPaths.API_DECOR_COLOR_EDIT_BIND]: { body: ChangedColor; data: Stored | null };
  }
}

export const PALETTE = 'AvatarPalette';

/**
 * Without an item the palette starts from an empty object, and without a count from 0.
 */
export interface Handover {
  item?: DecorItem;
  /** The palette cards that the user holds. */
  card_count?: number;
}

/**
 * Either field may be absent, and `take` then keeps the value it holds.
 */
interface Stored {
  color_info?: DecorColorInfo;
  card_left?: number;
}

const guard = (kind: string, action: () => void) => press(`${PALETTE}_onPress_${kind}`, action);

/** The decoration as it now stands, the colour being edited, and all that the user can do to them. */
export function usePalette(handover: Handover) {
  const dispatch = useAppDispatch();
  // The hand-over is read on the first render only; a later change to it does not reach this
  // state.
  const [{ item, card_count, updateCount }, setHeld] = useState(() => ({
    item: handover.item ?? {},
    card_count: handover.card_count ?? 0,
    updateCount: 0,
  }));
  const [edit, setEdit] = useState(() => loadSlot(item, firstSlotOf(item)));
  const [dialog, setDialog] = useState<'save' | 'info' | null>(null);

  const tellSaved = () => {
    toast('保存成功');
    shushuReport(analyticsEvents.EVENT_COLORFUL_DRESS_SAVE, {
      main_type: getMainType(item),
      app_function_module: '装扮',
    });
  };
  // `color_info` replaces the held one as a whole. A `card_left` of 0 is kept, because `??` falls
  // back only on null or undefined.
  const take = ({ color_info, card_left }: Stored) =>
    setHeld((held) => ({
      item: color_info ? { ...held.item, color_info } : held.item,
      card_count: card_left ?? held.card_count,
      updateCount: held.updateCount + 1,
    }));
  // `done` reports success without a request. `decideStore` never returns `confirm`, so a
  // confirmed save cannot open the dialog a second time.
  const follow = (next: SaveStep) => {
    if (next.step === 'refuse') return toast(next.message);
    if (next.step === 'confirm') return setDialog('save');
    if (next.step === 'done') return tellSaved();
    // Testing `step` narrows `next`, so that each path is paired with the body made for it.
    const request =
      next.step === 'add'
        ? { api: apiPaths.API_DECOR_COLOR_ADD_BIND, body: next.body }
        : { api: apiPaths.API_DECOR_COLOR_EDIT_BIND, body: next.body };
    dispatch(
      callOnce(PALETTE, {
        ...request,
        method: 'POST',
        loading: true,
        success: ({ data }: ApiResponse<Stored | null>) => {
          // An answer without data still counts as saved, but leaves the decoration, the cards and
          // `hasStored` as they were.
          if (data) take(data);
          tellSaved();
        },
      }),
    );
  };

  // Loading a slot builds the edit anew from the held item, so unsaved changes to the slot before
  // it are dropped.
  const selectSlot = useEvent((slot: ColorSlot) =>
    guard('updateActivity', () => setEdit(loadSlot(item, slot))),
  );
  /** `value` as the slider shows it. */
  const slide = useEvent((channel: keyof DecorColor, value: number) =>
    setEdit((before) =>
      channel === 'g'
        ? { ...before, color: { ...before.color, g: storedGreen(value) }, displayedG: value }
        : { ...before, color: { ...before.color, [channel]: value } },
    ),
  );
  const chooseTextColor = useEvent((textColor: TextColorStyle) =>
    guard('updateTextColor', () => setEdit((before) => ({ ...before, textColor }))),
  );

  return {
    item,
    card_count,
    hasStored: updateCount > 0,
    edit,
    dialog,
    selectSlot,
    slide,
    chooseTextColor,
    // Goes back to what the item holds for the slot in use, not to the slot that was shown first.
    reset: () => guard('reset', () => setEdit(loadSlot(item, edit.using))),
    save: () => guard('save', () => follow(decideSave(item, edit))),
    // A refusal is still possible here: `decideStore` checks for a repeated colour only after the
    // cost was agreed to.
    confirmSave: () => guard('confirmSave', () => follow(decideStore(item, edit))),
    showRules: () => guard('rule', () => setDialog('info')),
    closeDialog: () => setDialog(null),
  };
}
