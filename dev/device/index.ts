// The device bundle, with handles by which the build and the bench open its screens and watch them.
import '../../index';
import { DeviceEventEmitter } from 'react-native';
import { simpleApi } from '@/core/api/simpleApi';
import { signOut } from '@/features/settings/system/signOut';
import { exposeApp } from '../web/standInApp';

exposeApp();

/** All events of the host, the system and the app pass this emitter. */
const heard = new Set<string>();
const { addListener } = DeviceEventEmitter;
DeviceEventEmitter.addListener = (event, ...rest) => {
  heard.add(event);
  return addListener.call(DeviceEventEmitter, event, ...rest);
};
const countListeners = () =>
  [...heard].reduce((sum, event) => sum + DeviceEventEmitter.listenerCount(event), 0);
const session = { signOut: () => signOut(), headers: () => simpleApi.getHeaders() };
Object.assign(globalThis, { session, countListeners });
