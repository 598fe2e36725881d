/**
 * Everything that a deployment sets. The values here serve the stand-ins of `dev/`;
 * `npm run build` puts the deployment's own over them (docs/host.md lists them).
 */
export interface Settings {
  /**
   * API servers: scheme and host, no trailing "/"; the developer screen offers them all. If the launch property `host` names
   * another than the first, each user is told that this is a test, and performance reports go to the development server.
   */
  apiHosts: {
    URL_HOST_ZURI_RAVOZERI_ONLINE: string;
    URL_HOST_ZURI_RAVOZERI_DEV: string;
    URL_HOST_ZURI_RAVOZERI_DEV_1: string;
    URL_HOST_CUSTOM: string;
  };
  /** Scheme and host of the default avatars, room icons and animations. */
  imageHost: string;
  /** Scheme and host of the default album picture, and of the pictures of built-in games, modes and room themes. */
  cdnHost: string;
  /** The picture of a recorded song in the music player. */
  defaultSongCover: string;
  /** The rocket game's tier badges: "gold_3.png" follows for level 3 of a tier, "iron.png" for one without levels. */
  tierBadgePrefix: string;
  /** Parts of addresses whose pictures the server can scale down, by queries such as "imageMogr2/format/jpg". */
  imageHostWords: readonly string[];
  /** Where performance reports go: scheme and host. */
  perfHosts: { production: string; development: string };
  /** Domains whose web pages may see the access token, without a leading dot. */
  ownDomainSuffixes: readonly string[];
  /** The access token that marks a tourist: 40 hexadecimal digits. */
  defaultAccessToken: string;
  /** The app's id at WeChat. */
  weChatAppId: string;
  /** The app's id at the captcha service, where the server names none. */
  captchaBusinessId: string;
  /** The user id of the customer service, the default sender of system messages. */
  customerId: string;
  /** The user id of the official account on the development server. */
  officialIdDevelopment: string;
  /** The user id of the official account on the production server. */
  officialIdProduction: string;
  /** The picture in the place of the official account's name, 351 by 60, in both scripts. */
  officialBadge: { simplified: string; traditional: string };
  /** YouTube's public oEmbed endpoint, which tells a video's title and thumbnail. */
  youtubeOEmbed: string;
  /**
   * What the attribution service counts a login as, `eventToken` on Android and `codeToken` on iOS: six letters and digits
   * each.
   */
  loginAttribution: { eventToken: string; codeToken: string };
  /** What it counts a family member's return to the Me tab as: six letters and digits. */
  familyReturnToken: string;
  /** Shown on the About screen: the support's address, the Facebook page's handle, the Line id. */
  contacts: { email: string; facebook: string; line: string };
  /** How the host finds Noru, the companion app for 3D avatars: its URL scheme and its package id. */
  companionApp: { scheme: string; packageId: string };
  /** The maker's name on the About screen. */
  companyName: string;
  /** SHA-256 of the developer password, in hexadecimal digits. Left empty, no password unlocks anything. */
  developerPasswordDigest: string;
  /** The number of the one user whose settings offer another app icon on iOS; empty for nobody. */
  developerUserId: string;
  /** Servers that the host-switch page knows from the start. */
  testHosts: { server: string; stateService: string };
  /** The release service of new app bundles. */
  hotUpdate: {
    android: { appId: string; appKey: string };
    ios: { appId: string; appKey: string };
  };
}

/** In a browser the stand-in service is the one named at the start, or the one that serves the page. */
const STAND_IN =
  process.env.EXPO_PUBLIC_SERVICE ??
  // biome-ignore lint/style/noRestrictedGlobals: asked for only where it exists
  (typeof document === 'undefined' ? 'http://127.0.0.1:8090' : document.location.origin);

const standIn: Settings = {
  apiHosts: {
    URL_HOST_ZURI_RAVOZERI_ONLINE: STAND_IN,
    URL_HOST_ZURI_RAVOZERI_DEV: 'http://127.0.0.1:8090',
    URL_HOST_ZURI_RAVOZERI_DEV_1: 'http://127.0.0.1:8203',
    URL_HOST_CUSTOM: 'http://192.168.',
  },
  imageHost: STAND_IN,
  cdnHost: STAND_IN,
  defaultSongCover: `${STAND_IN}/img/cover/song.svg`,
  tierBadgePrefix: `${STAND_IN}/img/tier/`,
  imageHostWords: ['img.own.example', 'cdn.own.example', 'storage.own.example'],
  perfHosts: { production: STAND_IN, development: STAND_IN },
  ownDomainSuffixes: ['own.example'],
  defaultAccessToken: '0000000000000000000000000000000000000000',
  weChatAppId: 'stand-in-app',
  captchaBusinessId: '00000000000000000000000000000000',
  customerId: '000000000000000000000c01',
  officialIdDevelopment: '000000000000000000000d01',
  officialIdProduction: '000000000000000000000d02',
  officialBadge: { simplified: `${STAND_IN}/official/zh.svg`, traditional: `${STAND_IN}/official/tw.svg` },
  youtubeOEmbed: `${STAND_IN}/oembed`,
  loginAttribution: { eventToken: 'kqdwex', codeToken: 'tpa4hc' },
  familyReturnToken: 'f4m1ly',
  contacts: { email: 'support@own.example', facebook: '@zuvovere', line: '@zuvovere' },
  companionApp: { scheme: 'companion://', packageId: 'example.own.companion' },
  companyName: 'Example Ltd.',
  developerPasswordDigest: '',
  developerUserId: '',
  testHosts: { server: 'http://127.0.0.1:8100', stateService: 'http://127.0.0.1:9010' },
  hotUpdate: {
    android: { appId: '0000000000', appKey: '00000000-0000-0000-0000-000000000001' },
    ios: { appId: '0000000001', appKey: '00000000-0000-0000-0000-000000000002' },
  },
};

/** The build replaces this expression by the deployment's values as JSON text. */
const deployment = process.env.EXPO_PUBLIC_SETTINGS;

export const settings: Settings = deployment ? { ...standIn, ...JSON.parse(deployment) } : standIn;
