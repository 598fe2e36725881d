import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { View } from 'react-native';
import { Constant } from '@/constants/constant';
import { standInForHost } from '@/core/platform/host';
import { scaleSizeW } from '@/core/utils/screen';
import { setPlatform } from '@/testing';
import { VipView } from '@/ui/pictures/VipView';
import { AvatarAnimationView } from './AvatarAnimationView';
import { DecorCommonView } from './DecorCommonView';
import { GiftAnimateView } from './GiftAnimateView';
import { RNShimmerLabel } from './RNShimmerLabel';
import { RNSpecialLable } from './RNSpecialLable';
import type { PlayHandle } from './usePlayStatus';

/** Every drawing of the host's view, with what it was given. */
const drawn: any[] = [];
const hostView = (props: any) => {
  drawn.push(props);
  return <View testID="host" {...props} />;
};
const last = () => drawn[drawn.length - 1];
const hidden = { includeHiddenElements: true };

beforeEach(() => {
  drawn.length = 0;
  setPlatform('android');
  const names = ['HeadDecorView', 'DecorCommonView', 'RNShimmerLabel', 'RNSpecialLable', 'GiftAnimateView'];
  standInForHost({}, Object.fromEntries(names.map((name) => [name, hostView])));
});

test('a decoration plays until its screen pauses it, and is drawn again only for a new state', () => {
  const ref = createRef<PlayHandle>();
  render(<AvatarAnimationView ref={ref} setDecor='{"avatar_box_type":"rose"}' nativeID="frame" />);
  expect(last()).toMatchObject({
    setDecor: '{"avatar_box_type":"rose"}',
    nativeID: 'frame',
    setAction: 'resume',
  });

  act(() => ref.current?.setAction(Constant.RESUME));
  expect(drawn).toHaveLength(1);
  act(() => ref.current?.setAction(Constant.PAUSE));
  expect(drawn).toHaveLength(2);
  expect(last().setAction).toBe('pause');
});

test('a decoration without a width grows to the one that the host reports', () => {
  const onLayoutResult = jest.fn();
  const view = (style?: object) => (
    <DecorCommonView decorJson="{}" style={style} onLayoutResult={onLayoutResult} />
  );
  const { rerender } = render(view({ top: 3 }));
  expect(last().style).toEqual({ top: 3, width: 1 });

  const event = { nativeEvent: { width: 31 } };
  act(() => last().onLayoutResult(event));
  expect(last().style).toEqual({ top: 3, width: 31 });
  expect(onLayoutResult).toHaveBeenCalledWith(event);

  rerender(view({ width: 80 }));
  expect(last().style.width).toBe(80);
  rerender(view());
  act(() => last().onLayoutResult({ nativeEvent: { width: 0 } }));
  expect(last().style).toEqual({});
});

const measureName = (name: string, lines: object[]) =>
  fireEvent(screen.getByText(name, hidden), 'textLayout', { nativeEvent: { lines } });

test('a name is measured once for each text, and drawn again only for what the host can change', () => {
  const label = (props: object) => <RNShimmerLabel setText="小明" style={{ fontSize: 20 }} {...props} />;
  const { rerender } = render(label({ setStyle: '{"color":"111111"}' }));
  measureName('小明', [
    { width: 40.2, height: 24 },
    { width: 10, height: 26 },
  ]);
  expect(last().style).toEqual([
    { fontSize: 20 },
    { width: 51 + scaleSizeW(10), height: 26 },
    { paddingVertical: 17.6 },
  ]);
  expect(screen.queryByText('小明', hidden)).toBeNull();

  const before = drawn.length;
  rerender(label({ setStyle: '{"color":"222222"}', style: { fontSize: 30 } }));
  expect(drawn).toHaveLength(before);
  rerender(label({ newNameColor: '333333' }));
  expect(last().newNameColor).toBe('333333');
  expect(screen.queryByText('小明', hidden)).toBeNull();

  rerender(label({ setText: '阿花', style: { width: 90 } }));
  measureName('阿花', [{ width: 30, height: 20 }]);
  expect(last().style[1]).toEqual({ width: 90, height: 20 });
});

test('the host gets nothing but texts for a name and a gift', () => {
  const odd = { setText: 404, setNameEffect: { id: 'gold' }, newNameColor: 112233 } as object;
  render(<RNShimmerLabel {...odd} style={{ fontSize: 20 }} />);
  expect(last()).toMatchObject({ setText: '404', setNameEffect: '', newNameColor: '112233' });
  render(<GiftAnimateView giftType={7 as never} />);
  expect(last().giftType).toBe('7');
});

test('names without a text or a style are not drawn; iOS needs no extra room', () => {
  render(<RNShimmerLabel setText="" style={{}} />);
  render(<RNShimmerLabel setText="小明" />);
  expect(drawn).toHaveLength(0);
  setPlatform('ios');
  render(<RNShimmerLabel setText="小明" style={{ fontSize: 20 }} />);
  expect(last().style[2]).toBeNull();
});

test('a special number has room for one more digit and its sign', () => {
  render(
    <RNSpecialLable setSpecial='{"sid":66,"lv":1}' setStyle={{ color: '#fff' }} style={{ fontSize: 14 }} />,
  );
  fireEvent(screen.getByText('660', hidden), 'layout', {
    nativeEvent: { layout: { width: 20.3, height: 15 } },
  });
  expect(last()).toMatchObject({
    setStyle: '{"color":"#fff"}',
    style: [{ fontSize: 14 }, { width: 40, height: 15 }],
  });
  expect(screen.queryByText('660', hidden)).toBeNull();
});

test.each([undefined, '', '{oops', 'null'])('the special number %j is not drawn', (setSpecial) => {
  render(<RNSpecialLable setSpecial={setSpecial} style={{}} />);
  expect(drawn).toHaveLength(0);
});

test('a gift is played for each new entry, not for each redraw of the screen', () => {
  const play = (updateTime: number, top = 0) => (
    <GiftAnimateView addGiftType={JSON.stringify({ type: 'rose', updateTime })} style={{ top }} />
  );
  const { rerender } = render(play(1));
  rerender(play(1, 5));
  expect(drawn).toHaveLength(1);
  rerender(play(2));
  expect(drawn).toHaveLength(2);
});

test.each([
  [7, 'VIP 7'],
  [undefined, 'VIP 0'],
])('the badge of level %s reads %s', (lvl, text) => {
  render(<VipView lvl={lvl} />);
  screen.getByText(text);
});
