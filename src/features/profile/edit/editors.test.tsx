import { act, fireEvent, screen } from '@testing-library/react-native';
import { imagePicker } from '@/core/platform/imagePicker';
import { setAvatar } from '@/features/avatar/state/pictureRequests';
import { refreshUser } from '@/socialData/state/refreshUser';
import { type Answers, installHost, ming, ok, refusal } from '@/testing';
import { after, openProfileScreens } from '@/testing/profiles';
import { pass, tap, type } from '@/testing/screens';
import { leavePage, tapHeaderButton } from '@/testing/touches';
import { DatePicker } from '@/ui/dialog/DatePicker';
import { TcImage } from '@/ui/pictures/TcImage';
import { thumbnailOf } from '../parts/pictures';

jest.useFakeTimers();

const SAVE = '/account/changeProfile';
const picked = { path: 'file:new', width: 600, height: 600 };
const avatars = ['a', 'b'].map((image_id) => ({ image_id, url: `https://${image_id}` }));

async function openEditor(
  replies: Answers = {},
  own: object = {},
  upload: object = { file_url: 'https://up', file_id: 'up' },
) {
  jest.spyOn(imagePicker, 'pick').mockResolvedValue(picked);
  jest.spyOn(imagePicker, 'capture').mockResolvedValue(picked);
  jest.spyOn(imagePicker, 'resize').mockResolvedValue(picked);
  const host = installHost({
    uploadImageToQiNiu: (_path, _timeout, done) =>
      void setTimeout(() => done(null, JSON.stringify(upload)), 3000),
  });
  const app = await openProfileScreens({ '/user/avatar/history': ok({ avatars }), ...replies }, own, host);
  await app.open('EditUserInfo');
  return app;
}

async function chooseAvatarFrom(option: string) {
  await tap('头像');
  await tap(option);
  await pass(500);
}

test('nothing is sent for an empty or blank name, nor when nothing has changed', async () => {
  const { asked, toasts, routes } = await openEditor({}, { name: '明' });
  type('请输入昵称', '\n');
  await tapHeaderButton();
  type('请输入昵称', ' 　');
  await tapHeaderButton();
  expect(toasts()).toEqual(['请输入昵称', '请输入昵称']);
  type('请输入昵称', '明');
  await tapHeaderButton();
  expect(routes()).toEqual(['BottomTabScreen']);
  expect(asked(SAVE)).toEqual([]);
});

test('who is called by a number can save', async () => {
  const { asked, open, routes } = await openEditor({}, { name: 404 });
  await tapHeaderButton();
  expect(routes()).toEqual(['BottomTabScreen']);
  await open('EditUserInfo');
  type('写一段个性签名，释放你的个性...', '早');
  await tapHeaderButton();
  expect(asked(SAVE)).toMatchObject([{ body: { name: '404', signature: '早' } }]);
});

test('a picked avatar outlives a visit to other screens, and replaces an earlier choice', async () => {
  const { asked, open } = await openEditor();
  await chooseAvatarFrom('最近修改的头像');
  fireEvent.press(screen.getByLabelText('头像2'));
  await leavePage();
  await chooseAvatarFrom('从相册选择');
  await open('AvatarHistory');
  await leavePage();
  await tapHeaderButton();
  await tapHeaderButton();
  await pass(5000);
  expect(asked(SAVE)).toMatchObject([{ body: { avatar: 'https://up', objectId: 'up', host: 'cn' } }]);
});

test.each([
  ['https://a', { avatar: 'https://b', objectId: 'b' }],
  ['https://b', { avatar: 'https://b' }],
])('with the avatar %s, a choice in the history sends %j', async (image, expected) => {
  const { asked } = await openEditor({}, { image });
  await chooseAvatarFrom('最近修改的头像');
  fireEvent.press(screen.getByLabelText('头像2'));
  await leavePage();
  type('请输入昵称', '新名字');
  await tapHeaderButton();
  const { avatar, objectId } = asked(SAVE)[0]!.body;
  expect({ avatar, objectId }).toEqual(expected);
});

test('an avatar that another screen sets meanwhile is shown, and saving keeps it', async () => {
  const image = 'https://new';
  const { asked, store } = await openEditor(
    { '/user/info': ok({ ...ming, image }) },
    { image: 'https://old' },
  );
  act(() => void store.dispatch(refreshUser()));
  await pass();
  expect(screen.UNSAFE_getByType(TcImage).props.source).toEqual(thumbnailOf(image, 200));
  type('写一段个性签名，释放你的个性...', '早');
  await tapHeaderButton();
  expect(asked(SAVE)).toMatchObject([{ body: { avatar: image, signature: '早' } }]);
});

