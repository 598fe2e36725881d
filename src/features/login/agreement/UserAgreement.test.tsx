import { fireEvent, render, screen } from '@testing-library/react-native';
import { simpleApi } from '@/core/api/simpleApi';
import type { WebViewProps } from '@/core/platform/webViewTypes';
import UserAgreement from './UserAgreement';

const mockReload = jest.fn();
jest.mock('@/core/platform/webView', () => {
  const { useImperativeHandle } = jest.requireActual('react');
  const { Text } = jest.requireActual('react-native');
  return {
    WebView({ ref, url, error }: WebViewProps) {
      useImperativeHandle(ref, () => ({ reload: mockReload }));
      return (
        <>
          <Text>{url}</Text>
          {error}
        </>
      );
    },
  };
});

test('the agreement comes from the current server, and loads again after a failure', () => {
  simpleApi.initHeaders({}, 'https://api.test');
  render(<UserAgreement />);
  expect(screen.queryByText('https://api.test/aggrement?s=zuvovere')).toBeTruthy();
  fireEvent.press(screen.getByLabelText('重新加载'));
  expect(mockReload).toHaveBeenCalledTimes(1);
});
