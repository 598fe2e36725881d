import { page } from '../lib/answers.mjs';

const agreement = page(
  '用户协议',
  `<p>欢迎使用本应用。以下条款说明你与我们之间的约定。</p>
<div class="card"><h2>一、账号</h2><p>请使用真实有效的手机号注册，并妥善保管你的密码。</p></div>
<div class="card"><h2>二、社区公约</h2><p>尊重他人，友善发言。禁止发布违法、侵权或骚扰他人的内容。</p></div>
<div class="card"><h2>三、虚拟物品</h2><p>钻石与金币仅限在本应用内使用，不可兑换现金。</p></div>`,
);

const privacy = page(
  '隐私政策',
  `<p>我们只收集提供服务所必需的信息。</p>
<div class="card"><h2>我们收集什么</h2><p>账号信息、设备信息，以及你主动发布的内容。</p></div>
<div class="card"><h2>你可以做什么</h2><p>随时在设置中查看、更正或删除你的信息。</p></div>`,
);

/** A dialog's page: its button closes the dialog with the page-to-app message. */
const taskPanel = (title, rows) =>
  page(
    title,
    `${rows.map(([name, gift]) => `<div class="card"><b>${name}</b><p>${gift}</p></div>`).join('')}
<button onclick="send()" style="width:100%;border:0;border-radius:24px;padding:14px;font-size:17px;color:#fff;background:linear-gradient(90deg,#8f86ff,#c48bff)">知道了</button>
<script>function send(){const text=JSON.stringify({functionName:'RN_MESSAGE',parameter:{action:'ACTION_CLOSE_VIEW',params:{buttonStatus:1}}});
(window.ReactNativeWebView||window.parent).postMessage(text,'*')}</script>`,
  );

export default {
  'GET /aggrement': () => agreement,
  'GET /privacy': () => privacy,
  'GET /new_user_guid': () =>
    taskPanel('新手任务', [
      ['完善个人资料', '金币 x200'],
      ['添加一位好友', '金币 x300'],
      ['玩一局游戏', '头像框 7 天'],
    ]),
  'GET /hl/activity/user_back': () =>
    taskPanel('欢迎回来', [
      ['回归第一天', '金币 x500'],
      ['回归第三天', '入场特效 3 天'],
    ]),
  'GET /hl/app/:name': ({ params }) => {
    const title = { vip: 'VIP 中心', dress: '我的装扮', guide: '新手指南' }[params.name] ?? '活动页面';
    return page(title, '<div class="card"><p>正式环境中，这里是服务端提供的网页。</p></div>');
  },
};
