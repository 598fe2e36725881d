import { storageKeys } from '@/constants/storageKeys';
import { tranlationText } from '@/core/language/tranlation';
import { DB } from '@/core/storage';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { setAppStyleVersion } from '@/core/store/state/appActions';
import { useMount } from '@/ui/hooks/useMount';
import { SettingsPage } from '../parts/SettingsPage';
import { StyleGrid } from './StyleGrid';

declare global {
  interface RouteParams {
    AppHomeStyle: undefined;
  }
}

/** The home styles alone, as links open them. */
export default function AppHomeStyle() {
  const dispatch = useAppDispatch();
  const version = useAppSelector(({ app }) => app.appHomeStyleVersion);
  useMount(() => {
    dispatch(setAppStyleVersion({ version }));
    DB.put(storageKeys.APP_UI_STYLE_VERSION, { version }).catch(() => {});
  });
  return (
    <SettingsPage title={tranlationText('切换版本')}>
      <StyleGrid />
    </SettingsPage>
  );
}
