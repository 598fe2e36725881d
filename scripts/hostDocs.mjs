// Writes docs/host.md from the types that the app uses for its host. `--check` only tells whether it is up to date.
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import ts from 'typescript';
import { fail, root } from './lib/console.mjs';

const TYPES = join(root, 'src/platform/hostTypes');
const SETTINGS = join(root, 'src/settings.ts');
const PAGE = join(root, 'docs/host.md');

function interfacesOf(path) {
  const file = ts.createSourceFile(path, readFileSync(path, 'utf8'), ts.ScriptTarget.Latest, true);
  return file.statements.filter(ts.isInterfaceDeclaration).map((node) => [node.name.text, node]);
}

const found = new Map(readdirSync(TYPES).flatMap((name) => interfacesOf(join(TYPES, name))));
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

function signatureOf(member) {
  const name = member.name?.getText() ?? '';
  if (ts.isMethodSignature(member)) {
    return `${name}(${member.parameters.map((parameter) => parameter.getText()).join(', ')})`;
  }
  return `${name}: ${member.type?.getText() ?? 'unknown'}`;
}

function table(name) {
  const members = found.get(name).members;
  const rows = members.map((member) => {
    const { text, platform } = commentOf(member);
    return `| \`${oneLine(signatureOf(member))}\` | ${platform} | ${oneLine(text)} |`;
  });
  return ['| | platform | |', '| --- | --- | --- |', ...rows].join('\n');
}

function settingsTable() {
  const settings = new Map(interfacesOf(SETTINGS));
  const rows = settings.get('Settings').members.map((member) => {
    const variable = `APP_${member.name.text.replace(/[A-Z]/g, (letter) => `_${letter}`).toUpperCase()}`;
    return `| \`${variable}\` | \`${oneLine(member.type.getText())}\` | ${oneLine(commentOf(member).text)} |`;
  });
  return ['| variable | value | |', '| --- | --- | --- |', ...rows].join('\n');
}

const { packages } = JSON.parse(readFileSync(join(root, 'package-lock.json'), 'utf8'));
const versionOf = (name) => packages[`node_modules/${name}`].version;

/** Packages of the app that come with code for the host application, which holds it for the bundle. */
function nativePackages() {
  const names = Object.keys(packages[''].dependencies);
  const native = names.filter((name) => existsSync(join(root, 'node_modules', name, 'android')));
  return native.map((name) => `\`${name}\` ${versionOf(name)}`).join(', ');
}

const page = `# What the host application supplies

Made by \`npm run docs\` from \`src/platform/hostTypes/\`; change the types, not this page.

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
| must not forget | an AppCompat activity with a \`ReactActivityDelegateWrapper\`, which calls \`super.onCreate(null)\`: screens can't be restored | \`NSCameraUsageDescription\`, \`NSLocationWhenInUseUsageDescription\`, \`NSMotionUsageDescription\` and \`NSPhotoLibraryAddUsageDescription\`; \`UIViewControllerBasedStatusBarAppearance\` is false |

The host links the native code of these packages in these versions; the bundle does not start without most of them:
${nativePackages()}.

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
