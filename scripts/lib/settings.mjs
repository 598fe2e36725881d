import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fail, root } from './console.mjs';

const FILE = 'settings.local.json';

/** The fields of `Settings` in src/constants/settings.ts, in their order. */
function fieldNames() {
  const source = readFileSync(join(root, 'src/constants/settings.ts'), 'utf8');
  const [, body] = /export interface Settings \{([\s\S]*?)\n\}/.exec(source);
  return [...body.matchAll(/^ {2}(\w+):/gm)].map(([, name]) => name);
}

/** APP_API_HOSTS for `apiHosts`. */
const variableOf = (field) => `APP_${field.replace(/[A-Z]/g, (letter) => `_${letter}`).toUpperCase()}`;

/** No field is a number, but an id may look like one, and would lose its last digits. */
function parseVariable(text) {
  try {
    const value = JSON.parse(text);
    return typeof value === 'number' ? text : value;
  } catch {
    return text;
  }
}

/**
 * A deployment's values: from the environment (objects as JSON text), else from settings.local.json.
 * The app's bundler writes them into the bundle.
 */
export function deploymentSettings() {
  let given = {};
  if (existsSync(join(root, FILE))) {
    try {
      given = JSON.parse(readFileSync(join(root, FILE), 'utf8'));
    } catch (error) {
      fail(`${FILE} is not readable JSON: ${error.message}`);
    }
  }
  const missing = [];
  for (const field of fieldNames()) {
    const text = process.env[variableOf(field)];
    if (text !== undefined) given[field] = parseVariable(text);
    else if (given[field] === undefined) missing.push(field);
  }
  const env = Object.keys(given).length > 0 ? { EXPO_PUBLIC_SETTINGS: JSON.stringify(given) } : {};
  return { env, missing };
}
