/*
 * Opens the gift rank with prepared groups and follows the counter from group to group. It checks
 * the starting card, the fitting of the position to smaller groups and the address opened by a tap
 * on a card.
 */
import { act, screen } from '@testing-library/react-native';
import { ok } from '@/testing/http';
import { tap } from '@/testing/screens';
import { openSignedIn } from '@/testing/signedIn';
import { Carousel } from '@/ui/tabs/Carousel';
import { updateGiftSliderActiveIndex } from '../state/giftRankActions';

beforeEach(() => jest.useFakeTimers());

/**
 * The ampersand in `gift_type`, like the space in the id of the last group, is there to show up
 * encoded in the address at the end.
 */
const group = (id: string, size: number) => ({
  group: id,
  name: `${size}款`,
  gifts: Array.from({ length: size }, (_, n) => ({ gift_type: `a&${n}`, name: `礼物${n}` })),
});

test('each visit starts at the first card, and the centred one stays within the shown group', async () => {
  const groups = [group('group_1', 8), group('g6', 6), group('g3', 3), group('g0', 0), group('g 2', 2)];
  const { host, asked } = await openSignedIn({
    route: 'GiftsRank',
    answers: { '/rank_1/gift/group/info_list': ok(groups) },
    // Leaves index 6 behind as if from an earlier visit; without a reset the counter would start
    // at 7/8.
    prepare: (store) => {
      store.dispatch({ type: 'ACTION_UPDATE_GIFT_GROUPS', response: { data: groups } });
      store.dispatch(updateGiftSliderActiveIndex({ index: 6 }));
    },
  });
  screen.getByText('1/8');
  act(() => screen.UNSAFE_getByType(Carousel).props.onChange(4));
  await tap('6款');
  screen.getByText('5/6');
  await tap('3款');
  screen.getByText('3/3');
  await tap('0款');
  await tap('2款');
  screen.getByText('1/2');
  // Five groups have been shown by now, the first and the empty one included.
  expect(asked('/rank_1/gift/group/a')).toHaveLength(5);

  await tap('礼物0之王');
  expect(host.sent('ACTION_OPEN_WEBVIEW')[0].url).toMatch(
    /\/hl\/activity\/gift_rank\?group=g%202&gift_type=a%260&hideBack=true&show_close=1$/,
  );
});
