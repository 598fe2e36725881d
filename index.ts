import { AppRegistry } from 'react-native';
import { createRoot, holdEvents } from '@/shell/app/createRoot';

// The host may report something before it starts the root.
holdEvents();
AppRegistry.registerComponent('zuri_ravozeri', () =>
  createRoot(async () => require('@/shell/app/WrappedApp').WrappedApp),
);
