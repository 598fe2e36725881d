import { AppRegistry } from 'react-native';
import { createRoot } from '@/shell/app/createRoot';

AppRegistry.registerComponent('zuri_ravozeri', () =>
  createRoot(async () => require('@/shell/app/WrappedApp').WrappedApp),
);
