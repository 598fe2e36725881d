/*
 * Plays through the home screen in its menu, classic and tabbed forms, as a signed-in user and as
 * a tourist. Most steps go through the helpers from `ways`, which tap something, check where it
 * led (a screen, a host page or another tab) and return to the home, so that the next step can
 * start there. Answers set with `trouble` or `configure` are put in place before the app is
 * loaded, because the home may ask for them at once. Swipes and drags are judged by where a view
 * comes to rest.
 */
import type { Locator } from 'playwright-core';
import { describeJourneys, type Journey } from '../app';
import { drag, dragBy } from '../support/gestures';
import { closeHostPage } from '../support/host';
import { signInByPhone } from '../support/signIn';
import { eventually, restingBox, takeABreath } from '../support/waiting';

/**
 * Spread into the stored values of the drag test. The test that starts the tabbed home without it
 * has to click three explanations away first.
 */
const guideSeen = { ON_FINISH_GUIDE_STYLE: { finished: true } };

/** Banners that stay where they are, however slow the machine. */
const restingBanners = {
  path: '/notify/list',
  code: 1000,
  data: {
    total: 2,
    datas: [
      { _id: 'b1', note: '第一张', show_at: 600_000 },
      { _id: 'b2', note: '第二张' },
    ],
  },
};

/**
 * Binds the helpers to one journey. The three visiting helpers all begin with `tap`, so they share
 * its pause and its emptied host log.
 */
function ways(journey: Journey) {
  const { page, arriveAt, sentToHost, tab } = journey;
  const tap = async (target: Locator) => {
    await takeABreath(page);
    // Empties the log in place right before the click. Otherwise a message left by an earlier step
    // could be taken for the result of this tap.
    await page.evaluate(() => window.standInHost.log.splice(0));
    await target.click();
  };
  return {
    tap,
    /** Taps, arrives on a screen, and goes back. Answers the screen's parameters. */
    async visit(target: Locator, route: Parameters<typeof arriveAt>[0]) {
      await tap(target);
      // The parameters are kept before everything is closed, and closing all screens works however
      // many the tap has opened.
      const params = await arriveAt(route);
      await page.evaluate(() => window.standInApp.closeAll());
      return params;
    },
    /** Taps, sees a page of the host, and closes it. Answers the parameters of the message. */
    async visitHost(target: Locator, action: string) {
      await tap(target);
      // The cast checks nothing at run time; the assertions in the tests are what verify the
      // parameters.
      const message = (await sentToHost(action)) as { params: Record<string, unknown> };
      await closeHostPage(journey);
      return message.params;
    },
    // Arrival is read from the tab's own selected state. Going back to Home afterwards is part of
    // the helper, so callers can chain visits.
    async visitTab(target: Locator, name: string) {
      await tap(target);
      await page.locator(`[data-testid="tab-${name}"][aria-selected="true"]`).waitFor();
      await tab('Home');
    },
  };
}

/** Waits until the view's left edge is at `x`. */
const comesTo = (view: Locator, x: number) =>
  eventually(async () => expect(Math.abs((await view.boundingBox())!.x - x)).toBeLessThan(5));

/** Swipes left over `from`, far enough to turn a page at any speed, and waits until `to` stands at `x`. */
async function turn(journey: Journey, from: Locator, to: Locator, x: number) {
  // Measured at rest, because the path is fixed before the drag starts. A view at y 200 with a
  // height of 100 is swiped along y 250, from x 300 to x 55, which is 245 pixels to the left.
  const { y, height } = await restingBox(from);
  await drag(
    journey,
    [
      [300, y + height / 2],
      [55, y + height / 2],
    ],
    32,
  );
  // What counts is where the next view ends up, within the 5 pixels that `comesTo` allows, and not
  // that the drag has finished.
  await comesTo(to, x);
}

