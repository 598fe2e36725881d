// The least that the same framework can show.
import { AppRegistry, Text } from 'react-native';

AppRegistry.registerComponent('zuri_ravozeri', () => () => <Text>派对</Text>);
