/** A release that is newer than the bundle on the device. */
export type HotUpdateInfo = {
  /** Free text; may be a JSON object with `title` and `desc`. */
  fileExtra: string;
  resId: string;
  resMd5: string;
  /** in bytes */
  resSize: number;
  resVersion: number;
  taskId: string;
  hasUpdate: true;
};

export type HotUpdateEventType = 'checking' | 'checkError' | 'downloadSuccess' | 'updateError';

export interface HotUpdateEvent {
  type: HotUpdateEventType;
  data: {
    clientInfo: { rnVersion: string; osType: 'android' | 'ios'; deviceUuid: string };
    /** of the native application */
    packageVersion: string;
    /** of the saved bundle, with "checking" */
    currentVersion?: string;
    /** with "downloadSuccess" */
    newVersion?: string;
    errorMessage?: string;
  };
}

type Question = (info: HotUpdateInfo) => Promise<boolean>;

export interface HotUpdateOptions {
  /** Credentials of the release service. */
  appId: string;
  appKey: string;
  deviceId?: string;
  /** of the native application */
  appVersion?: string;
  isDebugPackage?: boolean;
  customParamsByJson?: string;
  deviceModel?: string;
  deviceManufacturer?: string;
  systemVersion?: string;
  /** "online" when left out */
  env?: string;
  /** The least time between two checks in ms, an hour when left out; 0 for none. */
  updateCheckIntervalLimit?: number;
  /** The name of the bundle at the release service. */
  shiplyResName?: string;
  beforeUpdateCheck?: () => Promise<boolean>;
  /** Left out, a dialog asks the user; so with the next one. */
  beforeUpdateDownload?: Question;
  /** Whether the app starts anew at once, on the new bundle. */
  afterUpdateDownload?: Question;
  onDownloadProgress?: (progress: unknown) => void;
  eventLogger?: (event: HotUpdateEvent) => void;
}

/** What the manager needs to know. */
export type CompleteOptions = HotUpdateOptions &
  Required<Pick<HotUpdateOptions, 'beforeUpdateDownload' | 'afterUpdateDownload'>>;
