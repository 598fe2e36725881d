import { truncateString } from './cleaning';

export interface CallSiteOptions {
  /** a call stack as text; the current one when left out */
  stack?: string;
  /** parts of module paths that are never the call site */
  skipPatterns?: readonly string[];
}

const SOURCE_ROOT = '/src/';
const OWN_PATH = 'perf/perfReporter';

/** The module and line that led here, without the modules named in `skipPatterns`. */
export function captureCallSite({
  stack = currentStack(),
  skipPatterns = [],
}: CallSiteOptions = {}): string | undefined {
  const skipped = [OWN_PATH, ...skipPatterns];
  return stack
    .split('\n')
    .slice(1)
    .map(normalizeStackLine)
    .find((line) => line !== '' && !skipped.some((pattern) => line.includes(pattern)));
}

/** In a built bundle the stack names no modules: every trace would then name this one. */
function currentStack(): string {
  const stack = new Error().stack ?? '';
  return stack.includes(SOURCE_ROOT) ? stack : '';
}

function normalizeStackLine(line: string): string {
  const place = line.trim().replace(/^at\s+/, '');
  const root = place.lastIndexOf(SOURCE_ROOT);
  const path = root < 0 ? place : place.slice(root + SOURCE_ROOT.length);
  return truncateString(path.replace(/\)$/, ''));
}
