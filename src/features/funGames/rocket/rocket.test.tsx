/*
 * Checks the rocket match looks twice: the pure functions against tables of input and result, then
 * the whole history screen with an answered request, from opening to leaving.
 */
import { act, screen } from '@testing-library/react-native';
import { actionType } from '@/constants/actionTypes';
import { settings } from '@/constants/settings';
import { ming, ok } from '@/testing';
import { openGameScreen } from '@/testing/funGames';
import { getMatchInfo, starChange } from './matchLooks';

// "wood" is an unknown tier: its name is left out, while level and stars still show.
test.each([
  ['gold', 3, '荣耀黄金3阶\n2星', 'gold_3.png'],
  ['gold', 0, '荣耀黄金\n2星', 'gold.png'],
  ['iron', 2, '坚韧黑铁\n2星', 'iron.png'],
  ['wood', 6, '6阶\n2星', 'wood_6.png'],
])('the tier %s at level %d', (stageKey, level, text, file) => {
  expect(getMatchInfo({ stageKey, level, remainderStar: 2 })).toMatchObject({
    text,
    badge: settings.tierBadgePrefix + file,
  });
});

// A spent shield beats the star beside it, 3 stars are cut to 2, and a null event counts as one
// star lost.
test.each([
  [{ shieldCost: 1, star: { flag: 'add', count: 1 } }, '-', 0, true],
  [{ star: { flag: 'add', count: 3 } }, '+', 2, false],
  [{ star: { flag: 'sub', count: 0 } }, '-', 0, false],
  [null, '-', 1, false],
])('%j shows %s and %d stars', (event, sign, stars, hasShield) => {
  expect(starChange(event)).toEqual({ sign, stars, hasShield });
});

test.each([
  ['native', [{ where: 'home' }]],
  [undefined, []],
])(
  'opened from %s, it draws odd matches, forgets them at sign-out and leaves with %j',
  async (from, sent) => {
    jest.useFakeTimers();
    // Sent in the order 3, 2, 1, so that the expected 1, 2, 3 proves the sorting.
    const userInfos = [3, 2, 1].map((rank) => ({
      rank,
      uid: rank === 2 ? ming.uid : rank,
      name: `第${rank}`,
    }));
    // The first match has no players and the second no event at all; neither may break the list.
    const matchRecord = [
      { gameId: 'a', event: null, userInfos: null },
      { gameId: 'b', userInfos },
    ];
    const { store, host } = await openGameScreen('RocketHistory', {
      params: { from },
      answers: { '/rocket/operator/getMatchRecord': ok({ matchRecord }) },
    });
    expect(screen.getAllByText(/^(第.|胜利|失败|连胜)$/).map(({ props }) => props.children)).toEqual([
      '第1',
      '第2',
      '胜利',
      '第3',
    ]);
    act(() => void store.dispatch({ type: actionType.USER_LOGOUT }));
    expect(store.getState().zuvovereReducer.rocketMatchList.size).toBe(0);
    // Leaving is what sends the message, so the screen goes before the check.
    screen.unmount();
    expect(host.sent('hig_rocket_home')).toEqual(sent);
  },
);
