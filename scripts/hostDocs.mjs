// Writes docs/host.md from the types that the app uses for its host. `--check` only tells whether it is up to date.
// Both fail on a row without words, and on a type that the page names and can't spell out.
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { nativePackages } from '../dev/device/nativePackages.mjs';
import { fail, root } from './lib/console.mjs';
import { describeType, membersOf, typesNamedBy } from './lib/declared.mjs';

const PAGE = join(root, 'docs/host.md');
const platformNames = { android: 'Android', ios: 'iOS' };

const oneLine = (text) =>
  text
    .replace(/\/\*\*[\s\S]*?\*\//g, '')
    .replace(/\s+/g, ' ')
    .replace(/\|/g, '\\|')
    .trim();
const code = (text) => `\`${oneLine(text)}\``;
const tableOf = (heads, rows) =>
  [heads, heads.map(() => '---'), ...rows].map((cells) => `| ${cells.join(' | ')} |`).join('\n');

/** The interfaces that have a section of their own. */
const sections = new Set();

function wordsFor(name, comment) {
  if (!comment.trim()) fail(`docs/host.md would say nothing about ${name}: give it a /** comment */.`);
  return oneLine(comment);
}

function rowsOf(typeName, cellsOf) {
  return membersOf(typeName).map((member) => [
    ...cellsOf(member),
    wordsFor(`${typeName}.${member.name}`, member.comment),
  ]);
}

function spellOut(name) {
  const { title, comment, definition } = describeType(name);
  const body = definition
    ? `\`${definition.replace(/\s+/g, ' ')}\``
    : tableOf(
        ['field', ''],
        rowsOf(name, ({ signature }) => [code(signature)]),
      );
  return `### ${code(title)}\n\n${wordsFor(name, comment)}\n\n${body}`;
}

/** Every type that the sections name, and those that these name in turn. */
function namedTypes() {
  const names = new Set(sections);
  for (const owner of names) {
    for (const name of typesNamedBy(owner)) {
      if (!describeType(name))
        fail(`${owner} names ${name}, which is not declared beside it for docs/host.md.`);
      names.add(name);
    }
  }
  return [...names]
    .filter((name) => !sections.has(name))
    .sort()
    .map(spellOut)
    .join('\n\n');
}

function table(name) {
  sections.add(name);
  return tableOf(
    [code(name), 'platform', ''],
    rowsOf(name, ({ signature, platform }) => [code(signature), platformNames[platform] ?? 'both']),
  );
}

function settingsTable() {
  sections.add('Settings');
  return tableOf(
    ['variable', 'value', ''],
    rowsOf('Settings', ({ name, type }) => [
      code(`APP_${name.replace(/[A-Z]/g, '_$&').toUpperCase()}`),
      code(type),
    ]),
  );
}

const { packages } = JSON.parse(readFileSync(join(root, 'package-lock.json'), 'utf8'));
const versionOf = (name) => packages[`node_modules/${name}`].version;

function packagesTable() {
  const { dependencies } = JSON.parse(readFileSync(join(root, 'package.json'), 'utf8'));
  const hasNativeCode = (name) =>
    ['android', 'ios'].some((folder) => existsSync(join(root, 'node_modules', name, folder)));
  const linked = Object.keys(dependencies).filter(hasNativeCode);
  const listed = Object.keys(nativePackages);
  const odd = [...linked, ...listed].filter((name) => linked.includes(name) !== listed.includes(name));
  if (odd.length > 0) fail(`dev/device/nativePackages.mjs and package.json differ in ${odd.join(', ')}.`);
  return tableOf(
    ['package', 'version', 'what for', 'Android permissions', 'Info.plist'],
    Object.entries(nativePackages).map(([name, { use, android = [], ios = [] }]) => [
      code(name),
      versionOf(name),
      use,
      android.map(code).join(', '),
      ios.map(code).join(', '),
    ]),
  );
}

const page = `# What the host application supplies

Made by \`npm run docs\` from \`src/core/platform/hostTypes/\`, \`src/constants/settings.ts\`,
\`dev/device/nativePackages.mjs\` and \`scripts/lib/tryFirst.md\`; change those, not this page.

The host loads the bundle of its platform (\`npm run build\` says where it is) and starts the root "zuri_ravozeri"
with the launch properties below. Everything is optional: what a host does not register is passed over.
All objects travel as JSON text unless a type says otherwise.

## How the host is built

With React Native ${versionOf('react-native')}, its new architecture and its Hermes: the bundles are bytecode for just that version.
\`node_modules/expo/template.tgz\` holds a small complete application for both platforms to compare with.

| | Android | iOS |
| --- | --- | --- |
| starts the framework | \`loadReactNative\`, \`ApplicationLifecycleDispatcher\` and \`ExpoReactHostFactory.getDefaultReactHost\` with \`PackageList(this).packages\` and the host's own packages | \`ExpoReactNativeFactory\` with \`RCTAppDependencyProvider\`, in an \`ExpoAppDelegate\` |
| links the packages | the plugin "expo-autolinking-settings" and \`autolinkLibrariesWithApp()\` | \`use_expo_modules!\` and \`use_native_modules!\` |
| takes from the build | the bundle into \`assets/\`, \`res/\` into its own; a resource shrinker must keep \`@drawable/assets_*\`, \`@drawable/node_modules_*\` and \`@raw/assets_*\`. A bundle that is loaded from a file has the folders of \`res/\` beside it | the bundle, and \`assets/\` as a folder, side by side |
| must not forget | an AppCompat activity with a \`ReactActivityDelegateWrapper\`, which calls \`super.onCreate(null)\`: screens can't be restored. Its \`windowSoftInputMode\` is "adjustResize"; it may be edge-to-edge, since forms and dialogs make room for the keyboard themselves | \`UIViewControllerBasedStatusBarAppearance\` is false |

The host links the native code of these packages in these versions; the bundle does not start without most of them.
On Android each package's manifest brings its permissions, which the host must not remove; the two for the storage
are needed only up to Android 12. On iOS the host writes the texts of these keys into its Info.plist.

${packagesTable()}

The modules and views below are found by their names, also those of the old kind (\`ReactContextBaseJavaModule\` and
\`SimpleViewManager\`, \`RCT_EXPORT_MODULE\` and \`RCTViewManager\`). On Android a method has exactly the listed parameters,
and a callback is answered once: a second answer ends the application. On iOS an emitter lists its events in
\`supportedEvents\`.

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

A link of the service with the action "openNativePage" may name any other command of the host.

A link can name any address of the service. It is opened with the user's token in its query, without a tap, unless a
foreign page asked for it. So the service must not act on a GET whose token comes from the query: the app's own
requests, blocking and buying among them, carry it in the header "x-access-token". Nor may it redirect to
an address that a link names: the token would go along.

The app hands on the service's configuration, the user's record and what the host's views draw as they came: what
stands in their fields is between the host and the service.

## Views

${table('HostViews')}

## Addresses that the app opens

Besides the servers named below and the addresses that they send: YouTube's player, from www.youtube.com and
www.youtube-nocookie.com, and the store's page of an app, by "market://details?id=" and "itms-apps://".
A server or web page on plain "http://" needs \`usesCleartextTraffic\` on Android, and an exception in
\`NSAppTransportSecurity\` on iOS.

## Values of a deployment

\`npm run build\` reads them from the environment (objects as JSON text) or from \`settings.local.json\`, which git
ignores and whose fields are named as in \`src/constants/settings.ts\`.

${settingsTable()}

With \`EXPO_PUBLIC_DEBUG=1\` the build logs its actions and checks the options of its requests.

## The types that are named above

A field with "?" may be missing.

${namedTypes()}

${readFileSync(join(root, 'scripts/lib/tryFirst.md'), 'utf8')}`;

if (!process.argv.includes('--check')) writeFileSync(PAGE, page);
else if (readFileSync(PAGE, 'utf8') !== page)
  fail('docs/host.md is older than what it is made from: npm run docs');
