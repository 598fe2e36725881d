/*
 * Renders the launch screen and its skip button, and checks which texts, links and corners come
 * out of a given configuration. The screen is tested with its real cards, so the expectations also
 * hold the cards' rules for a missing link or label. Translation is replaced by a swap of one
 * character, which makes translated text easy to find.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { JumpOverButton } from './JumpOverButton';
import { LauncherUI } from './LauncherUI';

jest.mock('@/core/language/tranlation', () => ({
  tranlationText: (text: string) => text.replace('欢', '歡'),
}));

/**
 * Entry 0 has a link and its own label, entry 1 has no link and so gets no button, and later ones
 * have a link but no label, so the card's standard label appears.
 */
const entries = (count: number) =>
  Array.from({ length: count }, (_, at) => ({
    url: `https://img.test/${at}.jpg`,
    jump_to: at === 1 ? undefined : `action=${at}`,
    jump_txt: at === 0 ? '去看看' : undefined,
    child_desc: `card ${at}`,
  }));

// Five entries in template 2 give three cards but two buttons, as card 1 has no link; template 1
// shows no `child_desc`.
test.each([
  [1, 3, ['去看看'], []],
  [1, 0, [], []],
  [2, 5, ['去看看', '立即进入'], ['card 0', 'card 1', 'card 2']],
  [2, 2, ['去看看'], ['card 0', 'card 1']],
  [2, 0, [], []],
])('template %s with %s entries', (templet_type, count, links, texts) => {
  const open = jest.fn();
  render(
    <LauncherUI
      launcherData={{ templet_type, body_title: 'title', urls: entries(count) }}
      onClickLauncher={open}
    />,
  );
  expect(screen.getByText('title')).toBeTruthy();
  expect(screen.queryAllByText(/^card/).map((text) => text.props.children)).toEqual(texts);
  expect(screen.queryAllByText(/去看看|立即进入/).map((text) => text.props.children)).toEqual(links);
  for (const card of screen.queryAllByRole('button')) fireEvent.press(card);
  expect(open.mock.calls.map(([link]) => link)).toEqual(['action=0', 'action=2'].slice(0, links.length));
});

test("the server's texts are shown in the reader's script", () => {
  const launcherData = {
    templet_type: 2,
    body_title: '欢1',
    body_desc: '欢2',
    urls: [{ child_desc: '欢3' }],
  };
  render(<LauncherUI launcherData={launcherData} onClickLauncher={() => {}} />);
  expect(screen.getAllByText(/^歡/)).toHaveLength(3);
});

test.each([
  ['up_left', 'top', 'left'],
  ['up_right', 'top', 'right'],
  ['down_left', 'bottom', 'left'],
  ['somewhere', 'bottom', 'right'],
  [undefined, 'bottom', 'right'],
])('%s puts the skip button at the %s %s', (txtPosition, vertical, horizontal) => {
  render(<JumpOverButton txtPosition={txtPosition} />);
  const style = StyleSheet.flatten(screen.getByRole('button').props.style);
  // The list is compared in order, so the style must name the vertical side before the horizontal
  // one.
  expect(Object.keys(style).filter((key) => /^(top|bottom|left|right)$/.test(key))).toEqual([
    vertical,
    horizontal,
  ]);
});
