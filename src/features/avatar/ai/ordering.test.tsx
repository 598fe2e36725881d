/*
 * Follows an order from the choice of photo and style through upload, price confirmation and
 * reply, and then the acceptance of invitations. The tests steer when things happen: uploads are
 * held open until the test answers them, and price requests can be left pending for good. The
 * expectations count requests, toasts and loading overlays, since a duplicate order or a leftover
 * overlay would show there.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { actionType, newActionTypes } from '@/constants/actionTypes';
import { BALANCE_TOO_LOW } from '@/constants/resultCodes';
import type { HostCallback } from '@/core/platform/hostTypes';
import { imagePicker } from '@/core/platform/imagePicker';
import { type HttpReply, ok, onEmptyPhone, refusal } from '@/testing';
import { allowance, openPictures, order } from '@/testing/aiPictures';
import { success } from '@/testing/posts';
import { pass, tap } from '@/testing/screens';
import { leavePage } from '@/testing/touches';

onEmptyPhone();
const last_uploaded_image = 'https://a.example/last';

/** An order with a picked photo, up to the host's answer to the upload. */
async function startUpload() {
  jest.spyOn(imagePicker, 'pick').mockResolvedValue({ path: 'file:/me.jpg', width: 600, height: 600 });
  // Filled when the host is asked to upload. Until finish calls it the upload stays pending, which
  // gives a test time to leave the screen or sign out.
  let answer: HostCallback | undefined;
  const app = await openPictures(
    'CreateAIAvatorHome',
    { info: allowance({ last_uploaded_image }), gen_avatar: ok({}, { message: '生成中' }) },
    {
      host: {
        uploadImageToQiNiu: (_path, _timeout, callback) => {
          answer = callback;
        },
      },
    },
  );
  await tap('更换照片');
  // Gives the mocked picker's promise time to resolve, so that the new photo is in place before
  // the order is sent.
  await pass(50);
  await tap('动漫');
  await tap('生成图像');
  const finish = async (json: string) => {
    answer?.(null, json);
    await pass(500);
  };
  return { ...app, finish };
}
/**
 * The host answers with a JSON string, not an object. A usable answer carries file_url, the
 * address expected later as image_url.
 */
const uploaded = JSON.stringify({ result: true, file_url: 'https://a.example/new' });

// Neither photo nor style is chosen, and a single toast about the photo shows which check comes
// first.
test('the photo is missed before the style', async () => {
  const { toasts } = await openPictures('CreateAIAvatorHome', { info: allowance() });
  await tap('生成图像');
  expect(toasts()).toEqual(['请选择头像']);
});

test('a price is confirmed first, and a lack of diamonds opens the recharge and keeps the choices', async () => {
  const info = allowance({ last_uploaded_image, has_free: false, cost_if_not_free: 50 });
  const { sent, host, toasts, overlays } = await openPictures('CreateAIAvatorHome', {
    info,
    gen_avatar: refusal(1008, '钻石不足'),
  });
  // The last uploaded photo already counts as chosen, so this first tap fails for lack of a style
  // only.
  await tap('生成图像');
  await tap('动漫');
  await tap('生成图像');
  screen.getByText('是否花费50钻生成图片？');
  // Nothing may be sent while the question is still open.
  expect(sent('gen_avatar')).toEqual([]);
  await tap('确定');
  expect(sent('gen_avatar')).toMatchObject([{ image_url: last_uploaded_image, style: 'anime' }]);
  expect([host.sent('SHOW_QUICK_RECHARGE').length, toasts(), overlays()]).toEqual([
    1,
    ['请选择风格', '钻石不足'],
    0,
  ]);
  // The refusal must not reset the form: the style is still selected, so the user can order again
  // after recharging.
  screen.getByText('已选风格：动漫');
});

test('after the last free picture the next one is confirmed, also before its price has come', async () => {
  const replies: Parameters<typeof openPictures>[1] = {
    info: allowance({ last_uploaded_image, has_free: true, cost_if_not_free: 50 }),
  };
  const { sent, open } = await openPictures('CreateAIAvatorHome', replies);
  await tap('动漫');
  await tap('生成图像');
  await pass(1000);
  // This request never settles, so the second visit cannot learn the new price from the server.
  // The confirmation must appear all the same, although the last loaded configuration still said
  // has_free.
  replies.info = () => new Promise(() => {});
  await open('CreateAIAvatorHome');
  await tap('动漫');
  await tap('生成图像');
  screen.getByText('是否花费50钻生成图片？');
  expect(sent('gen_avatar')).toHaveLength(1);
});

