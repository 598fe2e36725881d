// Writes docs/host.md from the types that the app uses for its host. `--check` only tells whether it is up to date.
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import ts from 'typescript';
import { fail, root } from './lib/console.mjs';

const TYPES = join(root, 'src/platform/hostTypes.ts');
const SETTINGS = join(root, 'src/settings.ts');
const PAGE = join(root, 'docs/host.md');

function interfacesOf(path) {
  const file = ts.createSourceFile(path, readFileSync(path, 'utf8'), ts.ScriptTarget.Latest, true);
  return {
    file,
    found: new Map(file.statements.filter(ts.isInterfaceDeclaration).map((node) => [node.name.text, node])),
  };
}

const { file, found } = interfacesOf(TYPES);
const platformNames = { android: 'Android', ios: 'iOS' };

function commentOf(node) {
  const [doc] = node.jsDoc ?? [];
  const text = ts.getTextOfJSDocComment(doc?.comment) ?? '';
  const tags = (doc?.tags ?? []).map((tag) => platformNames[tag.tagName.text]).filter(Boolean);
  return { text: text.replace(/\s+/g, ' ').trim(), platform: tags.join(', ') || 'both' };
}

const oneLine = (text) =>
  text
    .replace(/\/\*\*[\s\S]*?\*\//g, '')
    .replace(/\s+/g, ' ')
    .replace(/\|/g, '\\|')
    .trim();

function signatureOf(member, source) {
  const name = member.name?.getText(source) ?? '';
  if (ts.isMethodSignature(member)) {
    return `${name}(${member.parameters.map((parameter) => parameter.getText(source)).join(', ')})`;
  }
  return `${name}: ${member.type?.getText(source) ?? 'unknown'}`;
}

function table(name) {
  const members = found.get(name).members;
  const rows = members.map((member) => {
    const { text, platform } = commentOf(member);
    return `| \`${oneLine(signatureOf(member, file))}\` | ${platform} | ${oneLine(text)} |`;
  });
  return ['| | platform | |', '| --- | --- | --- |', ...rows].join('\n');
}

function settingsTable() {
  const settings = interfacesOf(SETTINGS);
  const rows = settings.found.get('Settings').members.map((member) => {
    const variable = `APP_${member.name.text.replace(/[A-Z]/g, (letter) => `_${letter}`).toUpperCase()}`;
    return `| \`${variable}\` | \`${oneLine(member.type.getText(settings.file))}\` | ${oneLine(commentOf(member).text)} |`;
  });
  return ['| variable | value | |', '| --- | --- | --- |', ...rows].join('\n');
}

const page = `# What the host application supplies

Made by \`npm run docs\` from \`src/platform/hostTypes.ts\`; change that file, not this one.

The host loads the bundle of its platform (\`npm run build\` says where it is) and starts the root "zuri_ravozeri"
with the launch properties below. Everything is optional: what a host does not register is passed over.
All objects travel as JSON text unless a type says otherwise.

## Launch properties

${table('LaunchProps')}

## Modules

${table('HostModules')}

## Methods of \`NativeJSModule\` and \`MainViewController\`

${table('HostCalls')}

## Events

${table('HostEvents')}

## Messages from the host, in the event "ReactNativeBridge"

\`{"Data": "{\\"action\\": ..., \\"params\\": ...}"}\`

${table('HostPushes')}

## Messages to the host, through \`sendMessageToNative\`

${table('HostMessages')}

## Views

${table('HostViews')}

## Values of a deployment

\`npm run build\` reads them from the environment (objects as JSON text) or from \`settings.local.json\`, which git
ignores and whose fields are named as in \`src/settings.ts\`.

${settingsTable()}
`;

if (!process.argv.includes('--check')) writeFileSync(PAGE, page);
else if (readFileSync(PAGE, 'utf8') !== page)
  fail('docs/host.md is older than the types it is made from: npm run docs');
