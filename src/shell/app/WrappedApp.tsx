import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import type { LaunchProps } from '@/core/platform/hostTypes';
import { Provider } from '@/core/store/connect';
import { App } from './App';
import { startUp } from './startUp';

/** The whole app, with the launch properties that the host gives. */
export function WrappedApp(props: LaunchProps) {
  return (
    <GestureHandlerRootView style={styles.root}>
      <Index {...props} />
    </GestureHandlerRootView>
  );
}

/** Starts the logic layer once, before anything is drawn, and owns the store for its life. */
function Index(props: LaunchProps) {
  const [store] = useState(() => startUp(props));
  return (
    <Provider store={store}>
      <App />
    </Provider>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
