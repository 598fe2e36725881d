/*
 * Drives the publishing page through form, preview and sending, with view capture, uploads,
 * picture picking and resizing mocked. The tests open the editor on an own activity through
 * `openEdit`, and most of what they check is the bodies that reach the edit endpoint. They cover
 * when the poster is captured, how a slow, refused or failed send behaves, and what a double tap
 * does. Promises settled by hand fix the order in which pictures and replies arrive.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { pickPictures } from '@/core/host/pictures';
import { uploadPicture } from '@/core/host/uploads';
import { imagePicker } from '@/core/platform/imagePicker';
import { captureView } from '@/core/platform/viewCapture';
import { pop } from '@/core/routing/navigationService';
import { ok, refusal } from '@/testing';
import { heldAnswers, pass, tap } from '@/testing/screens';
import { openSignedIn } from '@/testing/signedIn';
import { doubleTap, tapHeaderButton, tapLabel } from '@/testing/touches';
import { testIds } from '@/ui/controls/testIds';
import { toOwnActivity } from '../state/Activity';

jest.mock('@/core/platform/viewCapture', () => ({ captureView: jest.fn() }));
jest.mock('@/core/host/uploads', () => ({ uploadPicture: jest.fn() }));
jest.mock('@/core/host/pictures', () => ({ pickPictures: jest.fn() }));
jest.mock('@/core/platform/imagePicker', () => ({ imagePicker: { resize: jest.fn() } }));

const EDIT = '/notify/from_user/edit';
const templates = [1, 2].map((n) => ({ id: `t${n}`, url: `http://pictures/${n}` }));
const fields = { _id: 'a', room_id: 8, uid: 9, theme: '题', content: '文', begin_time: [1000] };

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(captureView).mockReset().mockResolvedValue('file:///poster');
  // Scaling fails unless a test sets its own result, so the other tests with an own picture also
  // run through that failure.
  jest.mocked(imagePicker.resize).mockRejectedValue(new Error('no picture'));
  jest.mocked(uploadPicture).mockImplementation(async (path) => ({ file_url: `up:${path}`, file_id: '' }));
});

/**
 * Signs in on the page, leaves it, and opens it again with the activity once the templates are in
 * `answers`. That object is shared with the running app, so a test can still put in a reply later.
 */
async function openEdit(more: object, offered: object[] = templates) {
  const answers: Record<string, any> = {};
  const app = await openSignedIn({ route: 'PushActivity', answers });
  act(pop);
  answers['/notify/from_user/model_list'] = ok(offered);
  await app.open('PushActivity', toOwnActivity({ ...fields, ...more }));
  await pass(10);
  return {
    ...app,
    answers,
    // A body may be JSON text or already an object; parsing the text lets the tests compare both
    // alike.
    sent: () => app.asked(EDIT).map(({ body }) => (typeof body === 'string' ? JSON.parse(body) : body)),
  };
}

/**
 * No picture really loads in the tests, so the event is fired by hand on the poster's first Image,
 * its background.
 */
async function loadBackground() {
  fireEvent(screen.getByTestId('poster').findAllByType(Image)[0]!, 'load');
  await pass(100);
}

async function confirm() {
  await tap('编辑/预览');
  await pass(300);
  await tap('确认');
  await pass(100);
}

test('an edit finds its template when the list arrives, and is captured when that has loaded', async () => {
  const app = await openEdit({ model_id: 't2', origin_url: 'http://pictures/old' });
  await confirm();
  // The confirmation is already given, but the capture must wait for the background. The delete
  // buttons for texts must be gone by then, or they would be in the picture.
  expect(captureView).not.toHaveBeenCalled();
  expect(screen.queryByLabelText('删除文字')).toBeNull();
  await loadBackground();
  expect(app.sent()).toMatchObject([
    {
      activity_id: 'a',
      is_model: true,
      model_id: 't2',
      origin_url: 'http://pictures/2',
      customize_url: 'up:/poster',
    },
  ]);
});

const posterPicture = () => screen.getByTestId('poster').findAllByType(Image)[0]?.props.source;

async function addPhoto() {
  jest.mocked(pickPictures).mockResolvedValue([{ path: 'file:///own', width: 1, height: 1 }]);
  await tapLabel('添加图片');
  await pass(400);
  await tap('拍照');
  await pass(400);
}

