import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { analyticsEvents } from '@/constants/analyticsEvents';
import { tranlationText } from '@/core/language/tranlation';
import { useAppDispatch, useAppSelector } from '@/core/store/connect';
import type { HomeStyleEntry } from '../state/homeStyles';
import { chooseHomeStyle } from './lookActions';
import { PreviewThemeModal } from './PreviewThemeModal';
import { ThemeTile } from './ThemeTile';

const isMain = ({ type }: HomeStyleEntry) => type === analyticsEvents.APP_TAB_STYLE_V3;

/** The three homes, with the preview of a tapped one. */
export function StyleGrid() {
  const dispatch = useAppDispatch();
  const homes = useAppSelector(({ appTheme }) => appTheme.homeStyleMap).toList();
  const inUse = useAppSelector(({ app }) => app.appHomeStyle);
  const [previewed, setPreviewed] = useState<HomeStyleEntry>();
  const close = () => setPreviewed(undefined);

  const tileOf = (home: HomeStyleEntry) => (
    <ThemeTile
      key={home.type}
      look={home}
      title={tranlationText(home.title)}
      scale={isMain(home) ? 1.2 : 0.8}
      isInUse={home.type === inUse}
      onPress={home.type === inUse ? undefined : () => setPreviewed(home)}
    />
  );
  return (
    <ScrollView>
      <View style={styles.line}>{homes.filter(isMain).map(tileOf)}</View>
      <View style={styles.line}>{homes.filterNot(isMain).map(tileOf)}</View>
      <PreviewThemeModal
        visible={previewed !== undefined}
        theme={previewed}
        localTheme={inUse}
        title="切换版本"
        confirmText="确定"
        onClose={close}
        onPress={(kind) => {
          close();
          if (kind === 'dress' && previewed) dispatch(chooseHomeStyle(previewed.type));
        }}
      />
    </ScrollView>
  );
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', justifyContent: 'space-evenly' } });
