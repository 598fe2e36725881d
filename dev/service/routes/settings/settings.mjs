/*
 * Serves place search and the user's location, redeems gift codes, remembers the chosen home style
 * and binds an email address. Locations are written on the user object, while used codes and home
 * styles live in named parts of the shared state. The named part must be asked for by the same
 * name each time to reach the same data.
 */
import { accountOf } from '../../data/accounts.mjs';
import { cities } from '../../data/names.mjs';
import { codes, fail } from '../../lib/answers.mjs';
import { earn } from '../../lib/money.mjs';
import { picture } from '../../lib/pictures.mjs';

/**
 * Ids follow the position, from 7000 up, so inserting a city earlier shifts the ids after it. The
 * first place is also the fixed answer of the reverse lookup.
 */
const places = [
  ...cities,
  { country: '台湾', state: '新北市', county: '板桥区' },
  { country: '台湾', state: '台南市', county: '安平区' },
].map(({ country, state, county }, i) => ({ place_id: 7000 + i, address: { country, state, county } }));

const rewards = [
  { type: 'dim', name: '钻石', count: 88, icon: '/img/thing/diamond.svg' },
  { type: 'gold', name: '金币', count: 2000, icon: '/img/thing/coins.svg' },
  { type: 'gift', name: '玫瑰', count: 9, icon: '/img/thing/rose.svg' },
  { type: 'gift', name: '幸福火箭', count: 1, icon: '/img/thing/rocket.svg' },
  { type: 'decor', name: '星光头像框', count: 0, icon: '/img/thing/frame.svg' },
];

const homeStyles = (state) => state.part('home styles', () => new Map());

/** Places, gift codes, the chosen home and the bound address. */
export default {
  'POST /api/map/search': ({ body }) =>
    places.filter(({ address }) => Object.values(address).join('').includes(body.keyWord)),
  'POST /api/map/reverse': () => places[0],
  'POST /user/update_location': ({ user, body }) => {
    const address = body.location?.address;
    if (!address) return fail(codes.badRequest, '未选择地理位置');
    // An empty detail leaves no stray dot: 板桥区 with "3楼" gives "板桥区·3楼", and without input just
    // "板桥区".
    const withDetail = (label) => [label, body.input].filter(Boolean).join('·');
    user.location_v2 = {
      s: withDetail(address.county),
      l: withDetail(`${address.state} ${address.county}`),
      address,
    };
    return {};
  },

  /** Every code that begins with "VU" is good, once for each user. */
  'POST /activation_code/activation': ({ state, user, body }) => {
    const used = state.part(`gift codes ${user.id}`, () => new Set());
    // Upper case makes "vu1" and "VU1" the same code. A missing code becomes "UNDEFINED" and fails
    // the prefix check.
    const code = String(body.code_key).toUpperCase();
    if (!code.startsWith('VU')) return fail(codes.badRequest, '激活码无效');
    if (used.has(code)) return fail(codes.badRequest, '激活码已使用');
    // Recorded under this user's own set, so the same code still works for another user.
    used.add(code);
    earn(user, rewards);
    return rewards;
  },

  'GET /app_style_operator/getAppStyle': ({ state, visitor }) => ({
    styleKey: homeStyles(state).get(visitor?.id) ?? 'appStyleV3',
  }),
  'GET /app_style_operator/setAppStyle': ({ state, user, query }) => {
    // A missing `styleKey` is stored as undefined, which reads back as the default style.
    homeStyles(state).set(user.id, query.styleKey);
    return {};
  },

  /** For the stand-in host, whose real counterpart binds an address by its own requests. */
  'POST /bind_email/bind': ({ state, user, body }) => {
    const account = accountOf(state, user);
    // Someone without an account still gets the address echoed back, but it is not stored.
    if (account) account.email = body.email;
    return { cur_email: body.email };
  },

  /** The pictures with which a developer fills the cache of launch pictures. */
  'GET /blog/:name': ({ params }) =>
    picture(`/img/photo/${Number.parseInt(params.name, 10)}-750x1334.svg`, {}),
};
