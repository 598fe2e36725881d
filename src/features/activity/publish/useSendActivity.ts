/*
 * Turns the filled-in form into one request to the server. `send` checks the form, waits for the
 * background's fields, captures and uploads the poster, and then dispatches the call with the
 * form, the background and the poster's address in one body. A ref marks the send that is under
 * way; a second `send` and the back key both look at it. The caller has to mount the loading
 * dialog on the returned `progress`, or the wait goes unseen.
 */
import { type RefObject, useRef } from 'react';
import { apiPaths } from '@/constants/apiPaths';
import { callApi } from '@/core/api/callApi';
import { failureText } from '@/core/api/failureText';
import { showToast } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import { uploadPicture } from '@/core/host/uploads';
import { useAppDispatch } from '@/core/store/connect';
import { whenIdle } from '@/core/utils/whenIdle';
import { tellFirstProblem } from '@/features/login/shared/forms/tellFirstProblem';
import type { LoadingHandle } from '@/ui/dialog/Loading';
import { useBackKey } from '@/ui/hooks/useBackKey';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useIsOpen } from '@/ui/hooks/useIsOpen';
import type { ActivityFields } from '../state/Activity';
import { getMyActivities } from '../state/ownActivities';
import { type ActivityForm, activityBody, remindBaseParams } from './activityForm';
import type { ActivityEditHandle } from './poster/ActivityEdit';
import type { Background } from './useBackground';

/**
 * Declaration merging ties both paths to one body type, so that the choice between them in `send`
 * needs no second body.
 */
declare global {
  interface Endpoints {
    [apiPaths.API_NOTIFY_FROM_USER_EDIT]: { body: SentActivity };
    [apiPaths.API_NOTIFY_FROM_USER_RELEASE]: { body: SentActivity };
  }
}

interface SentActivity
  extends ReturnType<typeof activityBody>,
    Pick<ActivityFields, 'origin_url' | 'is_model' | 'model_id' | 'customize_url'> {
  /** of the one that is edited */
  activity_id?: string;
}

/** Captures the poster, uploads it and sends the activity; one send at a time, which the back key can't leave. */
export function useSendActivity(editor: RefObject<ActivityEditHandle | null>, activity_id?: string | null) {
  const dispatch = useAppDispatch();
  const close = useCloseSelf();
  const isOpen = useIsOpen();
  const progress = useRef<LoadingHandle>(null);
  // A ref and not state, since two quick presses can come before the next render, and the second
  // would still read false from state.
  const isSending = useRef(false);
  useBackKey(() => isSending.current);

  // Takes back both marks of a send together. With the flag left on, further presses would do
  // nothing; with the dialog left up, the form would stay covered.
  const end = () => {
    isSending.current = false;
    progress.current?.hide();
  };
  const uploadPoster = async () => {
    const capture = await editor.current?.viewShot().catch(() => null);
    return capture ? (await uploadPicture(capture.replace('file://', '')))?.file_url : undefined;
  };

  async function send(form: ActivityForm, background: Background): Promise<void> {
    // The flag is tested first, so a press during a send doesn't check the form again or tell its
    // problems.
    if (isSending.current || tellFirstProblem(remindBaseParams(form))) return;
    isSending.current = true;
    // From the start: an own picture may still be on its way, and the poster must not change meanwhile.
    progress.current?.show();
    const ground = await background.fields();
    if (!ground) return end();
    const customize_url = await uploadPoster();
    // The screen may have closed during the uploads; then nothing is sent.
    if (!isOpen()) return;
    if (!customize_url) {
      toast('发布活动失败，稍后请重新尝试');
      return end();
    }
    // An `activity_id` picks the edit path and joins the body; null, undefined or an empty one
    // spreads to nothing, and the release path is taken.
    dispatch(
      callApi({
        api: activity_id ? apiPaths.API_NOTIFY_FROM_USER_EDIT : apiPaths.API_NOTIFY_FROM_USER_RELEASE,
        body: { ...activityBody(form), ...ground, customize_url, ...(activity_id && { activity_id }) },
        success() {
          if (activity_id) dispatch(callApi(getMyActivities(1, 1)));
          close();
        },
        fail: (failure) => whenIdle(() => showToast(failureText(failure))),
        done: end,
      }),
    );
  }
  return { send, progress };
}
