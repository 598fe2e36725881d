/*
 * Serves topics, the posts under them, and the topics that a user subscribed to or looked at. Tabs
 * and topics lie in the same list of subjects; `topicsFor` leaves the tabs out, while `postsOf`
 * accepts either. Opening the posts of a topic also changes state, as it moves the topic to the
 * front of the visitor's viewed list. Pages of posts come from `feedPage`, so they have the same
 * shape as the other lists of posts.
 */
import { posts } from '../../data/posts.mjs';
import { canSee } from '../../data/postView.mjs';
import { subjects, subjectTabs, subjectView, topicsOf } from '../../data/subjects.mjs';
import { codes, fail } from '../../lib/answers.mjs';
import { bySkip } from '../../lib/paging.mjs';
import { feedPage } from './feed.mjs';

/**
 * A tab is a subject that is its own group; its topics carry the tab's `_id` as their `group`.
 */
const isTab = ({ _id, group }) => _id === group;
const topicsFor = ({ state, visitor }, keep = () => true) =>
  subjects(state)
    .filter((subject) => !isTab(subject) && keep(subject))
    .map((subject) => subjectView(state, visitor, subject));

/**
 * Repeats the paging values to the client; a limit that is missing or 0 is given as 10.
 */
const paging = ({ skip, limit }) => ({ skip: Number(skip) || 0, limit: Number(limit) || 10 });

/** The posts of a topic, or of all topics of a group. */
function postsOf(request, subject) {
  const { state, visitor } = request;
  if (!subject) return fail(codes.notFound, '话题不存在');
  // A topic gives just its own name; a tab gives its own and those of all topics in its group. A
  // Set of names is needed because posts may carry a topic without an id.
  const names = new Set(
    subjects(state)
      .filter((other) => other === subject || (isTab(subject) && other.group === subject._id))
      .map(({ name }) => name),
  );
  const list = posts(state).list.filter(
    (entry) => entry.post.subjects.some(({ name }) => names.has(name)) && canSee(state, visitor, entry),
  );
  if (visitor && !isTab(subject)) {
    const topics = topicsOf(state, visitor);
    // Puts the topic first and drops its older place, so no id shows twice: opening b with a, b, c
    // viewed gives b, a, c. Tabs aren't recorded.
    topics.viewed = [subject._id, ...topics.viewed.filter((id) => id !== subject._id)];
  }
  // Takes `isSubscribe` out of the subject, because this answer has it at the top level.
  const { isSubscribe, ...shown } = subjectView(state, visitor, subject);
  return { postData: feedPage(request, list), subject: shown, isSubscribe };
}

/**
 * Keeps the order of the ids, so the viewed list stays latest first, and skips ids that no longer
 * have a subject.
 */
const byIds = (state, user, ids) =>
  ids
    .map((id) => subjects(state).find(({ _id }) => _id === id))
    .filter(Boolean)
    .map((subject) => subjectView(state, user, subject));

const subscribe =
  (step) =>
  ({ state, user, body }) => {
    const subject = subjects(state).find(({ _id }) => _id === body.subject_id);
    if (!subject) return fail(codes.notFound, '话题不存在');
    const { subscribed } = topicsOf(state, user);
    // The comparison with 0 is worked out first, so this asks whether the user already is where
    // the step leads. Returning then keeps a repeated request from changing the count twice.
    if (step > 0 === subscribed.has(subject._id)) return {};
    if (step > 0) subscribed.add(subject._id);
    else subscribed.delete(subject._id);
    subject.subscribeCount += step;
    return {};
  };

export default {
  'GET /feed/subject/top/list': () => subjectTabs,
  'GET /feed/subject/list/recommend': (request) => ({ datas: topicsFor(request, ({ mark }) => mark.is_hot) }),
  'GET /feed/subject/list/normal': (request) => {
    const all = topicsFor(request);
    // The total is that of the whole list, before the page is cut.
    return { datas: bySkip(all, request.query), total: all.length, ...paging(request.query) };
  },
  'GET /feed/subject/list/hot': (request) => ({ data: topicsFor(request, ({ mark }) => mark.is_hot) }),
  'GET /feed/subject/list/official': (request) => topicsFor(request, ({ mark }) => mark.is_official),
  'GET /feed/subject/search': (request) => {
    const { keyword = '' } = request.query;
    // An empty keyword needs its own case, since every string includes the empty one and all
    // topics would match.
    return {
      subjects: keyword ? topicsFor(request, ({ name, desc }) => (name + desc).includes(keyword)) : [],
    };
  },
  /** A name that nobody has used yet is a topic without posts. */
  'GET /feed/subject/post/list': (request) => {
    const name = request.query.subject_name;
    const subject = subjects(request.state).find((other) => other.name === name);
    if (subject) return postsOf(request, subject);
    // Has the same shape as the answer of `postsOf`, with an empty page, so a client can treat
    // both alike.
    return { postData: feedPage(request, []), subject: { _id: '', name }, isSubscribe: false };
  },
  'GET /feed/subject/top/post/list': (request) =>
    postsOf(
      request,
      subjects(request.state).find(({ _id }) => _id === request.query.subject_id),
    ),
  /** The tab "0000" has all topics. */
  'GET /feed/subject/top/subject/list': (request) => {
    const { subject_id } = request.query;
    const all = topicsFor(request, ({ group }) => subject_id === '0000' || group === subject_id);
    return {
      datas: bySkip(all, request.query),
      ...paging(request.query),
      topSubjects: [{ _id: '0000', name: '全部', is_all: true }, ...subjectTabs],
    };
  },
  'GET /feed/subject/subscribe/list': ({ state, user, query }) => ({
    subscribedSubjects: bySkip(byIds(state, user, [...topicsOf(state, user).subscribed]), query),
    ...paging(query),
  }),
  'POST /feed/subject/subscribe/add': subscribe(1),
  'POST /feed/subject/subscribe/remove': subscribe(-1),
  'GET /feed/subject/viewed/list': ({ state, user, query }) => ({
    viewedSubjects: bySkip(byIds(state, user, topicsOf(state, user).viewed), query),
  }),
  'POST /feed/subject/viewed/remove': ({ state, user, body }) => {
    const topics = topicsOf(state, user);
    // Replaces the array on the object from `topicsOf`; an id that isn't in it changes nothing.
    topics.viewed = topics.viewed.filter((id) => id !== body.subject_id);
    return {};
  },
};
