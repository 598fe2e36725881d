/** Takes the place of the web view's package: `jest.mock('react-native-webview', () => require('@/testing/webView'))`. */
import { useImperativeHandle } from 'react';
import { View } from 'react-native';

/** What the app did with the page in this test. */
export const webPage = { posted: [] as string[], goBack: jest.fn(), reload: jest.fn() };

/** The messages to the page, decoded. */
export const postedToPage = (): unknown[] => webPage.posted.map((text) => JSON.parse(text));

beforeEach(() => {
  webPage.posted = [];
  webPage.goBack.mockClear();
  webPage.reload.mockClear();
});

export function WebView({ ref, ...props }: any) {
  useImperativeHandle(ref, () => ({ ...webPage, postMessage: (text: string) => webPage.posted.push(text) }));
  return <View testID="web" {...props} />;
}
