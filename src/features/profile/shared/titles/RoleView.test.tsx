/*
 * Covers both forms of `RoleView`: titles described to a wall as JSON, and plain labels for users
 * without titles. Finding `MedalsWall` in the tree relies on no host view being registered in the
 * test.
 */
import { act, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { scaleSizeW } from '@/core/utils/screen';
import { MedalsWall } from './MedalsWall';
import { RoleView } from './RoleView';

test('titles are described to the host, which tells their height', () => {
  render(
    <RoleView
      titles={[{ text: '侦探', type: 1 }]}
      roleList={['自定义']}
      newMode={false}
      extra={{ singleHeight: 70 }}
    />,
  );
  // A function, because the props must be read again after the height event has caused a new
  // render.
  const wall = () => screen.UNSAFE_getByType(MedalsWall).props;
  const width = Math.trunc(scaleSizeW(480));
  expect(wall().initMedals).toBe(
    JSON.stringify({ titles: [{ text: '侦探', type: 1 }], width, updateCount: 1, singleHeight: 70 }),
  );
  expect(StyleSheet.flatten(wall().style as any).height).toBe(0);
  act(() => wall().onMeasureMedalsResult!({ nativeEvent: { height: 120 } }));
  expect(StyleSheet.flatten(wall().style as any).height).toBe(120);
  // With titles present the role list is ignored.
  expect(screen.queryByText('自定义')).toBeNull();
  expect(screen.queryByText('挂牌墙')).toBeNull();
});

// The empty label uses up the second colour, and D at index 4 wraps round to the first.
test('labels keep the colour of their place, empty ones included', () => {
  render(<RoleView roleList={['A', '', 'B', 'C', 'D']} />);
  const colour = (text: string) =>
    StyleSheet.flatten(screen.getByText(text).parent!.parent!.props.style).backgroundColor;
  expect(['A', 'B', 'C', 'D'].map(colour)).toEqual(['#F5A623', '#F8C31C', '#9013FE', '#F5A623']);
});
