import { StyleSheet } from 'react-native';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import { setSpText } from '@/core/utils/screen';
import { SettingsPage } from '../parts/SettingsPage';
import { wornTheme } from '../state/wornTheme';
import { wearTheme } from './lookActions';
import { ThemeGrid } from './ThemeGrid';

declare global {
  interface RouteParams {
    AppTheme: undefined;
  }
}

/** The themes alone, as links open them. */
export default function AppTheme() {
  const dispatch = useAppDispatch();
  const wearsTheme = useAppSelector((state) => wornTheme(state) !== undefined);
  return (
    <SettingsPage
      title={tranlationText('界面主题')}
      {...(wearsTheme && {
        rightText: tranlationText('一键卸下'),
        onPressRight: () => dispatch(wearTheme()),
      })}
      rightTextStyle={styles.takeOff}
    >
      <ThemeGrid onWear={(theme) => dispatch(wearTheme(theme))} />
    </SettingsPage>
  );
}

const styles = StyleSheet.create({ takeOff: { fontSize: setSpText(28) } });
