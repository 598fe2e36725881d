import { idOf, randomFrom } from '../lib/random.mjs';

/** The pictures that a user had as avatar, the latest first. */
export function avatarsOf(state, user) {
  return state.part(`avatars ${user.id}`, () => {
    const random = randomFrom(`avatars${user.uid}`);
    const kind = user.sex === 2 ? 'f' : 'm';
    const earlier = Array.from({ length: user.is_new_user ? 0 : 7 }, (_, i) => ({
      url: `/img/avatar/${kind}${random.int(9000, 9999)}.svg`,
      image_id: idOf('avatar', user.uid * 10 + i),
    }));
    return [{ url: user.image, image_id: idOf('avatar', user.uid * 10 + 9) }, ...earlier];
  });
}

/** Puts a picture first and answers its address here; `imageId` is what the image host calls it. */
export function rememberAvatar(state, user, address, imageId) {
  const url = address.replace(/^https?:\/\/[^/]+(?=\/(img|upload|default_avatar)\/)/, '');
  const avatars = avatarsOf(state, user);
  const index = avatars.findIndex((avatar) => avatar.url === url);
  const [known] = index < 0 ? [] : avatars.splice(index, 1);
  avatars.unshift({ url, image_id: imageId ?? known?.image_id ?? idOf('newavatar', Date.now() % 1e9) });
  return url;
}
