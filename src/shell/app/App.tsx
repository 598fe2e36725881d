import { useEffect, useLayoutEffect, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useAppSelector, useAppStore } from '@/core/store/connect';
import { noteTap } from '@/core/utils/taps';
import { AppNavigator } from '@/shell/navigation/AppNavigator';
import { TapCover } from '@/ui/dialog/TapCover';
import { listenToBackButton } from './backButton';
import { Overlays } from './overlays';
import { prepareRoot, startRoot } from './rootSteps';

/** The root of all screens. It reads nothing of the store itself, so it is drawn once. */
export function App() {
  const store = useAppStore();
  useState(() => prepareRoot(store));
  // Layout effects come first: the navigation's own handler must be the later one.
  useLayoutEffect(listenToBackButton, []);
  useEffect(() => startRoot(store), [store]);
  return (
    <View style={styles.root} onStartShouldSetResponderCapture={noteTap}>
      <AppStatusBar />
      <Screens />
      <Overlays />
      <TapCover />
    </View>
  );
}

function AppStatusBar() {
  const barStyle = useAppSelector(({ app }) => app.barStyle);
  return <StatusBar animated translucent backgroundColor="transparent" barStyle={barStyle} />;
}

function Screens() {
  return <AppNavigator appHomeStyle={useAppSelector(({ app }) => app.appHomeStyle)} />;
}

const styles = StyleSheet.create({ root: { ...StyleSheet.absoluteFill } });
