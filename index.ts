import { AppRegistry } from 'react-native';
import { WrappedApp } from '@/app/WrappedApp';

AppRegistry.registerComponent('zuri_ravozeri', () => WrappedApp);
