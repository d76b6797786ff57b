/*
 * Shows the app's header bars with different titles, back labels and route parameters. The auth
 * and plain headers are rendered directly. The form modal header gets a navigation container, and
 * the content page and back headers are mounted as screens of a small stack, because they take
 * their input as route parameters.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { View } from 'react-native';

import { AuthHeader } from '@/components/headers/header/auth-header';
import { BackHeader } from '@/components/headers/header/back-header';
import { ContentPageHeader } from '@/components/headers/header/content-page-header';
import { FormModalHeader } from '@/components/headers/header/form-modal-header';
import { Header } from '@/components/headers/header/header';
import { UnauthBottomTab } from '@/components/pages/unauth-bottom-tab';

const nothing = () => {};

export function AuthHeaders() {
  return (
    <>
      <AuthHeader title="Welcome to Orvo" counter="2/4" />
      <AuthHeader title="Login" pinkTitle backButton={false} />
    </>
  );
}

/**
 * Covers a full bar, one without a title, and one whose title has to be cut or shrunk to fit.
 */
export function Headers() {
  return (
    <>
      <Header title="Moods and moments" back="Back" onBackPress={nothing} />
      <Header back="Back" onBackPress={nothing} />
      <Header title="A title that is too long for the bar it stands in" back="" onBackPress={nothing} />
    </>
  );
}

export function FormModalHeaders() {
  return (
    <NavigationContainer>
      <FormModalHeader title="Edit Artwork" onExitPress={nothing} />
    </NavigationContainer>
  );
}

/**
 * Created once at module level. Inside a component it would produce new navigator types on every
 * render, and React would remount the screens. Both users below wrap it in their own container, so
 * their navigation states stay apart.
 */
const Stack = createStackNavigator();

/**
 * Each set of `params` reaches the header as `route.params`. A navigator fills the space it is
 * given, so the wrapper's height of 45 decides how tall the bar's screen is. The list is fixed,
 * which makes the index a stable key.
 */
export function ContentPageHeaders() {
  return [{ from: 'My Vault' }, { closeButton: true }].map((params, index) => (
    <View key={index} style={{ height: 45 }}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="page" component={ContentPageHeader} initialParams={params} />
        </Stack.Navigator>
      </NavigationContainer>
    </View>
  ));
}

/**
 * The colour is set twice on purpose: the stack card paints its own background, which would
 * otherwise cover the wrapper's.
 */
export function BackHeaders() {
  return (
    <View style={{ height: 60, backgroundColor: '#c9a66b' }}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false, cardStyle: { backgroundColor: '#c9a66b' } }}>
          <Stack.Screen name="page" component={BackHeader} initialParams={{ from: 'Search' }} />
        </Stack.Navigator>
      </NavigationContainer>
    </View>
  );
}

/**
 * Passed on unwrapped, so it can be imported along with the headers.
 */
export { UnauthBottomTab };
