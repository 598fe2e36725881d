/** What the host hands over when it starts the root "zuri_ravozeri". */
export interface LaunchProps {
  /** API server with its scheme, without a "/" at the end. */
  host?: string;
  /** Version of the native application. */
  v?: string;
  version?: string;
  appVersion?: string;
  /** Its build number. */
  sv?: string;
  buildNumber?: string;
  /** Version of the bundle that is running. */
  rnBundleVersion?: string;
  /** Name of the bundle at the release service. */
  shiplyResID?: string;
  isProduction?: boolean;
  /** Device id. */
  did?: string;
  /** Product id. */
  pid?: string;
  /** Where the app was installed from, for example "huawei". */
  channel?: string;
  em?: string;
  /** Description of the device, sent with some sign-ins. */
  device?: string;
  /** In points. @android */
  statusBarHeight?: number;
  distinctid?: string;
  ssdeviceid?: string;
  dvt?: string;
  lag?: string;
  lng?: string;
  /** Attribution and advertising ids. */
  adid?: string;
  idfa?: string;
  gps_adid?: string;
  android_id?: string;
  idfv?: string;
  adon?: boolean;
  oaid?: string;
}