describeJourneys('home', (test) => {
  test('from the menu home a user reaches profile, store, treasures, a banner, a post, a room and the search', async (journey) => {
    const { page, address, text, labelled } = journey;
    const { tap, visit, visitHost } = ways(journey);
    // Has to precede the loading of the page, or the home could show other banners than the two
    // named below.
    await journey.trouble(restingBanners);
    await page.goto(address);
    await signInByPhone(page, '912000001');
    for (const title of ['一起游戏吧', '在线狼友', 'TA的心情', '热门房间']) await text(title).waitFor();

    expect(await visit(labelled('个人主页'), 'PersonalInfo')).toMatchObject({ isCompleteInfo: true });
    // The label also carries the balance, so it is matched by its beginning alone.
    expect((await visitHost(labelled(/^钻石/), 'ACTION_OPEN_WEBVIEW')).url).toContain('/hl/app/shop?tab=1&');
    // An exact comparison, unlike most others here: an additional parameter in the message would
    // fail it.
    expect(await visitHost(text('秘宝'), 'ACTION_OPEN_WEBVIEW')).toEqual({
      url: `${address}/hl/activity/treasures`,
      needToken: true,
      noTitleBar: true,
    });

    expect(await visitHost(labelled('第一张'), 'ACTION_HOME_BANNER_ACTIVITIES')).toMatchObject({
      current_id: 'b1',
    });

    await visit(page.getByTestId('home-post').first(), 'MomentDetail');
    expect(await visitHost(page.getByTestId('hot-room').nth(1), 'enterRoom')).toMatchObject({
      room_type: 'audio',
    });
    await tap(text('搜索'));
    await page.getByRole('textbox').waitFor();
  });

  test('a swipe turns a banner, another one the page; the game centre starts training, KTV and block elf', async (journey) => {
    const { page, start, text, labelled, requests } = journey;
    const { tap, visitHost } = ways(journey);
    await journey.trouble(restingBanners);
    await start();
    // The banner is turned first: the second one has to arrive at the left edge, x 0, before the
    // flick below uses its position.
    await turn(journey, labelled('第一张'), labelled('第二张'), 0);
    // A flick, whose very first move is a long one.
    const { y } = (await labelled('第二张').boundingBox())!;
    await page.mouse.move(340, y + 40);
    await page.mouse.down();
    // Three steps over 310 pixels make moves of about 103 each: from 340 to roughly 237, then 133,
    // then 30.
    await page.mouse.move(30, y + 40, { steps: 3 });
    // Checked while the button is still down. The page must not have slid out to the left under a
    // flick that began on the banner. A missing box gives undefined, which fails as well.
    expect((await text('一起游戏吧').boundingBox())?.x).toBeGreaterThan(0);
    await page.mouse.up();
    await turn(journey, labelled('趣味游戏'), text('3分钟小游戏'), 29);
    // Neither the swipes nor the flick may have opened a screen, so the home is still the sole
    // route.
    expect(await page.evaluate(() => window.standInApp.routes().length)).toBe(1);

    await tap(text('你画我猜'));
    expect(await visitHost(text('训练场'), 'enterRoom')).toMatchObject({ entry_from: 'new_list' });
    // Arrays have to agree in length here too, so a second training request would fail this as
    // much as a wrong game type.
    expect(await requests('/room/hig/start_sud_train')).toMatchObject([{ body: { game_type: 'DRAW' } }]);
    expect(await visitHost(page.getByLabel('KTV').last(), 'enterRoom')).toMatchObject({
      entry_from: 'ktv_quick_start',
    });
    await visitHost(page.getByTestId('hall-banner'), 'ACTION_OPEN_CHAMPIONSHIP_HALL');
    await tap(labelled('方块精灵'));
    expect((await visitHost(text('排行榜'), 'ACTION_OPEN_WEBVIEW')).url).toContain('block_hero_rank');
  });

  test("the classic home follows the server's layout, and leads to posts, tabs and friends", async (journey) => {
    const { page, start, text, labelled } = journey;
    const { tap, visit, visitHost, visitTab } = ways(journey);
    // The position in this list becomes the friend's number: 0 to 7 have the plain status, 8 is in
    // room 880001 and 9 is in a game. The three taps on friends below rely on that order.
    const statuses = [...Array(8).fill('1:0'), '3:0:880001:pre_simple::4:', '3:0::game_tetris:::'];
    const friends = statuses.map((status, n) => ({ id: `friend${n}`, name: `好友${n}`, status }));
    await journey.trouble({ path: '/friend/statuslist/*', code: 1000, data: { data: friends } });
    await start({ home: 'classic' });
    await page.frameLocator('iframe').getByText('今日小贴士').waitFor();
    await visit(labelled('zoz'), 'ZuvovereHome');
    await visit(page.getByTestId('home-picture').first(), 'GiftsRank');

    await labelled('去广场').scrollIntoViewIfNeeded();
    // Read after the scrolling, which moves the link. The click then lands at the height of its
    // top edge but at x 200, and has to open a post, not the square.
    const { y } = (await labelled('去广场').boundingBox())!;
    await page.mouse.click(200, y);
    await journey.arriveAt('MomentDetail');
    await page.evaluate(() => window.standInApp.closeAll());
    await visitTab(labelled('去广场'), 'Square');
    await visitTab(text('更多 >'), 'VoiceRoomManager');

    await dragBy(journey, page.getByTestId('float-pet'), 0, -400);
    // A friend with the plain status leads to the profile. Further down, friend 8 leads into the
    // room named in the status, and friend 9 to a chat by way of the game.
    expect(await visit(text('好友1'), 'PersonalInfo')).toMatchObject({ userId: 'friend1' });
    // Friends 8 and 9 are looked for after this change of batch.
    await tap(text('换一批'));
    expect(await visitHost(text('好友8'), 'enterRoom')).toMatchObject({
      room_id: '880001',
      where: 'home_online',
    });
    expect(await visitHost(text('俄罗斯方块'), 'ACTION_START_CHAT')).toMatchObject({ id: 'friend9' });
  });

  test('announcements that were read stay read; a room is created from the header', async (journey) => {
    const { page, start, text, labelled } = journey;
    const { tap, visitHost } = ways(journey);
    await start({ home: 'classic' });
    await page.getByTestId('new-announcements').waitFor();
    await tap(text('公告'));
    await takeABreath(page);
    // Turned when the title of the next announcement stands at x 85, not at the edge as with the
    // home banners.
    await turn(journey, page.getByTestId('announcement-picture').first(), text('社区公约更新'), 85);
    expect((await visitHost(text(/亲爱的玩家/), 'ACTION_OPEN_WEBVIEW')).url).toContain('/aggrement');
    await tap(page.getByLabel('关闭').nth(1));

    // The reload drops what the page held in memory, so the mark for new announcements can stay
    // away only if the reading was kept elsewhere.
    await page.reload();
    await labelled('星梦城堡嘉年华').waitFor();
    await tap(text('创建'));
    // `count` does not wait, so a page that is still empty would pass. The content awaited above
    // and the tap on the header make sure that the home is there.
    expect(await page.getByTestId('new-announcements').count()).toBe(0);
    // The header button has the same word as the one in the dialog, hence the search within the
    // dialog.
    await visitHost(page.getByRole('dialog').getByText('创建', { exact: true }), 'enterRoom');
  });

  test('the tabbed home explains itself once, and starts games from a slot and from its games tab', async (journey) => {
    const { page, start, text, labelled } = journey;
    const { tap, visitHost } = ways(journey);
    await start({ home: 'tabbed' });
    // All three explanations are dismissed by a button with the same words. Waiting for the text
    // of each first ties the click to the right one and checks their order.
    for (const words of [/新版界面大揭秘/, /我的移动到这里啦/, /好玩的游戏都在这里啦/]) {
      await text(words).waitFor();
      await text('我知道了').click();
    }
    // From here on nothing dismisses an explanation; one that came back over the controls would
    // stop the taps below.
    await page.reload();
    await dragBy(journey, page.getByTestId('float-pet'), 0, -400);
    await tap(labelled('你画我猜'));
    await visitHost(text('快速开始'), 'enterRoom');
    await tap(page.getByTestId('tab-HomeGame'));
    await tap(labelled('方块精灵'));
    await visitHost(text('开始游戏'), 'ACTION_ENTER_ELF_GAME');
  });

  test('a tourist agrees, finds the repair tools, signs in at a gated tile and sees the home fill', async (journey) => {
    const { page, start, text, labelled, tab, arriveAt, sentToHost } = journey;
    const { tap, visitHost } = ways(journey);
    // Must come before the start. With `first_tab` at 1 the app is expected to open on the square,
    // which is why the test later goes to Home by itself.
    await journey.configure({ first_tab: 1 });
    await start({ account: 'tourist' });
    await page.locator('[data-testid="tab-Square"][aria-selected="true"]').waitFor();
    await tap(text('同意'));
    await tap(labelled('关闭'));
    await tab('Home');
    await visitHost(text('网络诊断'), 'OPEN_REPAIR_TOOL');
    await tap(text('用户反馈'));
    await sentToHost('launchFeedBack');
    await closeHostPage(journey);
    // For a tourist this tile leads to the login instead of its own page. After signing in, the
    // content awaited below shows that the home was filled.
    await tap(labelled('家园'));
    await arriveAt('SplashLogin');
    await signInByPhone(page, '912000001');
    await labelled('星梦城堡嘉年华').waitFor();
    await text('在线狼友').waitFor();
  });

  test('task button and pet follow the finger and settle at a side; a tap opens the tasks', async (journey) => {
    const { page, start, labelled, trouble, sentToHost } = journey;
    const { tap } = ways(journey);
    await trouble({
      path: '/task/new_member/state',
      code: 1000,
      data: { state: 'on_going', display: true, complete_count: 1 },
    });
    // The tabbed home is started with its guides marked as done, so that none is in the way of the
    // dragging.
    await start({ home: 'tabbed', stored: { ...guideSeen, NEW_GUIDE100001: true } });
    await dragBy(journey, labelled('新手任务'), -200, -200);
    // Dragged 200 to the left, the button must go on to the very edge. The pet below, dragged 200
    // to the right, has to settle at x 265 instead.
    await comesTo(labelled('新手任务'), 0);
    const pet = page.getByTestId('float-pet');
    await dragBy(journey, pet, 200, -100);
    await comesTo(pet, 265);
    // Both things are tapped after having been dragged, so this also shows that a drag leaves them
    // able to take a tap.
    await tap(pet);
    await sentToHost('ACTION_ONCLICK_PET');
    await tap(labelled('新手任务'));
    await page.frameLocator('iframe').getByText('完善个人资料').waitFor();
  });
});
