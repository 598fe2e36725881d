/*
 * Lays the form and the poster side by side in a strip twice as wide as the window and slides
 * between them. One form state feeds both pages, and each writes back through `change`, so a text
 * typed on one shows on the other. The right header button checks the form before it turns to the
 * poster; pressed there, it sends the form with the background. The strip of backgrounds stands
 * both in the form and in the chooser sheet, and one date picker serves the rows of both pages.
 */
import { useCallback, useRef, useState } from 'react';
import { Animated, Keyboard, StyleSheet, View } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import type { ScreenProps } from '@/core/routing/routes';
import { useAppDispatch } from '@/core/store/connect';
import { USE_NATIVE_DRIVER, WINDOW_WIDTH } from '@/core/utils/sizes';
import { tellFirstProblem } from '@/features/login/shared/forms/tellFirstProblem';
import { DatePicker } from '@/ui/dialog/DatePicker';
import { Loading } from '@/ui/dialog/Loading';
import { useAfterClose } from '@/ui/dialog/useAfterClose';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useMount } from '@/ui/hooks/useMount';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { PageHeader } from '@/ui/page/PageHeader';
import { colors } from '@/ui/theme/theme';
import { UploadDialogs, type UploadDialogsHandle } from '@/ui/upload/UploadDialogs';
import type { Activity } from '../state/Activity';
import { getTemplates } from '../state/ownActivities';
import {
  type ChangeForm,
  editedActivity,
  type NewActivityParams,
  remindBaseParams,
  startForm,
} from './activityForm';
import { BackgroundStrip } from './BackgroundStrip';
import { FormPage } from './FormPage';
import { ActivityEdit, type ActivityEditHandle } from './poster/ActivityEdit';
import { ActivityTemplate } from './poster/ActivityTemplate';
import { useBackground } from './useBackground';
import { useSendActivity } from './useSendActivity';

declare global {
  // The two kinds of params are told apart by `editedActivity`, and with none at all the form
  // starts empty.
  interface RouteParams {
    /** The square also names the height of its page, which is not used. */
    PushActivity: (NewActivityParams & { realHeight?: number }) | Activity | undefined;
  }
}

/** Applies for a new activity, or changes one that is under review: first the form, then the poster. */
export default function PushActivity({ route: { params }, navigation }: ScreenProps<'PushActivity'>) {
  const dispatch = useAppDispatch();
  const close = useCloseSelf();
  // Taken once, at the first render, so the activity being edited stays the same even if the
  // route's params change later.
  const [edited] = useState(() => editedActivity(params));
  const [form, setForm] = useState(() => startForm(params));
  // Merges into the newest state, so two changes in a row both stay, and a caller passes only the
  // fields it alters.
  const change = useCallback<ChangeForm>((fields) => setForm((now) => ({ ...now, ...fields })), []);
  const background = useBackground(edited);
  const editor = useRef<ActivityEditHandle>(null);
  // `send` reaches the poster through this ref. Both pages therefore stay mounted, and the one out
  // of sight is only moved aside and hidden from screen readers. A new activity has no id to pass.
  const { send, progress } = useSendActivity(editor, edited?._id);
  useMount(() => {
    // With the gesture on, a sideways drag on the poster could leave the screen instead of moving
    // a box.
    navigation.setOptions({ gestureEnabled: false });
    dispatch(getTemplates());
  });

  const [isOnPoster, setOnPoster] = useState(false);
  const [translateX] = useState(() => new Animated.Value(0));
  const turn = (toPoster: boolean) => {
    setOnPoster(toPoster);
    // The strip moves left by one page: in a window 390 wide it goes from 0 to -390, and back to 0
    // for the form.
    const toValue = toPoster ? -WINDOW_WIDTH : 0;
    Animated.timing(translateX, { toValue, duration: 250, useNativeDriver: USE_NATIVE_DRIVER }).start();
  };
  const guardSend = useTapGuard(2000);
  const goOn = () => {
    Keyboard.dismiss();
    if (isOnPoster) guardSend(() => send(form, background));
    else if (!tellFirstProblem(remindBaseParams(form))) turn(true);
  };

  // Starts at the time of the first row, or at the present moment while that row is null.
  const [date, setDate] = useState(() => new Date(form.dateArray[0] ?? Date.now()));
  const [pickedRow, setPickedRow] = useState(0);
  const [isPicking, setPicking] = useState(false);
  const showDatePicker = (row: number) => {
    Keyboard.dismiss();
    // The picker hands back only a date, so the row it was opened for has to be remembered here.
    setPickedRow(row);
    setPicking(true);
  };
  const takeDate = (chosen: Date) => {
    setDate(chosen);
    // Replaces just the picked row: with row 1 picked, [a, null] becomes [a, chosen].
    change({ dateArray: form.dateArray.map((time, row) => (row === pickedRow ? chosen.getTime() : time)) });
  };

  const sources = useRef<UploadDialogsHandle>(null);
  const [isChoosing, setChoosing] = useState(false);
  const afterChooser = useAfterClose();
  const addPicture = () => sources.current?.add();
  const addAfterChooser = () => {
    // Held before the sheet is told to close, so the action is already waiting when
    // `onAnimationEnd` reports. Opening the upload dialog at once would put it over a sheet that
    // is still closing.
    afterChooser.hold(addPicture);
    setChoosing(false);
  };

  return (
    <View style={styles.screen}>
      <PageHeader
        title={tranlationText('活动发布申请')}
        rightText={tranlationText(isOnPoster ? '确认' : '编辑/预览')}
        rightNoRepeatTime={200}
        onPressLeft={isOnPoster ? () => turn(false) : close}
        onPressRight={goOn}
      />
      <Animated.View style={[styles.pages, { transform: [{ translateX }] }]}>
        <View aria-hidden={isOnPoster} style={styles.page}>
          <FormPage form={form} onChange={change} showDatePicker={showDatePicker}>
            <BackgroundStrip background={background} onAdd={addPicture} />
          </FormPage>
        </View>
        <View aria-hidden={!isOnPoster} style={styles.page}>
          <ActivityEdit
            ref={editor}
            form={form}
            templateImg={background.address}
            onChange={change}
            showDatePicker={showDatePicker}
            onPressModels={() => setChoosing(true)}
          />
        </View>
      </Animated.View>
      <ActivityTemplate
        visible={isChoosing}
        onClose={() => setChoosing(false)}
        onAnimationEnd={afterChooser.onAnimationEnd}
      >
        <BackgroundStrip background={background} onAdd={addAfterChooser} />
      </ActivityTemplate>
      <DatePicker
        visible={isPicking}
        mode="datetime"
        is24Hour
        userOrgDatePicker
        date={date}
        minimumDate={new Date()}
        onClose={() => setPicking(false)}
        onPressSure={takeDate}
      />
      <UploadDialogs ref={sources} queue={background.queue} title="请选择图片" />
      <Loading ref={progress} loadingTitle={tranlationText('正在上传...')} />
    </View>
  );
}

/**
 * `overflow: 'hidden'` cuts off the page that lies beyond the window's edge.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: colors.page },
  pages: { flex: 1, width: 2 * WINDOW_WIDTH, flexDirection: 'row' },
  page: { width: WINDOW_WIDTH },
});
