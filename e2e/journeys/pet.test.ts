/*
 * Follows a pet owner through feeding, rescue, release, hatching, dressing and shopping. The tests
 * check the numbers that such steps change, such as food, places, cards and diamonds, on the
 * screen where they occur and then on others that show the same value. One test is about position
 * instead: it puts a button where a confirmation will appear and taps it twice quickly. Waits for
 * a known text come before the first tap on a freshly opened list.
 */
import { describeJourneys } from '../app';
import { tap, tapBack, tapTwice } from '../support/gestures';
import { scrollUntil, turnTo } from '../support/lists';
import { restingBox, takeABreath } from '../support/waiting';

describeJourneys('pets', (test) => {
  test('an owner feeds one pet, rescues another, lets a third go and hatches a new one', async (device) => {
    const { start, open, page, text, labelled } = device;
    // Looks for the label within one pet's row, as the same button stands in the rows of other
    // pets.
    const inRow = (pid: number, label: string) =>
      page.getByTestId(`pet-${pid}`).getByText(label, { exact: true });
    await start();
    await open('PetList');

    // This pet needs rescue first, so its feeding button leads to 救治 and brings it to 20/100. The
    // second time the button really feeds.
    await tap(device, inRow(200043, '喂养'));
    await tap(device, '救治');
    await inRow(200043, '20/100').waitFor();
    await tap(device, inRow(200043, '喂养'));
    // Twenty portions cost 400 coins, 20 each, and raise the pet from 20/100 to 40/100.
    await labelled('数量').fill('20');
    await text('400金币').waitFor();
    await tap(device, '确定');
    await inRow(200043, '40/100').waitFor();

    await tap(device, inRow(200044, '放生'));
    await tap(device, page.getByRole('button', { name: '确定放生' }));
    // A confirmed release starts a waiting time. Speeding it up is what removes the pet at once
    // and leaves 4 of 10 places taken.
    await text(/后放生$/).waitFor();
    await tap(device, '加速进程');
    await tap(device, '确定');
    await text('养育中(4/10)').waitFor();

    await turnTo(device, '未激活');
    await text('激活').click();
    await page.getByPlaceholder('请输入昵称').fill('小橘');
    await text('女生').click();
    await text('确定').click();
    // One of the two cards is used up by the hatching, so the old count must vanish. The new pet
    // then makes it 5 of 10.
    await text('* 2').waitFor({ state: 'hidden' });
    await turnTo(device, '养育中(5/10)');
    await text('小橘').waitFor();
  });

  test('where a question is answered under the button that asks it, a quick finger costs no pet', async (device) => {
    const { start, open, page, text, requests } = device;
    await page.setViewportSize({ width: 375, height: 667 });
    await start();
    await open('PetList');
    const inRow = (label: string) => page.getByTestId('pet-200041').getByText(label, { exact: true });
    await tap(device, inRow('放生'));
    await tap(device, page.getByRole('button', { name: '确定放生' }));
    const hurry = inRow('加速进程');
    await tap(device, hurry);
    // Opens the question once just to learn where its confirming button appears, then takes it
    // back.
    const answer = await restingBox(text('确定'));
    await tap(device, '取消');
    await text('确定').waitFor({ state: 'detached' });
    // With the button at y 500 and the answer at y 420 this gives 80. Scrolling the list by 80
    // lifts the button to 420, right where the answer will come up.
    const below = (await restingBox(hurry)).y - answer.y;
    // The callback runs in the page and cannot see the test's variables, so the distance is handed
    // over as an argument.
    await page.getByTestId('pet-list').evaluate((list, by) => list.scrollBy(0, by), below);

    await takeABreath(page);
    await tapTwice(device, hurry, 300, [-35, 5]);
    await takeABreath(page);
    // The question must still be open: the second tap may not have answered it, although the
    // answer has come up under the finger.
    expect(await text('确定').isVisible()).toBe(true);
    // The one request allowed is that of the release confirmed earlier.
    expect(await requests('/pet/opt/give_up')).toHaveLength(1);
  });

  test('an owner dresses a pet and buys more for it', async (device) => {
    const { start, open, page, text, labelled } = device;
    // More than one screen can show what the pet wears, so the last visible match is taken.
    const wears = (thing: string) => page.getByTestId(`wears-${thing}`).filter({ visible: true }).last();
    await start();
    await open('PetList');
    await text('团子').waitFor();
    await turnTo(device, '宠物背包');
    // Read before the purchase, so that the last step can check the difference without relying on
    // a fixed balance.
    const diamonds = Number(await page.getByTestId('pet-diamonds').textContent());
    await page
      .getByRole('tab')
      .getByText(/^养育中/)
      .click();
    await tap(device, '装扮');
    await text('星夜小绅士').click();
    await tap(device, '穿戴');
    await wears('dresssuit-3').waitFor();

    await tap(device, labelled('宠物商城'));
    await text('狗狗').click();
    await scrollUntil(device, 'pet-store-pet_decor_suit', () => text('蜜桃小绅士').isVisible());
    await text('蜜桃小绅士').click();
    await wears('dresssuit-6').waitFor();
    // Three pieces at 110 diamonds come to 330, the sum that must be missing from the backpack at
    // the end.
    await labelled('数量').fill('3');
    await text('共330钻').waitFor();
    await tap(device, '购买');
    await text('购买成功').waitFor();

    await tapBack(device);
    await text('未激活*3').waitFor();
    await tapBack(device);
    await turnTo(device, '宠物背包');
    await text(String(diamonds - 330)).waitFor();
  });

  test('a card that was bought is among the cards at once, and its price gone from every purse', async (device) => {
    const { start, open, page, text, labelled } = device;
    await start();
    // The purse on the home is awaited first, so that it has already shown the old balance before
    // anything is bought.
    await labelled('钻石 1280').first().waitFor();
    await open('PetList');
    await text('团子').waitFor();
    await turnTo(device, '未激活');
    // The old number of cards has to be on display before the purchase; the 3 expected later then
    // proves that the list was brought up to date.
    await text('* 2').waitFor();
    await turnTo(device, '宠物背包');
    await tap(device, labelled('宠物商城'));
    await turnTo(device, '宠物卡');
    await text('猫咪卡').click();
    await tap(device, '购买');
    await text('购买成功').waitFor();

    await tapBack(device);
    // The card costs 199: 1280 less 199 leaves 1081. The home must show the same number after
    // going back, without a reload.
    await page.getByTestId('pet-diamonds').getByText('1081').waitFor();
    await turnTo(device, '未激活');
    await text('* 3').waitFor();
    await tapBack(device);
    await labelled('钻石 1081').first().waitFor();
  });
});
