import { setAppStyleVersion } from '@/actions/appState';
import { storageKeys } from '@/constants/storageKeys';
import { useMount } from '@/hooks/useMount';
import { useAppDispatch, useAppSelector } from '@/store/connect';
import { DB } from '@/utils/storage';
import { tranlationText } from '@/utils/tranlation';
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
