/*
 * Serves two kinds of generated pictures, single and couple, and saves decoration colours and a
 * few account settings. requests builds the handlers that both kinds share, with the kind written
 * into each route key, so the two spreads in the export do not overwrite each other. For couples,
 * an order first waits among the invitations and moves to orders once it is accepted. The handlers
 * change what picturesOf returns in place and rely on getting the same object again.
 */
import { addOrder, orderRecord, picturesOf, stylesOf } from '../data/aiPictures.mjs';
import { codes, envelope, fail } from '../lib/answers.mjs';
import { pay } from '../lib/money.mjs';
import { bySkip } from '../lib/paging.mjs';

const single = 'activity_ai_avatar';
const couple = 'activity_ai_cp_avatar';
const price = 50;
const most = 100;

/** Orders that came to nothing are only in the history. */
const held = ({ orders, deleted }) =>
  orders.filter(({ _id, failed, timedOut }) => !deleted.has(_id) && !failed && !timedOut);

/**
 * Charges 50 dim only when no free picture remains. It runs before addOrder, so the decision rests
 * on the free count from before the new order, and a payment that throws leaves no order behind.
 */
function payFor(user, mine) {
  if (mine.free === 0) pay(user, 'dim', price);
}

/**
 * A limit that is missing, zero or not a number is reported as 30, the same default that bySkip is
 * given. The total counts the whole list, not the page.
 */
function pageOf(orders, query) {
  const limit = Number(query.limit) || 30;
  return {
    records: bySkip(orders, query, 30).map(orderRecord),
    pagination: { skip: Number(query.skip) || 0, limit, total: orders.length },
  };
}

/** The same requests for both kinds of pictures. */
const requests = (kind) =>
  Object.fromEntries(
    Object.entries({
      info: ({ state, user }) => {
        // The last uploaded image comes from the head of the full list, so a failed or deleted
        // order can supply it; total_generated counts only the held ones.
        const mine = picturesOf(state, user, kind);
        return {
          stats: {
            monthly_free_remaining: mine.free,
            total_generated: held(mine).length,
            last_uploaded_image: mine.orders[0]?.original_image_url,
            has_free: mine.free > 0,
            cost_if_not_free: price,
            max_saved_avatars: most,
            monthly_vip_free_count: 5,
          },
          supports: stylesOf(kind),
        };
      },
      get_all_avatars: ({ state, user, query }) => {
        const orders = held(picturesOf(state, user, kind));
        // Single pictures are paged, while couple pictures come all at once and without a
        // pagination field.
        return kind === single ? pageOf(orders, query) : { records: orders.map(orderRecord) };
      },
      get_generate_history: ({ state, user, query }) => pageOf(picturesOf(state, user, kind).orders, query),
      delete_avatar: ({ state, user, query }) => {
        const { deleted } = picturesOf(state, user, kind);
        // Deleting only marks the ids, so "a,b" hides both from the saved pictures while the
        // history still lists them.
        for (const id of String(query.order_ids).split(',')) deleted.add(id);
        return envelope({ message: '删除成功', data: {} });
      },
      [kind === single ? 'gen_avatar' : 'create_cp_order']: ({ state, user, query }) => {
        payFor(user, picturesOf(state, user, kind));
        addOrder(state, user, kind, query);
        const message = kind === single ? '正在生成，请稍候' : '邀请已发送给你的另一半';
        return envelope({ message, data: {} });
      },
    }).map(([action, handler]) => [`GET /activity/operator?type=${kind}&action=${action}`, handler]),
  );

export default {
  ...requests(single),
  ...requests(couple),
  [`GET /activity/operator?type=${couple}&action=get_invite_list`]: ({ state, user }) => ({
    orders: picturesOf(state, user, couple).invitations.map(orderRecord),
  }),
  [`GET /activity/operator?type=${couple}&action=accept_generate_image`]: ({ state, user, query }) => {
    const mine = picturesOf(state, user, couple);
    const index = mine.invitations.findIndex(({ _id }) => _id === query.order_id);
    if (index < 0) return fail(codes.notFound, '邀请已失效');
    // Taking the invitation out means that a second accept of the same order_id is answered with
    // notFound.
    const [order] = mine.invitations.splice(index, 1);
    const { image_url: partner_image_url } = query;
    // The new fields must follow the spread, or the invitation's old values would replace them.
    // Putting the order at the front also makes it the one whose image info reports.
    mine.orders.unshift({
      ...order,
      partner_image_url,
      waitsForUser: false,
      created: Date.now(),
      failed: false,
    });
    return envelope({ message: '正在生成合照，请稍候', data: {} });
  },
  [`GET /activity/operator?type=${couple}&action=hide_order`]: ({ state, user, query }) => {
    const order = picturesOf(state, user, couple).orders.find(({ _id }) => _id === query.order_id);
    if (!order) return fail(codes.notFound, '照片不存在');
    // Only the text "1" hides an order; another value, or none, makes it public again.
    order.hide = query.hide === '1';
    return envelope({ message: order.hide ? '已设为私密' : '已公开', data: {} });
  },

  /** The colours that the user gave a decoration; a palette card is spent on each. */
  'POST /decor_color/add_bind': ({ state, user, body }) => saveColor(state, user, body),
  'POST /decor_color/edit_bind': ({ state, user, body }) => saveColor(state, user, body),

  'POST /user/noru_config_update': ({ user, body }) => {
    user.noru = { ...user.noru, noru_display: Boolean(body.noru_display) };
    return {};
  },
  'GET /account/getThirdCode': () => ({ code: 'stand-in-code' }),
};

function saveColor(state, user, { edit_id, main_type, child_type, loc_type, info, text_info }) {
  const colors = state.part(`decor colors ${user.id}`, () => ({ cards: 8, byId: {} }));
  // Without an edit_id, the decoration's two types form the key, so colouring the same decoration
  // again reaches the same record.
  const id = edit_id || `${main_type}:${child_type}`;
  colors.byId[id] ??= { id, using: 'loc_0', data: {}, text_data: {} };
  const color_info = colors.byId[id];
  color_info.using = loc_type;
  // Only a request with info spends a card, for example 8 down to 7. Changing loc_type or sending
  // text_info alone leaves the count as it is.
  if (info) {
    if (colors.cards === 0) return fail(codes.badRequest, '调色卡不足');
    colors.cards -= 1;
    color_info.data[loc_type] = JSON.parse(info);
  }
  if (text_info) color_info.text_data[loc_type] = text_info;
  return { color_info, card_left: colors.cards };
}
