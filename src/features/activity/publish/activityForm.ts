/*
 * Turns an activity or the params of a link into the values of the publishing form, and those
 * values into the body that is sent. In between, the form is checked by a list of problems, and
 * start times stay in rows that may still be empty. Empty rows count for neither the checks nor
 * the body.
 */
import { textOf } from '@/core/utils/values';
import type { Checks } from '@/features/login/shared/forms/tellFirstProblem';
import { Activity } from '../state/Activity';

/** A link hands over texts. */
export interface NewActivityParams {
  room_id?: string | number | null;
  in_room?: string | number | boolean;
}

export interface ActivityForm {
  roomNumber: string;
  displayInRoom: boolean;
  masterID: string;
  /** The rows of start times, in milliseconds; null until one is chosen. */
  dateArray: readonly (number | null)[];
  activityTheme: string;
  activityDetail: string;
  recruitStatus: boolean;
  /** Keys of `recruitMap`. */
  recruitRoles: readonly string[];
  recruitContent: string;
  /** Applicants may chat with the publisher at once. */
  chatStatus: boolean;
}

export type ChangeForm = (change: Partial<ActivityForm>) => void;

/**
 * The poster has this many prefilled "dateTime" boxes, one for each slot from 0 to 2, so a change
 * here needs one there too.
 */
const MOST_TIMES = 3;
export const SHORT_TEXT = 20;
/**
 * Roles are filtered through this list both on loading and on sending, which fixes their order and
 * drops unknown ones.
 */
export const roleKeys = ['sponsor', 'partner', 'grapher', 'host'];

/**
 * A plain object with the same fields does not pass.
 */
const isActivity = (value: unknown): value is Activity => value instanceof Activity;

/** Only a record of the store is edited: a link could name anybody's activity. */
export const editedActivity = (params: unknown): Activity | undefined =>
  isActivity(params) && params._id ? params : undefined;

export function startForm(params: NewActivityParams = {}): ActivityForm {
  const edited = editedActivity(params);
  const recruit = edited?.recruit_info;
  const times = Array.isArray(edited?.begin_time) ? edited.begin_time : [];
  // A time that can't be read gives NaN and is dropped. If none is left, the form gets [null],
  // which is one empty row.
  const dateArray = times.map((time) => new Date(time).getTime()).filter(Number.isFinite);
  // The texts '0' and 'false' would count as true for `Boolean`, so they are ruled out by name:
  // '1' gives true, '' gives false.
  return {
    roomNumber: String(params.room_id ?? ''),
    displayInRoom: Boolean(params.in_room) && params.in_room !== '0' && params.in_room !== 'false',
    masterID: String(edited?.uid ?? ''),
    dateArray: dateArray.length > 0 ? dateArray : [null],
    activityTheme: textOf(edited?.theme),
    activityDetail: edited?.content ?? '',
    recruitStatus: Boolean(recruit?.status),
    recruitRoles: roleKeys.filter((role) => recruit?.type?.includes(role)),
    recruitContent: textOf(recruit?.introduction),
    chatStatus: Boolean(recruit?.jump_chat),
  };
}

/**
 * Compares with null, so a time of 0 would be kept.
 */
const chosenTimes = ({ dateArray }: ActivityForm) => dateArray.filter((time) => time !== null);

/**
 * Each pair holds whether the problem exists and the text for it. The two about recruiting count
 * only while recruiting is switched on.
 */
export const remindBaseParams = (form: ActivityForm): Checks => [
  [!form.roomNumber, '活动房间号'],
  [!form.masterID, '主持人ID'],
  [!form.activityTheme, '请输入活动主题'],
  [!form.activityDetail, '请输入活动简介'],
  [form.recruitStatus && form.recruitRoles.length === 0, '请选择招募人员'],
  [form.recruitStatus && !form.recruitContent, '请填写招募简介'],
  [chosenTimes(form).length === 0, '请选择活动开始时间'],
];

/** The form as the server takes it, without the poster. */
export const activityBody = (form: ActivityForm) => ({
  theme: form.activityTheme.replace(/\r\n|[\r\n]/g, ' ').replace(/^\s*/, ' '),
  content: form.activityDetail,
  room_id: form.roomNumber,
  uid: form.masterID,
  begin_time: JSON.stringify(chosenTimes(form)),
  in_room: Number(form.displayInRoom),
  recruit_info: form.recruitStatus
    ? {
        status: 1,
        type: roleKeys.filter((role) => form.recruitRoles.includes(role)),
        introduction: form.recruitContent,
        jump_chat: Number(form.chatStatus),
      }
    : null,
});

/** What the glyph at the end of a time's row does. */
export function timeRowAction(row: number, rows: number): 'add' | 'remove' | undefined {
  // With two rows, row 0 can be removed and row 1 adds another; with three, each can be removed. A
  // single row only adds, so the last one can't go. An edited activity with four times gets
  // nothing on its last row.
  if (row < rows - 1 || rows === MOST_TIMES) return 'remove';
  return rows < MOST_TIMES ? 'add' : undefined;
}
