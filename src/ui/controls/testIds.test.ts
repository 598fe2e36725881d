import { testIds, testProps } from './testIds';

test('a value is its name in lower case, but for the two that test suites know otherwise', () => {
  const others = Object.entries(testIds).filter(([name, value]) => value !== name.toLowerCase());
  expect(others).toEqual([
    ['ID_TEXT_SQUARE_RECOMMEND_TOPIC_MORE', 'ID_TEXT_SQUARE_RECOMMEND_TOPIC_MORE'],
    ['ID_BUTTON_SQUARE_LIST_SCROLL_TOP', 'id_button_square_list_scroll_to'],
  ]);
  expect(Object.keys(testIds)).toHaveLength(76);
});

test('without an id a control keeps its own label', () => {
  const own = { accessibilityLabel: '关注' };
  expect({ ...own, ...testProps(testIds.ID_BUTTON_FOLLOW) }.accessibilityLabel).toBe('id_button_follow');
  expect({ ...own, ...testProps('') }).toEqual(own);
});
