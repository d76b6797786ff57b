/*
 * Shows one work from the route's parameters under a header, and goes back if there is none. The
 * remaining parameters are passed on in `opened`, next to the work itself. Full-screen state is
 * read here and handed to the page.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { ContentPageHeader } from '@/components/headers/header/content-page-header';
import { removeItem } from '@/platform/storage';
import { useParams } from '@/routes/use-params';

import { ArtworkPage } from './artwork-page';
import { useFullScreen } from './media/use-full-screen';

/** A single work, opened outside a carousel. */
export function Artwork() {
  const navigation = useNavigation();
  const { data, ...params } = useParams('Artwork');
  const isFullScreen = useFullScreen();
  const isMissing = !data?.id;
  const isFromPrivateLink = Boolean(params.transferParams);

  // Navigating is a side effect, so it waits for an effect. Until the screen has gone, the early
  // return below renders nothing; it has to follow all the hooks.
  useEffect(() => {
    if (isMissing) navigation.goBack();
  }, [isMissing, navigation]);

  useEffect(() => {
    if (!isFromPrivateLink) return;
    // The next visit through the link has to ask for the password again.
    return () => void removeItem('transferPassword');
  }, [isFromPrivateLink]);

  if (isMissing) return null;
  // The key gives another work a fresh page. An explicit `false` in `hidePriceCHParam` wins over a
  // channel that hides its prices, as `??` skips only null and undefined.
  return (
    <View style={styles.screen}>
      <ContentPageHeader />
      <ArtworkPage
        key={data.id}
        opened={{
          ...params,
          artwork: data,
          isPriceHidden: data.hidePriceCHParam ?? params.channel?.hide_prices,
        }}
        isFullScreen={isFullScreen}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
