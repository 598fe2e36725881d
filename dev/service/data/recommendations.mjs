import { idOf, randomFrom } from '../lib/random.mjs';
import { authors, followsOf } from './follows.mjs';
import { subjects, subjectView } from './subjects.mjs';
import { briefUser, users } from './users.mjs';

/** What a user took out of the cards between the posts. */
export const removedFromCards = (state, user) => state.part(`cards ${user.id}`, () => new Set());

/** People whom a user doesn't follow yet, always in the same order. */
export function peopleToFollow(state, user, count) {
  const { following } = followsOf(state, user);
  const random = randomFrom(`people${user.uid}`);
  const found = new Map();
  for (let tries = 0; tries < count * 8 && found.size < count; tries++) {
    const person = users(state).at(authors.first + random.int(0, 6000));
    if (person.id !== user.id && !following.has(person.id)) found.set(person.id, person);
  }
  return [...found.values()];
}

/** The two cards of a page of recommended posts; later pages have none, and tourists see no people. */
export function recommendationCards(state, visitor, from) {
  if (from || !visitor || visitor.isTourist) return [];
  const removed = removedFromCards(state, visitor);
  const people = peopleToFollow(state, visitor, 12).filter(({ id }) => !removed.has(id));
  const topics = subjects(state)
    .filter(({ _id, mark }) => mark.is_hot && !removed.has(_id))
    .slice(0, 8);
  return [
    {
      _id: idOf('card', 1),
      feed_data_type: 2,
      title: '你可能感兴趣的人',
      recommend_user_list: {
        userItem: people.map((person) => ({
          ...briefUser(person),
          user_id: person.id,
          is_followed: false,
          is_followee: followsOf(state, visitor).fans.has(person.id),
        })),
      },
    },
    {
      _id: idOf('card', 2),
      feed_data_type: 3,
      title: '大家都在聊',
      recommend_subject_list: topics.map((topic) => subjectView(state, visitor, topic)),
    },
  ];
}