test.each<[string, string, HttpReply, HttpReply | Promise<never>]>([
  ['without an answer', 'comes late', 'offline', new Promise(() => {})],
  ['without an answer', 'fails to load', 'offline', 'offline'],
  ['that cost too much', 'comes late', refusal(BALANCE_TOO_LOW, '钻石不足'), new Promise(() => {})],
])(
  'after an order %s the next one is confirmed while its price %s',
  async (_order, _price, gen_avatar, info) => {
    // The starting configuration offers a free picture, so the first order goes out unasked. The
    // replacement set after the style is chosen governs the requests that follow.
    const free = allowance({ last_uploaded_image, cost_if_not_free: 50 });
    const replies: Parameters<typeof openPictures>[1] = { info: free, gen_avatar };
    const { sent } = await openPictures('CreateAIAvatorHome', replies);
    await tap('动漫');
    replies.info = () => info;
    await tap('生成图像');
    await tap('生成图像');
    expect(sent('gen_avatar')).toHaveLength(1);
    screen.getByText('当前需支付 50 钻石');
    replies.info = free;
    await tap('确定');
    screen.getByText('当前需支付 0 钻石');
    await tap('生成图像');
    // The first tap sends one order, the second only opens the confirmation, and confirming sends
    // another. By then the price has loaded as 0, so the last tap sends the third without a
    // question.
    expect(sent('gen_avatar')).toHaveLength(3);
  },
);

test('an upload without an address orders nothing', async () => {
  const { finish, sent, toasts, overlays } = await startUpload();
  expect(overlays()).toBe(1);
  // The host reports no error here, just an answer without file_url, so the failure has to be
  // noticed from the content.
  await finish('{}');
  expect([sent('gen_avatar'), toasts(), overlays()]).toEqual([[], ['头像上传失败，请稍后重试'], 0]);
});

test("an order outlives its screen, and then closes no other and lowers nobody else's overlay", async () => {
  const { finish, sent, toasts, overlays, store, open, routes } = await startUpload();
  // A second tap during the upload; the single gen_avatar expected below shows that it orders
  // nothing more.
  await tap('生成图像');
  await leavePage();
  expect(overlays()).toBe(0);
  await open('Setting');
  // An overlay raised by someone else after the order's own is gone. It must still count 1 when
  // the order finishes, and Setting must stay open.
  act(() => void store.dispatch({ type: actionType.SHOW_LOADING }));
  await finish(uploaded);
  expect(sent('gen_avatar')).toMatchObject([{ image_url: 'https://a.example/new' }]);
  expect([toasts(), overlays(), routes()?.at(-1)]).toEqual([['生成中'], 1, 'Setting']);
});

test('an upload that outlives the sign-in orders nothing', async () => {
  const { finish, sent, store, overlays } = await startUpload();
  // The sign-out comes while the upload is pending, so its successful answer arrives for a user
  // who is no longer signed in.
  act(() => void store.dispatch({ type: actionType.USER_LOGOUT }));
  await finish(uploaded);
  expect([sent('gen_avatar'), overlays()]).toEqual([[], 0]);
});

test('the creation of a couple photo closes only after its notice', async () => {
  const { routes, toasts } = await openPictures('CreateAiCpAvator', {
    info: allowance({ last_uploaded_image }),
  });
  await tap('动漫');
  await tap('邀请CP');
  await pass(1000);
  await pass(1000);
  // Two routes are still open after both waits. The creation screen may go only once the notice is
  // acknowledged, not when the reply arrives.
  expect([routes()?.length, toasts()]).toEqual([2, []]);
  await tap('我知道了');
  await pass(1000);
  expect(routes()).toEqual(['BottomTabScreen']);
});

test('an invitation needs a photo, is accepted once and leaves the list', async () => {
  const { sent, toasts, store } = await openPictures('CpInviteMessage', {
    get_invite_list: ok({ orders: [order('7')] }),
    accept_generate_image: ok({}, { message: '好' }),
  });
  await tap('合 照');
  await tap('确认');
  // The photo arrives through the store while the dialog is open. The earlier tap on confirm had
  // none and produced the first toast.
  act(
    () =>
      void store.dispatch(
        success(newActionTypes.UPDATE_AI_CP_AVATAR_CONFIG, { stats: { last_uploaded_image } }),
      ),
  );
  const confirm = screen.getByText('确认');
  fireEvent.press(confirm);
  // 250 ms is longer than the acceptance delay of 200 ms, so the second press comes after the
  // first has been sent and is not merely absorbed by the debounce.
  await pass(250);
  fireEvent.press(confirm);
  await pass(1000);
  expect(sent('accept_generate_image')).toMatchObject([{ order_id: '7', image_url: last_uploaded_image }]);
  expect([toasts(), screen.queryByText('合 照')]).toEqual([['请选择头像', '好'], null]);
});

test('a cancelled dialog accepts nothing while it slides out', async () => {
  const { sent } = await openPictures(
    'CpInviteMessage',
    { get_invite_list: ok({ orders: [order('7')] }) },
    {
      // A photo is provided beforehand, so that confirming would not be turned down just for want
      // of one.
      prepare: ({ dispatch }) =>
        dispatch(success(newActionTypes.UPDATE_AI_CP_AVATAR_CONFIG, { stats: { last_uploaded_image } })),
    },
  );
  await tap('合 照');
  await tap('取消');
  // Pressed directly after the cancel, while the dialog is still mounted for its closing
  // animation.
  fireEvent.press(screen.getByText('确认'));
  await pass(1000);
  expect(sent('accept_generate_image')).toEqual([]);
});
