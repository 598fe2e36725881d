import { badgeOf, firstJoinLines } from './mine/shortCard';
import {
  activityBody,
  editedActivity,
  remindBaseParams,
  startForm,
  timeRowAction,
} from './publish/activityForm';
import { addBox, prefilledBoxes } from './publish/poster/ActivityInput';
import { toOwnActivity } from './state/Activity';

test.each([
  ['join', 'success', 1, 'timeout'],
  ['join', 'success', 0, undefined],
  ['release', 'success', 1, 'timeout'],
  ['release', 'success', 0, 'pass'],
  ['release', 'faild', 1, 'reject'],
])('the badge of %s, %s, with %i of one time past', (cur_type, review, time_vaild, badge) => {
  expect(badgeOf(toOwnActivity({ cur_type, review, time_vaild, begin_time: [1] }))).toBe(badge);
});

test.each([
  [0, 0],
  [12, 3],
  [30, 4],
])('%i participants start in %i lines', (length, lines) => {
  expect(firstJoinLines(toOwnActivity({ cur_type: 'release', join_list: Array(length).fill({}) }))).toBe(
    lines,
  );
});

test('a link opens a new activity, whatever it names', () => {
  const link = { _id: 'of somebody else', theme: '题', room_id: '88', in_room: '0' };
  expect(editedActivity(link)).toBeUndefined();
  expect(startForm(link)).toMatchObject({ roomNumber: '88', displayInRoom: false, activityTheme: '' });
});

test('an edit keeps the recruitment, and times that came as texts', () => {
  const recruit_info = { status: 1, type: ['sponsor', 'host'], introduction: '来', jump_chat: 1 };
  const begin_time = ['1970-01-01T00:00:02Z', 3000];
  const form = startForm(
    toOwnActivity({ _id: 'a', theme: '  甲\n乙', in_room: 1, recruit_info, begin_time }),
  );
  expect(activityBody({ ...form, dateArray: [...form.dateArray, null] })).toMatchObject({
    theme: ' 甲 乙',
    in_room: 1,
    recruit_info,
    begin_time: '[2000,3000]',
  });
  expect(remindBaseParams(form).find(([isWrong]) => isWrong)?.[1]).toBe('活动房间号');
});

test('an edit bears a theme that is a number, and an introduction that is an object', () => {
  const odd: object = { theme: 2024, recruit_info: { introduction: { zh: '来' } } };
  const form = startForm(toOwnActivity({ _id: 'a', ...odd }));
  expect([activityBody(form).theme, form.recruitContent]).toEqual([' 2024', '']);
});

test.each([
  [2, ['remove', 'add']],
  [3, ['remove', 'remove', 'remove']],
  [4, ['remove', 'remove', 'remove', undefined]],
])('the glyphs of %i start times', (rows, actions) => {
  expect(actions.map((_, row) => timeRowAction(row, rows))).toEqual(actions);
});

test('adding to a start time shows the next one, then a free box', () => {
  const boxes = prefilledBoxes();
  const time = boxes.get(3)!;
  const both = addBox(boxes, time, 2);
  expect([both.size, both.get(4)?.display]).toEqual([8, true]);
  expect(addBox(both, time, 2).get(8)?.toObject()).toMatchObject({
    placeholder: '请输入内容',
    identifySub: null,
  });
});
