/*
 * Carries a post from the button press to the server. publish checks that there is something to
 * send, waits for the uploads and hands the pictures to send, which picks the endpoint and starts
 * the request. The stage ref ties the steps together: it moves from writing through uploading and
 * sending to published, and falls back to writing when an attempt fails.
 */
import { useRef } from 'react';
import { apiPaths } from '@/constants/apiPaths';
import { storageKeys } from '@/constants/storageKeys';
import { callApi, type ResponseOf } from '@/core/api/callApi';
import { failureText } from '@/core/api/failureText';
import { showToast } from '@/core/host/rnToNativeUtils';
import { toast } from '@/core/host/toast';
import { DB } from '@/core/storage';
import { useAppDispatch, useAppStore } from '@/core/store/connect';
import { updateMomentDetails } from '@/features/square/state/momentActions';
import type { Moment } from '@/features/square/state/records';
import type { LoadingHandle } from '@/ui/dialog/Loading';
import { useBackKey } from '@/ui/hooks/useBackKey';
import { useEvent } from '@/ui/hooks/useEvent';
import type { UploadQueue } from '@/ui/upload/UploadQueue';
import type { PostFields, SentPicture } from '../writing/publishEndpoints';

interface Publishing {
  edited?: Moment;
  isTreeHole: boolean;
  queue: UploadQueue;
  /** All of the post but its pictures. */
  getFields: () => PostFields;
  onPublished: () => void;
}

/** By the list that has opened the composer: the key that tells it to load again. */
const refreshKeys = new Map<unknown, string>([
  ['personal', storageKeys.REFRESH_MOMENT],
  ['subject', storageKeys.REFRESH_SUBJECT_MOMENT],
]);

/**
 * An opener other than the two listed has no key, and then nothing is written.
 */
async function tellOpener(): Promise<void> {
  const key = refreshKeys.get(await DB.get(storageKeys.UPDATE_MOMENT_TYPE));
  if (key) await DB.put(key, 'true');
}

/** "发布": checks the post, waits for its pictures and sends it, once. */
export function usePublishPost({ edited, isTreeHole, queue, onPublished, ...form }: Publishing) {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const getFields = useEvent(form.getFields);
  const progress = useRef<LoadingHandle>(null);
  // A ref changes at once, without waiting for a render, so a second quick press already sees the
  // new stage.
  const stage = useRef<'writing' | 'uploading' | 'sending' | 'published'>('writing');
  useBackKey(() => stage.current === 'sending');

  // Leaves 'published' in place, so a post that went through can't be sent again from this screen.
  const finish = () => {
    progress.current?.hide();
    if (stage.current !== 'published') stage.current = 'writing';
  };

  const send = (pictures: SentPicture[]) => {
    stage.current = 'sending';
    // Reads the fields again after the wait instead of reusing those that publish checked.
    const body = { ...getFields(), pictures, apiver: store.getState().app.rnsv };
    // Editing is tested first, so an edited tree hole post goes to the update endpoint as well.
    const request = edited
      ? { api: apiPaths.API_FEED_POST_UPDATE, body: { ...body, post_id: edited._id } }
      : { api: isTreeHole ? apiPaths.API_ADD_TREE_HOLE_MOMENT : apiPaths.API_ADD_MOMENT, body };
    dispatch(
      callApi({
        ...request,
        loading: true,
        success: async ({ data }: ResponseOf<typeof apiPaths.API_FEED_POST_UPDATE>) => {
          stage.current = 'published';
          // Failing to leave the note in storage must not keep onPublished from running, hence the
          // empty catch.
          if (!edited) await tellOpener().catch(() => {});
          else if (data)
            dispatch(updateMomentDetails({ item: edited, newPost: data.new_post, now: data.now }));
          onPublished();
        },
        fail: (failure) => showToast(failureText(failure)),
        done: finish,
      }),
    );
  };

  const publish = async () => {
    if (stage.current !== 'writing') return toast('发送中...');
    const { text } = getFields();
    // Pictures alone are enough. Without them, "" and "   " are both refused, each with its own
    // message.
    if (queue.images.isEmpty() && /^ *$/.test(text)) {
      return toast(text ? '发送内容不能全部为空格' : '发送内容为空');
    }
    stage.current = 'uploading';
    if (!queue.isLoaded()) progress.current?.show();
    const images = await queue.whenLoaded();
    // No result from the queue ends the attempt and makes the button usable again.
    if (!images) return finish();
    send(
      images
        .toArray()
        .map(({ url, fileId, aspectRatio }) => ({ url, image_id: fileId, aspect_ratio: aspectRatio })),
    );
  };

  return { publish, progress };
}
