import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, Profiler, type ReactElement } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { raiseAppEvent } from '@/core/platform/host';
import { setPlatform } from '@/testing';
import { iconGlyphs } from '@/ui/theme/iconGlyphs';
import { CachedImage } from './CachedImage';
import { FastImage } from './FastImage';
import { GradientView } from './GradientView';
import { LoadingRadiusImage } from './LoadingRadiusImage';
import { RadiusImage } from './RadiusImage';
import { TcImage, type TcImageHandle } from './TcImage';

const a = { uri: 'https://img.own.example/a.png' };
const b = { uri: 'https://img.own.example/b.png' };
const standIn = 7;

/** Sources of the pictures in the tree, back to front. */
const shown = () => screen.UNSAFE_queryAllByType(CachedImage).map(({ props }) => props.source);
const spins = () => screen.UNSAFE_queryAllByType(ActivityIndicator).length > 0;
const sign = () => screen.queryByText(iconGlyphs.pictureError);

const picture = (source: unknown) =>
  screen.UNSAFE_getAllByType(CachedImage).find(({ props }) => props.source === source)!.children[0] as never;
const load = (source: unknown) => fireEvent(picture(source), 'load', { nativeEvent: {} });
const fail = (source: unknown) => fireEvent(picture(source), 'error', { nativeEvent: {} });

test.each<[string, (source?: typeof a) => ReactElement]>([
  ['TcImage', (source) => <TcImage source={source} style={{ width: 120, height: 80 }} />],
  ['RadiusImage', (source) => <RadiusImage source={source} imageWidth={40} />],
  ['LoadingRadiusImage', (source) => <LoadingRadiusImage source={source} imageWidth={40} />],
])('%s spins until its picture is there, and again for another address', (_name, draw) => {
  const { rerender } = render(draw(a));
  expect(spins()).toBe(true);
  load(a);
  expect(spins()).toBe(false);
  rerender(draw({ ...a }));
  expect(spins()).toBe(false);
  rerender(draw(b));
  expect(spins()).toBe(true);
  fail(b);
  expect(spins()).toBe(false);
  expect(shown()).not.toContain(b);
});

test('FastImage shows its placeholder instead of a failed picture until another one has loaded', () => {
  const { rerender } = render(<FastImage source={a} defaultSource={standIn} showLoading />);
  expect(spins()).toBe(true);
  fail(a);
  expect(spins()).toBe(false);
  expect(shown()).toEqual([standIn, a]);
  rerender(<FastImage source={b} showLoading />);
  expect(shown()).toEqual([standIn, b]);
  load(b);
  expect(shown()).toEqual([b]);
});

test.each([
  ['TcImage', <TcImage key="tc" source={a} style={{ width: 120, height: 80 }} />],
  ['RadiusImage', <RadiusImage key="radius" source={a} imageWidth={40} />],
  ['FastImage', <FastImage key="fast" source={a} />],
])('%s tries a failed picture again each time that the network returns', (_name, image) => {
  render(image);
  for (let count = 0; count < 2; count += 1) {
    const last = picture(a);
    fail(a);
    act(() => raiseAppEvent('NETWORK_RETURN', undefined));
    expect(picture(a)).not.toBe(last);
  }
  const last = picture(a);
  load(a);
  act(() => raiseAppEvent('NETWORK_RETURN', undefined));
  expect(picture(a)).toBe(last);
});

test('a loaded FastImage without a spinner does not draw again', () => {
  const drawn = jest.fn();
  render(
    <Profiler id="image" onRender={drawn}>
      <FastImage source={a} />
    </Profiler>,
  );
  load(a);
  expect(drawn).toHaveBeenCalledTimes(1);
});

test.each(['""', '5', '{}'])('the address %s ends as a failed load', (json) => {
  render(<CachedImage source={{ uri: JSON.parse(json) }} />);
  const [{ uri }] = (screen.root as any).props.source;
  expect(uri).toMatch(/^data:/);
});

describe('a failed TcImage', () => {
  const style = { width: 120, height: 80 };

  test('loads again on a tap, then runs the action', () => {
    const clickFunc = jest.fn();
    render(<TcImage testID="image" source={a} style={style} disabled={false} clickFunc={clickFunc} />);
    fail(a);
    expect(StyleSheet.flatten(sign()!.props.style).fontSize).toBe(40);
    fireEvent.press(screen.getByTestId('image'));
    expect(sign()).toBeNull();
    expect(shown()).toEqual([a]);
    expect(clickFunc).toHaveBeenCalledTimes(1);
  });

  test.each([
    ['taps are off by default', {}],
    ['retries are off', { disabled: false, mutableLoad: false }],
  ])('stays failed when %s', (_name, props) => {
    render(<TcImage testID="image" source={a} style={style} {...props} />);
    fail(a);
    fireEvent.press(screen.getByTestId('image'));
    expect(sign()).not.toBeNull();
  });

  test('loads again when its owner says so; a loaded one is left alone', () => {
    const ref = createRef<TcImageHandle>();
    render(<TcImage ref={ref} source={a} style={style} />);
    fail(a);
    act(() => ref.current!.reload());
    expect(sign()).toBeNull();
    load(a);
    act(() => ref.current!.reload());
    expect(spins()).toBe(false);
  });
});

test('RadiusImage without an address loads the default avatar', () => {
  setPlatform('android');
  render(<RadiusImage source={{ uri: '' }} defaultSource={standIn} imageWidth={40} />);
  expect(shown()).toEqual([require('@assets/img/ic_default_user.png')]);
});

test.each([
  [['#8f86ff', null], '#8f86ff'],
  [['8f86ff', ''], undefined],
])('a gradient passes over what is no colour: %j', (colors, ground) => {
  render(<GradientView testID="box" colorsArray={colors as string[]} />);
  expect(StyleSheet.flatten(screen.getByTestId('box').props.style).backgroundColor).toBe(ground);
});
