import { idOf, randomFrom } from '../lib/random.mjs';
import { day } from '../lib/time.mjs';
import { pictureFor, snapshot } from './pictureFor.mjs';

/** The app has the ids of the four groups built in. */
const groups = [
  {
    _id: '611214565dfe71194a59ddfb',
    name: '时尚',
    topics: [
      ['今天穿什么', '把衣柜搬到这里来'],
      ['一周发色', '下一个颜色由你们决定'],
      ['美甲日记', '指尖上的小心情'],
      ['旧衣新穿', '翻出压箱底的宝贝'],
    ],
  },
  {
    _id: '611214a45dfe71194a59ddfd',
    name: '交友扩列',
    topics: [
      ['周末搭子', '吃饭、看展、散步，总有人和你一起'],
      ['声音名片', '用十秒钟介绍自己'],
      ['同城见面', '先在房间里聊，再去街上走'],
      ['固定队友招募', '长期组队，不离不弃'],
    ],
  },
  {
    _id: '611214a95dfe71194a59ddfe',
    name: '生活情感',
    topics: [
      ['今日晚霞', '全国天空交换计划'],
      ['树洞时间', '说出来会好一点'],
      ['一个人的晚餐', '也要好好吃饭'],
      ['毛孩子日常', '猫猫狗狗和其他家庭成员'],
      ['早睡打卡', '看看谁先睡着'],
    ],
  },
  {
    _id: '611214b95dfe71194a59ddff',
    name: '兴趣爱好',
    topics: [
      ['翻唱挑战', '同一首歌，一百种声音'],
      ['旅行的意义', '把路上的风景带回来'],
      ['厨房实验室', '成功与翻车都欢迎'],
      ['手工不手残', '慢慢做，一定可以'],
      ['高光发言', '那一局，你封神了'],
    ],
  },
];

export const subjectTabs = groups.map(({ _id, name }) => ({ _id, name, is_all: false }));

/** Topics by id, each with the group in which the square shows it. */
export function subjects(state) {
  return state.part('subjects', () => {
    const list = groups.flatMap(({ _id: group, topics }) =>
      topics.map(([name, desc], i) => {
        const random = randomFrom(`subject${name}`);
        const _id = idOf('subject', groups.findIndex((other) => other._id === group) * 10 + i + 1);
        return {
          _id,
          group,
          name,
          desc,
          desc_short: desc,
          status: 1,
          created_at: new Date(Date.now() - random.int(3, 400) * day).toISOString(),
          posts: { count: random.int(120, 48000) },
          img1_url: `/img/cover/${pictureFor(name, _id)}.svg`,
          img2_url: `/img/cover/${pictureFor(name, _id)}.svg`,
          image_list: Array.from({ length: 4 }, (_, k) => ({
            url: `/img/photo/${k ? snapshot(_id, k) : pictureFor(name, 'topic')}-300x300.svg`,
          })),
          mark: {
            is_official: random.chance(0.25),
            is_new: random.chance(0.2),
            is_hot: random.chance(0.35),
          },
          subscribeCount: random.int(40, 9000),
        };
      }),
    );
    for (const { _id, name } of subjectTabs) {
      list.push({
        ...list[0],
        _id,
        group: _id,
        name,
        desc: `关于${name}的一切`,
        desc_short: `关于${name}的一切`,
      });
    }
    return list;
  });
}

/** The topics that a user follows and those looked at lately, the latest first. */
export function topicsOf(state, user) {
  return state.part(`topics ${user?.id}`, () => {
    const random = randomFrom(`topics${user?.id}`);
    const some = (share) => (user?.is_new_user ? [] : subjects(state).filter(() => random.chance(share)));
    return {
      subscribed: new Set(some(0.3).map(({ _id }) => _id)),
      viewed: some(0.4).map(({ _id }) => _id),
    };
  });
}

/** A topic as lists show it to this user. */
export const subjectView = (state, viewer, subject) => ({
  ...subject,
  group: undefined,
  isSubscribe: topicsOf(state, viewer).subscribed.has(subject._id),
});
