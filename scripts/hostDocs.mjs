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
    // The formatter begins a long union with one.
    .replace(/: \| /g, ': ')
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
  const listed = Object.keys(nativePackages);
  const unlisted = Object.keys(dependencies).filter((name) => hasNativeCode(name) && !listed.includes(name));
  const odd = [...unlisted, ...listed.filter((name) => !hasNativeCode(name))];
  if (odd.length > 0)
    fail(`dev/device/nativePackages.mjs and what is installed differ in ${odd.join(', ')}.`);
  return tableOf(
    ['package', 'version', 'what for', 'Android permissions', 'Info.plist'],
    Object.entries(nativePackages).map(([name, { use, android = [], ios = [], unusedIos = [] }]) => [
      code(name),
      versionOf(name),
      use,
      android.map(code).join(', '),
      [...ios.map(code), ...unusedIos.map((key) => `(${code(key)})`)].join(', '),
    ]),
  );
}

const page = `# What the host application supplies

Made by \`npm run docs\` from \`src/core/platform/hostTypes/\`, \`src/constants/settings.ts\`,
\`dev/device/nativePackages.mjs\` and \`scripts/lib/tryFirst.md\`; change those, not this page.

The host loads the bundle of its platform (\`npm run build\` says where it is) and starts the root "zuri_ravozeri"
with the launch properties below. All that the host registers is optional: what is missing is passed over. A first
host does with the property \`host\` and the methods \`sendMessageToNative\`, for toasts and nearly all else, and
\`hideLaunchScreen\`; gifts have names and pictures once it sends "ACTION_APP_SUPPORT_GIFTS". On iOS pictures are saved
only with \`getAuthState\`, and users learn that their sign-in has expired only with \`checkReactModalAllowed\`.

Types are written as in TypeScript: a field or parameter with "?" may be missing, and "|" stands between alternatives.
The messages in both directions travel as JSON text, and so does an object wherever the type is \`string\`. All other objects
are the framework's own: \`ReadableMap\` and \`WritableMap\` on Android, \`NSDictionary\` on iOS, and a \`Bundle\` for
Android's launch properties.

## How the host is built

With React Native ${versionOf('react-native')}, its new architecture and its Hermes: the bundles are bytecode for just that version.
\`node_modules/expo/template.tgz\` holds a small complete application for both platforms to compare with.

| | Android | iOS |
| --- | --- | --- |
| runs on | Android 7 (API 24) and newer | iOS 16.4 and newer |
| starts the framework | \`loadReactNative\`, \`ApplicationLifecycleDispatcher\` and \`ExpoReactHostFactory.getDefaultReactHost\` with \`PackageList(this).packages\` and the host's own packages | \`ExpoReactNativeFactory\` with \`RCTAppDependencyProvider\`, in an \`ExpoAppDelegate\` |
| links the packages | the plugin "expo-autolinking-settings" and \`autolinkLibrariesWithApp()\` | \`use_expo_modules!\` and \`use_native_modules!\` |
| takes from the build | the bundle into \`assets/\`, \`res/\` into its own; a resource shrinker must keep \`@drawable/assets_*\`, \`@drawable/node_modules_*\` and \`@raw/assets_*\`. A bundle that is loaded from a file has the folders of \`res/\` beside it | the bundle, and \`assets/\` as a folder, side by side, also where the bundle was downloaded |
| shows the app in | a \`ReactActivity\` with a \`ReactActivityDelegateWrapper\` and an AppCompat theme. It calls \`super.onCreate(null)\`, since screens can't be restored, and hands on whatever it overrides, the back key above all. \`windowSoftInputMode\` is "adjustResize". It may be edge-to-edge, by \`edgeToEdgeEnabled=true\` in \`gradle.properties\`, or end above the navigation bar: the app makes room for bars and keyboard itself | any view controller; \`UIViewControllerBasedStatusBarAppearance\` is false |
| holds it upright | \`screenOrientation\` is "portrait" | \`UISupportedInterfaceOrientations\` lists only "UIInterfaceOrientationPortrait"; on an iPad \`UIRequiresFullScreen\` is true |
| keeps out of backups | the access token, drafts and chats: \`android:fullBackupContent="@xml/secure_store_backup_rules"\` and \`android:dataExtractionRules="@xml/secure_store_data_extraction_rules"\`, which come with \`expo-secure-store\` and leave out all files and databases | the chats: the folder \`Documents/SQLite\` gets \`isExcludedFromBackup\`. Token and drafts keep themselves out |

The host links the native code of these packages in these versions; the bundle does not start without most of them.
On Android each package's manifest brings its permissions, which the host must not remove; the two for the storage
are needed only up to Android 12. On iOS the host writes the texts of these keys into its Info.plist. The app never
asks for what those in brackets explain, but the packages hold code for it, and Apple may refuse a host without them.

${packagesTable()}

The modules and views below are found by their names, also those of the old kind (\`ReactContextBaseJavaModule\` and
\`SimpleViewManager\`, \`RCT_EXPORT_MODULE\` and \`RCTViewManager\`). On Android a method has exactly the listed parameters,
and a callback is answered once: a second answer ends the application. On iOS an emitter lists its events in
\`supportedEvents\`.

## While the app runs

- **Pages over the app.** The host says when one covers the app ("ACTION_RN_VIEW_DIDDISAPPEAR") and when the app is in
  front again ("ACTION_RN_VIEW_DIDAPPEAR"). In between, the app's timers and animations rest, and a room, chat or page
  that the user waited for doesn't open any more. So not for a loading box, a notice or a question of the system.
- **On iOS** these pages may be pushed or presented. A presented sheet may call neither \`viewDidDisappear\` nor
  \`viewDidAppear\` of what lies below it: the host then sends both messages itself, the second when the sheet has gone.
  Until then UIKit refuses the app's dialogs, and the app asks again afterwards.
- **Before \`hideLaunchScreen\`** nothing covers the app on Android: its start would rest as well. So the launch screen
  is a view or a dialog of the app's own activity; under an activity of its own the app would never take it away.
- **One activity on Android.** Hand a tapped notification to the activity that stands, instead of starting another: only
  the newest root has the app, and an older one loses its own. The launch mode "singleTask" does so, but also closes
  the host's activities above it.
- **Over a dialog of the app** may come the recharge panel, toasts, web pages, the preview of a decoration, the gift panel
  of a pet's page and the feedback. There iOS needs a \`UIWindow\` of the host's own: when the dialog closes, UIKit would take
  away a presented controller in its place, and the app would take no touch.
- **Sound.** The app's songs stop by "ENTER_ROOM_SUCCESS", "ACTION_SQUARE_VIDEO_STATUS" and "ACTION_APP_ENTER_BACKGROUND",
  so they play on where the host doesn't send these. On iOS the app's first song sets the audio session to "playback"
  and leaves it active: a room sets the category that it needs each time it begins.
- **Size, insets and language** are read once, when the runtime starts. So it starts with its activity, not before, and
  anew after one of them has changed: on Android, where it outlives the activity, by \`ReactHost.reload\`; iOS ends the
  application itself.

## Launch properties

${table('LaunchProps')}

## Modules

${table('HostModules')}

## Methods of \`NativeJSModule\` and \`MainViewController\`

${table('HostCalls')}

## Events

Android emits them by \`ReactContext.emitDeviceEvent\`, iOS by \`sendEventWithName:body:\` of \`RNMessageSender\` or of the
module that is named here. What they carry is a map or a dictionary; a text in its place is dropped without a sign.
So is what iOS sends before the emitter's \`startObserving\`: the app doesn't listen yet.

${table('HostEvents')}

## Messages from the host, in the event "ReactNativeBridge"

\`{"Data": "{\\"action\\": ..., \\"params\\": ...}"}\`

While nobody is signed in, a question about friends or drafts may get no answer.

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
ignores and whose fields are named as in \`src/constants/settings.ts\`. An empty variable counts as not given. What is not
given keeps its value for the stand-ins, and the build ends with a list of these.

${settingsTable()}

With \`EXPO_PUBLIC_DEBUG=1\` the build logs its actions and checks the options of its requests. It is not for a release:
an error that nobody catches ends the application.

The maps beside the folders, \`build/android.map\` and \`build/ios.map\`, hold the whole source. Ship them to nobody, and
keep those of each release: \`npx metro-symbolicate build/android.map < trace.txt\` leads a crash back to its line.

## The types that are named above

${namedTypes()}

${readFileSync(join(root, 'scripts/lib/tryFirst.md'), 'utf8')}`;

if (!process.argv.includes('--check')) writeFileSync(PAGE, page);
else if (readFileSync(PAGE, 'utf8') !== page)
  fail('docs/host.md is older than what it is made from: npm run docs');
