import { users } from './users.mjs';

/**
 * The access token of people who only look around. The app's setting for its default access token
 * has the same value, which is how it tells a tourist.
 */
export const touristToken = '0123456789abcdef0123456789abcdef01234567';

const tokenOf = (n) => `${'a11ce'.repeat(7)}${String(n).padStart(5, '0')}`;

/**
 * Who can sign in. `n` is the user's number in the directory; the phone is the number as typed,
 * after any country code.
 */
export const accounts = {
	ordinary: { n: 1, phone: '912000001', password: 'hello123' },
	new: { n: 2, phone: '912000002', password: 'hello123' },
	heavy: { n: 3, phone: '912000003', password: 'hello123' },
};
for (const account of Object.values(accounts)) account.token = tokenOf(account.n);

/** Accounts with the user record of each, by access token; people who register join them. */
export function signIns(state) {
	return state.part('signIns', () => {
		const directory = users(state);
		const byToken = new Map();
		const list = Object.values(accounts).map((account) => {
			const entry = { ...account, user: directory.at(account.n) };
			byToken.set(account.token, entry);
			return entry;
		});
		const tourist = {
			id: 'tourist', uid: 0, name: '游客', image: '/default_avatar/1.png', sex: 1, isTourist: true,
			game: { level: 0, experience: 0, win: 0, lose: 0 }, privacy: { state: 0 }, money: { dim: 0, gold: 0 }, group: null,
		};
		byToken.set(touristToken, { user: tourist });
		return {
			list,
			byToken,
			add(account) {
				const entry = { ...account, token: tokenOf(account.user.uid) };
				list.push(entry);
				byToken.set(entry.token, entry);
				return entry;
			},
		};
	});
}

/** The record of whoever holds this token, or null. */
export function signedInUser(state, token) {
	return signIns(state).byToken.get(token)?.user ?? null;
}

/** What a login answers: the user's record with the token, which "/user/info" leaves out. */
export const loginAnswer = (entry) => ({ ...entry.user, token: { access_token: entry.token } });
