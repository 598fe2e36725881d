/*
 * Sends moderators' requests about posts and comments and reports the outcome in a toast. An
 * application ends with that toast, while featuring and pinning also dispatch the matching feed
 * action, and only after the server has agreed, so the lists don't run ahead of it. Pinning may
 * need two endpoints; sendTogether starts the requests side by side and acts once, after the last
 * of them has succeeded.
 */
import { apiPaths } from '@/constants/apiPaths';
import { type ApiFailure, callApi, type ResponseOf } from '@/core/api/callApi';
import type { BodyOf } from '@/core/api/endpoints';
import { failureText } from '@/core/api/failureText';
import { toast } from '@/core/host/toast';
import type { AppThunk } from '@/core/store/types';
import type { OfPost } from './postEndpoints';
import type { Moment } from './records';
import { cancelFeedSetQC, cancelFeedSetTop, updateFeedSetQC, updateFeedSetTop } from './squareActions';

declare global {
  interface Endpoints {
    [apiPaths.API_FEED_M_REQUITE_ITEM_POST_SET_QC]: Application;
    [apiPaths.API_FEED_M_REQUITE_ITEM_DELETE_POST]: Application;
    [apiPaths.API_FEED_M_REQUITE_ITEM_COMMENT_SET_QC]: Application;
    [apiPaths.API_FEED_M_REQUITE_ITEM_DELETE_COMMENT]: Application;
    [apiPaths.API_FEED_POST_ADMIN_SET_QC]: { body: OfPost };
    [apiPaths.API_FEED_POST_ADMIN_CANCEL_QC]: { body: OfPost };
    [apiPaths.API_FEED_POST_ADMIN_SET_UP]: {
      body: OfPost & { minutes: number; intop: string; subject_id?: string; is_subject?: boolean };
    };
    [apiPaths.API_FEED_POST_ADMIN_RECOMMEND_SET_UP]: { body: OfPost & { minutes: number } };
    [apiPaths.API_FEED_POST_ADMIN_CANCEL_UP]: { body: OfPost };
    [apiPaths.API_FEED_POST_ADMIN_RECOMMEND_CANCEL_UP]: { body: OfPost };
  }
}

interface Application {
  body: { content_id: string | null };
  data: { success?: boolean; message?: string } | null;
}

export type ApplicationPath =
  | typeof apiPaths.API_FEED_M_REQUITE_ITEM_POST_SET_QC
  | typeof apiPaths.API_FEED_M_REQUITE_ITEM_DELETE_POST
  | typeof apiPaths.API_FEED_M_REQUITE_ITEM_COMMENT_SET_QC
  | typeof apiPaths.API_FEED_M_REQUITE_ITEM_DELETE_COMMENT;

/** A moderator asks that a post or a comment be featured or deleted; the answer may be a refusal. */
export const applyToModerators = (api: ApplicationPath, content_id: string | null, noRepeat = false) =>
  callApi({
    api,
    body: { content_id },
    noRepeat,
    // An answer without data counts as submitted. With success false the message is shown, or the
    // fallback text if that is missing or empty.
    success: ({ data }: ResponseOf<ApplicationPath>) =>
      toast(!data || data.success ? '申请已提交' : data.message || '未知错误'),
  });

export const featurePost =
  ({ _id }: Moment, features: boolean): AppThunk =>
  (dispatch) => {
    const body = { post_id: _id ?? '' };
    dispatch(
      callApi({
        api: features ? apiPaths.API_FEED_POST_ADMIN_SET_QC : apiPaths.API_FEED_POST_ADMIN_CANCEL_QC,
        body,
        success: () => {
          toast(features ? '加精操作成功' : '取消加精操作成功');
          dispatch(features ? updateFeedSetQC(body) : cancelFeedSetQC(body));
        },
      }),
    );
  };

export interface Pin {
  minutes: number;
  /** "1" shows that the post is pinned. */
  intop: string;
  onRecommendPage: boolean;
  /** The topic that the pin is limited to. */
  subjectId?: string | null;
}

export const masterFeedSetTop =
  ({ _id }: Moment, { minutes, intop, onRecommendPage, subjectId }: Pin): AppThunk =>
  (dispatch) => {
    const pin = { post_id: _id ?? '', minutes, intop };
    // Without a topic both fields stay out of the body; with one, is_subject goes along with the
    // id.
    const limit = subjectId ? { subject_id: subjectId, is_subject: true } : {};
    const requests: Request[] = [{ api: apiPaths.API_FEED_POST_ADMIN_SET_UP, body: { ...pin, ...limit } }];
    // The recommend page has its own endpoint, whose body takes neither intop nor the topic.
    if (onRecommendPage) {
      requests.push({ api: apiPaths.API_FEED_POST_ADMIN_RECOMMEND_SET_UP, body: { post_id: _id, minutes } });
    }
    dispatch(
      sendTogether(requests, () => {
        // Runs after one success, or after two with onRecommendPage. pin carries no topic fields,
        // so the store isn't told of that limit.
        dispatch(updateFeedSetTop(pin));
        toast('置顶成功');
      }),
    );
  };

export const masterFeedCancelSetTop =
  ({ _id }: Moment): AppThunk =>
  (dispatch) => {
    const body = { post_id: _id ?? '' };
    // Both cancellations are sent every time, since nothing passed in tells on which page the post
    // was pinned.
    const requests = [
      { api: apiPaths.API_FEED_POST_ADMIN_CANCEL_UP, body },
      { api: apiPaths.API_FEED_POST_ADMIN_RECOMMEND_CANCEL_UP, body },
    ];
    dispatch(
      sendTogether(requests, () => {
        dispatch(cancelFeedSetTop(body));
        toast('取消置顶成功');
      }),
    );
  };

type PinPath =
  | typeof apiPaths.API_FEED_POST_ADMIN_SET_UP
  | typeof apiPaths.API_FEED_POST_ADMIN_RECOMMEND_SET_UP
  | typeof apiPaths.API_FEED_POST_ADMIN_CANCEL_UP
  | typeof apiPaths.API_FEED_POST_ADMIN_RECOMMEND_CANCEL_UP;

/**
 * A union with one member for each path, so a path paired with a body of the wrong shape doesn't
 * compile.
 */
type Request = { [Path in PinPath]: { api: Path; body: BodyOf<Path> } }[PinPath];

/** Only the first failure is told. */
const sendTogether =
  (requests: readonly Request[], onAllSucceeded: () => void): AppThunk =>
  (dispatch) => {
    // Counts down only on success: with two requests and one failure it stops at 1 and
    // onAllSucceeded never runs. What the other request changed on the server isn't undone here.
    let awaited = requests.length;
    let hasFailed = false;
    const success = () => {
      awaited -= 1;
      if (awaited === 0) onAllSucceeded();
    };
    const fail = (failure: ApiFailure) => {
      if (!hasFailed) toast(failureText(failure, '未知错误'));
      hasFailed = true;
    };
    // The requests don't wait for one another, so their answers may come in either order.
    for (const request of requests) dispatch(callApi({ ...request, success, fail }));
  };
