import { screen } from '@testing-library/react-native';
import { TextInput } from 'react-native';
import { openScreens, pass } from '@/testing/screens';
import { useOnDemand } from '@/ui/dialog/useOnDemand';
import { PayPetModal } from './PayPetModal';

jest.useFakeTimers();

function Feeding() {
  const { visible } = useOnDemand(true);
  const buttons = { confirmFunc: jest.fn(), cancelFunc: jest.fn() };
  return (
    <PayPetModal
      visible={visible}
      activeCount={0}
      activeMaxCount={9}
      petMoney={{ gold: 0, dim: 0 }}
      {...buttons}
    />
  );
}

test('the amount takes the focus after the opening, when Android would show the keyboard', async () => {
  const focus = jest.spyOn(TextInput.prototype, 'focus');
  await openScreens({ real: [], stack: ['BottomTabScreen'], tab: () => Feeding });
  expect(screen.getByLabelText('数量').props.autoFocus).toBeFalsy();
  expect(focus).not.toHaveBeenCalled();
  await pass(500);
  expect(focus).toHaveBeenCalledTimes(1);
});
