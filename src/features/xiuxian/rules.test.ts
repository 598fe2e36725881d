import { battleButtons } from './battle/phases';
import { achievementTiles, getAdditionalPropertyDesc } from './detail/figures';
import { WorldBattleInfo } from './state/worldBattle';
import { XiuXianAchievement } from './state/XiuXianInfo';

const schedule = { start_join_time: 10, join_end_time: 20, open_time: 30, battle_end_time: 40 };
const alerts = { red_dot_declare: 1, red_dot_rally: 1, red_dot_battle: 1 };
const joined = { joined: true, zongmen_id: 'sect' };

test.each([
  [{ server_time: 10, red_dot_apply: 1 }, '规则 报名!'],
  [{ server_time: 20, ...joined }, '战力榜'],
  [{ server_time: 30, join_end_time: 35, ...alerts }, '规则 规则 观战!'],
  [{ server_time: 30, ...joined, ...alerts }, '奖励 观战 集结! 战斗!'],
  [{ server_time: 39, ...joined, ...alerts, is_master: true }, '奖励 观战 宣战! 集结! 战斗!'],
  [{ server_time: 40, ...joined, ...alerts }, ''],
])('the buttons at %j, with "!" for a countdown', (fields, expected) => {
  const buttons = battleButtons(WorldBattleInfo({ ...schedule, ...fields }));
  expect(buttons.map(({ label, until }) => (until === undefined ? label : `${label}!`)).join(' ')).toBe(
    expected,
  );
});

test.each([
  [7, 9, '78%'],
  [0, 5, 0],
  [0, 0, 0],
])('%i of %i breakthroughs', (po_jing_success, po_jing_total, shown) => {
  expect(achievementTiles(XiuXianAchievement({ po_jing_success, po_jing_total }))[1]?.[1]).toBe(shown);
});

test.each([
  [2, '[攻击力] + 15%'],
  [1, '暂无'],
  [5, '暂无'],
])('the addition of an artifact of grade %i', (grade, text) => {
  expect(getAdditionalPropertyDesc({ type: 1, grade, refiner_value_info: { valuePercentXian: 15 } })).toBe(
    text,
  );
});
