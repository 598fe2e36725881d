import { render } from '@testing-library/react-native';
import { standInForHost } from '@/core/platform/host';
import { RelationshipListView } from './RelationshipListView';

test('the host gets the id of its user as a text, whatever the service sent', () => {
  const list = jest.fn((_props: { userId?: string }) => null);
  standInForHost({}, { RelationshipListView: list });
  const nexusData = { datas: [{ relation_name: '知己' }] };
  render(
    <RelationshipListView userId={404 as never} nexusData={nexusData} mode="dark" onPress={jest.fn()} />,
  );
  expect(list.mock.lastCall?.[0].userId).toBe('404');
});
