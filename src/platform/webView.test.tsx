import { render } from '@testing-library/react-native';
import { View } from 'react-native';
import { setPlatform } from '@/testing/platform';
import { WebView } from './webView';

const mockView = jest.fn((_props: Record<string, unknown>) => null);
jest.mock('react-native-webview', () => ({ WebView: (props: object) => mockView({ ...props }) }));

test.each(['android', 'ios'] as const)('the view of %s gets a rate that it can take', (platform) => {
  setPlatform(platform);
  render(<WebView url="https://app.test" loading={<View />} error={<View />} />);
  // The setter of Android takes a number or nothing: a text ends the app.
  expect(mockView.mock.lastCall![0].decelerationRate).toBe(platform === 'ios' ? 'normal' : undefined);
});
