/*
 * Makes up the data of a cultivation game: players, a feed of recent news and the standing of a
 * sect battle. Players and news are computed anew on each call from seeded random numbers, so
 * nothing has to be stored for them. The feed picks users from the directory, turns each into a
 * player and wraps it for display. Only the sect's notice is kept in the state; the times of the
 * battle are set relative to the moment of the request, so it never runs out.
 */
import { randomFrom } from '../lib/random.mjs';
import { hour } from '../lib/time.mjs';
import { familyNames } from './names.mjs';
import { users } from './users.mjs';

const realms = [
  ['炼气期', '#FFFFFF'],
  ['筑基期', '#B8F2C8'],
  ['金丹期', '#FFE08A'],
  ['元婴期', '#FFB3D5'],
  ['化神期', '#C9B8FF'],
  ['渡劫期', '#8FD3FF'],
  ['大乘期', '#FF9A9A'],
];
const stages = ['初阶', '中阶', '圆满'];

/**
 * Three stages make up a realm, so `n` divided by 3 picks the realm and the remainder picks the
 * stage. With n = 4 that is realm 1 and stage 1, "筑基期中阶". From n = 21 on the realms start over,
 * while `realmID` keeps growing.
 */
const realmOf = (n) => ({
  realmID: n,
  nextRealmID: n + 1,
  realmName: `${realms[Math.floor(n / 3) % realms.length][0]}${stages[n % 3]}`,
  realmNameColor: realms[Math.floor(n / 3) % realms.length][1],
});

/** A user as a player of the game; some have never played. */
export function playerOf(user) {
  // The seed is the user number, so a user is the same player in the news and elsewhere. Each draw
  // moves the sequence on: adding or reordering draws changes the values that follow for everyone.
  const random = randomFrom(`player${user.uid}`);
  // User 100002 never counts as having played, which leaves that account with no combat power and
  // no sect.
  const isPlayed = user.uid !== 100002 && random.chance(0.9);
  return {
    id: user.id,
    name: user.name,
    avatar: user.image,
    ...realmOf(random.int(1, 18)),
    isPlayed,
    isStarted: isPlayed,
    rankCombatPower: isPlayed ? random.int(3000, 980_000) : 0,
    rank: random.chance(0.5) ? random.int(1, 500) : 0,
    userZongMenInfo:
      isPlayed && (random.chance(0.8) || user.uid === 100001)
        ? { name: `${random.pick(familyNames)}宗`, level: random.int(1, 9) }
        : null,
  };
}

/**
 * The `fields` are spread last, so a caller can replace `clickable` as well as add to it.
 */
const info = (name, color, fields) => ({ name, color, clickable: true, ...fields });

const skills = ['太虚剑诀', '九转玄功', '流云步', '焚天诀'];
const artifacts = [
  ['青霜剑', 'sword', 1],
  ['紫金葫芦', 'gourd', 0],
  ['山河卷轴', 'scroll', 2],
];

