import { Accelerometer } from 'expo-sensors';

const INTERVAL = 100;
/** In g; a phone at rest measures 1. */
const JOLT = 2.3;
/** A shake is some jolts in a row; one alone is a phone put down. */
const JOLTS = 3;
/** Since Android 12 a reading comes only every 200 ms, whatever is asked for, and most peaks fall between two. */
const LONGEST_GAP = 900;

/** Tells of each shake of the device, once, until the returned function is called. */
export function watchShake(onShake: () => void): () => void {
  let jolts = 0;
  let lastJolt = 0;
  Accelerometer.setUpdateInterval(INTERVAL);
  const subscription = Accelerometer.addListener(({ x, y, z }) => {
    if (Math.hypot(x, y, z) < JOLT) return;
    jolts = Date.now() - lastJolt > LONGEST_GAP ? 1 : jolts + 1;
    lastJolt = Date.now();
    if (jolts === JOLTS) onShake();
  });
  return () => subscription.remove();
}
