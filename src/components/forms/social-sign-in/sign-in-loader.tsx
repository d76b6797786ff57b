import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { Loader } from '@/components/basics/loader/loader';
import { useAppSelector } from '@/store/hooks';
import { setLandingLoader } from '@/store/landing-loader';
import { store } from '@/store/store';
import { BASE_COLORS } from '@/theme/colors';

/** Covers the screen during a sign-in with another provider's account. */
export function SignInLoader() {
  const isLoading = useAppSelector(({ landingLoader }) => landingLoader.loading);
  // Leaving the screen cancels the sign-in, so that another one can start.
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
