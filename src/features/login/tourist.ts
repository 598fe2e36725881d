import { settings } from '@/constants/settings';
import { tranlationText } from '@/core/language/tranlation';

/** A number from 1 on. Its ends are as likely as they always were: the first more, the last less. */
const pick = (count: number) => Math.max(Math.round(Math.random() * count - 1), 0) + 1;

/** A user without an account; the default access token is what marks one. */
export function createNewTourist(fastTrack = false) {
  return {
    name: tranlationText('游客') + pick(17),
    id: String(Date.now()),
    image: `${settings.imageHost}/default_avatar/${pick(10)}.png`,
    token: { access_token: settings.defaultAccessToken },
    game: { level: 0, experience: 0, win: 0, lose: 0 },
    sex: 1,
    uid: 0,
    isTourist: true,
    fastTrack,
  };
}
