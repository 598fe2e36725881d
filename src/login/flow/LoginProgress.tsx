import { useEffect, useRef } from 'react';
import { Loading, type LoadingHandle } from '@/components/Loading';
import { tranlationText } from '@/utils/tranlation';

/** Covers its screen while a login is on its way. */
export function LoginProgress({ isShown }: { isShown: boolean }) {
  const loading = useRef<LoadingHandle>(null);
  useEffect(() => {
    if (isShown) loading.current?.show();
    else loading.current?.hide();
  }, [isShown]);
  return <Loading ref={loading} loadingTitle={tranlationText('登录中...')} />;
}
