/** Whatever is pushed while a screen has a dialog up waits for its window. */

import { act, screen } from '@testing-library/react-native';
import { createRef, type Ref, useImperativeHandle, useState } from 'react';
import { Modal } from 'react-native';
import { actionType } from '@/constants/actionTypes';
import { Constant } from '@/constants/constant';
import * as appState from '@/core/store/state/appActions';
import { updateSquareImageViewerData } from '@/features/square/state/squareActions';
import { updateSquareYoutubeStatus } from '@/features/square/state/squareMediaActions';
import { updateLoginZuvovereData } from '@/features/zuvovere/state/zuvovereActions';
import { hua, setPlatform } from '@/testing';
import { type OpenOverlays, openOverlays } from '@/testing/overlays';
import { OptionModalView } from '@/ui/dialog/OptionModalView';
import { RemindModal } from '@/ui/dialog/RemindModal';

type Shown = 'sheet' | 'dialog' | null;

/**
 * Stands for a screen with dialogs of its own. The ref receives the state setter itself, so a test
 * can raise or drop a dialog from outside the tree.
 */
function Dialogs({ ref }: { ref: Ref<(shown: Shown) => void> }) {
  const [shown, show] = useState<Shown>(null);
  useImperativeHandle(ref, () => show);
  return (
    <>
      <OptionModalView visible={shown === 'sheet'} optionArray={['先来的']} onClose={() => {}} />
      <RemindModal visible={shown === 'dialog'} remindText="先来的" />
    </>
  );
}

let app: OpenOverlays;
beforeEach(() => {
  jest.useFakeTimers();
  setPlatform('android');
  // The video overlay renders its sheet in mode 1 and nothing in other modes, so its row would
  // fail without this.
  Object.assign(Constant, { YOUTUBE_DISPLAYMODE: 1 });
});
afterEach(() => app.close());

const picture = { url: 'http://p.test/1.jpg' };
const warning = { type: 'dialog', title: '提醒', text: '请文明游戏' };
const operations = { pop_list: [{ pop_id: 'a' }], can_show: true };

/** Each with what brings it up, and a text or label of it. */
const overlays = [
  ['token expired', appState.showTokenCancellation(), '账号过期请重新登录'],
  ['tourist login', { type: actionType.SHOW_APP_REMIND_TOURIST }, '登录Lunvale'],
  ['lobby login', updateLoginZuvovereData({ visible: true, message: '请先登录' }), '请先登录'],
  ['banned', appState.showBanCancellation({ message: '账号已封禁' }), '账号已封禁'],
  ['VIP expired', appState.showVipExpiredRemind({ visible: true }), '立即购买'],
  ['server message', { type: actionType.GET_SERVER_WARING, response: { data: warning } }, '请文明游戏'],
  ['video', updateSquareYoutubeStatus({ visible: true, youtube: { title: '视频' } }), '视频'],
  [
    'pictures',
    updateSquareImageViewerData({ visible: true, images: [picture, picture], startIndex: 0 }),
    '1 / 2',
  ],
  ['add friends', appState.setAddFriendsModal({ data: hua }), '稍后处理'],
  ['birthday', { type: 'SET_BIRTHDAY_SURPRISE_VISIBLE_STATUS', payload: { visible: true } }, '立即查看'],
  ['reward', appState.updateRolePopInfo({ data: { title: '新装扮' } }), '新装扮'],
  ['operations', appState.updateOperationsPopInfo({ data: operations }), '关闭'],
] as const;

// Each row gives a title, the dialog that is up first, and whether that dialog is already on its
// way out when the overlay is pushed.
describe.each([
  ['an open sheet', 'sheet', false],
  ['a closing dialog', 'dialog', true],
] as const)('over %s', (_, first, isClosing) => {
  // The twelve overlays run under both situations, which makes 24 cases.
  test.each(overlays)('%s shows once, in its turn', async (name, action, words) => {
    // To these an open dialog gives way.
    const isUrgent = name === 'token expired' || name === 'banned';
    const show = createRef<(shown: Shown) => void>();
    app = await openOverlays({}, <Dialogs ref={show} />);
    const close = () => act(() => show.current?.(null));
    act(() => show.current?.(first));
    await app.wait();

    /** What has had the window, one after the other. */
    const turns: string[] = [];
    // Kept outside watch, so a second call goes on from the window seen last and does not record
    // it again.
    let last: unknown;
    // Looks every 100 ms: 600 gives six looks and 1200 gives twelve. A state shorter than a step
    // can slip by unseen.
    const watch = async (ms: number) => {
      for (let passed = 0; passed < ms; passed += 100) {
        const [window, ...others] = screen.UNSAFE_queryAllByType(Modal);
        // Two modals at once are what the turns must prevent, so this is checked at each look and
        // not just at the end.
        expect(others).toHaveLength(0);
        const isOverlay = screen.queryByText(words) ?? screen.queryByLabelText(words);
        // Compares instances, since a new window of the same component is a new turn too. The
        // words tell whose window it is.
        if (window?.instance !== last) turns.push(isOverlay ? 'overlay' : window ? 'first' : 'nothing');
        last = window?.instance;
        await app.wait(100);
      }
    };

    // No time passes between this close and the push, so the overlay arrives while the first
    // dialog is still leaving.
    if (isClosing) close();
    act(() => void app.store.dispatch(action));
    if (!isClosing) {
      await watch(600);
      // With the first dialog left open for 600 ms, an urgent overlay must already have taken its
      // place, while the others must still be waiting.
      expect(turns).toEqual([isUrgent ? 'overlay' : 'first']);
      close();
    }
    await watch(1200);
    // For 'reward' over an open sheet the list is 'first' before the close and 'first', 'overlay'
    // after it. 'banned' over the same sheet stays at 'overlay'. Over a closing dialog even
    // 'banned' waits, which gives both entries.
    expect(turns).toEqual(isUrgent && !isClosing ? ['overlay'] : ['first', 'overlay']);
  });
});
