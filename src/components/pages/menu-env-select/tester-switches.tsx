/*
 * Renders the switches of the developer menu. Three of them show and flip settings in the store,
 * while the one for the test account appears only when a user id is set and keeps a value of its
 * own. That one closes the menu after a successful answer; the analytics switch closes it at once,
 * then saves the store and restarts the app.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { changeTestAccount } from '@/actions/account/change-test-account';
import { OnOffSwitcher } from '@/components/controls/switcher/on-off-switcher';
import { useOneRun } from '@/hooks/use-one-run';
import { restartApp } from '@/platform/app-control';
import { showShortToast } from '@/platform/short-toast';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { toggleAIButtonVisible, toggleArtTourHLS, toggleProdAnalytics } from '@/store/settings';
import { persistor } from '@/store/store';
import { translate } from '@/strings/translate';

interface ClosingProps {
  onClose: () => void;
}

function TestAccountSwitch({ onClose }: ClosingProps) {
  const isKnownAsTester = useAppSelector(({ userData }) => Boolean(userData.test_account));
  // The store gives the first value only. After that, the switch moves when a change has
  // succeeded, not when the store changes.
  const [isTester, setIsTester] = useState(isKnownAsTester);
  const { isRunning: isChanging, run } = useOneRun();

  const change = async () => {
    const answer = await changeTestAccount(!isTester);
    // isTester still holds the value from before the change, so its negation is the requested one:
    // with the switch off, the toast ends in "to true".
    showShortToast(answer ? `${answer} to ${!isTester}` : translate('alerts').someErrorHappened);
    // Without an answer the switch keeps its position and the menu stays open for another try.
    if (!answer) return;
    setIsTester(!isTester);
    onClose();
  };

  return (
    <OnOffSwitcher
      title="Tester User:"
      value={isTester}
      disabled={isChanging}
      onChange={() => run(change)}
      containerStyles={styles.row}
    />
  );
}

export function TesterSwitches({ onClose }: ClosingProps) {
  const dispatch = useAppDispatch();
  const isSignedIn = useAppSelector(({ userData }) => Boolean(userData.id));
  const { isAIButtonVisible, isArtTourHLSEnabled, isProdAnalyticsEnabled } = useAppSelector(
    ({ settings }) => settings,
  );

  const changeAnalytics = async () => {
    dispatch(toggleProdAnalytics());
    onClose();
    // The dispatch has to come before the flush, and the flush has to end before the restart.
    // Otherwise the app could restart before the new setting is written.
    await persistor.flush();
    await restartApp();
  };

  return (
    <View>
      {isSignedIn && <TestAccountSwitch onClose={onClose} />}
      <OnOffSwitcher
        title="Show AI button:"
        value={isAIButtonVisible}
        onChange={() => dispatch(toggleAIButtonVisible())}
        containerStyles={styles.row}
      />
      <OnOffSwitcher
        title="ArtTour HLS enabled:"
        value={isArtTourHLSEnabled}
        onChange={() => dispatch(toggleArtTourHLS())}
        containerStyles={styles.row}
      />
      <OnOffSwitcher
        title="Enabled PROD analytics:"
        value={isProdAnalyticsEnabled}
        onChange={() => void changeAnalytics()}
        containerStyles={styles.row}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: 0, paddingVertical: 12 } });
