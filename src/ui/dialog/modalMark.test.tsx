import { act, screen } from '@testing-library/react-native';
import { type ReactNode, useState } from 'react';
import { Text } from 'react-native';
import { openScreens, pass } from '@/testing/screens';
import { leavePage } from '@/testing/touches';
import { RemindModal } from './RemindModal';
import { TcModal } from './TcModal';
import { WaitingDialog } from './WaitingDialog';

jest.useFakeTimers();

const waiting = (wanted: boolean) => (
  <WaitingDialog name="Waiting" wanted={wanted}>
    {(visible) => (
      <TcModal visible={visible}>
        <Text>内容</Text>
      </TcModal>
    )}
  </WaitingDialog>
);
const alert = (visible: boolean) => <RemindModal visible={visible} remindText="内容" />;

let show: (dialog: ReactNode) => void;
function Tab() {
  const [dialog, setDialog] = useState<ReactNode>();
  show = setDialog;
  return dialog;
}

test.each([
  ['Waiting', 1000, waiting],
  ['RemindModal', 1000, alert],
  ['RemindModal', 100, alert],
])('%s, covered by a screen after %i ms, has no mark until it shows again', async (name, ms, draw) => {
  const { store, open } = await openScreens({ real: [], stack: ['BottomTabScreen'], tab: () => Tab });
  act(() => show(draw(false)));
  act(() => show(draw(true)));
  await pass(ms);
  await open('PlanetHistory');
  await pass(1000);
  expect(store.getState().app.currentModal).toBe('');

  await leavePage();
  await pass(1000);
  screen.getByText('内容');
  expect(store.getState().app.currentModal).toBe(name);
});
