/** What all drawings of the service are made with. */
export const skies = [
  ['#a18cd1', '#fbc2eb'],
  ['#8f86ff', '#c9c4ff'],
  ['#ff9a9e', '#fecfef'],
  ['#84fab0', '#8fd3f4'],
  ['#a6c0fe', '#f68084'],
  ['#fccb90', '#d57eeb'],
  ['#4b3f9e', '#e58fd8'],
  ['#89f7fe', '#66a6ff'],
  ['#fddb92', '#d1fdff'],
  ['#b8a9ff', '#ffd3e8'],
  ['#6a5af9', '#d66efd'],
  ['#30cfd0', '#5b3fa0'],
  ['#ffb199', '#ff5f8f'],
  ['#5ee7df', '#b490ca'],
];

export const svg = (width, height, inside) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${inside}</svg>`;

export const gradient = (id, [from, to], tilt = 1) =>
  `<linearGradient id="${id}" x1="0" y1="0" x2="${tilt}" y2="1"><stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

export const escapeText = (text) => String(text).replace(/[&<>"]/g, (c) => `&#${c.charCodeAt(0)};`);
