import { momentListType } from '@/features/square/state/records';
import { hua } from '@/testing';

/** A post as the server sends it. */
export const post = (id: string, fields: object = {}) => ({
  _id: id,
  feed_type: 1,
  text: '今天也要开心呀',
  poster: { user_id: hua.id, name: hua.name, image: hua.image },
  likes: { count: 3 },
  favorites: { count: 1 },
  comments: { count: 2, datas: [] },
  is_liked: false,
  is_favorite: false,
  is_followed: false,
  sort: 100,
  status: 1,
  ...fields,
});

/** What reaches the reducers when the server has answered. */
export const success = (type: string, data?: unknown, { body = {}, others = {} }: any = {}) => ({
  type,
  payload: { api: '/feed', body, others },
  response: { code: 1000, message: 'ok', data, others },
});

export const tab = (type: keyof typeof momentListType) => ({ others: { type: momentListType[type] } });
export const page = (pageKey: string, body: object = {}) => ({ others: { pageKey }, body });
