/*
 * Signs accounts in by phone or uid and answers user records. Both logins only look the account
 * up; signIn then tells an unknown one from a wrong password.
 */
import { loginAnswer, signIns } from '../data/accounts.mjs';
import { users } from '../data/users.mjs';
import { codes, fail } from '../lib/answers.mjs';

function signIn(found, { password }) {
	if (!found) return fail(codes.notFound, '账号不存在，请先注册');
	if (found.password !== password) return fail(codes.badRequest, '账号或密码错误');
	return loginAnswer(found);
}

export default {
	'POST /account/login_v2': ({ body, state }) =>
		signIn(signIns(state).list.find(({ phone }) => phone && String(body.phone).endsWith(phone)), body),
	'POST /auth/login/uid_v2': ({ body, state }) =>
		signIn(signIns(state).list.find(({ user }) => String(user.uid) === String(body.uid)), body),

	'GET /user/info': ({ user, query, state }) => {
		// Tourists get their own record whatever id they ask for.
		if (!query.user_id || query.user_id === user.id || user.isTourist) return user;
		return users(state).get(query.user_id) ?? fail(codes.notFound, '用户不存在');
	},
};
