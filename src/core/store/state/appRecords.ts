import { Record } from 'immutable';
import { tranlationText } from '@/core/language/tranlation';

export interface GeneralRemindFields {
  visible: boolean;
  title: string;
  message: string;
  rightText: string;
  leftText: string;
  /** "vip" for the reminder that a VIP has run out */
  type: string;
}

/** A reminder dialog over all screens. */
export const GeneralRemind = Record<GeneralRemindFields>(
  {
    visible: false,
    title: '',
    message: '',
    rightText: '',
    leftText: tranlationText('取消'),
    type: '',
  },
  'GeneralRemind',
);

interface UpdateFields {
  appVersion: string | null;
  bundlePath: string | null;
  deploymentKey: string | null;
  description: string | null;
  downloadUrl: string | null;
  failedInstall: boolean | null;
  isFirstRun: boolean | null;
  isMandatory: boolean | null;
  isPending: boolean | null;
  label: string;
  packageHash: string | null;
  packageSize: number | null;
}

/** The description of a hot-update package. */
export const Update = Record<UpdateFields>(
  {
    appVersion: null,
    bundlePath: null,
    deploymentKey: null,
    description: null,
    downloadUrl: null,
    failedInstall: null,
    isFirstRun: null,
    isMandatory: null,
    isPending: null,
    label: '',
    packageHash: null,
    packageSize: null,
  },
  'Update',
);

/** A package as the hot-update service describes it, with where its installation stands. */
export type HotUpdatePackage = { [Field in keyof UpdateFields]?: NonNullable<UpdateFields[Field]> } & {
  currentVersion?: string;
  version?: string;
  hotStatus?: string;
  errorMessage?: string;
  [field: string]: unknown;
};
