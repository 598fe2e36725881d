import type { ComponentType } from 'react';
import { connect as connectToStore, useDispatch, useSelector, useStore } from 'react-redux';
import type { AppStore } from './configureStore';
import type { AppDispatch, RootState } from './types';

export { Provider, shallowEqual } from 'react-redux';

type Injected<StateProps, DispatchProps> = StateProps & DispatchProps;
type Rest<Props, Given> = Omit<Props, keyof Given>;

/**
 * The store's `connect`, knowing the app's state and dispatch. Select single fields, never a whole slice
 * that many things write to. Without a second argument the component gets `dispatch`.
 */
export function connect<StateProps = {}, DispatchProps = { dispatch: AppDispatch }, OwnProps = {}>(
  mapState?: ((state: RootState, own: OwnProps) => StateProps) | null,
  mapDispatch?: ((dispatch: AppDispatch, own: OwnProps) => DispatchProps) | null,
  options?: { forwardRef?: boolean },
): <Props extends Injected<StateProps, DispatchProps>>(
  component: ComponentType<Props>,
) => ComponentType<Rest<Props, Injected<StateProps, DispatchProps>> & OwnProps> {
  return connectToStore(mapState as never, mapDispatch as never, null, options as never) as never;
}

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch: () => AppDispatch = useDispatch as never;
export const useAppStore: () => AppStore = useStore as never;
