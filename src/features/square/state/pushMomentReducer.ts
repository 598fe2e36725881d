/*
 * Keeps the composers' shared state in one immutable record: the chosen topic, the text limits,
 * the post being edited and the flags of the video link hint. Limits come from the app
 * configuration unless the administrator mode is on, which puts its own in their place. A post to
 * edit is turned into a `Moment` and loses its topic marks before it is stored; later changes are
 * merged into that copy.
 */
import { Record, type RecordOf } from 'immutable';
import { actionType, legacyActionTypes } from '@/constants/actionTypes';
import { createReducer } from '@/core/store/createReducer';
import type { ActionOf } from '@/core/store/types';
import { isMoment, Moment, type Subject } from './records';

export interface FeedLimitFields {
  /** how many users one post may mention */
  at_limit: number;
  /** in characters, like the rest */
  comment_max: number;
  comment_min: number;
  post_max: number;
  post_min: number;
}

const defaultLimits: FeedLimitFields = {
  at_limit: 100,
  comment_max: 300,
  comment_min: 0,
  post_max: 500,
  post_min: 0,
};

export const FeedLimit = Record<FeedLimitFields>(defaultLimits, 'FeedLimit');
export type FeedLimit = RecordOf<FeedLimitFields>;

/**
 * The minimums aren't named here, so they stay at the default 0.
 */
const administratorLimit = FeedLimit({ at_limit: 10000, comment_max: 50000, post_max: 50000 });

export interface PushMomentFields {
  selectedSubject: Subject | null;
  feedLimit: FeedLimit;
  administrator: boolean;
  /** The post being edited; the marks of its topics are taken out of its text. */
  updateMoment: Moment | null;
  /** The composer still has to look whether the hint about video links was ever shown. */
  hasYoutubeShowRemmend: boolean;
  /** ... and shows it now */
  needShowYoutubeRemmend: boolean | null;
}

const PushMoment = Record<PushMomentFields>(
  {
    selectedSubject: null,
    feedLimit: FeedLimit(),
    administrator: false,
    updateMoment: null,
    hasYoutubeShowRemmend: true,
    needShowYoutubeRemmend: null,
  },
  'PushMoment',
);
export type PushMomentState = RecordOf<PushMomentFields>;

/**
 * Looks up each limit in `text_limit`, then in `feed`, then in the defaults, not in the current
 * state: a limit that a later configuration leaves out goes back to its default. With `text_limit`
 * {post_max: 800} and `at_limit` 20 in `feed`, the result has post_max 800, at_limit 20 and
 * comment_max 300. Because of `??`, a 0 from the server counts as a value.
 */
function takeLimits(
  state: PushMomentState,
  { payload }: ActionOf<typeof actionType.UPDATE_APP_CONFIG>,
): PushMomentState {
  const feed = payload?.feed;
  // Without `text_limit` the limits in force stay, even if `feed` names some itself. An
  // administrator's limits must not be overwritten by a configuration that arrives later.
  if (!feed?.text_limit || state.administrator) return state;
  const { text_limit } = feed;
  const limits = FeedLimit()
    .toSeq()
    .map((usual, name) => text_limit[name] ?? feed[name] ?? usual);
  return state.set('feedLimit', FeedLimit(limits));
}

/**
 * `replace` with a string takes out the first match only, so each topic in the list removes one
 * mark. With the single topic "cats", "#cats# hi #cats#" becomes " hi #cats#"; the spaces around a
 * mark remain.
 */
function withoutTopicMarks(post: Moment): Moment {
  const marks = (post.subjects ?? []).map((subject) => `#${subject.name}#`);
  return marks.length > 0 && post.text
    ? post.set(
        'text',
        marks.reduce((text, mark) => text.replace(mark, ''), post.text),
      )
    : post;
}

/** What the composers keep beside the post itself. */
export const pushMomentReducer = createReducer<PushMomentState>(PushMoment(), {
  [actionType.UPDATE_PUSHMOMENT_SUBJECT_SELECTED]: (state, { payload }) =>
    state.set('selectedSubject', payload ?? null),
  [actionType.CLEAR_PUSHMOMENT_SUBJECT_SELECTED]: (state) => state.set('selectedSubject', null),
  [actionType.UPDATE_APP_CONFIG]: takeLimits,
  /** Switched off, the limits hold until the server's next configuration. */
  [legacyActionTypes.ADMINISTRATOR]: (state, { administrator }) =>
    state.merge({
      administrator: Boolean(administrator),
      feedLimit: administrator ? administratorLimit : state.feedLimit,
    }),
  [actionType.UPDATE_EDIT_MOMENT_DATA]: (state, { payload }) => {
    // A record is taken as it is, a plain object needs an `_id` to become one, and anything else
    // gives null, which ends the editing.
    const post = isMoment(payload) ? payload : payload?._id ? Moment(payload) : null;
    return state.set('updateMoment', post && withoutTopicMarks(post));
  },
  // Does nothing while no post is being edited. The merge is shallow, and a new text goes in as
  // given, without another removal of topic marks.
  [actionType.UPDATE_EDIT_MOMENT_DATA_VALUE]: (state, { payload }) =>
    state.updateMoment ? state.set('updateMoment', state.updateMoment.merge(payload ?? {})) : state,
  [actionType.UPDATE_YOUTUBE_REMMEND_MSG_HAS_SHOW_STATUS]: (state, { payload }) =>
    state.set('hasYoutubeShowRemmend', payload?.status),
  [actionType.UPDATE_YOUTUBE_REMMEND_MSG_SHOW_STATUS]: (state, { payload }) =>
    state.set('needShowYoutubeRemmend', payload?.status),
  [actionType.USER_LOGOUT]: (state) => state.merge({ selectedSubject: null, updateMoment: null }),
});
