import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { toggleCatalogSubscription } from '@/actions/own-lists/toggle-catalog-subscription';
import { SubmitButton } from '@/components/controls/submit-button';
import { useOneRun } from '@/hooks/use-one-run';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { MAX_SCREEN_WIDTH, vs } from '@/theme/metrics';

import { AddedModal } from './added-modal';
import { ChannelPage } from './channel-page';
import { useChannelPage } from './use-channel-page';

/** A catalogue: works on offer. */
export function Catalog() {
  const [styles, accentColor] = useStyles(createStyles);
  const page = useChannelPage();
  const { isRunning: isBusy, run } = useOneRun();
  const [isJustAdded, setIsJustAdded] = useState(false);

  const { channel, view, isLoaded, isSubscribed, isPreview } = page;
  const { addCatalog, subscribed } = translate('catalogPage');

  const toggleSubscription = () =>
    run(() =>
      toggleCatalogSubscription(channel, {
        transfer: page.transferParams,
        setLeaveOrigin: page.setLeaveOrigin,
        isUserAuthorized: page.isSignedIn,
        onAdded: () => setIsJustAdded(true),
        run,
      }),
    );

  return (
    <>
      <ChannelPage
        page={page}
        toggleSubscription={() => void toggleSubscription()}
        buttons={
          !view.isOwner &&
          !isPreview &&
          !isSubscribed && (
            <SubmitButton
              title={addCatalog}
              loading={isBusy}
              onPress={() => void toggleSubscription()}
              style={styles.add}
              titleStyle={styles.addTitle}
            />
          )
        }
        foot={
          isSubscribed &&
          isLoaded && (
            <SubmitButton
              title={subscribed}
              loading={isBusy}
              indicatorColor={accentColor}
              onPress={() => void toggleSubscription()}
              style={styles.remove}
              titleStyle={styles.removeTitle}
            />
          )
        }
      />
      <AddedModal isOpen={isJustAdded} onClose={() => setIsJustAdded(false)} catalogName={view.name} />
    </>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    add: { height: 44, marginHorizontal: 40 },
    addTitle: { fontSize: 14 },
    remove: {
      alignSelf: 'center',
      width: '100%',
      maxWidth: MAX_SCREEN_WIDTH / 2,
      height: vs(40),
      marginBottom: 20,
      borderWidth: 1,
      borderColor: colors.accentColor,
      backgroundColor: colors.background,
    },
    removeTitle: { color: colors.accentColor },
  });
