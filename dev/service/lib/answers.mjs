/** Result codes that the app handles by itself or that several features share. */
export const codes = {
  ok: 1000,
  badRequest: 1001,
  gesturePasswordNeeded: 1002,
  tokenInvalid: 1004,
  balanceTooLow: 1008,
  gesturePasswordWrong: 1012,
  banned: 1301,
  notFound: 1404,
  captchaNeeded: 5302,
};

/** An answer that is not the usual "1000 with data". Handlers return it or throw it. */
export class Answer {
  constructor(body, { status = 200, type = 'application/json; charset=utf-8', headers = {} } = {}) {
    this.body = body;
    this.status = status;
    this.type = type;
    this.headers = headers;
  }
}

/** An unsuccessful result: `fail(codes.balanceTooLow, '钻石不足')`. */
export function fail(code, message = '', data = undefined) {
  return new Answer({ code, message, data });
}

/** A whole envelope, for endpoints with members beside `data`. Some screens show the message. */
export function envelope(body) {
  return new Answer({ code: codes.ok, message: '操作成功', ...body });
}

/** In the browser build the app is the window around the page: posts go there, and the title too, which it can't read. */
const talkToFrame = `if (window.parent !== window) {
  window.postMessage = (text) => window.parent.postMessage(text, '*');
  window.parent.postMessage({ title: document.title }, '*');
}`;

/** A small web page for the paths that the app opens in its web view. */
export function page(title, html) {
  const text = `<!doctype html><html lang="zh"><head><meta charset="utf-8">
<meta name="viewport" content="width=device-width,initial-scale=1"><title>${title}</title>
<style>html{scrollbar-width:none}::-webkit-scrollbar{display:none}
body{margin:0;padding:24px 20px 48px;font:16px/1.7 -apple-system,"Noto Sans CJK SC",sans-serif;color:#333;background:#f6f5fb}
h1{font-size:22px;margin:0 0 16px}h2{font-size:17px;margin:24px 0 4px;color:#6f66e8}
.card{background:#fff;border-radius:16px;padding:16px 18px;margin:12px 0;box-shadow:0 4px 18px #8f86ff1f}
p{margin:8px 0}</style><script>${talkToFrame}</script></head><body><h1>${title}</h1>${html}</body></html>`;
  return new Answer(text, { type: 'text/html; charset=utf-8' });
}

const cards = (rows) =>
  rows.map(([name, text]) => `<div class="card"><b>${name}</b><p>${text}</p></div>`).join('');

/** A web page of cards, each a name and a text. */
export const cardsPage = (title, rows) => page(title, cards(rows));

/** `cardsPage` for a page that the app shows without a title bar: its button is the only way out. */
export const closablePage = (title, rows) =>
  page(
    title,
    `${cards(rows)}
<button onclick="send()" style="width:100%;border:0;border-radius:24px;padding:14px;font-size:17px;color:#fff;background:linear-gradient(90deg,#8f86ff,#c48bff)">知道了</button>
<script>function send(){const text=JSON.stringify({functionName:'RN_MESSAGE',parameter:{action:'ACTION_CLOSE_VIEW',params:{buttonStatus:1}}});
(window.ReactNativeWebView||window.parent).postMessage(text,'*')}</script>`,
  );

/** A web page of things side by side, each one of `things`, a name and a note. */
export function shelfPage(title, lead, items) {
  const tiles = items.map(
    ([thing, name, note]) =>
      `<div class="card" style="margin:0;text-align:center"><img src="/img/thing/${thing}.svg" width="72" height="72" alt=""><br><b>${name}</b><br><small>${note}</small></div>`,
  );
  return page(
    title,
    `<p>${lead}</p><div style="display:grid;grid-template-columns:1fr 1fr;gap:12px;margin-top:16px">${tiles.join('')}</div>`,
  );
}

export const svgAnswer = (text) => new Answer(text, { type: 'image/svg+xml' });
