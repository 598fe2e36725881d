/*
 * Checks the championship's text functions on tables of cases, without drawing a screen: ticket
 * labels, placings and level ranges.
 */
import { Ticket } from '../state/Ticket';
import { getNumberOne, getRewardInfo } from './records/matchResults';
import { levelText } from './rules/ruleTexts';
import { ticketTexts } from './ticketTexts';

/**
 * Months count from 0, so 2 is March; the cases below expect this day as 2026/03/05.
 */
const day = new Date(2026, 2, 5, 12).getTime();

// An `expires` of -1 reads as endless only for status 1, and status 4 stands for any unknown one.
test.each([
  [{ status: 1, expires: -1 }, '使用', '永久有效'],
  [{ status: 1, expires: day }, '使用', '2026/03/05到期'],
  [{ status: 2, use_time: day }, '已使用', '2026/03/05使用'],
  [{ status: 2, use_time: -1 }, '已使用', ''],
  [{ status: 3, expires: -1 }, '已过期', ''],
  [{ status: 4, expires: day }, '', ''],
])('the ticket %j reads %s, %s', (fields, button, time) => {
  expect(ticketTexts(Ticket(fields))).toEqual({ button, time });
});

// A user listed under two places reads as the lower one, since the search starts at index 0. The
// numeric 7 comes back as a string.
test.each([
  [[['me'], [], ['me']], '3~4名', 'me'],
  [[null, ['me']], '亚军', undefined],
  [[[], [], ['me', 'you']], '冠军', 'me'],
  [[[], null, [7]], '首轮淘汰', '7'],
  [null, '首轮淘汰', undefined],
])('with the rewards %j the user reads %s', (reward_user, placing, champion) => {
  const record = { info: { result: { reward_user } } };
  expect([getRewardInfo(record, 'me'), getNumberOne(record)]).toEqual([placing, champion]);
});

// The leading space of the seventh level is what remains when its name is empty.
test('a level reaches up to the next one; the seventh has no name', () => {
  const levels = [0, 10, 20, 30, 40, 50, 60].map((score) => ({ score }));
  expect([levelText(levels, 0), levelText(levels, 6)]).toEqual(['撞球新星 0~9', ' 60以上']);
});
