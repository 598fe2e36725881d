/*
 * Answers with lists of people around the signed-in user and changes whom that user follows. Each
 * list becomes pairs of an id and a start time, which `page` cuts and `row` fills in with the
 * person's details and ties to the user. The list of live hosts uses `row` as well, but picks its
 * people and their rooms by position, so the same follows give the same hosts. Removing a card
 * records its id for that user.
 */
import { briefFamily } from '../../data/families.mjs';
import { follow, followsOf, unfollow } from '../../data/follows.mjs';
import { friendsOf } from '../../data/friends.mjs';
import { peopleToFollow, removedFromCards } from '../../data/recommendations.mjs';
import { rooms } from '../../data/rooms.mjs';
import { briefUser, users } from '../../data/users.mjs';
import { codes, fail } from '../../lib/answers.mjs';
import { bySkip, skipCounts } from '../../lib/paging.mjs';

/** A row of the lists of people; `since` is when the follow began. */
function row(state, user, id, since) {
  const { following, fans } = followsOf(state, user);
  // The `last_time` below is worked out from the `uid`: 95 % 90 is 5, so that person was last here
  // 5,000,000 ms ago, about 83 minutes. The remainder keeps it under 25 hours.
  const person = users(state).get(id);
  return {
    ...briefUser(person),
    is_followed: following.has(id),
    be_followed: fans.has(id),
    is_friend: friendsOf(state, user).byId.has(id),
    followed_at: since && new Date(since).toISOString(),
    last_time: Date.now() - (person.uid % 90) * 1_000_000,
    location_v2: person.location_v2,
  };
}

/**
 * Takes a Map from id to start time or an array of such pairs, which is why the total is `size` or
 * else `length`. A null start time, as the recommended people have, stays null in `followed_at`.
 */
const page = ({ state, user, query }, people) => ({
  datas: bySkip([...people], query).map(([id, since]) => row(state, user, id, since)),
  ...skipCounts(people.size ?? people.length, query),
});

function familyBadge(n) {
  const { image, name } = briefFamily(n);
  return { image, short_name: name.slice(0, 3) };
}

/** One in twelve of those followed is a live host, in one of the rooms. */
function liveHosts(request) {
  const { state, user } = request;
  const { following } = followsOf(state, user);
  // At least one such room must exist once somebody is followed, because the index below is a
  // remainder by the number of stages.
  const stages = rooms(state).list.filter(({ level }) => level === 'fm' || level === 'audio');
  // Takes the positions 0, 12, 24 and so on: 30 follows give 3 hosts, and beyond ten hosts no more
  // are added.
  const hosts = [...following].filter((_, i) => i % 12 === 0).slice(0, 10);
  return {
    datas: hosts.map(([id, since], i) => {
      // Steps of five spread the hosts over the rooms: with 12 stages they get 0, 5, 10, 3 and so
      // on.
      const { room_id, level, child_type } = stages[(i * 5) % stages.length];
      // The hosts at positions 3 and 7 get the short status without a room; the others name the
      // room they are in.
      const status = i % 4 === 3 ? `0:${since}` : `2:${Date.now()}:${room_id}:${level}:${child_type}:1:`;
      return {
        ...row(state, user, id, since),
        ol_status: status,
        grp_info: i % 3 === 1 ? familyBadge(i + 1) : undefined,
      };
    }),
    follow_count: following.size,
  };
}

export default {
  'GET /feed/userlist/follower': (request) => page(request, followsOf(request.state, request.user).fans),
  'GET /feed/userlist/follow': (request) => page(request, followsOf(request.state, request.user).following),
  'GET /feed/userlist/follow_and_fm_host': liveHosts,
  'GET /feed/userlist/recommends': (request) =>
    page(
      request,
      peopleToFollow(request.state, request.user, 60).map(({ id }) => [id, null]),
    ),
  'POST /feed/follower/add': ({ state, user, body }) => {
    if (user.isTourist) return fail(codes.badRequest, '请先登录');
    return follow(state, user, body.user_id) ? {} : fail(codes.badRequest, '不能关注该用户');
  },
  'POST /feed/follower/remove': ({ state, user, body }) => {
    unfollow(state, user, body.user_id);
    return {};
  },
  'GET /feed/list/user_card/del': ({ state, user, query }) => {
    // Ids of users and of subjects go into the same collection, so one lookup there covers both
    // kinds of card.
    removedFromCards(state, user).add(query.user_id);
    return {};
  },
  'GET /feed/list/subject_card/del': ({ state, user, query }) => {
    removedFromCards(state, user).add(query.subject_id);
    return {};
  },
};
