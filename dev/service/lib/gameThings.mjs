const pips = (colour, r, places) =>
  `<g fill="${colour}">${places.map(([x, y]) => `<circle cx="${x}" cy="${y}" r="${r}"/>`).join('')}</g>`;

/** A drawing for each fun game, 100 by 100, by its type. */
export const gameThings = {
  ZHUOQIU2: `<circle cx="50" cy="50" r="40" fill="#2f2a4a"/><path d="M22 38q6-18 26-21" fill="none" stroke="#fff" stroke-opacity=".4" stroke-width="6" stroke-linecap="round"/><circle cx="54" cy="48" r="19" fill="#fff"/><g fill="none" stroke="#2f2a4a" stroke-width="4"><circle cx="54" cy="42" r="5"/><circle cx="54" cy="53.500" r="6.500"/></g>`,
  VEXOR: `<path d="M16 88V46a34 36 0 0 1 68 0v42l-11-8-12 9-11-9-11 9-12-9z" fill="#fbf9ff"/>${pips(
    '#2f2a5a',
    6,
    [
      [38, 44],
      [62, 44],
    ],
  )}${pips('#ffb9cf', 5, [
    [28, 56],
    [72, 56],
  ])}<ellipse cx="50" cy="60" rx="6" ry="8" fill="#ff6f91"/>`,
  MONKEY_ROB: `${pips('#a86a3c', 13, [
    [15, 50],
    [85, 50],
  ])}${pips('#ffd9b0', 7, [
    [14, 50],
    [86, 50],
  ])}<circle cx="50" cy="50" r="36" fill="#b97a48"/><path d="M50 36q20-14 25 8q1 8-3 12q4 24-22 26T28 56q-4-4-3-12q5-22 25-8z" fill="#ffe2c0"/>${pips(
    '#43364c',
    4.5,
    [
      [39, 47],
      [61, 47],
    ],
  )}<path d="M38 64q12 13 24 0" fill="none" stroke="#43364c" stroke-width="4" stroke-linecap="round"/>`,
  LUDO: `<g transform="rotate(-12 50 50)"><rect x="15" y="19" width="70" height="70" rx="17" fill="#d3dcf7"/><rect x="15" y="13" width="70" height="70" rx="17" fill="#fff"/>${pips(
    '#4f5bd5',
    6.5,
    [
      [33, 31],
      [67, 31],
      [33, 65],
      [67, 65],
    ],
  )}${pips('#ff5f7f', 7.5, [[50, 48]])}</g>`,
  DRAW: `<path d="M50 12C22 12 8 32 8 52s18 36 38 36q12 0 10-11t10-11q26 2 26-20T50 12z" fill="#fff6e6"/>${pips('#ff5f7f', 8, [[27, 48]])}${pips('#ffc648', 8, [[42, 30]])}${pips('#4fc98b', 8, [[64, 30]])}${pips('#5c9bff', 8, [[32, 69]])}<path d="M92 90L68 54" stroke="#7a4ff0" stroke-width="8" stroke-linecap="round"/><path d="M72 52q-2-12-16-12q0 18 10 18z" fill="#ef58ff"/>`,
  DOMINO: `<g transform="rotate(24 50 50)"><rect x="28" y="10" width="46" height="84" rx="11" fill="#d9d0ff"/><rect x="26" y="7" width="46" height="84" rx="11" fill="#fff"/><path d="M33 49h32" stroke="#c9c4ff" stroke-width="3"/>${pips('#ff5f7f', 7, [[49, 28]])}${pips(
    '#4f4499',
    5,
    [
      [38, 60],
      [49, 70],
      [60, 80],
    ],
  )}</g>`,
  UMO: `<g stroke="#fff" stroke-width="5"><rect x="16" y="18" width="44" height="64" rx="9" fill="#5c9bff" transform="rotate(-16 38 60)"/><rect x="40" y="18" width="44" height="64" rx="9" fill="#ffc648" transform="rotate(12 62 60)"/></g><path d="M65 33l4.500 11 12 1-9 8 2.500 12-10-6.500-10.500 6 3-11.500-9-8 12-1z" fill="#fff"/>`,
  XIAOXIAOLE: `<g transform="rotate(-28 50 50)"><path d="M30 50L2 32q7 18 0 36zM70 50l28-18q-7 18 0 36z" fill="#ffe28a"/><circle cx="50" cy="50" r="28" fill="#fff"/><path d="M50 50q8-6 3-12t-16 2q-8 14 6 24t26-8q2-8 0-16" fill="none" stroke="#ff5f8f" stroke-width="7" stroke-linecap="round"/></g>`,
};
