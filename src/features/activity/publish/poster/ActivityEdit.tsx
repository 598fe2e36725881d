/*
 * Draws the poster and lets its boxes be edited in place. A box shows a text of the form, one of
 * its start times, or a text of its own. Texts of the form go up through `onChange` and times
 * through the date picker, while colour, letter size, added boxes and hidden ones live in the list
 * kept here. Position and size are known only to the boxes themselves. For the picture, the parent
 * calls the handle, which leaves edit mode and then waits for the capture.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppSelector } from '@/core/store/connect';
import { scaleSizeW, setSpText } from '@/core/utils/screen';
import { useEvent } from '@/ui/hooks/useEvent';
import { colors, gradients } from '@/ui/theme/theme';
import { formatStartTime } from '../../state/Activity';
import { type ActivityForm, type ChangeForm, SHORT_TEXT } from '../activityForm';
import { type ActivityInput, type ActivityInputFields, addBox, prefilledBoxes } from './ActivityInput';
import { AnimateInput } from './AnimateInput';
import { TextInputModal } from './TextInputModal';
import { useCapture } from './useCapture';

export interface ActivityEditHandle {
  /** Goes to the preview, and answers the address of a JPEG of the poster. */
  viewShot(): Promise<string>;
}

interface ActivityEditProps {
  ref: Ref<ActivityEditHandle>;
  form: ActivityForm;
  /**
   * Without an address no image is drawn, and the poster is captured on its plain colour.
   */
  templateImg?: string | null;
  onChange: ChangeForm;
  /**
   * The slot is an index into `dateArray`, the same number as the row in the form.
   */
  showDatePicker: (slot: number) => void;
  onPressModels: () => void;
}

/**
 * All of these are plain texts in the form, so `textIn` can return them as they are.
 */
type TextField = 'roomNumber' | 'masterID' | 'activityTheme' | 'activityDetail' | 'recruitContent';

/** The boxes that show a text of the form, and write to it. */
const bound = new Map<string | null, { field: TextField; prefix?: string; maxLength?: number }>([
  ['roomNumber', { field: 'roomNumber', prefix: '房间号:', maxLength: SHORT_TEXT }],
  ['masterID', { field: 'masterID', prefix: '主持人ID:', maxLength: SHORT_TEXT }],
  ['theme', { field: 'activityTheme', maxLength: SHORT_TEXT }],
  ['detail', { field: 'activityDetail' }],
  ['recruit', { field: 'recruitContent' }],
]);

/**
 * The form comes first, then a chosen start time, then the box's own text. A time box whose row is
 * still null ends at '', which makes the box show its placeholder.
 */
function textIn({ identify, identifySub, value }: ActivityInput, form: ActivityForm): string {
  const field = bound.get(identify)?.field;
  if (field) return form[field];
  const time = identifySub === null ? null : form.dateArray[identifySub];
  return time ? formatStartTime(time) : (value ?? '');
}

/**
 * A time box needs its row: slot 1 is not drawn while the form has one row, since 1 < 1 is false.
 * A box without a slot counts as slot 0 and passes, because `startForm` gives at least one row.
 */
const isDrawn = ({ display, identify, identifySub }: ActivityInput, form: ActivityForm) =>
  display && (identifySub ?? 0) < form.dateArray.length && (identify !== 'recruit' || form.recruitStatus);

