import { wolf } from '../../../artwork/wolf.mjs';
import { users } from '../data/users.mjs';
import { Answer, cardsPage, svgAnswer } from '../lib/answers.mjs';
import { svg } from '../lib/drawing.mjs';
import { things } from '../lib/things.mjs';

const originOf = ({ headers }) => `http://${headers.host}`;

const banner = (id, thing, title, line, link) => ({
  _id: id,
  note: title,
  show_at: 5000,
  notify_img_new: `/img/poster/${thing}-720x160.svg?text=${title}|${line}`,
  ...(link && {
    open_mode: 'single',
    notify_type: link.startsWith('http') ? 2 : 1,
    notify_body: { url: link },
  }),
});

const banners = {
  home: (origin) => [
    banner('b1', 'castle', '星梦城堡嘉年华', '每晚八点 · 组队赢限定头像框', `${origin}/hl/app/carnival`),
    banner('b2', 'whale', '深海秘宝上新', '寻宝十次必得星空鲸'),
    banner('b3', 'rose', '心动告白季', '送出玫瑰，点亮你们的小屋'),
    {
      _id: 'b4',
      open_mode: 'single',
      notify_type: 1,
      notify_body: { url: 'action=gotoTabBas&tabName=square' },
      notify_custom_style: {
        title: '广场话题征集中',
        title_color: '#FFFFFF',
        message: '晒出你的高光时刻，赢取金币',
        message_color: '#FFF3C4',
      },
    },
  ],
  audio: (origin) => [
    banner('a1', 'crownhat', '好声音争霸赛', '开麦一曲，冲上本周歌王榜', `${origin}/hl/app/singers`),
    banner('a2', 'rocket', '深夜电台', '今晚，有人陪你说说话'),
  ],
  feed: (origin) => [banner('f1', 'cake', '翻唱征集', '上传作品，赢取首页推荐', `${origin}/hl/app/covers`)],
};

const blocks = (...names) => names.map((child_type) => ({ width: 750, rows: [{ child_type }] }));

const picture = (thing, words, app_goto) => ({
  type: 'image',
  width: 344,
  height: 144,
  icon: `/img/poster/${thing}-344x144.svg?text=${words}`,
  app_goto,
  needLogin: true,
  tourist_show: true,
});

/** The classic home: built-in blocks, a pair of pictures and a web page. */
const layout = (origin) => [
  ...blocks('local_banner', 'local_zuvovere', 'local_home_giftsrank_cp', 'local_minigame'),
  ...blocks('local_pair_local_anonymous', 'local_suqre_recommend', 'activity_report', 'local_solo_rocket'),
  {
    width: 718,
    rows: [
      picture('rose', '礼物守护|守护你的荣耀', 'action=openRNPage&pageName=GiftsRank'),
      picture('car', '座驾上新|限时七折', `${origin}/hl/app/cars?jump_type=2`),
    ],
  },
  { rows: [{ type: 'html', width: 718, height: 120, app_goto: '/home/tip' }] },
  ...blocks('local_audio_recommend', 'local_onLine_friend'),
];

const tip = new Answer(
  `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width,initial-scale=1">
<body style="margin:0;height:100vh;display:flex;align-items:center;gap:12px;font:13px 'Noto Sans CJK SC',sans-serif;color:#6e7087;background:#fff">
<b style="margin-left:16px;padding:3px 10px;border-radius:12px;color:#fff;background:linear-gradient(90deg,#8f86ff,#d98bf2)">今日小贴士</b>预言家首夜，先验身边的人哦</body>`,
  { type: 'text/html; charset=utf-8' },
);

const ranking = ({ state }) =>
  cardsPage(
    '排行榜',
    Array.from({ length: 10 }, (_, place) => [
      `${place + 1}. ${users(state).at(20 + place * 7).name}`,
      `魅力值 ${98200 - place * 7310}`,
    ]),
  );

/** Stands for an animated WebP picture: a drawing that moves by itself. */
const moving = (width, height, inside) => svgAnswer(svg(width, height, inside));

const hopping = (shapes, x, y, size) =>
  `<g><animateTransform attributeName="transform" type="translate" values="0 0;0 -8;0 0;0 -3;0 0" dur="1.4s" repeatCount="indefinite"/><g transform="translate(${x} ${y}) scale(${size / 100})">${shapes}</g></g>`;

export default {
  'GET /config/home': (request) => ({ details: layout(originOf(request)) }),
  'GET /home/tip': () => tip,
  'GET /notify/list': (request) => {
    const datas = (banners[request.query.use_type] ?? banners.home)(originOf(request));
    return { total: datas.length, datas };
  },
  'GET /announcement/list': (request) => ({
    version: 3,
    docs: [
      {
        img: '/img/poster/castle-510x627.svg?text=星梦城堡嘉年华|每晚八点 · 组队赢限定头像框',
        type: 2,
        jump_url: `${originOf(request)}/hl/app/carnival`,
      },
      {
        type: 2,
        jump_url: `${originOf(request)}/aggrement`,
        custom_style: {
          title: '社区公约更新',
          message:
            '亲爱的玩家：\n为了让大家玩得更开心，我们更新了社区公约。\n1. 对局中请友善发言，不场外、不贴脸。\n2. 语音房禁止播放违规内容。\n3. 遇到不文明行为，欢迎随时举报。\n点击这里查看全文。',
        },
      },
      { img: '/img/poster/whale-510x627.svg?text=深海秘宝上新|寻宝十次必得星空鲸', type: 1, jump_url: '' },
    ],
  }),
  'GET /bind_email/user/pop': () => ({ is_pop: false }),
  'GET /room/ktv/quick_start': () => ({ room_id: '660088', level: 'audio' }),

  'GET /task': () =>
    cardsPage('任务', [
      ['每日签到', '金币 x100'],
      ['完成一局游戏', '金币 x200'],
      ['在语音房停留十分钟', '金币 x150'],
    ]),
  'GET /rank': ranking,
  'GET /rank_audio': ranking,
  'GET /hl/app/rank': ranking,
  'GET /hl/activity/treasures': () => cardsPage('Lunvale秘宝', [['深海秘宝', '寻宝十次，必得星空鲸。']]),

  'GET /webp/ball_pong.webp': () => moving(227, 176, hopping(things.diamond, 85, 68, 84)),
  'GET /webp/box_pong.webp': () => moving(110, 80, hopping(things.giftbox, 20, 9, 70)),
  'GET /webp/wolfframe.webp': () => moving(226, 270, hopping(wolf(50, 50, 100), 28, 94, 144)),
};
