/** The gifts of this host, by type: a name and the shapes of a picture 100 by 100. */
export const gifts = [
  {
    type: 'flower',
    gift_name: '小红花',
    shapes:
      '<g fill="#ff7b9c"><circle cx="50" cy="26" r="17"/><circle cx="73" cy="43" r="17"/><circle cx="64" cy="70" r="17"/><circle cx="36" cy="70" r="17"/><circle cx="27" cy="43" r="17"/></g><circle cx="50" cy="50" r="14" fill="#ffd76a"/>',
  },
  {
    type: 'heart',
    gift_name: '爱心',
    shapes: '<path d="M50 88C8 58 8 20 32 18q12 0 18 13q6-13 18-13c24 2 24 40-18 70z" fill="#ff5f8f"/>',
  },
  {
    type: 'cake',
    gift_name: '蛋糕',
    shapes:
      '<path d="M14 54h72v32q0 6-6 6H20q-6 0-6-6z" fill="#ffe0cc"/><path d="M14 50q0-12 12-12h48q12 0 12 12v10q-9 12-18 0q-9 12-18 0q-9 12-18 0q-9 12-18 0z" fill="#ff9fc0"/><path d="M47 18h6v20h-6z" fill="#897fff"/><circle cx="50" cy="13" r="6" fill="#ffb454"/>',
  },
  {
    type: 'star',
    gift_name: '星星',
    shapes: '<path d="M50 8l13 27 30 4-22 21 5 30-26-14-26 14 5-30L7 39l30-4z" fill="#ffc648"/>',
  },
  {
    type: 'rocket',
    gift_name: '火箭',
    shapes:
      '<path d="M30 52L14 72l18-2zM70 52l16 20-18-2z" fill="#ff7b9c"/><path d="M50 6q24 22 20 66H30Q26 28 50 6z" fill="#8f86ff"/><circle cx="50" cy="42" r="10" fill="#e6f3ff"/><path d="M40 76h20L50 96z" fill="#ffb454"/>',
  },
  {
    type: 'crown',
    gift_name: '皇冠',
    shapes:
      '<path d="M12 78L8 30l24 18L50 16l18 32 24-18-4 48z" fill="#ffc648"/><path d="M12 80h76v10H12z" fill="#ff9a3c"/><circle cx="50" cy="62" r="7" fill="#ff5f8f"/>',
  },
  {
    type: 'ring',
    gift_name: '钻戒',
    shapes:
      '<circle cx="50" cy="64" r="26" fill="none" stroke="#ffc648" stroke-width="9"/><path d="M34 10h32l12 14-28 24-28-24z" fill="#7fd4ff"/><path d="M40 24h20L50 46z" fill="#d5f2ff"/>',
  },
  {
    type: 'castle',
    gift_name: '城堡',
    shapes:
      '<path d="M12 40h18v52H12zM70 40h18v52H70zM28 56h44v36H28z" fill="#c9c4ff"/><path d="M8 42l13-28 13 28zM66 42l13-28 13 28z" fill="#ff7b9c"/><path d="M42 92V76q8-14 16 0v16z" fill="#6a5af9"/>',
  },
] as const;

export interface HostGift {
  type: string;
  gift_name: string;
  shapes: string;
}

const shades = ['落日', '森林', '薄荷', '海洋', '星空', '梦幻', '樱花'];
const signs = '白羊 金牛 双子 巨蟹 狮子 处女 天秤 天蝎 射手 摩羯 水瓶 双鱼'.split(' ');

/** Seven stars on a night sky, joined by a line that differs with the number. */
function constellation(n: number): string {
  const stars = [0, 1, 2, 3, 4, 5, 6].map((i) => [23 + i * 9, 28 + ((n * 17 + i * i * (7 + n)) % 45)]);
  const dots = stars.map(([x, y], i) => `<circle cx="${x}" cy="${y}" r="${i % 2 ? 2.5 : 4}"/>`).join('');
  return `<circle cx="50" cy="50" r="44" fill="hsl(${215 + n * 9} 60% 48%)" stroke="#ffe28a" stroke-width="3"/><polyline points="${stars.join(' ')}" fill="none" stroke="#fff" stroke-opacity=".7" stroke-width="1.5"/><g fill="#ffe28a">${dots}</g>`;
}

/** Gifts that users have received but the panel does not offer. */
export const rareGifts: HostGift[] = [
  ...shades.flatMap((shade, i) =>
    gifts.map(({ type, gift_name, shapes }) => ({
      type: `${type}_${i + 1}`,
      gift_name: shade + gift_name,
      // Safari applies CSS filters to no part of an SVG.
      shapes: `<filter id="h" color-interpolation-filters="sRGB"><feColorMatrix type="hueRotate" values="${(i + 1) * 45}"/></filter><g filter="url(#h)">${shapes}</g>`,
    })),
  ),
  ...signs.map((sign, i) => ({ type: `zodiac_${i}`, gift_name: `${sign}座`, shapes: constellation(i) })),
];

export function giftPicture({ shapes }: HostGift): string {
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="100" height="100" viewBox="0 0 100 100">${shapes}</svg>`;
  return `data:image/svg+xml,${encodeURIComponent(svg)}`;
}
