import { idOf, randomFrom } from '../lib/random.mjs';
import { day, second } from '../lib/time.mjs';
import { users } from './users.mjs';

const styleNames = {
  activity_ai_avatar: ['动漫', '油画', '国风', '赛博', '童话', '像素', '胶片', '水彩'],
  activity_ai_cp_avatar: ['婚纱', '校园', '汉服', '海边', '冬日', '复古'],
};

/** The seed of a user's face: "/img/avatar/f12.svg" is "f12". */
const faceOf = ({ image }) => /([^/]+)\.\w+$/.exec(image)?.[1] ?? 'f1';

export const stylesOf = (kind) =>
  styleNames[kind].map((name, i) => {
    const type = `${kind === 'activity_ai_avatar' ? 'single' : 'couple'}${i + 1}`;
    const faces = kind === 'activity_ai_avatar' ? ['f31', 'm32'] : ['f31+m32', 'm34+f33'];
    const [ex_woman, ex_man] = faces.map((face) => `/img/portrait/${type}_${face}.svg`);
    return { type, name, ex_woman, ex_man };
  });

function makeOrder(user, partner, kind, n, created) {
  const random = randomFrom(`${kind}${user.uid}${n}`);
  const style = random.pick(stylesOf(kind)).type;
  const isCouple = kind === 'activity_ai_cp_avatar';
  return {
    _id: idOf(`${kind}${user.uid}`, n + 1),
    user_id: user.id,
    style,
    original_image_url: user.image,
    req_id: `req${n + 1}`,
    created,
    failed: n % 12 === 4,
    cost_dim: 0,
    is_free: true,
    face: isCouple ? `${faceOf(user)}+${faceOf(partner)}` : faceOf(user),
    ...(isCouple && {
      initiator_user_id: user.id,
      initiator_image_url: user.image,
      partner_user_id: partner.id,
      partner_image_url: partner.image,
      hide: n % 4 === 3,
      timedOut: n === 2,
    }),
  };
}

/** The pictures that a user had made, the newest first; `deleted` ones stay in the history. */
export function picturesOf(state, user, kind) {
  return state.part(`${kind} ${user.id}`, () => {
    const partner = users(state).at(user.uid === 100001 ? 12 : 13);
    const count = { 1: 14, 3: 75 }[user.uid - 100000] ?? 0;
    const now = Date.now();
    const orders = Array.from({ length: count }, (_, n) =>
      makeOrder(user, partner, kind, n, now - (n + 1) * 0.6 * day),
    );
    const inviter = users(state).at(15);
    const invitations =
      kind === 'activity_ai_cp_avatar' && count > 0
        ? [0, 1].map((n) => ({
            ...makeOrder(inviter, user, kind, n, now - (n + 1) * 3_600_000),
            waitsForUser: true,
          }))
        : [];
    return { orders, invitations, partner, deleted: new Set(), free: 2 };
  });
}

/** How far an order is: a picture takes fifteen seconds, a partner answers after ten. */
function statusOf({ created, waitsForUser, waitsForPartner, failed, timedOut }) {
  if (timedOut) return 'timeout';
  if (waitsForUser) return 'waiting_partner';
  const age = Date.now() - created - (waitsForPartner ? 10 * second : 0);
  if (age < 0) return 'waiting_partner';
  if (age < 4 * second) return 'waiting';
  if (age < 15 * second) return 'generating';
  return failed ? 'failed' : 'success';
}

export function orderRecord(order) {
  const { created, waitsForUser, waitsForPartner, failed, timedOut, face, ...fields } = order;
  const generate_status = statusOf(order);
  const date = new Date(created).toISOString();
  return {
    ...fields,
    ...(['timeout', 'waiting_partner'].includes(generate_status) && { partner_image_url: '' }),
    generate_status,
    create_time: date,
    month_key: date.slice(0, 7),
    generated_image_url: generate_status === 'success' ? `/img/portrait/${order.style}_${face}.svg` : '',
    error_message: generate_status === 'failed' ? '照片里没有找到清晰的人脸' : '',
  };
}

export function addOrder(state, user, kind, { image_url, style }) {
  const mine = picturesOf(state, user, kind);
  const isFree = mine.free > 0;
  if (isFree) mine.free -= 1;
  const order = {
    ...makeOrder(user, mine.partner, kind, 1000 + mine.orders.length, Date.now()),
    style,
    original_image_url: image_url,
    failed: false,
    is_free: isFree,
    cost_dim: isFree ? 0 : 50,
    waitsForPartner: kind === 'activity_ai_cp_avatar',
  };
  mine.orders.unshift(order);
  return order;
}
