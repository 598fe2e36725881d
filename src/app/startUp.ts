import { fromJS } from 'immutable';
import type { LaunchProps } from '@/platform/hostTypes';
import { type AppStore, createAppStore } from '@/store/configureStore';

/** Everything that must stand before the first screen is drawn, in this order. */
export function startUp(props: LaunchProps): AppStore {
  return createAppStore({ props: fromJS({ ...props }) as any });
}
