/*
 * Checks that a page on a foreign address gets its harmless user button through to the frame,
 * while the button whose `goto` opens a native page with LOGOUT is dropped.
 */
import { htmlViewActions } from './htmlViewActions';

test('a foreign page gets no header button that runs a command of the host', () => {
  const setRightButtons = jest.fn();
  const harmless = { icon: 'a', goto: 'action=showUserInfo&user_id=7' };
  const rightComponents = [harmless, { icon: 'b', goto: 'action=openNativePage&pageAction=LOGOUT' }];
  htmlViewActions.INIT_RIGHT_COMPONENT!({ action: 'INIT_RIGHT_COMPONENT', params: { rightComponents } }, {
    frame: { setRightButtons },
    pageAddress: 'https://evil.test/page',
  } as any);
  expect(setRightButtons).toHaveBeenCalledWith([harmless]);
});
