/*
 * Follows a link from an announcement card and checks that the dialog it opens takes the screen,
 * then that the announcements return once that dialog is closed. Timers are fake, so the waits of
 * a second pass without real delay.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { actionType } from '@/constants/actionTypes';
import { NavigationManager } from '@/core/routing/linkRouter';
import { hua } from '@/testing';
import { type OpenOverlays, openOverlays } from '@/testing/overlays';
import { AnnouncementDialog } from './AnnouncementDialog';

jest.useFakeTimers();

let app: OpenOverlays;
afterEach(() => app.close());

test.each([
  ['birthdaySurprise', '立即查看', () => fireEvent.press(screen.getByLabelText('关闭'))],
  ['shareAddFriends', '稍后处理', () => fireEvent.press(screen.getByText('稍后处理'))],
])(
  'the dialog that a link to %s opens shows at once; then the announcements are back',
  async (action, words, close) => {
    app = await openOverlays(
      { '/share/add_friend': () => ({ json: { code: 1000, payload: { user: hua } } }) },
      <AnnouncementDialog adModalVisible />,
    );
    NavigationManager.checkHandeNotifyMessage(null);
    // Without an `img` the card is drawn as text, which gives the test a message to press.
    const docs = [
      { type: 1, jump_url: `http://s.test/?action=${action}`, custom_style: { message: '点这里' } },
    ];
    await app.dispatch({ type: actionType.ANNOUNCEMENT_LIST, response: { data: { docs } } });

    fireEvent.press(screen.getByText('点这里'));
    await app.wait(1000);
    screen.getByText(words);

    // `getByLabelText` throws on several matches, and announcement cards have a 关闭 button too.
    close();
    await app.wait(1000);
    screen.getByText('点这里');
  },
);
