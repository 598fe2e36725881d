import { rooms } from '../../data/rooms.mjs';
import { users } from '../../data/users.mjs';
import { tiles } from '../../data/zuvovere.mjs';
import { page, svgAnswer } from '../../lib/answers.mjs';
import { svg } from '../../lib/drawing.mjs';
import { nightStrip, nightTile } from '../../lib/nightTiles.mjs';
import { picture } from '../../lib/pictures.mjs';

/** The web pages and pictures of the lobby and of the room cards. */

const card = (name, text) => `<div class="card"><b>${name}</b><p>${text}</p></div>`;

const button = (text, onclick) =>
  `<button onclick="${onclick}" style="width:100%;margin-top:12px;border:0;border-radius:24px;padding:12px;font-size:16px;color:#fff;background:linear-gradient(90deg,#8f86ff,#c48bff)">${text}</button>`;

const choice = (text) => `<label style="display:block"><input type="radio" name="answer"> ${text}</label>`;

const exam = ({ query }) =>
  page(
    query.step === 'fight' ? '战力检测' : '新手考试',
    `${card('第 1 题：谁可以在夜里查验一名玩家的身份？', ['预言家', '女巫', '猎人'].map(choice).join(''))}
${card('应用发来的消息', '<span id="heard" style="font-size:13px;word-break:break-all">还没有</span>')}
${button('去登录', "ask('ACTION_GO_LOGIN',{type:'phone'})")}
${button('进入练习房', "ask('enterAudioRoom',{roomId:'880004',roomType:'pre_simple_new'})")}
${button('关闭考试', "ask('ACTION_CLOSE_VIEW',{})")}
<script>
const ask = (action, params) => window.postMessage(JSON.stringify({ functionName: 'RN_MESSAGE', parameter: { action, params } }));
const show = (event) => { document.getElementById('heard').textContent = event.data; };
window.addEventListener('message', show);
document.addEventListener('message', show);
</script>`,
  );

const still = '<img src="/img/tile/guide" alt="" style="width:100%">';

const videoGuide = page(
  '玩法介绍',
  `<style>body{background:#000;color:#fff;text-align:center;padding-top:18vh}</style>${still}<p>正式环境中，这里播放介绍视频。</p>`,
);

const lessons = ['一分钟看懂规则', '预言家怎么发言', '女巫的两瓶药'];

const blog = page(
  '视频宝典',
  lessons
    .map((title, n) =>
      card(`<a href="/blog/lesson/${n}" style="color:#6f66e8">${title}</a>`, `第 ${n + 1} 课`),
    )
    .join(''),
);

const pulse = '<animate attributeName="opacity" values="1;.25;1" dur="1.400s" repeatCount="indefinite"/>';

const halo = svg(
  228,
  103,
  `<g fill="none" stroke="#ffd75e">${pulse}<rect x="21" y="19" width="186" height="65" rx="33" stroke-width="8" opacity=".7"/><rect x="11" y="10" width="206" height="83" rx="42" stroke-width="3" opacity=".5"/></g>`,
);

const liveMark = svg(
  100,
  40,
  `<rect width="100" height="40" rx="20" fill="#ff4f7b"/><circle cx="20" cy="20" r="6" fill="#fff">${pulse}</circle><text x="33" y="28" font-family="sans-serif" font-weight="700" font-size="22" fill="#fff">LIVE</text>`,
);

export default {
  'GET /wolf/new_user/answer': exam,
  'GET /hl/html/game_video_guide/index.html': () => videoGuide,
  'GET /blog': () => blog,
  'GET /blog/lesson/:n': ({ params }) => page(lessons[params.n] ?? '视频', still),
  'GET /rank_wolf': ({ state }) =>
    page(
      '荣誉榜',
      Array.from({ length: 10 }, (_, place) =>
        card(`${place + 1}. ${users(state).at(1000 + place).name}`, `荣誉值 ${9820 - place * 431}`),
      ).join(''),
    ),
  'GET /anchor/room/data': ({ state, query }) => {
    const { room_id = '', userCount = 0, like = 0, pop = 0 } = rooms(state).get(query.room_id) ?? {};
    return page('房间统计', card(`房间 ${room_id}`, `在线 ${userCount} 人 · 点赞 ${like} · 人气 ${pop}`));
  },

  'GET /webp/newbie_guid.webp': () => svgAnswer(halo),
  'GET /roomgame/live_40fps.webp': () => svgAnswer(liveMark),
  'GET /img/tile/:name': ({ params }) => nightTile(tiles[params.name] ?? {}),
  'GET /img/strip/:number': ({ params }) => nightStrip(Number(params.number) || 0),
  'GET /zuvovere/bg/list_bg/chengbao.jpg': () => nightStrip(0),
  // Pictures of the catalogue that the app has built in.
  'GET /wolf/create/:file': ({ params }) => {
    const name = params.file.replace(/(_[jf])?\.png$/, '');
    if (name === 'title_remenroom') return picture('/img/title/rooms.svg', { text: '热门房间' });
    return nightTile(tiles[name] ?? {});
  },
};
