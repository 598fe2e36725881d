/*
 * Serves a page for trying out the messages that a web page can send to the app. The table of
 * requests is used twice: on the server to draw the buttons, and as JSON inside the page's script
 * to build the messages. A button carries just its index, so both uses must keep the same order.
 * Whatever message event comes back is shown as text under the buttons.
 */
import { page } from '../../lib/answers.mjs';

/** A button for each kind of request that a page may send to the app. */
const requests = [
  ['打开资料', 'showUserInfo', { user_id: '100001' }],
  ['打开家族', 'ACTION_SHOW_FAMILY_INFO', { group_id: '1' }],
  ['进入房间', 'enterAudioRoom', { roomId: '10001', roomType: 'audio' }],
  ['分享面板', 'openShareModal', { title: '一起来玩' }],
  ['分享应用', 'ACTION_SHARE_APP'],
  ['表演', 'SHOW_YOURSELF', { game: 'song' }],
  [
    '24 小时内的好友',
    'ACTION_QUERY_FRIENDS_IN_TIME',
    { within: 24, objectKey: ['id', 'name'], maxResults: 5 },
  ],
  ['去登录', 'ACTION_GO_LOGIN', { type: 'phone' }],
  ['刷新用户', 'ACTION_UPDATE_USERINFO'],
  [
    '右上角按钮',
    'INIT_RIGHT_COMPONENT',
    { rightComponents: [{ type: 'image', icon: '/img/avatar/1.svg', goto: '' }] },
  ],
  ['返回即关闭', 'finishWhenGoBack'],
  ['隐藏标题栏', 'ACTION_CLOSE_MENU'],
  ['关闭', 'ACTION_CLOSE_VIEW', { buttonStatus: 1 }],
];

/**
 * Goes into a double-quoted style attribute, so it must not contain double quotes itself.
 */
const button =
  'border:0;border-radius:20px;padding:9px 16px;margin:0 8px 10px 0;font-size:14px;color:#fff;background:linear-gradient(90deg,#a99fff,#7c6efb)';

/**
 * Built once at load. The replacement turns "/img/avatar/1.svg" in the JSON into the expression
 * `location.origin+"/img/avatar/1.svg"`, so the app receives a full address. It works because the
 * result is read as script, not parsed as JSON.
 */
const tryOut = page(
  '页面消息',
  `<div class="card">${requests.map(([name], index) => `<button style="${button}" onclick="ask(${index})">${name}</button>`).join('')}</div>
<h2>应用的回答</h2><div class="card"><div id="answers" style="font-size:13px;word-break:break-all">还没有</div></div>
<p><a href="/aggrement" style="color:#6f66e8">下一页</a></p>
<script>
const requests = ${JSON.stringify(requests).replaceAll('"/img/', 'location.origin+"/img/')};
function ask(index) {
  const [, action, params] = requests[index];
  window.postMessage(JSON.stringify({ functionName: 'RN_MESSAGE', parameter: { action, params } }));
}
function show(event) {
  document.getElementById('answers').textContent = event.data;
}
// One platform raises the event on the window, the other on the document.
window.addEventListener('message', show);
document.addEventListener('message', show);
</script>`,
);

export default { 'GET /hl/app/messages': () => tryOut };
