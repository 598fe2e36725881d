import { avatarsOf } from '../data/avatars.mjs';
import { codes, fail } from '../lib/answers.mjs';

const photoLimit = 9;

export default {
  'GET /user/avatar/history': ({ state, user }) => ({ avatars: avatarsOf(state, user) }),
  'POST /account/updatePhotos': ({ user, body }) => {
    if (!Array.isArray(body.photos)) return fail(codes.badRequest, '没有收到照片');
    user.photos = body.photos
      .slice(0, photoLimit)
      .map(({ id, url }) => ({ _id: `photo${id}`, id, url, thumbnail_url: url }));
    return {};
  },
  'GET /noru/dress/info': () => ({
    version: 3,
    icons: ['帽', '裙', '鞋'].map((text, i) => `/img/dress/${i}.svg?text=${text}`),
  }),
};
