import { hostCalls } from '@/core/platform/host';
import { guarded } from '@/core/utils/guarded';

/**
 * Takes the host's launch screen away once the app has something to show.
 * It runs before the rest of the bridge is loaded, so it uses none of it.
 */
export function hideLaunchScreen(): void {
  guarded(() => hostCalls()?.hideLaunchScreen?.());
}
