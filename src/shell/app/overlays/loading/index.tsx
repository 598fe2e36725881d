import { useAppSelector } from '@/core/store/connect';
import { LoadingOverlay } from './LoadingOverlay';

/** While requests that asked for it are on their way. */
export function Loading() {
  const isLoading = useAppSelector(({ loading }) => loading.count > 0);
  const disabledTouch = useAppSelector(({ loading }) => loading.disabledTouch);
  return isLoading ? <LoadingOverlay disabledTouch={disabledTouch} /> : null;
}
