import { readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';
import { basename, join } from 'node:path';
import { openCold } from './openCold.mjs';

/** Runs in the page: stands before the bundler's `__d`, and notes when each module has run and how long it took itself. */
function timeModules() {
  const running = [];
  window.modulesRun = [];
  window.defineTimed = (place, factory, ...rest) => {
    const timed = (...args) => {
      const begun = performance.now();
      running.push(0);
      factory(...args);
      const ended = performance.now();
      const own = ended - begun - running.pop();
      if (running.length > 0) running[running.length - 1] += ended - begun;
      window.modulesRun.push({ place, own, ended });
    };
    window.__d(timed, ...rest);
  };
}

/** Each module of a built file begins a line. */
const withPlaces = (file, script) =>
  script
    .split('\n')
    .map((line, at) => line.replace(/^__d\(/, `defineTimed("${file}:${at}",`))
    .join('\n');

/** The source file of the module that begins there. */
function sourceOf(folder, place) {
  const [file, first] = place.split(':');
  const path = join(folder, '_expo/static/js/web', file);
  const map = new SourceMap(JSON.parse(readFileSync(`${path}.map`, 'utf8')));
  const lines = readFileSync(path, 'utf8').split('\n');
  for (let line = Number(first); line < lines.length; line++) {
    for (let column = 0; column < lines[line].length; column++) {
      const { generatedLine, originalSource } = map.findEntry(line, column);
      if (generatedLine === line && originalSource) return originalSource.replace(/^\/(node_modules\/)?/, '');
    }
  }
}

/** What the app runs before its first picture: a screen that people open later has no place there. */
export async function modulesRun(browser, address, folder) {
  let modules;
  await openCold(browser, address, ['app'], {
    async before(page) {
      await page.addInitScript(timeModules);
      await page.route('**/*.js', async (route) => {
        const response = await route.fetch();
        const file = basename(new URL(route.request().url()).pathname);
        await route.fulfill({ response, body: withPlaces(file, await response.text()) });
      });
    },
    async after(page, { app }) {
      modules = (await page.evaluate(() => window.modulesRun)).filter(({ ended }) => ended < app);
    },
  });
  const slowest = modules.sort((a, b) => b.own - a.own).slice(0, 10);
  return {
    name: 'modules run before that picture',
    goal: 'does not grow when a screen is added',
    value: modules.length,
    unit: '',
    details: slowest.map(({ place, own }) => `${sourceOf(folder, place)} ${own.toFixed(1)} ms`),
  };
}
