import type { BridgeOptions, HostPushes } from '@/core/platform/hostTypes';
import type { AppDispatch, RootState } from '@/core/store/types';

/** What handlers remember between events, for the app's life. Times in milliseconds, 0 for never. */
interface HubMemory {
  /** When a friend download that the pet home asked for last ended well. */
  petHomeSyncedAt: number;
  /** When the service was last told that the app's screens are visible. */
  webPushAskedAt: number;
}

export interface HubTools {
  dispatch: AppDispatch;
  getState: () => RootState;
  memory: HubMemory;
}

export interface HubEvent<Params = unknown> extends HubTools {
  /** Never missing; its fields come from outside, and only those named in `needs` are sure to be there. */
  params: Params;
  /** Whether the host sent any; an empty object counts. */
  hasParams: boolean;
  options: BridgeOptions;
  /** As it was when the event arrived. */
  state: RootState;
}

/** What one action of the host does. Without its condition, the event is dropped and nobody is answered. */
export interface HubRow<Params> {
  /** Fields that must hold a text; a number becomes one. */
  needs?: readonly (keyof Params & string)[];
  when?: (event: HubEvent<Params>) => boolean;
  run: (event: HubEvent<Params>) => void;
}

export type HubTable = {
  [Action in keyof HostPushes]?: HubRow<NonNullable<HostPushes[Action]>>;
};
