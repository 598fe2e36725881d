import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import ts from 'typescript';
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

/** What the compiler says against the values. It names them, and shows none: some are secrets. */
function typeFaults(given) {
  const text = `import type { Settings } from './src/constants/settings';
export const given: Partial<Settings> = ${JSON.stringify(given, null, 1)};`;
  const options = { strict: true, noEmit: true, types: [], target: ts.ScriptTarget.ESNext };
  const host = ts.createCompilerHost(options);
  const { getSourceFile } = host;
  host.getSourceFile = (name, ...rest) =>
    name.endsWith('/given.ts') ? ts.createSourceFile(name, text, ...rest) : getSourceFile(name, ...rest);
  const program = ts.createProgram([join(root, 'given.ts')], options, host);
  const source = program.getSourceFiles().find(({ fileName }) => fileName.endsWith('/given.ts'));
  return program.getSemanticDiagnostics(source).map(({ messageText, start }) => {
    const names = text.slice(0, text.indexOf('\n', start)).match(/(?<=^ +")\w+(?=":)/gm) ?? ['all'];
    return `${names.at(-1)}: ${ts.flattenDiagnosticMessageText(messageText, ' ')}`;
  });
}

/** Paths are put right behind these. */
function addressFaults({ apiHosts, perfHosts, imageHost, cdnHost }) {
  const given = [imageHost, cdnHost, ...Object.values(apiHosts ?? {}), ...Object.values(perfHosts ?? {})];
  return given
    .filter((address) => address && !/^https?:\/\/.*[^/]$/.test(address))
    .map((address) => `${address} must begin with "https://" or "http://", and not end in "/"`);
}

/** The second check relies on the first. */
export function faultsOf(given) {
  const faults = typeFaults(given);
  return faults.length > 0 ? faults : addressFaults(given);
}

/**
 * A deployment's values: from the environment (objects as JSON text), else from settings.local.json.
 * The app's bundler writes them into the bundle. An empty variable counts as not given.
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
    if (text) given[field] = parseVariable(text);
    else if (given[field] === undefined) missing.push(field);
  }
  const faults = faultsOf(given);
  if (faults.length > 0) fail(`Values of the deployment are wrong:\n${faults.join('\n')}`);
  const known = fieldNames().map(variableOf);
  const unknown = Object.keys(process.env).filter((name) => name.startsWith('APP_') && !known.includes(name));
  const env = Object.keys(given).length > 0 ? { EXPO_PUBLIC_SETTINGS: JSON.stringify(given) } : {};
  return { env, missing, unknown };
}
