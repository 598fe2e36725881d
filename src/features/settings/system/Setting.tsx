import { type ComponentProps, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { closeRoute, routeBelow } from '@/core/routing/navigation';
import type { ScreenProps } from '@/core/routing/routes';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { scaleSizeW } from '@/core/utils/screen';
import { PillButton } from '@/ui/controls/PillButton';
import { RemindModal } from '@/ui/dialog/RemindModal';
import { useTapGuard } from '@/ui/hooks/useTapGuard';
import { colors } from '@/ui/theme/theme';
import { Card, CardList, CardRow, SettingsPage } from '../parts/SettingsPage';
import { wornTheme } from '../state/wornTheme';
import { modeName, type SettingRow, shownRows, showsCacheRow } from './settingRows';
import { signOut } from './signOut';
import { useCacheClean } from './useCacheClean';

declare global {
  interface RouteParams {
    Setting: undefined;
  }
}

export default function Setting({ route }: ScreenProps<'Setting'>) {
  const dispatch = useAppDispatch();
  const uid = useAppSelector(({ userInfoReducer }) => userInfoReducer.data?.uid);
  const config = useAppSelector(({ checkRegisterReducer }) => checkRegisterReducer.data);
  const cache = useCacheClean(showsCacheRow({ config }));
  const marks = useRowMarks(cache.isFull);
  const [asksToClean, setAsksToClean] = useState(false);
  const hasSeenStyles = useRef(false);
  const guard = useTapGuard();

  const onClick = ({ key, run }: SettingRow) => {
    if (key === 'homeStyleAndTheme') hasSeenStyles.current = true;
    if (run) dispatch(run);
    else setAsksToClean(true);
  };
  const goBack = () => {
    // The page that led here may not belong to the home that was just chosen.
    const opener = hasSeenStyles.current ? routeBelow(route.key) : undefined;
    closeRoute(route.key);
    if (opener && opener.name !== 'BottomTabScreen') closeRoute(opener.key);
  };

  return (
    <SettingsPage title={tranlationText('系统设置')} onPressLeft={() => guard(goBack)}>
      <CardList>
        {shownRows({ uid, config }).map((rows) => (
          <Card key={rows[0]?.key}>
            {rows.map((row) => (
              <CardRow
                key={row.key}
                title={tranlationText(row.title)}
                leftImage={row.image}
                leftIcon={row.glyph}
                leftIconColor={colors.main}
                {...marks[row.key]}
                onPress={() => guard(() => onClick(row))}
              />
            ))}
          </Card>
        ))}
      </CardList>
      <PillButton text="退出登录" onPress={() => guard(() => dispatch(signOut()))} style={styles.signOut} />
      <RemindModal
        visible={asksToClean}
        remindText={tranlationText('清理缓存可能需要一点时间，清理过程中请耐心等候')}
        leftButtonText={tranlationText('取消')}
        rightButtonText={tranlationText('清理')}
        onClose={() => setAsksToClean(false)}
        rightButtonOnpress={cache.clean}
      />
    </SettingsPage>
  );
}

/** The red dots and the texts at the right, by row. */
function useRowMarks(isCacheFull: boolean): Record<string, ComponentProps<typeof CardRow>> {
  const themeTitle = useAppSelector((state) => wornTheme(state)?.title);
  const hasNewThemes = useAppSelector(({ appTheme }) => appTheme.serverVersion !== appTheme.version);
  const mode = useAppSelector(({ appTheme }) => appTheme.profileMode);
  const isModeNew = useAppSelector(({ appTheme }) => appTheme.profileModeStatus === 0);
  const mark = (text: string, isNew: boolean) => ({
    titleLeftStyle: isNew ? 1 : 0,
    titleRightStyle: 1,
    titleRight: tranlationText(text),
  });
  return {
    homeStyleAndTheme: mark(themeTitle || '默认', hasNewThemes),
    profile_mode: mark(modeName(mode), isModeNew),
    clearImageCache: { titleRightStyle: isCacheFull ? 2 : 0 },
  };
}

const styles = StyleSheet.create({ signOut: { margin: scaleSizeW(24) } });
