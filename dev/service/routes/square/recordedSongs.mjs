import { posts } from '../../data/posts.mjs';

export default {
  /** Asked by the stand-in host: an uploaded recording becomes a post that only its singer sees. */
  'POST /host/song': ({ state, user, body }) => {
    const { file_path, avater, length, size, song_name, local_id, music_id, room_id } = body;
    const audio = {
      url: file_path,
      song_img: avater,
      default_img: avater,
      length,
      size,
      song_name,
      local_id,
      music_id,
      room_id,
    };
    posts(state).add(user, { feed_type: 2, text: '', audios: [audio], showed: { showed_to: 5 } });
    return {};
  },
};
