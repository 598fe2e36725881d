import { users } from './users.mjs';

/**
 * The access token of people who only look around. The app's setting for its default access token
 * has the same value, which is how it tells a tourist.
 */
export const touristToken = '0'.repeat(40);

const tokenOf = (uid) => `${'a11ce'.repeat(6)}${String(uid).padStart(10, '0')}`;

const password = 'hello123';

/**
 * Who can sign in. `n` is the user's number in the directory, the phone the number as typed after
 * any country code.
 */
export const accounts = {
  ordinary: { n: 1, phone: '912000001', password, email: 'xiaoming@example.com' },
  new: { n: 2, phone: '912000002', password },
  heavy: { n: 3, phone: '912000003', password },
  /** Draws a Z on three by three points, counted from 0, when it signs in on a device that it doesn't trust. */
  gesture: { n: 4, phone: '912000004', password, pattern: '0124678' },
  /** Must pass a captcha before each login. */
  captcha: { n: 5, phone: '912000005', password, needsCaptcha: true },
  banned: { n: 6, phone: '912000006', password, banned: true },
  /** Has no family, and the level to found one. */
  single: { n: 9, phone: '912000009', password },
};
for (const account of Object.values(accounts)) account.token = tokenOf(100000 + account.n);

const tourist = {
  id: 'tourist',
  uid: 0,
  name: '游客',
  image: '/default_avatar/1.png',
  sex: 1,
  isTourist: true,
  game: { level: 0, experience: 0, win: 0, lose: 0 },
  privacy: { state: 0 },
  money: { dim: 0, gold: 0 },
  couple: { has_couple: false },
  badge_info: { is_badge_owned: false },
  group: null,
};

/** The accounts with their user records; people who register join them. */
export function signIns(state) {
  return state.part('signIns', () => {
    const directory = users(state);
    const list = [];
    const byToken = new Map([[touristToken, { user: { ...tourist } }]]);
    const add = (account) => {
      const entry = { trustedDevices: [], wrongPatterns: 0, token: tokenOf(account.user.uid), ...account };
      list.push(entry);
      byToken.set(entry.token, entry);
      return entry;
    };
    for (const account of Object.values(accounts)) add({ ...account, user: directory.at(account.n) });
    return { list, byToken, add };
  });
}

/** The record of whoever holds this token, or null. */
export function signedInUser(state, token) {
  return signIns(state).byToken.get(token)?.user ?? null;
}

/** The account of a signed-in user; null for a tourist. */
export const accountOf = (state, user) => signIns(state).list.find((entry) => entry.user === user) ?? null;

/** What a login answers: the user's record with the token, which "/user/info" leaves out. */
export const loginAnswer = (entry) => ({ ...entry.user, token: { access_token: entry.token } });
