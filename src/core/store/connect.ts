import { useDispatch, useSelector, useStore } from 'react-redux';
import type { AppDispatch, AppStore, RootState } from './types';

export { Provider, shallowEqual } from 'react-redux';

/** Select single fields, never a whole slice that many things write to. */
export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch: () => AppDispatch = useDispatch as never;
export const useAppStore: () => AppStore = useStore as never;
