import { render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { StyleSheet, Text } from 'react-native';
import { LinearGradient, Stop, Svg, Text as SvgText } from 'react-native-svg';
import { scaleSizeW } from '@/core/utils/screen';
import { setPlatform } from '@/testing';
import { GradientText } from './GradientText';
import { SafeText } from './SafeText';

const draw = (props: ComponentProps<typeof GradientText>) => render(<GradientText text="今晚" {...props} />);

test('a gradient text takes whole sizes and stands on its font size', () => {
  draw({ style: { width: 120.7, fontSize: 30.6 } });
  expect(screen.UNSAFE_getByType(Svg).props).toMatchObject({ width: 120, height: 30 + scaleSizeW(8) });
  expect(screen.UNSAFE_getByType(SvgText).props).toMatchObject({
    x: 0,
    y: 30,
    fontSize: 30,
    fontWeight: '400',
  });
});

test('a centred gradient text has its middle in that of its width', () => {
  draw({ style: { width: 120, textAlign: 'center' } });
  expect(screen.UNSAFE_getByType(SvgText).props).toMatchObject({ x: 60, textAnchor: 'middle' });
});

test('its colours are spread evenly, each with its own opacity', () => {
  draw({ style: {}, width: 90, colorsArray: ['#111', 'rgba(1, 2, 3, 0.4)', 'red'] });
  const stops = screen
    .UNSAFE_getAllByType(Stop)
    .map(({ props: { offset, stopColor, stopOpacity } }) => ({ offset, stopColor, stopOpacity }));
  expect(stops).toEqual([
    { offset: 0, stopColor: '#111', stopOpacity: 1 },
    { offset: 0.5, stopColor: 'rgb(1, 2, 3)', stopOpacity: 0.4 },
    { offset: 1, stopColor: 'red', stopOpacity: 1 },
  ]);
});

test('a single colour, as text or as number, fills the whole text', () => {
  draw({ style: { width: 50 }, colorsArray: ['#111'] });
  expect(screen.UNSAFE_getByType(Stop).props.offset).toBe(0);
  draw({ style: { width: 50 }, startColor: 0xff0000 });
  expect(screen.UNSAFE_getAllByType(Stop)[0]?.props.stopColor).toBe(0xff0000);
});

test.each([
  [{}, ['0', '50%', '100%', '50%']],
  [{ gradientDirection: 'maindiagonal' }, ['0%', '100%', '100%', '0%']],
  [{ gradientDirection: 'paradiagonal' }, ['0%', '0%', '100%', '100%']],
  [{ gradientDirection: 'other' }, [0, scaleSizeW(8) / 2, 50, scaleSizeW(8) / 2]],
  [{ gradientDirection: 'column', positionArray: [1, 2, 3, 4] }, [1, 2, 3, 4]],
] as const)('the colours of %j run along %j', (props, [x1, y1, x2, y2]) => {
  draw({ style: { width: 50 }, ...(props as object) });
  expect(screen.UNSAFE_getByType(LinearGradient).props).toMatchObject({ x1, y1, x2, y2 });
});

test('nothing is drawn without a width or a style', () => {
  expect(draw({ style: { fontSize: 20 } }).toJSON()).toBeNull();
  expect(draw({ style: undefined }).toJSON()).toBeNull();
});

test.each([
  ['android', '快乐 family', undefined, undefined],
  ['android', 'Z\u0301', undefined, 28],
  ['android', 'བོད་', { fontSize: 16.2 }, 33],
  ['android', 'Z\u0301', { lineHeight: 20 }, 28],
  ['ios', 'བོད་', undefined, undefined],
] as const)('on %s the lines of %s in %j are %s high', (platform, name, style, lineHeight) => {
  setPlatform(platform);
  const { toJSON } = render(
    <SafeText numberOfLines={2} style={style}>
      {name}
    </SafeText>,
  );
  const text = screen.UNSAFE_getByType(Text).props;
  expect(text.numberOfLines).toBe(2);
  expect(StyleSheet.flatten(text.style)?.lineHeight).toBe(lineHeight);
  // In a row it takes the place that its style asks for: nothing lies around it.
  expect(toJSON()).toMatchObject({ type: 'Text' });
});
