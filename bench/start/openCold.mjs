/**
 * Runs in the page before its scripts. Reports when the first text or picture is drawn ("content"), the
 * launch screen's picture ("host") and the first one of the app itself ("app").
 */
function reportPaint() {
  // The app silences the console.
  const report = console.debug.bind(console, 'drawn');
  const watch = (type, tell) =>
    new PerformanceObserver((list) => list.getEntries().forEach(tell)).observe({ type, buffered: true });

  watch('paint', ({ name, startTime }) => name === 'first-contentful-paint' && report('content', startTime));
  watch('element', ({ identifier, renderTime }) => report(identifier, renderTime));
  // Browsers time the pictures that carry this mark.
  new MutationObserver(() => {
    for (const picture of document.querySelectorAll('img:not([elementtiming])')) {
      picture.setAttribute('elementtiming', picture.closest('#root') ? 'app' : 'host');
    }
  }).observe(document, { subtree: true, childList: true });
}

const PHONE = {
  viewport: { width: 375, height: 812 },
  deviceScaleFactor: 2,
  hasTouch: true,
  locale: 'zh-CN',
};

/**
 * Opens the address as a phone that has never seen it, and answers after how many milliseconds each of
 * `marks` was drawn. `before` and `after` may prepare and question the page.
 */
export async function openCold(browser, address, marks, { before, after } = {}) {
  const context = await browser.newContext(PHONE);
  const page = await context.newPage();
  const times = {};
  const drawn = new Promise((resolve) => {
    page.on('console', (message) => {
      const [, mark, time] = /^drawn (\w+) ([\d.]+)/.exec(message.text()) ?? [];
      if (mark) times[mark] ??= Number(time);
      if (marks.every((name) => name in times)) resolve(true);
    });
  });
  const patience = new Promise((resolve) => setTimeout(resolve, 30_000, false).unref());
  await page.addInitScript(reportPaint);
  await before?.(page);
  await page.goto(address, { waitUntil: 'commit' });
  if (!(await Promise.race([drawn, patience])))
    throw new Error(`${address} did not draw: ${marks.join(', ')}`);
  await after?.(page, times);
  await context.close();
  return times;
}