/** What happened lately in the game, the newest first. Others come each minute. */
export function newsOf(state) {
  // Whole minutes since the epoch number the events. The number is also the seed, so an event
  // keeps its content while newer ones push it down the list, until it drops out after 14 minutes.
  const minute = Math.floor(Date.now() / 60_000);
  return Array.from({ length: 14 }, (_, i) => {
    const n = minute - i;
    const random = randomFrom(`news${n}`);
    const player = playerOf(users(state).at(random.int(10, 800)));
    const player_info = info(player.name, '#B5651A', { raw_data: player });
    const event = { event_time: n * 60_000 };
    // Kinds take turns by minute, so 14 events in a row hold each of the four kinds at least three
    // times.
    const kind = n % 4;
    if (kind === 0) {
      const realm = realmOf(random.int(4, 20));
      // The keys of `data` match the names in braces in `text`; renaming one without the other
      // breaks the pair.
      const data = { player_info, realm: { name: realm.realmName, color: '#C2386A' } };
      return { ...event, text: '{player_info} 历经天劫，突破至 {realm}', data };
    }
    if (kind === 1) {
      const [name, thing, type] = random.pick(artifacts);
      // The lowest of four percentages, each 3 above the one before: 10 gives 10, 13, 16 and 19.
      const percent = random.int(4, 18);
      const refiner_info = info(name, '#1F6FC2', {
        image: `/img/thing/${thing}.svg`,
        background: '/img/cover/refiner.svg',
        raw_data: {
          type,
          refine_value: random.int(300, 9000),
          grade: random.int(1, 4),
          refiner_value_info: {
            valuePercentShen: percent + 9,
            valuePercentXian: percent + 6,
            valuePercentLing: percent + 3,
            valuePercentFan: percent,
          },
        },
      });
      return { ...event, text: '{player_info} 炼成法宝 {refiner_info}', data: { player_info, refiner_info } };
    }
    if (kind === 2) {
      const gongfa_info = info(random.pick(skills), '#6F4BE0', {
        image: '/img/thing/scroll.svg',
        raw_data: {
          info: {
            desc1JianTi: '凝神静气，引灵入体。',
            desc2JianTi: '修炼速度提升 12%',
            getDescJianTi: '通关秘境第三层后获得',
          },
        },
      });
      return { ...event, text: '{player_info} 参悟了功法 {gongfa_info}', data: { player_info, gongfa_info } };
    }
    return {
      ...event,
      text: '{player_info} 正在迎战妖王，诸位道友速来',
      data: { player_info },
      join_room: true,
      btn_text: '助 力',
      room_id: String(880020 + random.int(0, 60)),
      entry_from: 'xiuxian_news',
    };
  });
}

/** A battle that opens tomorrow. A sect that has not joined it yet is led by the user. */
const signUpPhase = (now, joined) => ({
  joined,
  is_master: !joined,
  start_join_time: now - hour,
  join_end_time: now + 20 * 60_000,
  open_time: now + 26 * hour,
  battle_end_time: now + 56 * hour,
  red_dot_apply: joined ? 0 : 1,
  red_dot_declare: 0,
  red_dot_rally: 0,
  red_dot_battle: 0,
});

/** The user's sect in a battle that is always on: it opened an hour ago and ends in the evening of tomorrow. */
export function battleOf(state, user) {
  // Kept in the state, so a notice changed on this object is still there at the next request,
  // unlike the record below.
  const sect = state.part(`sect ${user.id}`, () => ({ notice: '今晚八点集合，先守东城再攻北境' }));
  const now = Date.now();
  // Tourists and user 100002 get a record with `joined` false and no sect id.
  const isMember = !user.isTourist && user.uid !== 100002;
  // The sign-up phases are spread at the end because they replace the times, red dots, `joined`
  // and `is_master` set above them. Moved further up, they would be overwritten and users 100003
  // and 100009 would see the running battle.
  return {
    sect,
    record: {
      joined: isMember,
      zongmen_id: isMember ? 'sect1' : '',
      server_time: now,
      start_join_time: now - 26 * hour,
      join_end_time: now - 2 * hour,
      open_time: now - hour,
      battle_end_time: now + 29 * hour,
      today_battle_end_time: now + 3 * hour,
      rally_end_time: now + 40 * 60_000,
      declare_war_end_time: now + 2 * hour,
      name: user.name,
      user_id: user.id,
      tips: '报名即将截止，请宗主带领宗门加入争锋',
      is_master: user.uid === 100001,
      notice: sect.notice,
      occupied_city_count: 3,
      defending_city_count: 1,
      attacking_city_count: 2,
      red_dot_apply: 0,
      red_dot_declare: 1,
      red_dot_rally: 1,
      red_dot_battle: 1,
      awards_rate: 1.5,
      des: '占领的城池越多，宗门每日获得的灵石越多。\n奖励倍率随宗门战力提升。',
      zongmen_combat_power: 4_860_000,
      ...(user.uid === 100009 && signUpPhase(now, false)),
      ...(user.uid === 100003 && signUpPhase(now, true)),
    },
  };
}
