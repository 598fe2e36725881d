import { idOf, randomFrom } from '../lib/random.mjs';
import { day, minute } from '../lib/time.mjs';
import * as texts from './feedTexts.mjs';
import { authors } from './follows.mjs';
import { cities } from './names.mjs';
import { content, turns, withCard } from './postContents.mjs';
import { subjects } from './subjects.mjs';
import { userCount, users } from './users.mjs';

export const visibility = { everyone: 2, friends: 3, author: 5 };

/** How many posts the square has at first, and how many more the accounts wrote themselves. */
const squareSize = 900;
const ownPosts = { 1: 24, 3: 320, 4: 6, 5: 6 };
const anonymousSize = 60;
/** The number of a song of the ordinary account that waits for its name and for being published. */
export const unpublishedSong = 100_009;

/** On the anonymous board nobody has a name. */
export const maskedPoster = ({ user_id }) => ({
  user_id,
  name: '匿名小伙伴',
  image: `/anonymous/${user_id}.svg`,
});

/** The author as posts and comments carry it. */
export const posterOf = ({ id, name, image, sex }) => ({ user_id: id, name, image, sex });

const newPost = (n, author, at) => ({
  _id: idOf('post', n),
  feed_type: 1,
  text: '',
  pictures: [],
  audios: [],
  subjects: [],
  at_users: [],
  book_type: 'solo',
  poster: posterOf(author),
  created_at: new Date(at).toISOString(),
  sort: at,
  status: 1,
  can_comment: true,
  set_top: 0,
  self_top: 0,
  showed: { showed_to: visibility.everyone },
  location: null,
  anonymous: false,
  qc: null,
});

/** A post and who did what with it; `base` are the numbers that come from nobody in particular. */
const newEntry = (post, base = { likes: 0, favorites: 0, views: 0, comments: 0 }) => ({
  post,
  base,
  likedBy: new Set(),
  /** Sent through the stand-in host, newest first. */
  giftsSent: [],
  favoriteOf: new Map(),
  favoriteSongOf: new Set(),
});

function makePost(state, n, { author, at, next, showed_to = visibility.everyone }) {
  const random = randomFrom(`post${n}`);
  const { topic, ...made } = content(state, random, n, next);
  const subject = random.chance(0.6) && subjects(state).find(({ name }) => name === topic);
  const place = random.pick(cities);
  const post = {
    ...newPost(n, author, at),
    ...made,
    text: subject ? `#${topic}#${made.text}` : made.text,
    subjects: subject ? [{ id: subject._id, _id: subject._id, name: topic, status: 1 }] : [],
    showed: { showed_to },
    location: random.chance(0.3) ? { l: `${place.city}·${place.county}` } : null,
    qc: random.chance(0.04) ? { status: 1 } : null,
  };
  // A few posts are famous, and fame takes a day.
  const fame = random.next() ** 4 * Math.min((Date.now() - at) / day, 1);
  return newEntry(post, {
    likes: Math.round(fame * 3000) + random.int(0, 12),
    favorites: Math.round(fame * 400),
    views: Math.round(fame * 60000) + random.int(20, 300),
    comments: Math.min(Math.round(fame * 160) + random.int(0, 6), 60),
  });
}

/** Among a test account's own posts, the song that can be withdrawn. */
const PUBLISHED_SONG = 14;

/** One fresh post of each rarer kind, so that none has to be searched for. */
function rarePosts(state, now) {
  const directory = users(state);
  const random = randomFrom('rare');
  const at_users = [1, 40, 41].map((number) => {
    const { id, name, image } = directory.at(number);
    return { id, name, image };
  });
  const { _id, name } = subjects(state).find((subject) => subject.name === '翻唱挑战');
  const official = { user_id: '000000000000000000000d01', name: 'zoz', image: '/img/service/helper.svg' };
  const kinds = [
    {
      text: `#${name}#报名开始啦，快来一起唱`,
      subjects: [{ id: _id, _id, name, status: 1 }],
      at_users,
    },
    { text: texts.longTexts[0][0], qc: { status: 1 } },
    ...[0, 1, 3, 7].map((kind) => withCard(state, random, kind)),
    { text: '翻唱征集的报名方法都写在这里了 https://own.example/hl/app/covers', poster: official },
  ];
  return kinds.map((fields, i) => {
    const post = newPost(80_000_000 + i, directory.at(authors.first + i), now - (3 + i) * minute);
    if (i === 0) post.poster.influential = true;
    return newEntry(
      { ...post, ...fields },
      { likes: 150 - i * 20, favorites: 2, views: 300, comments: i === 1 ? 5 : i % 2 },
    );
  });
}

/** All posts, the newest first. The square's pinned post comes from the app's own people. */
export function posts(state) {
  return state.part('posts', () => {
    const directory = users(state);
    const random = randomFrom('square');
    const now = Date.now();
    const next = turns();
    const list = [];
    let at = now - 2 * minute;
    for (let n = 1; n <= squareSize; n++) {
      const author = directory.at(authors.first + random.int(0, authors.count - 1));
      list.push(makePost(state, n, { author, at, next }));
      at -= random.int(1, 6 + n) * minute;
    }
    for (const [number, count] of Object.entries(ownPosts)) {
      for (let i = 0; i < count; i++) {
        const showed_to =
          i % 8 === 2
            ? visibility.author
            : i % 4 === 0 || i === PUBLISHED_SONG
              ? visibility.everyone
              : visibility.friends;
        const author = directory.at(Number(number));
        list.push(
          makePost(state, 100_000 * number + i, {
            author,
            at: now - (i + 1) * 540 * minute,
            next,
            showed_to,
          }),
        );
      }
    }
    for (let i = 0; i < anonymousSize; i++) {
      const author = directory.at(authors.first + random.int(0, authors.count - 1));
      const entry = makePost(state, 90_000_000 + i, { author, at: now - (i + 1) * 140 * minute, next });
      const [text] = next(texts.holeTexts);
      Object.assign(entry.post, newPost(90_000_000 + i, author, entry.post.sort), { text, anonymous: true });
      delete entry.post.addon_data;
      list.push(entry);
    }
    list.push(...rarePosts(state, now));
    list.sort((a, b) => b.post.sort - a.post.sort);

    const pinned = list.find(({ post }) => post.pictures.length > 0).post;
    Object.assign(pinned, { set_top: 1, sort: now + day });
    pinned.text = '【公告】新手引导员招募中，一起让这里更温暖';

    const byId = new Map(list.map((entry) => [entry.post._id, entry]));
    byId.get(idOf('post', unpublishedSong)).post.showed = { showed_to: visibility.author };
    return {
      list,
      get: (id) => byId.get(id) ?? null,
      add(author, fields) {
        const entry = newEntry({ ...newPost(10_000_000 + byId.size, author, Date.now()), ...fields });
        list.unshift(entry);
        byId.set(entry.post._id, entry);
        return entry;
      },
      remove(id) {
        const position = list.findIndex(({ post }) => post._id === id);
        if (position >= 0) list.splice(position, 1);
        return byId.delete(id);
      },
    };
  });
}

/** So many users of the directory, told apart by a seed, for lists of people who liked or looked. */
export function crowd(state, seed, count) {
  const start = randomFrom(seed).int(10, userCount - 10);
  return Array.from(
    { length: Math.min(count, 400) },
    (_, i) => () => users(state).at(10 + ((start + i * 7) % (userCount - 10))),
  );
}
