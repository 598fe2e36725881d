import type { Examples } from './types';

interface Context {
  keys: () => string[];
  (key: string): Examples;
}

/** Every file of `examples/`, by its name. */
export const examplePages: Record<string, Examples> = {};

const context = (require as unknown as { context: (...args: unknown[]) => Context }).context(
  './examples',
  false,
  /\.tsx$/,
);
for (const key of context.keys()) examplePages[key.slice(2, -4)] = context(key);
