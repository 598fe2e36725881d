import { fireEvent, render, screen } from '@testing-library/react-native';
import { type ReactElement, useState } from 'react';
import { apiMiddleware } from '@/core/api/middleware/apiMiddleware';
import { Provider } from '@/core/store/connect';
import { createTestStore, installHost, installHttp, ok, refusal } from '@/testing';
import { pass, type } from '@/testing/screens';
import { press } from '@/testing/touches';
import { ExportView } from './ExportView';
import { SquareTopModal } from './SquareTopModal';

beforeEach(() => void jest.useFakeTimers());

/**
 * Returns a function instead of a list, so that a test reads the toasts after its actions and not
 * at the time of rendering.
 */
function show(dialog: ReactElement) {
  const host = installHost();
  render(<Provider store={createTestStore({}, [apiMiddleware])}>{dialog}</Provider>);
  return () => host.toasts();
}

test('a refused report keeps the dialog with what was entered; an accepted one closes it', async () => {
  // Handed out in order: the first request is refused, the second accepted.
  const answers = [refusal(1001, '稍后再试'), ok()];
  const asked = installHttp(() => answers.shift()!);
  const cancelFunc = jest.fn();
  show(<ExportView data={{ item: { _id: 'p1' } }} cancelFunc={cancelFunc} />);
  await press('广告');
  type('请描述要投诉的内容', '刷屏');
  await press('确定');
  expect(cancelFunc).not.toHaveBeenCalled();
  await press('确定');
  // The second request carries the same reason and text although nothing was entered again, so the
  // refusal has lost neither.
  expect(asked[1]?.body).toEqual({ post_id: 'p1', report_type: 3, text: '刷屏' });
  expect(cancelFunc).toHaveBeenCalledTimes(1);
});

test('a caller that reports by itself gets the first reason, and nothing is sent', async () => {
  const asked = installHttp(() => ok());
  const onPressReport = jest.fn();
  show(
    <ExportView
      exportOptions={[{ type: 'spam', content: '广告' }]}
      data={{ id: 'u1' }}
      {...{ onPressReport }}
      cancelFunc={jest.fn()}
    />,
  );
  // No reason is picked before, so the first option stands for the choice.
  await press('确定');
  expect([onPressReport.mock.calls, asked]).toEqual([[[{ message: '', type: 'spam', user_id: 'u1' }]], []]);
});

test('the pin dialog needs a time, takes one place only, and starts anew two seconds after a pin', async () => {
  const onPressRight = jest.fn();
  const toasts = show(
    <SquareTopModal visible listType="subject" onClose={jest.fn()} onPressRight={onPressRight} />,
  );
  // Nothing is typed yet, which accounts for the first of the two toasts.
  await press('置顶');
  // Only the digits of '0x2' count, as 2 days: 2 * 1440 + 30 * 60 + 90 = 4770.
  fireEvent.changeText(screen.getByLabelText('天(整数)'), '0x2');
  fireEvent.changeText(screen.getByLabelText('时(整数)'), '30');
  fireEvent.changeText(screen.getByLabelText('分(整数)'), '90');
  fireEvent(screen.getByLabelText('是否在推荐页面置顶'), 'valueChange', true);
  // Refused because the recommend switch is on, hence the false at the end of the reported call.
  fireEvent(screen.getByLabelText('是否只在当前话题下置顶'), 'valueChange', true);
  await press('置顶');
  expect(toasts()).toEqual(['请输入要置顶的时长', '置顶功能只能选择一种']);
  expect(onPressRight.mock.calls).toEqual([[4770, '1', true, false]]);
  // `onClose` is a bare mock here, so the dialog stays visible and its total can be read before
  // and after the reset.
  expect(screen.getByText('置顶动态 4770 分钟')).toBeTruthy();
  await pass(2000);
  expect(screen.getByText('置顶动态 0 分钟')).toBeTruthy();
});

/**
 * Hides the dialog on closing, as a real owner does; the second press then meets a dialog that is
 * already going away.
 */
function PinOwner({ onPressRight }: { onPressRight: () => void }) {
  const [visible, setVisible] = useState(true);
  return <SquareTopModal visible={visible} onClose={() => setVisible(false)} onPressRight={onPressRight} />;
}

test('the closing pin dialog pins no second time', async () => {
  const onPressRight = jest.fn();
  show(<PinOwner onPressRight={onPressRight} />);
  fireEvent.changeText(screen.getByLabelText('分(整数)'), '5');
  await press('置顶');
  await press('置顶');
  expect(onPressRight).toHaveBeenCalledTimes(1);
});
