import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { NameLabel } from './NameLabel';

test.each([
  [undefined, 80],
  [60, 60],
])('a name keeps to the width of its style, unless it is given one: %p', (maxWidth, width) => {
  render(<NameLabel setText="小明" maxWidth={maxWidth} style={{ maxWidth: 80 }} />);
  expect(StyleSheet.flatten(screen.root.props.style).maxWidth).toBe(width);
});
