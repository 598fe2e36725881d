/*
 * Serves the web pages that the app opens: the agreement, the privacy policy, task lists, shop
 * shelves and event pages. The two legal texts are built once at load and reused, while the others
 * are put together at each request from rows of fixed text.
 */
import { closablePage, page, shelfPage } from '../../lib/answers.mjs';

/**
 * Wording changes here take effect once the module is loaded again.
 */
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

/** What the banners advertise. */
const events = {
  carnival: '星梦城堡嘉年华',
  singers: '好声音争霸赛',
  covers: '翻唱征集',
  cars: '座驾上新',
  weekend: '周末狂欢',
};

/**
 * The `:name` path also fits `/hl/app/shop` and its neighbours, so it stands after the exact
 * paths. It serves one and the same shelf for all events and changes just the title: `cars` gives
 * 座驾上新, and a name missing from `events` gives 限时活动 instead of an error.
 */
export default {
  'GET /aggrement': () => agreement,
  'GET /privacy': () => privacy,
  'GET /new_user_guid': () =>
    closablePage('新手任务', [
      ['完善个人资料', '金币 x200'],
      ['添加一位好友', '金币 x300'],
      ['玩一局游戏', '头像框 7 天'],
    ]),
  'GET /hl/activity/user_back': () =>
    closablePage('欢迎回来', [
      ['回归第一天', '金币 x500'],
      ['回归第三天', '入场特效 3 天'],
    ]),
  'GET /hl/app/shop': () =>
    shelfPage('商城', '礼物、座驾和头像框都在这里。', [
      ['diamond', '60 钻石', '¥6'],
      ['coins', '6000 金币', '60 钻石'],
      ['frame', '星光头像框', '288 钻石'],
      ['car', '小红车', '520 钻石'],
    ]),
  'GET /hl/app/vip': () =>
    shelfPage('VIP 中心', '开通 VIP，享受专属特权。', [
      ['crownhat', '尊贵标识', '昵称旁点亮 VIP'],
      ['firework', '入场特效', '进房全场可见'],
      ['expcard', '经验加成', '每局多得两成'],
      ['giftbox', '每月礼包', '每月一日领取'],
    ]),
  'GET /hl/app/dress': () =>
    shelfPage('我的装扮', '已拥有的装扮。', [
      ['frame', '星愿之冠', '剩余 27 天'],
      ['wings', '天使之翼', '剩余 12 天'],
    ]),
  'GET /hl/app/guide': () =>
    closablePage('新手指南', [
      ['玩一局', '在首页选一个游戏，系统会为你找到队友。'],
      ['聊一聊', '点底部的麦克风，进语音房听歌、聊天。'],
      ['交朋友', '点头像查看资料，加为好友。'],
    ]),
  'GET /hl/app/:name': ({ params }) =>
    shelfPage(events[params.name] ?? '限时活动', '活动期间完成任务，即可领取奖励。', [
      ['castle', '星梦城堡', '第 1 名'],
      ['car', '小红车', '第 2 至 10 名'],
      ['frame', '限定头像框', '参与三天'],
      ['coins', '500 金币', '参与即得'],
    ]),
};
