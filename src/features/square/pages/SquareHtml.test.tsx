import { act, screen } from '@testing-library/react-native';
import { openPage } from '@/testing/feedPages';

beforeEach(() => void jest.useFakeTimers());

const view = () => screen.UNSAFE_getByType('WebView' as never).props;

test.each([
  ['HTTPS://a.example/x', 'HTTPS://a.example/x'],
  ['a.example/?to=https://b', 'http://a.example/?to=https://b'],
  ['javascript:alert(1)', 'http://javascript:alert(1)'],
])('%s is loaded as %s, with nothing of ours', async (url, uri) => {
  await openPage({ real: ['SquareHtml'] }, { url });
  const { source, injectedJavaScript, onMessage, mixedContentMode } = view();
  expect([source, injectedJavaScript, onMessage, mixedContentMode]).toEqual([
    { uri },
    undefined,
    undefined,
    'never',
  ]);
});

test("the page's title is taken unless it is an address", async () => {
  await openPage({ real: ['SquareHtml'] }, { url: 'a.example' });
  for (const title of ['报名方法', 'http://a.example/next'])
    act(() => view().onNavigationStateChange({ title, canGoBack: false }));
  expect(screen.getByText('报名方法')).toBeTruthy();
});
