/*
 * Publishes a local file or a YouTube link as a video post. Both ways hand `publish` a function
 * that prepares the video, by uploading cover and file or by fetching the link's thumbnail, and
 * `publish` sends the result with the written fields. The `stage` ref runs from 'writing' through
 * 'preparing' and 'sending' to 'over', and falls back to 'writing' after a failure. `addresses`
 * keeps finished uploads between attempts.
 */
import { useRef } from 'react';
import { actionType } from '@/constants/actionTypes';
import { callApi } from '@/core/api/callApi';
import { toast } from '@/core/host/toast';
import { uploadPicture, uploadVideo } from '@/core/host/uploads';
import { useAppDispatch, useAppStore } from '@/core/store/connect';
import { getYoutubeMeta } from '@/features/square/shared/youtube/getYoutubeMeta';
import { youtubeParser } from '@/features/square/shared/youtube/youtubeParser';
import { useBackKey } from '@/ui/hooks/useBackKey';
import { useCloseSelf } from '@/ui/hooks/useCloseSelf';
import { useEvent } from '@/ui/hooks/useEvent';
import { useMount } from '@/ui/hooks/useMount';
import type { Written } from '../writing/publishEndpoints';

declare global {
  interface Endpoints {
    '/feed/post/video_add': { body: Written & { poster_uid?: string | number | null; video: SentVideo } };
  }
}

interface SentVideo {
  video_type: number;
  url: string;
  cover_url?: string;
  cover_aspect_ratio: number;
  /** of a linked video */
  video_id?: string;
}

export const videoTypes = { local: 1, youtube: 2 } as const;
/**
 * Width by height, so 3 wide to 4 high. A linked video is sent with it, since its size is not
 * measured.
 */
export const DEFAULT_RATIO = 0.75;

export interface LocalVideo {
  path: string;
  size: number;
  /** width by height */
  ratio: number;
  cover: string;
}

/** Publishes one video at a time. After a failure, only what has not arrived is uploaded again. */
export function usePublishVideo(readFields: () => Written) {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const closeSelf = useCloseSelf();
  const getFields = useEvent(readFields);
  // A ref and not state: code that resumes after an await must see the present stage, and a change
  // needs no new drawing.
  const stage = useRef<'writing' | 'preparing' | 'sending' | 'over'>('writing');
  /** By the file's path. */
  const addresses = useRef(new Map<string, string>()).current;

  const isPreparing = () => stage.current === 'preparing';
  // Hides the loading state just when 'preparing' ends, which pairs it with the SHOW_LOADING in
  // `publish`, whether the files arrived, failed or the screen was left.
  const moveOn = (next: typeof stage.current) => {
    if (isPreparing()) dispatch({ type: actionType.HIDE_LOADING });
    stage.current = next;
  };
  useBackKey(() => stage.current === 'sending');
  // Leaving drops a post that still waits for its files.
  useMount(() => () => moveOn('over'));

  const publish = async (prepare: () => Promise<SentVideo | null>, failure: string) => {
    if (stage.current !== 'writing') return;
    stage.current = 'preparing';
    dispatch({ type: actionType.SHOW_LOADING });
    // A rejected preparation counts like one without a result: both end in the `failure` toast.
    const video = await prepare().catch(() => null);
    // The stage is 'over' here if the screen closed during the wait.
    if (!isPreparing()) return;
    moveOn(video ? 'sending' : 'writing');
    if (!video) return toast(failure);
    dispatch(
      callApi({
        api: '/feed/post/video_add',
        body: { poster_uid: store.getState().userInfoReducer.data?.uid, video, ...getFields() },
        loading: true,
        success: () => {
          stage.current = 'over';
          toast('视频发布成功，审核通过后将发布到社区');
          closeSelf();
        },
        done: () => {
          // After a success the stage stays 'over', which refuses a second publish while the
          // screen closes.
          if (stage.current === 'sending') stage.current = 'writing';
        },
      }),
    );
  };

  const addressOf = async (path: string, upload: () => ReturnType<typeof uploadPicture>) => {
    // Skips the upload for a known path, and once the screen is gone. If the cover arrived but the
    // video failed, the next attempt finds the cover here and uploads the video alone.
    const file = !addresses.has(path) && isPreparing() && (await upload());
    if (file) addresses.set(path, file.file_url);
    return addresses.get(path);
  };

  return {
    uploadVideoAndCover: ({ path, size, ratio, cover }: LocalVideo) =>
      publish(async () => {
        const cover_url = await addressOf(cover, () => uploadPicture(cover));
        const url = cover_url && (await addressOf(path, () => uploadVideo(path, size)));
        return url ? { video_type: videoTypes.local, url, cover_aspect_ratio: ratio, cover_url } : null;
      }, '上传失败，请稍后重试'),

    uploadYoutubeVideo(url: string) {
      const video_id = youtubeParser(url);
      if (!video_id) return toast(url ? '请输入正确的youtube链接' : '请输入youtube链接');
      publish(async () => {
        const { thumbnail_url: cover_url } = await getYoutubeMeta(video_id);
        return {
          video_type: videoTypes.youtube,
          url,
          cover_aspect_ratio: DEFAULT_RATIO,
          cover_url,
          video_id,
        };
      }, '请求出错');
    },
  };
}
