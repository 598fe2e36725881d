import { Record, type RecordOf } from 'immutable';

/** One button of a list of ways to sign in. */
export interface LoginButtonEntry {
  icon: number;
  /** Shown through `tranlationText`. */
  text: string;
  bgColor: string;
  textColor: string;
  /** The way to sign in that it starts, one of the login types of `Constant`. */
  type: string;
  visible: boolean;
}

/** Whether an outside kit's login asks for a captcha first; the server adds fields of its own. */
export interface CaptchaConfig {
  need_verify?: boolean;
  captcha_id?: string;
  verify_type?: number;
}

export interface LoginNumberFields {
  /** An account id, or a phone number as typed, without its area code. */
  id: string;
  /** When it last signed in, in ms since 1970. */
  time: number;
}

export const LoginNumber = Record<LoginNumberFields>({ id: '', time: 0 }, 'LoginNumber');
export type LoginNumber = RecordOf<LoginNumberFields>;

export interface DeviceFields {
  device: string;
  type: string;
  /** When the device signed in. */
  time: string | number | null;
  /** The server's text on its state. */
  message: string;
}

/** A device on which the account is signed in. */
export const Device = Record<DeviceFields>({ device: '', type: '', time: null, message: '' }, 'Device');
export type Device = RecordOf<DeviceFields>;
