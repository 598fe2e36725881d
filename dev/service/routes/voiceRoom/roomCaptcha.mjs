/*
 * Runs the captcha step from the check to the recorded pass. The check answers with a demand if
 * the visitor's account needs one, the page offers passing, a timeout or closing, and passing is
 * stored under the user's id.
 */
import { accountOf } from '../../data/accounts.mjs';
import { captchaDemand, passedCaptchas } from '../../data/roomCaptcha.mjs';
import { page } from '../../lib/answers.mjs';

/**
 * Built once and shared by all requests, so nothing in it may depend on the user; the script reads
 * the token from the page's own address.
 */
const captcha = page(
  '安全验证',
  `<style>button{width:100%;margin-top:10px;padding:10px;border:0;border-radius:22px;font-size:15px;color:#6f66e8;background:#e9e5ff}
button:first-of-type{color:#fff;background:linear-gradient(90deg,#a99fff,#7c6efb)}body{padding-bottom:0}</style>
<p>请确认你不是机器人。</p>
<button onclick="pass()">通过验证</button><button onclick="tell('timeout')">验证超时</button><button onclick="tell('close')">关闭</button>
<script>
function tell(status) {
  window.postMessage(JSON.stringify({ functionName: 'RN_MESSAGE', parameter: { action: 'VERIFY_CAPTCHA', params: { status } } }));
}
async function pass() {
  const token = new URLSearchParams(location.search).get('access_token');
  await fetch('/verify_captcha/pass', { method: 'POST', headers: { 'x-access-token': token } });
  tell('success');
}
</script>`,
);

/** The captcha before a new room. */
export default {
  'GET /captcha/check': ({ state, visitor }) =>
    accountOf(state, visitor)?.needsCaptcha ? captchaDemand() : {},
  'GET /verify_captcha': () => captcha,
  'POST /verify_captcha/pass': ({ state, user }) => {
    // The page waits for this request before it reports `success`, so the pass is already stored
    // when the app hears of it.
    passedCaptchas(state).add(user.id);
    return {};
  },
};