test("the poster's picture gets its address as a text", async () => {
  await openEdit({ model_id: 't1' }, [{ id: 't1', url: 7 }]);
  await tap('编辑/预览');
  await pass(300);
  expect(posterPicture()).toEqual({ uri: '7' });
});

test('the poster keeps its template until the own picture is scaled down', async () => {
  let scale = () => {};
  // The promise stays open until the test calls `scale`, which gives it time to look at the
  // preview before the small picture exists.
  jest.mocked(imagePicker.resize).mockReturnValue(
    new Promise((resolve) => {
      scale = () => resolve({ path: 'file:///small', width: 1, height: 1 });
    }),
  );
  await openEdit({ model_id: 't2' });
  await addPhoto();
  await tap('编辑/预览');
  await pass(300);
  expect(posterPicture()).toEqual({ uri: 'http://pictures/2' });
  await act(async () => scale());
  expect(posterPicture()).toEqual({ uri: 'file:///small' });
});

test('a slow send goes out once; a refusal keeps the page, and a success closes it', async () => {
  const server = heldAnswers();
  const app = await openEdit({}, []);
  app.answers[EDIT] = server.answer;
  // The pause of 2000 ms sets this press apart from a double tap, so the count of one below shows
  // that the unanswered request holds back a second send.
  const confirmAgain = async () => {
    await pass(2000);
    await tap('确认');
    await pass(100);
  };
  await confirm();
  await confirmAgain();
  expect(app.sent()).toHaveLength(1);
  await server.give(0, refusal(1001, '含有敏感词'));
  await pass(100);
  // The refusal's own message is shown, and the form is still the top page, ready for another
  // attempt.
  expect([app.toasts(), app.routes()?.at(-1)]).toEqual([['含有敏感词'], 'PushActivity']);

  await confirmAgain();
  await server.give(1);
  expect(app.routes()).toEqual(['BottomTabScreen']);
});

test('a failed capture is told, and a poster without any background can be sent after it', async () => {
  // Rejects once only; the second confirmation gets the path that `beforeEach` has set up.
  jest.mocked(captureView).mockRejectedValueOnce(new Error('gone'));
  const app = await openEdit({}, []);
  await confirm();
  expect(app.toasts()).toEqual(['发布活动失败，稍后请重新尝试']);
  await pass(2000);
  await tap('确认');
  await pass(100);
  expect(app.sent()).toMatchObject([{ is_model: false, model_id: null, origin_url: null }]);
});

// In the first row the upload yields an address, which is sent as `origin_url`. In the second it
// yields null, and then nothing is sent at all.
test.each([
  [{ file_url: 'own', file_id: '' }, [{ origin_url: 'own', is_model: false }]],
  [null, []],
])('a send, tapped twice, waits for the own picture: %j', async (answer, sent) => {
  let arrive = () => {};
  // Holds back only the first upload, that of the own picture; the poster's later one falls back
  // to the echoing mock.
  jest.mocked(uploadPicture).mockReturnValueOnce(
    new Promise((resolve) => {
      arrive = () => resolve(answer);
    }),
  );
  const app = await openEdit({});
  await addPhoto();
  await confirm();
  await loadBackground();
  await pass(2100);
  // A second confirmation while the upload is open must neither send early nor cause a second
  // request afterwards.
  await tap('确认');
  expect(app.sent()).toEqual([]);
  await act(async () => arrive());
  await pass(100);
  await pass(100);
  expect(app.sent()).toMatchObject(sent);
  expect(screen.queryByText('正在上传...')).toBeNull();
});

test('a double tap on the preview does not publish', async () => {
  const app = await openEdit({}, []);
  // The same header button leads to the preview and then publishes from there, so the second tap
  // of a quick pair would land on publishing.
  await doubleTap(() => screen.getByTestId(testIds.ID_BUTTON_PAGEHEADER_RIGHT));
  await pass(1000);
  expect(app.sent()).toEqual([]);
  await tapHeaderButton();
  await pass(100);
  expect(app.sent()).toHaveLength(1);
});

test('a double tap takes one start time away', async () => {
  const app = await openEdit({ begin_time: [1000, 2000, 3000] }, []);
  // After one removal the first row holds 2000; if the second tap counted too, only 3000 would be
  // left.
  await doubleTap(() => screen.getAllByLabelText('删除时间')[0]!);
  await confirm();
  // The times travel as JSON text inside the body, hence the string and not an array.
  expect(app.sent()).toMatchObject([{ begin_time: '[2000,3000]' }]);
});
