import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { newActionTypes } from '@/constants/actionTypes';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { apiPaths } from '@/constants/apiPaths';
import { shushuReport } from '@/core/host/rnToNativeUtils';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { scaleSizeW, sized } from '@/core/utils/screen';
import { PillButton } from '@/ui/controls/PillButton';
import { usePaging } from '@/ui/list/usePaging';
import { PagedTabView } from '@/ui/tabs/PagedTabView';
import { colors, textStyles } from '@/ui/theme/theme';
import { SettingsPage } from '../parts/SettingsPage';
import { SettingsTabBar } from '../parts/SettingsTabBar';
import type { AppThemeEntry } from '../state/appThemeReducer';
import { wornTheme } from '../state/wornTheme';
import { wearTheme } from './lookActions';
import { StyleGrid } from './StyleGrid';
import { ThemeGrid } from './ThemeGrid';

declare global {
  interface RouteParams {
    AppStyleAndTheme: undefined;
  }
}

export default function AppStyleAndTheme() {
  const [tabs] = useState(() => [tranlationText('主题'), tranlationText('首页')]);
  return (
    <SettingsPage title={tranlationText('首页版本与主题设置')}>
      <PagedTabView
        tabs={tabs}
        renderTabBar={(bar) => <SettingsTabBar {...bar} />}
        renderPage={(page) => (page === 0 ? <ThemePage /> : <StyleGrid />)}
      />
    </SettingsPage>
  );
}

function ThemePage() {
  const dispatch = useAppDispatch();
  const isClassicHome = useAppSelector(({ app }) => app.appHomeStyle === analyticsEvents.APP_TAB_STYLE_V1);
  const wearsTheme = useAppSelector((state) => wornTheme(state) !== undefined);
  const paging = usePaging({
    isHeld: useAppSelector(({ appTheme }) => appTheme.themeMapNew.size > 0),
    first: () => ({
      api: apiPaths.API_APP_THEME_CONFIG,
      method: 'GET',
      success: newActionTypes.UPDATE_APP_THEME_LIST,
    }),
  });

  const wear = (theme?: AppThemeEntry) => {
    dispatch(wearTheme(theme));
    shushuReport(analyticsEvents.EVENT_APP_THEME, { currentTheme: theme ? theme.title : '默认主题' });
  };
  return (
    <View style={styles.page}>
      {isClassicHome ? <Text style={styles.note}>{tranlationText('怀旧版仅支持底部显示')}</Text> : null}
      <ThemeGrid onWear={wear} paging={paging} />
      <PillButton
        size="medium"
        text="一键卸下已装扮主题"
        disabled={!wearsTheme}
        onPress={() => wear()}
        style={styles.takeOff}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  note: { ...textStyles.note, paddingTop: scaleSizeW(20), textAlign: 'center', color: colors.deep },
  takeOff: { ...sized(650, 66), marginVertical: scaleSizeW(24), alignSelf: 'center' },
});
