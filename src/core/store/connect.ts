import type { ComponentType, PropsWithChildren } from 'react';
import { Provider as ReduxProvider, useDispatch, useSelector, useStore } from 'react-redux';
import type { AppDispatch, AppStore, RootState } from './types';

export { shallowEqual } from 'react-redux';

export const Provider: ComponentType<PropsWithChildren<{ store: AppStore }>> = ReduxProvider as never;

/** Select single fields, never a whole slice that many things write to. */
export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch: () => AppDispatch = useDispatch as never;
export const useAppStore: () => AppStore = useStore as never;
