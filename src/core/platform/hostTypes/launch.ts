/** What the host hands over when it starts the root "zuri_ravozeri". */
export interface LaunchProps {
  /** API server with its scheme, without a "/" at the end. */
  host?: string;
  /** Version of the native application. */
  v?: string;
  /** The version, as users read it and the release service is told it; telemetry takes it where `v` is empty. */
  version?: string;
  /** Telemetry takes it where `v` and `version` are empty. */
  appVersion?: string;
  /** Its build number. */
  sv?: string;
  /** Telemetry takes it where `sv` is empty. */
  buildNumber?: string;
  /** Version of the bundle that is running. */
  rnBundleVersion?: string;
  /** Name of the bundle at the release service. */
  shiplyResID?: string;
  /** New bundles come from the release service's environment "online", not from "1". */
  isProduction?: boolean;
  /** Device id. */
  did?: string;
  /** Product id. */
  pid?: string;
  /** Where the app was installed from, for example "huawei". */
  channel?: string;
  /** Sent unread as the header "em" with some requests, unless it is empty. */
  em?: string;
  /** Description of the device, sent with some sign-ins. */
  device?: string;
  /** In dp. @android */
  statusBarHeight?: number;
  /** Sent unread as the request header "distinctid". */
  distinctid?: string;
  /** Sent unread as the request header "ssdeviceid". */
  ssdeviceid?: string;
  /** Sent unread as the request header "dvt". */
  dvt?: string;
  /** Sent unread as the request header "lag". */
  lag?: string;
  /** Sent unread as the request header "lng". */
  lng?: string;
  /** The attribution service's id of the device; sent with sign-ins. */
  adid?: string;
  /** The advertising id of iOS; sent with sign-ins. */
  idfa?: string;
  /** The advertising id of Google Play; sent with sign-ins. */
  gps_adid?: string;
  /** Android's id of the device; sent with sign-ins. */
  android_id?: string;
  /** The id that iOS gives the device for the app's maker; sent with sign-ins. */
  idfv?: string;
  /** A flag that goes unread with the advertising ids; false when absent. */
  adon?: boolean;
  /** The anonymous advertising id of Android devices; sent with sign-ins. */
  oaid?: string;
}
