import { act, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { openScreens, pass } from '@/testing/screens';
import { TcModal } from './TcModal';
import { WaitingDialog } from './WaitingDialog';

jest.useFakeTimers();

const gone: string[] = [];
let setWanted: (names: string[]) => void;

function Dialogs() {
  const [wanted, set] = useState<string[]>([]);
  setWanted = set;
  return ['First', 'Second'].map((name) => (
    <WaitingDialog key={name} name={name} wanted={wanted.includes(name)}>
      {(visible) => (
        <TcModal visible={visible} onAnimationEnd={(shown) => shown || gone.push(name)}>
          <Text>{name}</Text>
        </TcModal>
      )}
    </WaitingDialog>
  ));
}

async function want(...names: string[]) {
  act(() => setWanted(names));
  await pass(1000);
  await pass(1000);
}

test('the mark passes to the dialog that waits, the closing one still ends, and no mark outlives its dialog', async () => {
  const { store } = await openScreens({ real: [], stack: ['BottomTabScreen'], tab: () => Dialogs });
  const mark = () => store.getState().app.currentModal;
  await want('First');
  await want('First', 'Second');
  expect([mark(), screen.queryByText('Second')]).toEqual(['First', null]);

  await want('Second');
  expect([mark(), gone]).toEqual(['Second', ['First']]);
  expect(screen.getByText('Second')).toBeTruthy();

  screen.unmount();
  expect(mark()).toBe('');
});
