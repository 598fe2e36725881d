/*
 * Checks the rules of the profile feature by calling its functions directly, without rendering a
 * screen. The tables pair an input with the exact text, numbers or order expected. Only the voice
 * introduction needs an installed host, whose recorded messages are then compared.
 */
import { Map as ImmutableMap } from 'immutable';
import { Gift } from '@/core/store/state/giftManifestReducer';
import { installHost, ming } from '@/testing';
import { vipTimeLeft } from './me/vipTimeLeft';
import { moreOptions } from './page/actions/moreOptions';
import { giftTabsOf, splitGifts } from './page/gifts/giftRows';
import { familyRoleOf } from './parts/FamilyDetailView';
import { recorderData, sortMiniGameDatas } from './parts/record/records';
import { openVoiceIntroduction } from './shared/voiceIntroduction';
import { honoursOf } from './state/GameRank';

// The options are joined into one string, so their order is tested along with their presence.
// Being blocked by a friend removes 解除好友关系 but keeps the note and the pin; having blocked the user
// leaves only the report.
test.each([
  [null, false, '举报'],
  [{}, false, '拉黑 举报'],
  [{ is_friend: true }, false, '解除好友关系 拉黑 举报 修改备注 置顶'],
  [{ is_friend: true, isBeBlock: true }, true, '拉黑 举报 修改备注 取消置顶'],
  [{ isBlock: true }, false, '举报'],
])('the sheet for %j, pinned %s: %s', (user, isPinned, options) => {
  expect(moreOptions(user, isPinned).join(' ')).toBe(options);
});

// One win in 8 games is 12.5%, which must round up to 13. The fourth record has no `lose`, so it
// is taken as no record at all and its 4 wins vanish.
test.each([
  [{ level: 1, win: 6, lose: 3, escape: 1 }, [9, 60, 10]],
  [{ level: 1, win: 1, lose: 7 }, [8, 13, 0]],
  [{ level: 0, lose: 2 }, [2, 0, 0]],
  [{ level: 5, win: 4 }, [0, 0, 0]],
  [undefined, [0, 0, 0]],
])('the record %j has games, win rate and escape rate %j', (game, expected) => {
  const { total, odds, escapeRate } = recorderData(game);
  expect([total, odds, escapeRate]).toEqual(expected);
});

// 2 wins of 3 are 66.67%, cut to 66, unlike the rounded rate of the main record. The game without
// level or count comes first in the input, so the expected order proves the sorting.
test('mini-games stand by level, with their rates cut', () => {
  const games = sortMiniGameDatas([
    { gameType: 'a' },
    { gameType: 'b', level: { val: 4 }, count: { total: 3, win: 2 } },
  ]);
  expect(games).toMatchObject([
    { gameType: 'b', level: 4, games: 3, rate: 66 },
    { gameType: 'a', level: 1, games: 1, rate: 0 },
  ]);
});

// Ranks count from 0 in the data and from 1 in the result, so 9 becomes place 10, the last of the
// first tier. -1, 100 and null drop out; `JSON.parse` returns `any`, which lets the null past the
// type check.
test('only the first hundred places get a medal, in three tiers', () => {
  const all = [-1, 0, 9, 10, 29, 30, 99, 100, JSON.parse('null')].map((rank) => ({ gameType: 'a', rank }));
  expect(honoursOf({ rank: { all } }).map(({ rank, rankLevel }) => `${rank}:${rankLevel}`)).toEqual([
    '1:0',
    '10:0',
    '11:1',
    '30:1',
    '31:2',
    '100:2',
  ]);
});

// Ownership outranks the title. "constructor" is a name that plain objects inherit, so a careless
// table lookup would find a function there instead of falling back to the ordinary member.
test.each([
  [{ is_owner: true, title: 'elite' }, '族长', '#BE2E2E'],
  [{ title: 'deputy', title_name: '二当家' }, '二当家', '#F5A623'],
  [{ title: 'constructor', title_name: '' }, '成员', '#4A4A4A'],
])('in the family %j the user is %s', (family, name, color) => {
  expect(familyRoleOf(family)).toEqual({ name, color });
});

// Missing days read like 0, and a negative gift card adds nothing.
test.each([
  [5, 0, '(5天后到期)'],
  [5, 3, '(5+3天后到期)'],
  [0, 3, '(今天到期+3天)'],
  [undefined, -2, '(今天到期)'],
])('%s days of VIP and %s of a gift card read %s', (left_days, gift_card_left_days, text) => {
  expect(vipTimeLeft({ left_days, gift_card_left_days })).toBe(text);
});

// Type 9 has no entry in the manifest and is dropped. The signs come with the higher `sort` first.
test('gifts are split by kind, signs sorted, and what is unknown or switched off left out', () => {
  const manifest = ImmutableMap(['1', '2', '3'].map((type) => [type, Gift({ gift_name: `gift ${type}` })]));
  const { allFilterGifts, constellation } = splitGifts(
    [
      { type: 2, cat_type: 11, sort: 1 },
      { type: 9 },
      { type: 1, count: 4 },
      { type: 3, cat_type: 11, sort: 2 },
    ],
    manifest,
  );
  expect(allFilterGifts).toMatchObject([{ gift_name: 'gift 1', count: 4 }]);
  expect(constellation).toMatchObject([{ gift_name: 'gift 3' }, { gift_name: 'gift 2' }]);

  // Category 7 is enabled but unknown, category 1 is switched off, so only 4 is left.
  const categories = [7, 1, 4].map((cat_type) => ({ cat_type, enabled: cat_type !== 1 }));
  expect(giftTabsOf(categories)).toMatchObject([{ kind: 4, title: '勋章' }]);
});

test.each([
  [49, 1, ['当前等级不足']],
  [50, undefined, ['ACTION_PAGE_RECORD_PTT']],
  [50, 0, ['因涉嫌违规，语音介绍功能已被禁用）']],
  [50, -1, ['您上段音频涉嫌违规，请重新录制', 'ACTION_PAGE_RECORD_PTT']],
  [50, 1, ['ACTION_PAGE_PLAY_PTT']],
  [50, 2, []],
])('the voice introduction at level %s with status %s: %j', (level, status, expected) => {
  const host = installHost();
  const opened = openVoiceIntroduction({
    ...ming,
    token: { access_token: ming.token },
    game: { level },
    voice_introduce: status === undefined ? null : { status },
  });
  // A message with a text is compared by that text, any other by its action.
  expect(host.messages.map(({ action, params }) => params?.message ?? action)).toEqual(expected);
  // Success means that some action was sent. A bare notice gives false, and so does the empty list
  // of status 2.
  expect(opened).toBe(expected.some((step) => step.startsWith('ACTION')));
});
