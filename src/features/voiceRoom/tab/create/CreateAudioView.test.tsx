/*
 * Tests creating, searching and entering rooms through the real entry buttons, with prepared
 * server answers and fake timers. A test opens a dialog by its button, types and taps as a user
 * would, and then looks at the requests, the toasts and the messages to the host. A room is
 * entered only after its dialog has closed, so the tests let CLOSING pass before they judge that.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { showRNModal } from '@/core/store/state/appActions';
import { ok, refusal, setPlatform } from '@/testing';
import { heldAnswers, pass, tap, type } from '@/testing/screens';
import { openSignedIn, type Scene } from '@/testing/signedIn';
import { EmbeddedHtmlView } from '@/ui/webPage/EmbeddedHtmlView';
import { EntryButtons } from '../recommend/EntryButtons';

const CREATE = '/room/create_v2';
const CLOSING = 400;

async function openDialog(button: string, answers: Scene['answers']) {
  const opened = await openSignedIn({ tab: () => EntryButtons, answers });
  await tap(button);
  return opened;
}

/**
 * Queries instead of getting, so a missing page gives null, which the tests can expect.
 */
const captchaPage = () => screen.UNSAFE_queryByType(EmbeddedHtmlView);

/**
 * Plays the captcha page by handing the web view a message in the JSON form that a page sends.
 * Without a captcha page on the screen it does nothing and raises no error.
 */
async function hearCaptcha(status: string) {
  const data = JSON.stringify({
    functionName: 'RN_MESSAGE',
    parameter: { action: 'VERIFY_CAPTCHA', params: { status } },
  });
  act(() => captchaPage()?.props.onMessage({ nativeEvent: { data } }));
  await pass();
}

beforeEach(() => {
  jest.useFakeTimers();
  setPlatform('android');
});

test('checks name and password, and enters the new room once the dialog has gone', async () => {
  const { asked, toasts, host } = await openDialog('创 建', { [CREATE]: ok({ room_id: '9' }) });
  const name = (text: string) => fireEvent.changeText(screen.getByLabelText('房间名称'), text);
  expect(screen.getByDisplayValue('小明的房间')).toBeTruthy();
  // Five characters with its spaces but three without them, so the name is refused as too short.
  name(' 三个字 ');
  await tap('确定');
  // The line break is dropped while typing and the last space when sending, which leaves the five
  // characters expected in the request.
  name('深夜\n读书会 ');
  fireEvent(screen.getByLabelText('设置密码'), 'valueChange', true);
  type('请输入设置的密码', '12a3');
  await tap('确定');
  expect(toasts()).toEqual(['房间名称须在4～10个字之间', '密码为4位数字']);

  type('请输入设置的密码', '1234');
  await tap('FM房');
  await tap('确定');
  // A single body also proves that the two refused attempts sent nothing.
  expect(asked(CREATE).map(({ body }) => body)).toEqual([
    { type: 'fm', title: '深夜读书会', password: '1234', lc: '', child_type: '' },
  ]);
  // The room exists by now, but the dialog is still closing. The entry must appear only after the
  // time below.
  expect(host.sent('enterRoom')).toEqual([]);
  await pass(CLOSING);
  expect(host.sent('enterRoom')).toEqual([{ room_id: '9', room_password: '1234', room_type: 'fm' }]);
  // A new opening starts from the default name again, not from the name typed before.
  await tap('创 建');
  expect(screen.getByDisplayValue('小明的房间')).toBeTruthy();
});

test('a demanded captcha comes before the request, and passing it twice makes one room', async () => {
  const creation = heldAnswers();
  const { asked } = await openDialog('创 建', {
    '/captcha/check': refusal(5302, '验证', { type: 'slide' }),
    [CREATE]: creation.answer,
  });
  await tap('确定');
  expect(captchaPage()?.props.headers).toEqual({ type: 'slide' });
  // A timeout takes the page away but not the demand, so the next confirmation still sends no
  // request.
  await hearCaptcha('timeout');
  await tap('确定');
  expect(asked(CREATE)).toHaveLength(0);

  // The creation is held unanswered, so the second success arrives while the first request is
  // running.
  await hearCaptcha('success');
  await hearCaptcha('success');
  expect(asked(CREATE)).toHaveLength(1);
  // A refusal with any code other than the captcha's brings the form back with its name.
  await creation.give(0, refusal(1001, '名字不合适'));
  expect(captchaPage()).toBeNull();
  expect(screen.getByDisplayValue('小明的房间')).toBeTruthy();
});

test('a search that the user has closed neither closes the next dialog nor enters a room', async () => {
  const search = heldAnswers();
  const { host } = await openDialog('搜 索', { '/server/get': search.answer });
  type('请输入房间号', '12');
  await tap('确定');
  await tap('取消');
  await tap('创 建');
  // This answer belongs to the search that was cancelled, while the create dialog is already open.
  // It must leave that dialog alone.
  await search.give(0, ok({ level: 'audio' }));
  await pass(CLOSING);
  expect(host.sent('enterRoom')).toEqual([]);
  expect(screen.getByText('创建房间')).toBeTruthy();
});

test('a room that is being created is entered, since nothing closes the dialog meanwhile', async () => {
  const creation = heldAnswers();
  const { host } = await openDialog('创 建', { [CREATE]: creation.answer });
  await tap('确定');
  // Cancelling has no effect while the creation runs, so the answer still finds its opening open.
  await tap('取消');
  await creation.give(0, ok({ room_id: '9' }));
  await pass(CLOSING);
  expect(host.sent('enterRoom')).toHaveLength(1);
});

test('the room is entered, once, when an overlay takes the place of the closing dialog', async () => {
  const { host, store } = await openDialog('创 建', { [CREATE]: ok({ room_id: '9' }) });
  await tap('确定');
  // The overlay comes before the closing time has passed, so the waiting entry must survive the
  // interruption and not run twice.
  act(() => store.dispatch(showRNModal('RolePopModal')));
  await pass(CLOSING);
  expect(host.sent('enterRoom')).toHaveLength(1);
});

// A row gives the room's level, the expected entries and the toasts beyond the first. Each case
// starts with an empty number, so that toast is common to both.
test.each([
  ['clocktower', [{ room_id: '12', room_password: '', room_type: 'clocktower', where: 'search' }], []],
  ['pre_simple', [], ['该房间为游戏房，请重新输入']],
])('the search finds a %s room', async (level, entered, told) => {
  const { host, toasts } = await openDialog('搜 索', { '/server/get': ok({ level }) });
  await tap('确定');
  // Pasted text is reduced to its digits: this becomes "12".
  type('请输入房间号', '房间号：12 快来');
  await tap('确定');
  await pass(CLOSING);
  expect([host.sent('enterRoom'), toasts()]).toEqual([entered, ['请输入房间号', ...told]]);
  expect(screen.queryByText('搜索房间')).toBeNull();
});

// The entry is expected right after the tap, without any time passing, because no dialog has to
// close first.
test('the pair hall is entered from inside the guarded tap', async () => {
  const { host } = await openDialog('对战厅', {});
  expect(host.sent('enterRoom')).toEqual([{ room_id: '', room_password: '', room_type: 'pair' }]);
});
