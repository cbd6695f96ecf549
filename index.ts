import '@/platform/randomSource';
import { registerRootComponent } from 'expo';
import { AppRegistry, LogBox } from 'react-native';
import { startWatchers } from '@/core/state/watchers';
import '@/modules/auth/session';
import { Stack } from '@/navigation/Stack';
import { setFrameworkDefaults } from '@/platform/frameworkDefaults';

LogBox.ignoreLogs(['Require cycle', 'TypeError: Network request failed']);
setFrameworkDefaults();
startWatchers();

// The service's own shell asks for this name, a shell made by Expo for its default one.
AppRegistry.registerComponent('kelpa_app', () => Stack);
registerRootComponent(Stack);
