import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loader } from '@/components/basics/loader/loader';
import { useAppSelector } from '@/store/hooks';
import { setLandingLoader } from '@/store/landing-loader';
import { store } from '@/store/store';
import { BASE_COLORS } from '@/theme/colors';

/** Covers the screen while a sign-in with another account runs. */
export function SignInLoader() {
  const isLoading = useAppSelector(({ landingLoader }) => landingLoader.loading);
  // Whoever leaves has given the sign-in up, and may begin another one.
  useFocusEffect(useCallback(() => () => void store.dispatch(setLandingLoader(false)), []));
  if (!isLoading) return null;
  return (
    <View style={styles.layer}>
      <Loader loaderColor={BASE_COLORS.whiteText} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, backgroundColor: BASE_COLORS.semiTransparent },
});
