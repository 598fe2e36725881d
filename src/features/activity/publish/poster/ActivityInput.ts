import { List, Record, type RecordOf } from 'immutable';
import { scaleSizeW } from '@/core/utils/screen';

export interface ActivityInputFields {
  display: boolean;
  /** The form's field that the box shows, or "newAdd" and a time for a box of the user's. */
  identify: string | null;
  /** Which of the start times a "dateTime" box shows. */
  identifySub: number | null;
  /** Where and how large the box starts, in points; afterwards the box itself knows. */
  initX: number;
  initY: number;
  initW: number;
  initH: number;
  /** The Chinese source text. */
  placeholder: string;
  /** Of an added box; the others show the form's. */
  value: string | null;
  addEnable: boolean;
  scaleEnable: boolean;
  deleteEnable: boolean;
  moveEnable: boolean;
  keyboardType: 'default' | 'number-pad';
  /** in `NORMAL_COLOR_ARRAY` */
  colorIndex: number;
  /** in points */
  fontSize: number;
}

/** One text box of a poster. */
export const ActivityInput = Record<ActivityInputFields>(
  {
    display: true,
    identify: null,
    identifySub: null,
    initX: 0,
    initY: 0,
    initW: 0,
    initH: 0,
    placeholder: '',
    value: null,
    addEnable: true,
    scaleEnable: true,
    deleteEnable: true,
    moveEnable: true,
    keyboardType: 'default',
    colorIndex: 0,
    fontSize: 16,
  },
  'ActivityInput',
);
export type ActivityInput = RecordOf<ActivityInputFields>;

function box(identify: string, placeholder: string, frame: number[], more?: Partial<ActivityInputFields>) {
  const [initX, initY, initW, initH] = frame.map((length) => scaleSizeW(length));
  return ActivityInput({ identify, placeholder, initX, initY, initW, initH, ...more });
}

/** In drawing order. Boxes are hidden, never removed, so a box is known by its place in the list. */
export const prefilledBoxes = (): List<ActivityInput> =>
  List([
    box('roomNumber', '请选择活动房间号', [10, 60, 360, 120], { keyboardType: 'number-pad' }),
    box('masterID', '请输入主持人ID', [380, 60, 360, 120], { keyboardType: 'number-pad' }),
    box('theme', '请输入房间主题', [135, 220, 480, 160]),
    ...[195, 323, 451].map((x, slot) =>
      box('dateTime', '请选择活动时间', [x, 400, 360, 120], { identifySub: slot, display: slot === 0 }),
    ),
    box('detail', '请输入活动宣传语（简介）', [15, 560, 720, 240]),
    box('recruit', '请填写招募简介', [15, 860, 720, 240]),
  ]);

/** Adding to a start time shows the next one, while there is one; else a free box comes below the source. */
export function addBox(
  boxes: List<ActivityInput>,
  source: ActivityInput,
  times: number,
): List<ActivityInput> {
  const isTime = ({ identifySub }: ActivityInput) => identifySub !== null;
  const hidden = boxes.findIndex((other) => isTime(other) && !other.display);
  if (isTime(source) && hidden >= 0 && boxes.count((other) => isTime(other) && other.display) < times) {
    return boxes.setIn([hidden, 'display'], true);
  }
  return boxes.push(
    source.merge({
      identify: `newAdd${Date.now()}`,
      identifySub: null,
      value: '',
      placeholder: '请输入内容',
      keyboardType: 'default',
      scaleEnable: true,
      initY: source.initY + scaleSizeW(20),
      initH: Math.max(source.initH, scaleSizeW(160)),
    }),
  );
}
