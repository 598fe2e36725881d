/*
 * Manages the gesture password of an account, its count of wrong tries, its list of trusted
 * devices and the reading of its bound email. Every route goes through `forAccount`, which finds
 * the asker's account or refuses. Changes of the pattern pass through `setPattern`, which keeps
 * the account and the user's `isGesture` flag in step.
 */
import { accountOf } from '../../data/accounts.mjs';
import { codes, envelope, fail } from '../../lib/answers.mjs';

/**
 * Caps the count of wrong tries and is also reported as `total`, so `times` does not climb past
 * it.
 */
const patternLimit = 5;
const deviceLimit = 5;

/** Answers for the account of whoever asks; a tourist has none. */
const forAccount = (handler) => (request) => {
  const account = accountOf(request.state, request.user);
  return account ? handler(account, request.body, request.user) : fail(codes.tokenInvalid, '请先登录');
};

/**
 * Setting, changing and closing all end here, so a new pattern starts with no wrong tries. An
 * undefined pattern switches the gesture off.
 */
function setPattern(account, user, pattern) {
  account.pattern = pattern;
  account.wrongPatterns = 0;
  user.isGesture = Boolean(pattern);
}

/** Whether the user knows the pattern, or the login password in its place. */
const proves = (account, { type, password }) =>
  String(password) === (type === 'login' ? account.password : account.pattern);

function trust(account, { did, did_name }) {
  // A device already listed keeps its first name and time.
  if (account.trustedDevices.some((device) => device.did === did)) return;
  account.trustedDevices.push({ did, did_name, add_time: Date.now() });
}

/** The gesture password and the devices that need none. */
export default {
  'POST /gesture/setPassword': forAccount((account, body, user) => {
    // Digits stand for points numbered 0 to 8, so "0124" passes and "012" is too short.
    if (!/^[0-8]{4,9}$/.test(body.password)) return fail(codes.badRequest, '至少连接 4 个点');
    setPattern(account, user, body.password);
    trust(account, body);
    return envelope({ message: '手势密码已开启', data: {} });
  }),
  'POST /gesture/updatePassword': forAccount((account, body, user) => {
    // After closing, the stored pattern is undefined, which no string equals; then just the login
    // password can prove the user.
    if (!proves(account, body)) return fail(codes.badRequest, '原密码错误');
    setPattern(account, user, body.input_password);
    return envelope({ message: '手势密码已修改', data: {} });
  }),
  'POST /gesture/checkPassword': forAccount((account, { password }) => {
    if (String(password) === account.pattern) {
      account.wrongPatterns = 0;
      return {};
    }
    // The count stops at the limit: 4 becomes 5, and 5 stays 5.
    account.wrongPatterns = Math.min(account.wrongPatterns + 1, patternLimit);
    return fail(codes.gesturePasswordWrong, '手势密码错误', { times: account.wrongPatterns });
  }),
  'POST /gesture/loginPassword/check': forAccount((account, { password }) => {
    if (password !== account.password) return fail(codes.badRequest, '登录密码错误');
    // The login password clears the wrong tries but leaves the pattern as it was.
    account.wrongPatterns = 0;
    return {};
  }),
  'POST /gesture/close': forAccount((account, body, user) => {
    if (!proves(account, body)) return fail(codes.badRequest, '密码错误');
    // The list of trusted devices is kept when the gesture is closed.
    setPattern(account, user, undefined);
    return {};
  }),
  'POST /gesture/checkInfo/get': forAccount(({ wrongPatterns }) => ({
    times: wrongPatterns,
    total: patternLimit,
  })),

  'POST /gesture/white_list/get': forAccount(({ trustedDevices }) => ({ did_list: trustedDevices })),
  'POST /gesture/white_list/add': forAccount((account, body) => {
    if (account.trustedDevices.length >= deviceLimit) return fail(codes.badRequest, '信任设备数量已达到上限');
    trust(account, body);
    return {};
  }),
  'POST /gesture/white_list/delete': forAccount((account, { did }) => {
    // An unknown device leaves the list's contents unchanged and still counts as success.
    account.trustedDevices = account.trustedDevices.filter((device) => device.did !== did);
    return {};
  }),
  'GET /bind_email/get_bind_email': forAccount(({ email = '' }) => ({ cur_email: email })),
};
