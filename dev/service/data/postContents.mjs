/*
 * Makes up what a post says and shows; `makePost` adds the author, the time and the counters.
 * `content` draws the kind of post once and hands over to `song`, `video`, `withCard` or
 * `pictures`, while `next`, made by `turns`, deals out the texts. The same generator goes through
 * all of them and back to `makePost`, so the order of the draws matters: one more or one fewer
 * changes everything drawn after it for that post, its fame included.
 */
import { idOf } from '../lib/random.mjs';
import { makeFamily } from './families.mjs';
import * as texts from './feedTexts.mjs';
import { pictureFor, postPicture } from './pictureFor.mjs';
import { rooms } from './rooms.mjs';
import { users } from './users.mjs';

/**
 * Width and height at full size. Both have to be even, since `pictures` halves them for the
 * address: 750 by 1334 becomes 375x667, with an aspect ratio of 0.56.
 */
const ratios = [
  [1080, 1080],
  [900, 1200],
  [1200, 900],
  [1280, 720],
  [750, 1334],
];

function pictures(random, n, text, count) {
  return Array.from({ length: count }, (_, i) => {
    const [width, height] = random.pick(ratios);
    const url = `/img/photo/${postPicture(text, `post${n}`, i)}-${width / 2}x${height / 2}.svg`;
    return { url, aspect_ratio: Number((width / height).toFixed(2)), image_id: `${idOf('picture', n)}${i}` };
  });
}

function song(random, n, [song_name, text]) {
  const length = random.int(18, 90);
  const cover = `/img/cover/${pictureFor(song_name, `song${n}`)}.svg`;
  return {
    feed_type: 2,
    text,
    topic: random.pick(['翻唱挑战', '声音名片']),
    book_type: random.pick(['solo', 'solo', 'solo', 'chorus', 'large_chorus']),
    audios: [
      {
        url: `/audio/post${n}-${length}.wav`,
        length,
        size: length * 22050,
        song_name,
        song_img: cover,
        default_img: cover,
        song_id: idOf('song', n),
        music_id: idOf('music', n),
        local_id: '',
        room_id: '',
      },
    ],
    extra_data: { recommend_at_rank: random.chance(0.2) ? 1 : 0 },
  };
}

function video(random, n, [text, topic]) {
  const [width, height] = random.pick([
    [540, 960],
    [960, 540],
  ]);
  const cover_url = `/img/photo/${pictureFor(text, `video${n}`)}-${width}x${height}.svg`;
  const cover_aspect_ratio = Number((width / height).toFixed(2));
  return {
    feed_type: 3,
    text,
    topic,
    video: { video_type: 1, url: `/video/${n}.mp4`, cover_url, cover_aspect_ratio },
  };
}

/** A film that anybody may show. */
const openFilm = {
  key: 'aqz-KE-bpKQ',
  title: '开源动画短片：兔子的一天',
  author_name: '开源动画',
  thumbnail_url: '/img/photo/cinema-480x360.svg',
};

/**
 * The remainder of `n` by 8 chooses the card: 7 the film, 3 the couple, an even one a room, 1 and
 * 5 a family. `rarePosts` passes 0, 1, 3 and 7 to get one of each, so both have to change
 * together.
 */
export function withCard(state, random, n) {
  if (n % 8 === 7) return { text: '推荐大家看看这部短片，很治愈', outsideInfo: openFilm };
  if (n % 8 === 3) {
    const directory = users(state);
    const [groom, bride] = [1, 2].map((sex) => {
      let user = directory.at(random.int(300, 2000));
      while (user.sex !== sex) user = directory.at(random.int(300, 2000));
      const { id, name, image } = user;
      return { id, name, image, sex };
    });
    const golden_wedding = { groom, bride, wedding_ring: { decor_type: 'ring_1' } };
    return { text: '在一起一千天啦，谢谢大家的祝福', addon_data: { golden_wedding } };
  }
  if (n % 2 === 0) {
    const { room_id, child_type, level } = random.pick(rooms(state).list);
    return {
      text: '房间开着，进来坐坐呀～',
      addon_data: { room_id, child_type, level, code: `share${room_id}` },
    };
  }
  const { gid, name, image } = makeFamily(random.int(1, 40));
  return { text: '我们家族招新啦，每晚八点一起玩', addon_data: { gid, gName: name, image } };
}

/** Takes texts in turn, so that a page doesn't repeat itself. */
export function turns() {
  // Keyed by the array itself, not by what it holds, so a caller must pass the same array each
  // time. With three texts, the fourth call gets the first again.
  const taken = new Map();
  return (list) => {
    const turn = taken.get(list) ?? 0;
    taken.set(list, turn + 1);
    return list[turn % list.length];
  };
}

export function content(state, random, n, next) {
  // A single draw cut into bands: 16% songs, 10% videos, 9% cards, 25% plain texts and the
  // remaining 40% pictures. The limits are running sums, so moving one also resizes the band after
  // it.
  const kind = random.next();
  if (kind < 0.16) return song(random, n, next(texts.songs));
  if (kind < 0.26) return video(random, n, next(texts.videoTexts));
  if (kind < 0.35) return withCard(state, random, n);
  if (kind < 0.6) {
    const [text, topic] = next(random.chance(0.08) ? texts.longTexts : texts.plainTexts);
    return { text, topic };
  }
  const [text, topic] = next(texts.pictureTexts);
  return { text, topic, pictures: pictures(random, n, text, random.pick([1, 1, 1, 2, 3, 3, 4, 6, 9])) };
}
