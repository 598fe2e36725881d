import { useEffect, useRef } from 'react';
import { tranlationText } from '@/core/language/tranlation';
import { Loading, type LoadingHandle } from '@/ui/dialog/Loading';

/** Covers its screen while a login is on its way. */
export function LoginProgress({ isShown }: { isShown: boolean }) {
  const loading = useRef<LoadingHandle>(null);
  useEffect(() => {
    if (isShown) loading.current?.show();
    else loading.current?.hide();
  }, [isShown]);
  return <Loading ref={loading} loadingTitle={tranlationText('登录中...')} />;
}
