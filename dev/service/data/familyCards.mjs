/*
 * Builds the directory of families, adding people, a ribbon and a broadcast to the plain family
 * records. The list is made once per state and then kept, so a family founded later stays in it
 * for the following requests. Cards draw their people from the user directory with a seed per
 * family number, which gives a family the same people whenever the list is built anew.
 */
import { idOf, randomFrom } from '../lib/random.mjs';
import { familyCount, makeFamily } from './families.mjs';
import { users } from './users.mjs';

const news = [
  '今晚八点家族赛，缺两个预言家，会玩的来！',
  '恭喜咱们家族冲进周榜前十，奖励已经发到仓库，记得去领。\n没领到的找副族长登记。',
  '新来的朋友先改个名片，格式是「城市 + 昵称」，方便大家认识。每周三晚上有新人局，老玩家会带着走一遍流程，不用怕发言，放心来玩。想当主持的也可以报名，排班表在群公告里，空着的时间段随便填。',
  '周末茶话会改到九点，唱歌的唱歌，聊天的聊天～',
  '本周贡献榜前三名：来找族长挑头像框，过期不候哦。',
  '家族升级啦！名额多了二十个，快把一起开黑的朋友拉进来。',
  '',
  '昨晚那局女巫盲毒太精彩了，复盘已经整理好，今晚语音房一起看。',
  '招两位夜班主持，十一点到一点，声音好听、脾气好就行。',
  '家族歌会报名开始：\n周五 情歌专场\n周六 经典老歌\n周日 自由点歌\n每人两首，先到先得！',
  '祝我们的长老生日快乐！晚上九点房间见，有蛋糕有红包。',
  '签到满七天的家人记得领宝箱，别让它过期啦。',
  '和隔壁家族的友谊赛约在周六下午，想上场的在下面留言。',
  '最近降温，熬夜打牌的各位多穿点，早点休息～',
  '飞行棋擂台第三期结束，擂主五连胜，谁来挑战？',
  '欢迎本周加入的十二位新家人，有不懂的尽管问。',
  '家族任务还差最后三百点，大家再加把劲！',
];
const titles = ['owner', 'deputy', 'elder', 'elite', 'memeber'];
const tags = ['热门', '新锐', '有爱'];

const person = ({ id, name, image }) => ({ id, name, image });

/** A family as the directory shows it, with its people and its latest news. */
function familyCard(state, n) {
  const random = randomFrom(`card${n}`);
  // Eight draws that may repeat a person. The first is the owner, the first three are the members
  // shown, the first six give the pictures, and the broadcast's poster can be any of the eight.
  const people = Array.from({ length: 8 }, () => users(state).at(random.int(10, 3000)));
  // Texts repeat after the end of the list. An empty one makes `broadcast` null, the case of a
  // family without news.
  const text = news[(n - 1) % news.length];
  return {
    ...makeFamily(n),
    own_name: people[0].name,
    own_title_name: '族长',
    members: people.slice(0, 3).map(person),
    user_images: people.slice(0, 6).map(person),
    group_tag: random.chance(0.4) ? [{ img: `/img/ribbon/${n % 3}-170x60.svg?text=${tags[n % 3]}家族` }] : [],
    group_decor: random.chance(0.25) ? { group_avatar: `group_avatar_${random.int(1, 5)}` } : {},
    broadcast: text
      ? { post: { text, poster_title: random.pick(titles), poster_info: { name: random.pick(people).name } } }
      : null,
  };
}

/** The ids of the families that the user has asked to join. */
export const familiesAppliedTo = (state, user) => state.part(`applications ${user.id}`, () => new Set());

/** All families; those that users found stand first. */
export function familyDirectory(state) {
  return state.part('family directory', () => {
    const list = Array.from({ length: familyCount }, (_, i) => familyCard(state, i + 1));
    return {
      list,
      // Compares the `_id`, not the `gid`, and gives null when no family has it.
      get: (id) => list.find(({ _id }) => _id === id) ?? null,
      found(owner, { name, short_name, desc, image, lc_id }) {
        // Numbers go on after the generated families: the first one founded is 61, with `gid`
        // 20061. This relies on the list never getting shorter.
        const n = list.length + 1;
        // Later spreads win over `makeFamily`. `name`, `short_name` and `desc` replace the
        // generated values even when undefined, while `lc_id` and `image` fall back to made ones.
        const family = {
          ...makeFamily(n),
          ...{ name, short_name, desc, level: 1, level_val: 1, member_count: 1, active_point: 0 },
          lc_id: lc_id ?? idOf('familychat', n),
          image: image ?? `/img/cover/friends-family${n}.svg`,
          ...{
            own_name: owner.name,
            own_title_name: '族长',
            group_tag: [],
            group_decor: {},
            broadcast: null,
          },
          ...{ members: [person(owner)], user_images: [person(owner)] },
        };
        list.unshift(family);
        return family;
      },
    };
  });
}
