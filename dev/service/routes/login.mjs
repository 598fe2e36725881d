import { accountOf, loginAnswer, signIns } from '../data/accounts.mjs';
import { rememberAvatar } from '../data/avatars.mjs';
import { users } from '../data/users.mjs';
import { codes, envelope, fail } from '../lib/answers.mjs';

/** The code that every text message carries. */
const smsCode = '123456';
const patternLimit = 5;
const captcha = { captchaId: 'stand-in-captcha', mode: 1, engine: '' };

const byPhone = (state, phone) =>
  signIns(state).list.find((entry) => entry.phone && String(phone).endsWith(entry.phone));

const byUid = (state, uid) => signIns(state).list.find(({ user }) => String(user.uid) === String(uid));

/** What the gesture dialog shows of a user who still has to draw the pattern. */
const pendingUser = (entry) => ({
  image: entry.user.image,
  times: entry.wrongPatterns,
  total: patternLimit,
  did_list: entry.trustedDevices,
});

/** The steps of an account login: password, ban, captcha, gesture password. */
function signIn(found, { password, captcha_result, gesturePassword, did, did_name, isWhiteDid }) {
  if (!found) return fail(codes.notFound, '账号不存在，请先注册');
  if (found.password !== password) return fail(codes.badRequest, '账号或密码错误');
  if (found.banned)
    return fail(codes.banned, '您的账号因违反社区规定已被封禁', { id: found.user.id, uid: found.user.uid });
  if (found.needsCaptcha && !captcha_result) return fail(codes.captchaNeeded, '请先完成安全验证', captcha);
  const trusted = found.trustedDevices.some((device) => device.did === did);
  if (found.pattern && !trusted) {
    if (!gesturePassword) return fail(codes.gesturePasswordNeeded, '请输入手势密码', pendingUser(found));
    if (String(gesturePassword) !== found.pattern) {
      found.wrongPatterns = Math.min(found.wrongPatterns + 1, patternLimit);
      const message = found.wrongPatterns < patternLimit ? '手势密码错误' : '错误次数过多，请稍后再试';
      return fail(codes.gesturePasswordWrong, message, pendingUser(found));
    }
    found.wrongPatterns = 0;
    if (isWhiteDid === true && did) found.trustedDevices.push({ did, did_name, add_time: Date.now() });
  }
  return loginAnswer(found);
}

/** Each outside kit has one user, who registers with the first login. */
const kitLogin =
  (kit, fields = {}) =>
  ({ state }) => {
    const known = signIns(state).list.find((entry) => entry.kit === kit);
    if (known) {
      known.user.is_new_user = false;
      return loginAnswer(known);
    }
    const user = users(state).add({ name: `${kit} 用户`, is_new_user: true, ...fields });
    return loginAnswer(signIns(state).add({ kit, user }));
  };

function sendCode({ state, query, path }) {
  if (!/^\+?\d{6,}$/.test(query.phone ?? '')) return fail(codes.badRequest, '手机号格式不正确');
  if (path === '/account/changeCode' && !byPhone(state, query.phone))
    return fail(codes.notFound, '该手机号尚未注册');
  return {};
}

export default {
  'POST /account/login_v2': ({ body, state }) => signIn(byPhone(state, body.phone), body),
  'POST /auth/login/uid_v2': ({ body, state }) => signIn(byUid(state, body.uid), body),
  'POST /auth/qq/callback': kitLogin('QQ'),
  'GET /auth/weixin/callback': kitLogin('微信'),
  'POST /auth/apple': kitLogin('Apple'),
  'POST /auth/huawei/callback': kitLogin('HUAWEI'),
  'POST /auth/facebook': kitLogin('Facebook', { has_pwd: false }),
  'POST /auth/google/callback': kitLogin('Google'),
  'POST /auth/line': (request) =>
    request.body.captcha_result ? kitLogin('Line')(request) : fail(codes.badRequest, '请先完成安全验证'),
  'GET /captcha/api': ({ query }) => ({
    need_verify: query.api === '/auth/line',
    captcha_id: captcha.captchaId,
    verify_type: captcha.mode,
  }),

  'GET /account/regCode_v2': sendCode,
  'GET /account/changeCode': sendCode,
  'GET /account/verify': ({ query }) =>
    query.code === smsCode ? {} : fail(codes.badRequest, '验证码错误，请重新输入'),
  'POST /account/register': ({ state, body }) => {
    if (body.code !== smsCode) return fail(codes.badRequest, '验证码错误，请重新输入');
    if (byPhone(state, body.phone)) return fail(codes.badRequest, '该手机号已注册，请直接登录');
    const user = users(state).add({
      name: String(body.name ?? '').trim(),
      sex: Number(body.gender) || 2,
      image: body.avatar,
      is_new_user: true,
    });
    return loginAnswer(signIns(state).add({ phone: body.phone, password: body.password, user }));
  },
  'POST /account/changePassword': ({ state, body }) => {
    const entry = byPhone(state, body.phone);
    if (!entry) return fail(codes.notFound, '该手机号尚未注册');
    if (body.code !== smsCode) return fail(codes.badRequest, '验证码错误，请重新输入');
    entry.password = body.password;
    return loginAnswer(entry);
  },
  'POST /bind_email/check_bind_and_send': ({ state, body }) => {
    const entry = byUid(state, body.uid);
    if (!entry) return fail(codes.notFound, '账号不存在');
    if (!entry.email) return fail(codes.badRequest, '该ID未绑定邮箱');
    return envelope({ message: `邮件已发送至${entry.email.replace(/(?<=^..)[^@]*/, '***')}`, data: {} });
  },
  'POST /auth/login/set_password': ({ state, user, body }) => {
    const entry = accountOf(state, user);
    if (!entry) return fail(codes.tokenInvalid, '请先登录');
    entry.password = body.password;
    user.has_pwd = true;
    return envelope({ message: '密码设置成功', data: {} });
  },
  'POST /ex_login_no_pw/set_pw': ({ state, user }) => {
    const entry = accountOf(state, user);
    if (!entry) return fail(codes.tokenInvalid, '请先登录');
    entry.password ??= `vu${user.uid}`;
    return { uid: user.uid, new_pw: entry.password };
  },

  'POST /account/changeProfile': ({ state, user, body }) => {
    if (body.name !== undefined) {
      if (!String(body.name).trim()) return fail(codes.badRequest, '昵称不能为空');
      user.name = String(body.name);
    }
    if (body.gender !== undefined) user.sex = Number(body.gender);
    if (body.avatar) user.image = rememberAvatar(state, user, body.avatar, body.objectId);
    if (body.signature !== undefined) user.signature = String(body.signature);
    user.is_new_user = false;
    return envelope({ message: '修改成功', data: {} });
  },
  'GET /user/updatePrivacy': ({ user, query }) => {
    user.privacy = { ...user.privacy, state: Number(query.state) || 0 };
    return {};
  },
  'POST /user/logout': () => ({}),
  'GET /device/info': ({ user }) => ({
    device: [
      { device: '这台设备', type: 'phone_login', time: Date.now() - 60_000, message: '手机号登录' },
      { device: 'Pixel 8', type: 'id_login', time: Date.now() - 9 * 86_400_000, message: '账号ID登录' },
      { device: 'iPhone 15', type: 'phone_login', time: user.reg_time ?? 0, message: '注册并登录' },
    ],
  }),
};
