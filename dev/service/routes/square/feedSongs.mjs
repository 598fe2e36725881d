/*
 * Keeps, on each post with a song, the users who have it among their favourite music; both routes
 * share `change`, and the music ids they get are ids of posts.
 */
import { posts } from '../../data/posts.mjs';
import { codes, fail } from '../../lib/answers.mjs';

/** Adds the songs of posts to the user's favourite music, or takes them out. */
const change =
  (idsOf, keeps) =>
  ({ state, user, body }) => {
    if (user.isTourist) return fail(codes.badRequest, '请先登录');
    const entries = idsOf(body).map((id) => posts(state).get(id));
    // Checks all entries before the first change, so one missing post refuses the whole request
    // and leaves the others untouched.
    if (entries.includes(null)) return fail(codes.notFound, '动态已被删除');
    for (const { favoriteSongOf } of entries) {
      if (keeps) favoriteSongOf.add(user.id);
      else favoriteSongOf.delete(user.id);
    }
    return {};
  };

export default {
  'POST /song/opt/add_to_play_list': change(({ music_id }) => [music_id], true),
  'POST /song/opt/delete_song': change(({ music_ids }) => music_ids ?? [], false),
};