test.each([
  ['an avatar that was just set in the AI gallery', false, 'https://new'],
  ['a photo that was chosen after it', true, 'https://up'],
])('saving keeps %s, however late its history and the user come', async (_what, picksPhoto, avatar) => {
  const { asked, store } = await openEditor(
    {
      '/user/info': after(20_000, ok(ming)),
      '/user/avatar/history': after(20_000, ok({ avatars: [{ image_id: '9', url: 'https://new' }] })),
    },
    { image: 'https://old' },
  );
  act(() => void store.dispatch(setAvatar('https://new', '9')));
  await pass();
  if (picksPhoto) {
    await chooseAvatarFrom('从相册选择');
    await pass(20_000);
  }
  type('写一段个性签名，释放你的个性...', '早');
  await tapHeaderButton();
  await pass(5000);
  expect(asked(SAVE).at(-1)).toMatchObject({ body: { avatar, signature: '早' } });
});

test('the picker opens when the sheet has gone', async () => {
  await openEditor();
  jest.mocked(imagePicker.pick).mockClear();
  await tap('头像');
  await tap('从相册选择');
  expect(imagePicker.pick).not.toHaveBeenCalled();
  await pass(500);
  expect(imagePicker.pick).toHaveBeenCalledTimes(1);
});

test('a failed upload keeps the form and ends the waiting', async () => {
  const { asked, toasts, store, routes } = await openEditor({}, {}, {});
  await chooseAvatarFrom('拍照');
  await tapHeaderButton();
  await pass(3000);
  expect(toasts()).toEqual(['头像设置失败，请稍后重试']);
  expect([asked(SAVE).length, store.getState().loading.count, routes()?.at(-1)]).toEqual([
    0,
    0,
    'EditUserInfo',
  ]);
});

test('a birthday shows and locks at once, and is taken back when it is refused', async () => {
  const { asked, toasts } = await openEditor(
    { '/user/profile/birthday_info': after(3000, refusal(1001, '不可修改')) },
    { birthday_info: { birthday: '2000-03-01', can_update: true } },
  );
  const picker = () => screen.UNSAFE_getByType(DatePicker).props;
  await tap('出生日期');
  await tap('继续');
  await pass(500);
  expect(picker()).toMatchObject({ visible: true, date: new Date(2000, 2, 1) });
  act(() => picker().onPressSure(new Date(1999, 11, 31)));
  await tap('1999-12-31');
  await pass(3000);
  expect(asked('/user/profile/birthday_info')[0]?.body).toEqual({ birthday_str: '1999-12-31', is_show: 0 });
  expect(toasts()).toEqual(['生日不可频繁修改哦，180天后才可以再次修改', '不可修改']);
  expect(screen.getByText('2000-03-01')).toBeTruthy();
});

test('saving the photo wall waits for the upload', async () => {
  const { asked, routes } = await openEditor({}, { photos: [{ id: 'old', url: 'https://old' }] });
  await tap('照片墙');
  fireEvent.press(screen.getByLabelText('添加照片'));
  await tap('拍照');
  await pass(600);
  await tapHeaderButton();
  expect(screen.getByText('loading...')).toBeTruthy();
  expect(asked('/account/updatePhotos')).toEqual([]);
  await pass(3000);
  expect(asked('/account/updatePhotos')[0]?.body.photos).toEqual([
    { id: 'old', url: 'https://old' },
    { id: 'up', url: 'https://up' },
  ]);
  expect(routes()?.at(-1)).toBe('EditUserInfo');
});

test('a save that waits for the last upload is sent after the back key, and closes nothing else', async () => {
  const { asked, routes } = await openEditor();
  await tap('照片墙');
  fireEvent.press(screen.getByLabelText('添加照片'));
  await tap('拍照');
  await pass(600);
  await tapHeaderButton();
  await leavePage();
  await pass(3000);
  expect(asked('/account/updatePhotos')[0]?.body.photos).toEqual([{ id: 'up', url: 'https://up' }]);
  expect(routes()?.at(-1)).toBe('EditUserInfo');
});
