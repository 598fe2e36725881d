import { perfReporter } from '@/core/perf/perfReporter';
import * as appServices from './appServices';
import * as chats from './chats';
import * as gifts from './gifts';
import { ChatUserInfo } from './ownUser';
import * as permissions from './permissions';
import * as pickers from './pickers';
import * as reports from './reports';
import * as rooms from './rooms';
import * as shares from './shares';
import * as signIn from './signIn';
import {
  sendMessage,
  sendMessageToGlobalSocket,
  sendMessageToNative,
  sendMessageToNativeNew,
  showToast,
} from './transport';
import * as uploads from './uploads';

export * from './appServices';
export * from './chats';
export * from './gifts';
export { ChatUserInfo } from './ownUser';
export * from './permissions';
export * from './pickers';
export * from './reports';
export * from './rooms';
export * from './shares';
export * from './signIn';
export {
  sendMessage,
  sendMessageToGlobalSocket,
  sendMessageToNative,
  sendMessageToNativeNew,
  showToast,
} from './transport';
export * from './uploads';

/** The only way to the native host: each call is safe on a host that lacks it. */
export const rnToNativeUtils = {
  sendMessage,
  sendMessageToNative,
  sendMessageToNativeNew,
  sendMessageToGlobalSocket,
  showToast,
  ChatUserInfo,
  ...rooms,
  ...chats,
  ...signIn,
  ...reports,
  ...permissions,
  ...appServices,
  ...uploads,
  ...pickers,
  ...shares,
  ...gifts,
};

// Sampled performance events also travel as usage reports.
perfReporter.setSender(reports.shushuReport);
