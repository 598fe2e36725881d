/*
 * Serves birthday reminders, the cards sent and received, a birthday discount, and the check for a
 * special room. The handlers work on the record that birthdaysOf gives for the user and change it
 * in place, so reading a page, sending a card or buying an item shows in later answers. Payments
 * come after the checks that can refuse a request and before the change they pay for.
 */
import { birthdaysOf, cardThemes, offerRecord, priceOf } from '../../data/birthdays.mjs';
import { codes, envelope, fail } from '../../lib/answers.mjs';
import { pay } from '../../lib/money.mjs';
import { byOffset } from '../../lib/paging.mjs';
import { day } from '../../lib/time.mjs';

const path = (action) => `GET /activity/operator?type=birthday&action=${action}`;

const pageOf = (list, query) => ({
  docs: byOffset(list, query),
  total: list.length,
  offset: Number(query.offset) || 0,
  limit: 10,
});

export default {
  [path('paging_events')]: ({ state, user, query }) => {
    const { reminders } = birthdaysOf(state, user);
    // The reminders are copied first, so this answer still shows which were unread, although the
    // loop below marks the originals. Only reminders on the requested page are marked; the rest
    // stay in the unread count.
    const answer = pageOf(
      reminders.map((reminder) => ({ ...reminder })),
      query,
    );
    for (const { event_id } of answer.docs) {
      reminders.find((reminder) => reminder.event_id === event_id).is_read = true;
    }
    return answer;
  },
  [path('unread_event_count')]: ({ state, user }) => ({
    count: birthdaysOf(state, user).reminders.filter(({ is_read }) => !is_read).length,
  }),
  [path('bless_config')]: () => ({ themes: cardThemes }),
  [path('bless_send_list')]: ({ state, user, query }) => pageOf(birthdaysOf(state, user).sent, query),
  [path('bless_recv_list')]: ({ state, user, query }) => pageOf(birthdaysOf(state, user).received, query),
  /** The stand-in host sends the card that the user chose. */
  'POST /host/birthday_card': ({ state, user, body: { event_id, theme_type, send_time_str } }) => {
    const { reminders, sent } = birthdaysOf(state, user);
    const reminder = reminders.find((other) => other.event_id === event_id);
    if (!reminder) return fail(codes.notFound, '没有这条生日提醒');
    // An unknown theme_type falls back to an empty object, so its price is undefined and nothing
    // is charged.
    const { price } = cardThemes.find(({ type }) => type === theme_type) ?? {};
    if (price) pay(user, price.type, price.count);
    // Sending again changes the theme and time without adding a second row. The sent list holds
    // the reminder object itself, so the assignment below shows in both lists.
    if (reminder.status !== 'sended') sent.unshift(reminder);
    Object.assign(reminder, { status: 'sended', theme_type, send_time_str });
    return {};
  },
  [path('discount_info')]: ({ state, user, query }) => {
    const { offer } = birthdaysOf(state, user);
    const answer = offerRecord(offer);
    // Asking for the ended offer returns here, before the gift is marked as sent.
    if (query.discount_id === 'ended')
      return { ...answer, free_gift: null, expire_time: Date.now() - day, status: 'expired' };
    // The gift is given once.
    offer.free_gift = { ...offer.free_gift, sended: true };
    return answer;
  },
  [path('discount_buy')]: ({ state, user, query }) => {
    const { offer } = birthdaysOf(state, user);
    const price = priceOf(query.good_type);
    // Each good_type can be bought once, and an unknown or zero price is refused. Both this check
    // and the count check come before the payment, so a refused purchase costs nothing.
    if (!price || offer.bought.has(query.good_type)) return fail(codes.badRequest, '不能购买');
    if (offer.bought.size >= offer.max_buy_count) return fail(codes.badRequest, '购买次数已用完');
    pay(user, 'dim', price);
    offer.bought.add(query.good_type);
    return envelope({ message: '购买成功', data: {} });
  },

  /** The application for a room with one's birthday as its number. */
  'POST /activity/operator?type=special_room&action=info': ({ user }) => {
    // Reaching a threshold exactly is enough. The phone row compares 1 with 1 and always passes,
    // so the result rests on level and popularity.
    const check_list = [
      ['等级达到 30 级', user.game.level, 30],
      ['人气值达到 10000', user.popular, 10_000],
      ['绑定手机号', 1, 1],
    ].map(([text, check_value, value]) => ({ text, check_value, value, status: check_value >= value }));
    // The dates span ages 18 to 60: in 2025 the years run from 1965 to 2007, starting on 1 January
    // 1965 and ending on today's date in 2007.
    const now = new Date();
    return {
      check_list,
      can_application: check_list.every(({ status }) => status),
      min_date_num: new Date(now.getFullYear() - 60, 0, 1).getTime(),
      max_date_num: new Date().setFullYear(now.getFullYear() - 18),
      year_min: now.getFullYear() - 60,
      year_max: now.getFullYear() - 18,
    };
  },
  'POST /activity/operator?type=special_room&action=application': ({ body }) =>
    envelope({ message: `生日房间 ${body.room_id} 申请成功`, data: {} }),
};
