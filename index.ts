import { AppRegistry } from 'react-native';
import { awaitStart, createRoot } from '@/shell/app/createRoot';

awaitStart();
AppRegistry.registerComponent('zuri_ravozeri', () =>
  createRoot(async () => require('@/shell/app/WrappedApp').WrappedApp),
);
