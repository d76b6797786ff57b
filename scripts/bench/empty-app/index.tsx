// The smallest page on the app's runtime, as the baseline for the cold start.
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

registerRootComponent(() => <Text>Orvo</Text>);
