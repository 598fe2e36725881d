/*
 * Runs the gallery in the browser, with the page name kept in the address. Opening a page updates
 * both the address and the state, while the browser's back and forward buttons reach the state
 * through an event. The host and the store are set up once, when the module loads.
 */
import { useFonts } from 'expo-font';
import { useEffect, useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider } from '@/core/store/connect';
import { createAppStore } from '@/shell/store/configureStore';
import { installStandInHost } from '../host';
import { ComponentPage } from './ComponentPage';
import { examplePages } from './examplePages';
import { IndexPage } from './IndexPage';

// Installed before the store is created, so that anything the store asks of the host while
// starting finds it there.
installStandInHost();
const store = createAppStore();

/**
 * Both "?gallery" and an address without the parameter give '', which selects the index.
 */
const pageInAddress = () => new URLSearchParams(location.search).get('gallery') ?? '';

/** The shared components with real examples, at "/?gallery" of the browser build; "/?gallery=TcImage" is one page. */
export function Gallery() {
  const [name, setName] = useState(pageInAddress);
  const [fontsLoaded] = useFonts({ iconfont: require('@assets/fonts/iconfont.ttf') });

  // popstate fires on back and forward but not on pushState, which is why open sets the name
  // itself.
  useEffect(() => {
    const followAddress = () => setName(pageInAddress());
    window.addEventListener('popstate', followAddress);
    return () => window.removeEventListener('popstate', followAddress);
  }, []);

  const open = (next: string) => {
    // With '' the && yields '', giving "?gallery"; with TcImage it gives "?gallery=TcImage".
    history.pushState(null, '', `?gallery${next && `=${next}`}`);
    setName(next);
  };

  // Stays below the hooks, which must run on every render.
  if (!fontsLoaded) return null;
  // An unknown name finds no page and falls back to the index. The key on ComponentPage discards
  // the old page's state when the name changes.
  const page = examplePages[name];
  return (
    <Provider store={store}>
      <GestureHandlerRootView style={{ flex: 1 }}>
        {page ? (
          <ComponentPage key={name} name={name} page={page} onBack={() => open('')} />
        ) : (
          <IndexPage pages={examplePages} onOpen={open} />
        )}
      </GestureHandlerRootView>
    </Provider>
  );
}
