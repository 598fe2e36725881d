import { idOf, randomFrom } from '../lib/random.mjs';
import { day, hour } from '../lib/time.mjs';
import { pictureFor } from './pictureFor.mjs';
import { users } from './users.mjs';

const events = [
  ['夏夜音乐会', '带上你最拿手的一首歌，点一盏灯，唱到月亮下班。'],
  ['十二人局高手赛', '十二人标准局，三局两胜，冠军带走限定头像框。'],
  ['深夜故事会', '每人讲一个真实的小故事，听众投票选出今晚最佳。'],
  ['声音交友局', '先听声音，再看缘分。主持人全程护航，放心开麦。'],
  ['你画我猜擂台', '守擂五轮即可领取神秘礼物，灵魂画手优先。'],
  ['生日派对', '一起给寿星切蛋糕、送祝福，还有惊喜抽奖环节。'],
  ['K 歌接力赛', '家族之间的荣誉之战，三人一队，抢唱接力。'],
  ['读书分享会', '本周读的是一本关于远方的书，欢迎带着问题来。'],
  ['cosplay 语音秀', '用声音扮演你最爱的角色，评委现场打分。'],
];
const roles = ['sponsor', 'partner', 'grapher', 'host'];

/** Templates for posters. */
export const templates = [
  ['星空', 'nightSky'],
  ['霓虹', 'disco'],
  ['花园', 'garden'],
  ['海岛', 'beach'],
  ['复古', 'record'],
  ['极简', 'plain'],
].map(([name, motif], i) => ({
  id: idOf('template', i + 1),
  name,
  url: `/img/photo/${motif}-750x1200.svg?dusk=1`,
}));

function makeActivity(state, n) {
  const random = randomFrom(`activity${n}`);
  const [theme, content] = events[n % events.length];
  const template = templates[n % templates.length];
  const first = Date.now() - 2 * day + random.int(0, 6 * 24) * hour;
  const directory = users(state);
  const publisher = directory.at(n < 3 ? 1 : random.int(10, 400));
  return {
    _id: idOf('activity', n + 1),
    theme,
    content,
    room_id: String(880000 + random.int(1, 80)),
    uid: String(publisher.uid),
    user_id: publisher.id,
    begin_time: Array.from({ length: random.int(1, 3) }, (_, i) => first + i * day),
    customize_url: `/img/photo/${pictureFor(theme, `activity${n}`)}-750x1200.svg?text=${theme}`,
    origin_url: template.url,
    is_model: true,
    model_id: template.id,
    review: n === 1 ? 'pending' : n === 2 ? 'faild' : 'success',
    in_room: random.int(0, 1),
    share_count: random.int(0, 99),
    joined: new Set([
      ...Array.from({ length: random.int(0, 24) }, () => directory.at(random.int(10, 900)).id),
      // The ordinary account takes part in more than a page of them.
      ...(n >= 12 && n % 2 === 0 ? [directory.at(1).id] : []),
    ]),
    recruit_info: random.chance(0.6)
      ? {
          status: 1,
          type: roles.filter(() => random.chance(0.6)).slice(0, 4),
          introduction: '一起把活动办得更热闹，欢迎来聊～',
          jump_chat: random.int(0, 1),
        }
      : null,
    applicants: Array.from({ length: n < 3 ? 13 : 4 }, (_, i) => ({
      user_id: directory.at(30 + n * 5 + i).id,
      type: roles[i % roles.length],
      comment: ['我办过三次类似的活动', '周末都有空', '可以提供礼物赞助', '会做海报，两天出图'][i % 4],
      created_at: Date.now() - i * 3 * hour,
    })),
  };
}

export const activities = (state) =>
  state.part('activities', () => Array.from({ length: 37 }, (_, n) => makeActivity(state, n)));

/** An activity as one of its readers gets it. */
export function activityRecord(state, user, activity) {
  const { joined, applicants, user_id, ...fields } = activity;
  const { name, image } = users(state).get(user_id);
  const isOwn = user_id === user.id;
  const now = Date.now();
  return {
    ...fields,
    from_user_info: { user_id, name, image },
    cur_type: isOwn ? 'release' : joined.has(user.id) ? 'join' : '',
    is_join: joined.has(user.id),
    join_total: joined.size,
    join_list: [...joined].slice(0, 40).map((id) => ({ user_id: id, image: users(state).get(id)?.image })),
    time_vaild: fields.begin_time.filter((time) => time < now).length,
    user_recruit: {
      status: applicants.some((applicant) => applicant.user_id === user.id) ? 1 : 0,
      right: isOwn ? 0 : 1,
    },
  };
}
