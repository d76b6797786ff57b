// The smallest page on the runtime of the app: what the cold start is measured against.
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

registerRootComponent(() => <Text>Orvo</Text>);