/** The poster: the form's texts in boxes over a background. */
export function ActivityEdit({
  ref,
  form,
  templateImg,
  onChange,
  showDatePicker,
  onPressModels,
}: ActivityEditProps) {
  const realHeight = useAppSelector(({ app }) => app.realHeight);
  // The function itself is handed over, so the boxes are built once and not on each render.
  const [inputArray, setInputArray] = useState(prefilledBoxes);
  const [displayEdit, setDisplayEdit] = useState(true);
  // Closing clears only `visible`. The place stays, so the dialog doesn't switch to another box
  // while it goes away.
  const [dialog, setDialog] = useState({ place: 0, visible: false });
  // The key belongs on the image: when it changes, the image is mounted anew and loads again.
  const { canvas, key, onLoad, onError, capture } = useCapture(templateImg);
  // Made without dependencies, so the handle is renewed on each render and `viewShot` calls a
  // `capture` that knows the present state of the background.
  useImperativeHandle(ref, () => ({
    viewShot() {
      // Comes before the capture, so that the picture has no frames or handles. The poster stays
      // in preview afterwards.
      setDisplayEdit(false);
      return capture();
    },
  }));

  // Works on the newest list, so changes of colour and size that follow each other closely don't
  // undo one another.
  const changeBox = (place: number, fields: Partial<ActivityInputFields>) =>
    setInputArray((boxes) => boxes.update(place, (box) => box?.merge(fields)));
  const hide = useEvent((place: number) => changeBox(place, { display: false }));
  // The number of rows limits the time boxes. With two rows and one box shown, adding from it
  // shows the next slot; with a single row it gives a free box instead.
  const add = useEvent((place: number) =>
    setInputArray(addBox(inputArray, inputArray.get(place)!, form.dateArray.length)),
  );
  const open = useEvent((place: number) => {
    const slot = inputArray.get(place)?.identifySub ?? null;
    // Slot 0 is a real start time, so the test is for null and not for a falsy value.
    if (slot === null) setDialog({ place, visible: true });
    else showDatePicker(slot);
  });

  // Boxes are never taken out of the list and the place starts at 0, so there is a box here even
  // before the dialog first opens.
  const openBox = inputArray.get(dialog.place)!;
  // An added box has no entry, so its text has no limit and is written to the box's own `value`.
  const { field, maxLength } = bound.get(openBox.identify) ?? {};
  return (
    <>
      <View ref={canvas} collapsable={false} testID="poster" style={[styles.canvas, { height: realHeight }]}>
        {templateImg ? (
          // The plain picture: a browser's capture stretches the cached one.
          <Image
            key={key}
            source={{ uri: templateImg }}
            fadeDuration={0}
            onLoad={onLoad}
            onError={onError}
            style={StyleSheet.absoluteFill}
          />
        ) : null}
        {inputArray.toArray().map((box, place) => (
          <AnimateInput
            key={place}
            box={box}
            place={place}
            display={isDrawn(box, form)}
            value={textIn(box, form)}
            prefix={tranlationText(bound.get(box.identify)?.prefix ?? '')}
            editEnable={displayEdit}
            onPressInput={open}
            onPressAddBtn={add}
            onPressDeteleBtn={hide}
          />
        ))}
      </View>
      <View style={styles.tools}>
        <Tool icon={require('@assets/img/activity/template.png')} label="模板" onPress={onPressModels} />
        <Tool
          icon={
            displayEdit
              ? require('@assets/img/activity/preview.png')
              : require('@assets/img/activity/edit.png')
          }
          label={displayEdit ? '预览' : '编辑'}
          onPress={() => setDisplayEdit(!displayEdit)}
        />
      </View>
      <TextInputModal
        visible={dialog.visible}
        box={openBox}
        value={textIn(openBox, form)}
        maxLength={maxLength}
        onChangeText={(value) => (field ? onChange({ [field]: value }) : changeBox(dialog.place, { value }))}
        onPressColor={(colorIndex) => changeBox(dialog.place, { colorIndex })}
        fontSizeChange={(fontSize) => changeBox(dialog.place, { fontSize })}
        onClose={() => setDialog((now) => ({ ...now, visible: false }))}
      />
    </>
  );
}

/**
 * The label is the Chinese source text and is translated here, so callers pass it untranslated.
 */
const Tool = ({ icon, label, onPress }: { icon: number; label: string; onPress: () => void }) => (
  <Pressable role="button" onPress={onPress} style={styles.tool}>
    <Image source={icon} style={styles.icon} />
    <Text style={styles.label}>{tranlationText(label)}</Text>
  </Pressable>
);

/**
 * The tools take whatever height the canvas leaves, as the canvas has a fixed one.
 */
const styles = StyleSheet.create({
  canvas: { overflow: 'hidden', backgroundColor: gradients.night[0] },
  tools: {
    flex: 1,
    paddingTop: scaleSizeW(10),
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    backgroundColor: colors.card,
  },
  tool: {
    width: scaleSizeW(160),
    height: scaleSizeW(80),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSizeW(12),
  },
  icon: { width: scaleSizeW(30), height: scaleSizeW(30) },
  label: { fontSize: setSpText(30), color: colors.strong },
});
