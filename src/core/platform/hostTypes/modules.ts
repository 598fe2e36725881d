import type { HostCalls, KitToken } from './calls';
import type { HostCallback, ServerRecord } from './values';

/** All modules of the host by the names under which it registers them. */
export interface HostModules {
  /** The host's methods. @android */
  NativeJSModule: HostCalls;
  /** The host's methods. @ios */
  MainViewController: HostCalls;
  /** Emits the host's events. @ios */
  RNMessageSender: HostEmitter;
  /** The captcha service; language flag "1" is traditional Chinese. The answer is JSON text of `CaptchaAnswer`. @android */
  CaptchaHelper: {
    showNoSenseCaptcha(captchaId: string, languageFlag: string, callback: (answer: string) => void): void;
    showCaptcha(captchaId: string, languageFlag: string, callback: (answer: string) => void): void;
  };
  /** The captcha service; answers by the event "verifyCodeValidateFinish". @ios */
  NTESRNRouter: HostEmitter & {
    configVerifyCode(config: { captchaid: string; mode: number; captchaLangTypeIos: number }): void;
    showVerifyCode(): void;
  };
  /**
   * The WeChat sign-in: `errCode` 0 and a `code` for the service, -2 for a cancel, or another and the `errStr` that users
   * read. @ios
   */
  WeixinLoginManager: {
    sendAuthRequest(
      scope: string,
      state: string,
      callback: (answer: { errCode?: number; code?: string; errStr?: string }) => void,
    ): void;
  };
  /** The Facebook sign-in, by its `tokenString`. @ios */
  FacebookLoginManager: { logOut(): void; login(kit: string, callback: HostCallback<KitToken>): void };
  /** The Google sign-in, by its `idToken`. @ios */
  GoogleLoginManager: { login(kit: string, callback: HostCallback<KitToken>): void };
  /** The Line sign-in, by its `tokenString`. @ios */
  LineLoginManager: { login(kit: string, callback: HostCallback<KitToken>): void };
  /** The result goes to the service as it is. @ios */
  AppleLoginManager: { login(kit: string, callback: HostCallback<ServerRecord>): void };
  /** WeChat itself: registered once at start, asked before every sign-in, which is `WeixinLoginManager`'s on iOS. */
  WeChatKit: {
    registerApp(appId: string): Promise<boolean>;
    isInstalled(): Promise<boolean>;
    /** Used on Android only. */
    sendAuthRequest(scope: string, state: string): Promise<{ code?: string }>;
  };
  /** QQ itself. */
  QQKit: {
    isInstalled(): Promise<boolean>;
    login(scope: string): Promise<{
      access_token: string;
      expires_in: number | string;
      oauth_consumer_key: string;
      openid: string;
    }>;
  };
  /** Facebook itself. @android */
  FacebookKit: {
    logOut(): void;
    login(permissions: string[]): Promise<{ isCancelled: boolean }>;
    currentAccessToken(): Promise<string | null>;
  };
  /**
   * The release service of the app's bundles. `checkRemoteNewVersion` names the release for this device, also when it is
   * the saved one: a success without `resModel` has the saved bundle forgotten. `loadLatest` must check size and MD5
   * digest, and fail when they differ. The host starts the saved bundle from its next start on, and forgets one that
   * fails to start, and any when the host itself is updated: the bytecode is for one version.
   */
  BundleReleases: HostEmitter & {
    initReshubCenter(device: {
      deviceId: string;
      appVersion: string;
      isDebugPackage: boolean;
      customParamsByJson?: string;
      deviceModel?: string;
      deviceManufacturer?: string;
      systemVersion?: string;
    }): void;
    initReshub(appId: string, appKey: string, env: string): void;
    getSaveBundleInfo(resource: string): Promise<{ resVersion?: number; taskId?: string } | null>;
    reportResLoaded(resource: string, taskId: string, resVersion: number): void;
    checkRemoteNewVersion(
      resource: string,
      force: boolean,
    ): Promise<{ isSuccess?: boolean; resModel?: BundleRelease }>;
    clearBundleInfo(resource: string): void;
    reportResPulled(resource: string, taskId: string, resVersion: number): void;
    reportResDownloaded(resource: string, taskId: string, resVersion: number): void;
    loadLatest(resource: string, force: boolean): Promise<{ resModel?: BundleRelease }>;
    saveNewBundleInfo(release: BundleRelease): void;
    restartRNModule(resId: string): void;
  };
}

/** What every module that emits events has. */
interface HostEmitter {
  /** The framework calls it when the app begins to listen; it may do nothing. */
  addListener(event: string): void;
  /** The framework calls it when listeners go; it may do nothing. */
  removeListeners(count: number): void;
}

/** The answer of the captcha service. It counts as passed with `result` true or `type` "validate", and the proof. */
export interface CaptchaAnswer {
  /** True when the user passed. */
  result?: boolean;
  /** "validate" when the user passed. */
  type?: string;
  /** The proof, which goes to the service. */
  validate?: string;
}

/** One release of the app's bundle. */
export interface BundleRelease {
  /** The release's number; without it the release is passed over. */
  resVersion?: number;
  /** The release service's id of this roll-out; it comes back in the reports. */
  taskId?: string;
  /** The name of the bundle. */
  resId?: string;
  /** The file's MD5 digest; without it nothing is downloaded or saved. */
  resMd5?: string;
  /** The file's size in bytes. */
  resSize?: number;
  /** Free text; may be a JSON object with `title` and `desc`. */
  fileExtra?: string;
  /**
   * In the answer of `loadLatest`, the path of the file as it was downloaded, without "file:": the app then checks size and
   * digest, too.
   */
  path?: string;
}
