/*
 * Lists activities, publishes and changes them, and takes applications. Handlers work on the list
 * that activities(state) gives and change it and its entries in place, so that later requests see
 * the result. Lists go through pageOf, and activityRecord shapes an entry for the user who asks. A
 * published or edited activity is pending and stays out of the public list, which shows only those
 * whose review is success.
 */
import { activities, activityRecord, templates } from '../../data/activities.mjs';
import { friendsOf } from '../../data/friends.mjs';
import { users } from '../../data/users.mjs';
import { codes, fail } from '../../lib/answers.mjs';
import { byPage } from '../../lib/paging.mjs';
import { idOf } from '../../lib/random.mjs';

/**
 * Finds the activity by the id in the body, so it suits the POST routes; an unknown id is answered
 * before the handler runs. The handler gets no query.
 */
const withActivity = (handler) => (request) => {
  const { state, user, body } = request;
  const activity = activities(state).find(({ _id }) => _id === body.activity_id);
  return activity ? handler({ state, user, body, activity }) : fail(codes.notFound, '活动不存在');
};

function pageOf(list, query) {
  const { list: docs, page, total_page } = byPage(list, query);
  // An empty list still counts as one page. A limit that is missing, 0 or no number is reported as
  // 10.
  return { docs, total: list.length, page, pages: Math.max(total_page, 1), limit: Number(query.limit) || 10 };
}

/** What the publishing screen sends; the times come as a text. */
const fieldsOf = ({ begin_time, activity_id, ...fields }) => ({
  ...fields,
  theme: fields.theme?.trim(),
  begin_time: JSON.parse(begin_time || '[]'),
  review: 'pending',
});

export default {
  'GET /notify/get_activity_list_v1': ({ state, user, query }) => {
    const shown = activities(state).filter(({ review }) => review === 'success');
    const { docs, ...paging } = pageOf(shown, query);
    return { ...paging, list: docs.map((activity) => activityRecord(state, user, activity)) };
  },
  'GET /notify/from_user/list': ({ state, user, query }) => {
    // Type 2, compared as text, lists what the user has joined; any other type lists what the user
    // published.
    const isMine = ({ user_id, joined }) =>
      query.get_type === '2' ? joined.has(user.id) : user_id === user.id;
    const { docs, ...paging } = pageOf(activities(state).filter(isMine), query);
    return { ...paging, docs: docs.map((activity) => activityRecord(state, user, activity)) };
  },
  'GET /notify/from_user/recruit': ({ state, query }) => {
    const activity = activities(state).find(({ _id }) => _id === query.activity_id);
    if (!activity) return fail(codes.notFound, '活动不存在');
    const { docs, ...paging } = pageOf(activity.applicants, query);
    return {
      ...paging,
      docs: docs.map((applicant) => {
        const { uid, name, image, sex, signature } = users(state).get(applicant.user_id);
        // The user's fields come after the applicant's own and win; uid goes out as text.
        return { ...applicant, activity_id: activity._id, uid: String(uid), name, image, sex, signature };
      }),
    };
  },
  'GET /notify/from_user/model_list': () => templates,
  'POST /notify/from_user/apply_or_cancel': withActivity(({ user, body, activity }) => {
    // joined is a Set, so applying twice counts once and leaving without having joined changes
    // nothing.
    if (body.type === 'apply') activity.joined.add(user.id);
    else activity.joined.delete(user.id);
    return {};
  }),
  'POST /notify/from_user/sign_up_recruit': withActivity(({ user, body, activity }) => {
    const { type, comment } = body;
    activity.applicants.unshift({ user_id: user.id, type, comment, created_at: Date.now() });
    return { jump_chat: activity.recruit_info?.jump_chat ?? 0, chat_msg: '你好，我报名了你的活动招募～' };
  }),
  'POST /notify/from_user/delete': withActivity(({ state, activity }) => {
    const all = activities(state);
    all.splice(all.indexOf(activity), 1);
    return {};
  }),
  'POST /notify/from_user/update_notify_in_room': withActivity(({ body, activity }) => {
    activity.in_room = body.in_room;
    return {};
  }),
  'POST /notify/from_user/edit': withActivity(({ body, activity }) => {
    // Editing overwrites what the body names and puts the activity back to pending, even one
    // already shown.
    Object.assign(activity, fieldsOf(body));
    return {};
  }),
  'POST /notify/from_user/release': ({ state, user, body }) => {
    const all = activities(state);
    all.unshift({
      _id: idOf('released', all.length + 1),
      user_id: user.id,
      share_count: 0,
      joined: new Set(),
      applicants: [],
      ...fieldsOf(body),
    });
    return {};
  },
  'GET /block/is_block': ({ state, user, query }) => ({
    block_status: friendsOf(state, user).blocked.has(query.target_user_id) ? 1 : 0,
  }),
};
