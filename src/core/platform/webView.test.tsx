/*
 * Checks the device's web view by the props and events of a mocked `react-native-webview`: the
 * tests fire the library's events at that element and look at what the user would then see. The
 * rules for addresses run through the library's real request check, so that the list of allowed
 * origins and the callback are judged together. The platform is set before `render`, because the
 * view picks its props by platform while it renders.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Linking, Text, View } from 'react-native';
import { setPlatform } from '@/testing/platform';
import { WebView } from './webView';
import type { WebViewHandle, WebViewProps } from './webViewTypes';

jest.mock('react-native-webview', () => require('@/testing/webView'));
const library = jest.requireActual('react-native-webview/lib/WebViewShared');

const page = (props?: Partial<WebViewProps>) => (
  <WebView url="https://app.test" loading={<View />} error={<Text>failed</Text>} {...props} />
);
const web = () => screen.getByTestId('web');

test.each(['android', 'ios'] as const)('the view of %s gets a rate that it can take', (platform) => {
  setPlatform(platform);
  render(page());
  // The setter of Android takes a number or nothing: a text ends the app.
  expect(web().props.decelerationRate).toBe(platform === 'ios' ? 'normal' : undefined);
});

const answer = (statusCode: number) => fireEvent(web(), 'httpError', { nativeEvent: { statusCode } });

test.each([
  ['an error', () => fireEvent(web(), 'error')],
  ['a status of 503', () => answer(503)],
])('after %s the page is hidden, until another load begins', (_what, fail) => {
  const ref = createRef<WebViewHandle>();
  render(page({ ref }));
  const loads = [
    () => ref.current?.reload(),
    () => ref.current?.goBack(),
    () => screen.rerender(page({ ref, url: 'https://app.test/b' })),
  ];
  // One mounted view goes through all three loads, so each round also shows that a page can fail
  // again after an earlier failure was cleared. The last load clears it by its new address alone,
  // as the failure is remembered for the old one.
  for (const load of loads) {
    fail();
    expect(screen.getByText('failed')).toBeTruthy();
    // The native view stays mounted and is only transparent: `reload` and `goBack` need it to act
    // on.
    expect(web()).not.toBeVisible();
    act(load);
    expect(screen.queryByText('failed')).toBeNull();
    expect(web()).toBeVisible();
  }
});

test.each<[string, Partial<WebViewProps>, number[]]>([
  ['stranger', { plain: true }, [404, 503]],
  ['site with a way out around it', {}, [404]],
  ['site that draws the way out', { closesItself: true }, []],
])('a %s may send its page with an error status', (_who, props, shown) => {
  // Every status gets a mount of its own, since a failure would otherwise last into the next one
  // under the same address.
  const isShown = (status: number) => {
    const view = render(page(props));
    answer(status);
    const failed = screen.queryByText('failed');
    view.unmount();
    return !failed;
  };
  expect([404, 503].filter(isShown)).toEqual(shown);
});

test.each([
  ['https://other.test/a', 'loads', 'opens'],
  ['about:blank', 'loads', ''],
  ['zuri://go?action=enterRoom', '', ''],
  ['intent://a#Intent;end', '', ''],
  ['telegram:a', '', ''],
  ['tel:110', 'opens', 'opens'],
  ['MAILTO:a@b.test', 'opens', 'opens'],
  ['sms:110', 'opens', 'opens'],
])(
  "a stranger's page starts no app by %s, but for those that ask the user",
  async (url, inView, inWindow) => {
    setPlatform('android');
    // The library asks this before it opens an address outside the list. With a yes, a list that
    // is too short shows up as an opened address.
    jest.mocked(Linking.canOpenURL).mockResolvedValue(true);
    jest.mocked(Linking.openURL).mockReset().mockResolvedValue(true);
    render(page({ plain: true }));
    const { originWhitelist = library.defaultOriginWhitelist, onShouldStartLoadWithRequest } = web().props;
    const load = jest.fn();
    const ask = library.createOnShouldStartLoadWithRequest(
      load,
      originWhitelist,
      onShouldStartLoadWithRequest,
    );
    // The library opens such addresses only after a promise, which has to settle before the calls
    // are counted.
    await act(async () => ask({ nativeEvent: { url } }));
    // Taking the calls out empties the record, so the second look sees only what the new window
    // opened.
    const opened = () => jest.mocked(Linking.openURL).mock.calls.splice(0).flat();
    expect(load.mock.lastCall[0]).toBe(inView === 'loads');
    expect(opened()).toEqual(inView === 'opens' ? [url] : []);

    web().props.onOpenWindow({ nativeEvent: { targetUrl: url } });
    expect(opened()).toEqual(inWindow === 'opens' ? [url] : []);
  },
);
