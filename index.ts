import { AppRegistry } from 'react-native';
import { createRoot } from '@/app/createRoot';

AppRegistry.registerComponent('zuri_ravozeri', () =>
  createRoot(async () => require('@/app/WrappedApp').WrappedApp),
);
