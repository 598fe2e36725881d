import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { takeFaults } from '@/testing/faults';
import { Rows } from './SectionGuard';

function Name({ of }: { of: { name: string } | null }) {
  return <Text>{of!.name}</Text>;
}

test('a row that fails to draw costs only itself', () => {
  const people = [{ name: '小明' }, null, { name: '阿花' }];
  render(
    <Rows>
      {people.map((person, place) => (
        <Name key={place} of={person} />
      ))}
    </Rows>,
  );
  expect(screen.getAllByText(/./).map((text) => text.props.children)).toEqual(['小明', '阿花']);
  expect(takeFaults()).toEqual([expect.stringMatching(/^Error: Row not drawn/)]);
});
