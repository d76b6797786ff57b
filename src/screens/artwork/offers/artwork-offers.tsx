/*
 * Turns the offers on a work into a column of buttons and carries out the one pressed.
 * `getOfferButtons` decides which buttons there are; `press` answers the cases that need no
 * request, and `take` finds the offer's entry and hands it to `takeOffer` inside `useOneRun`. The
 * remaining props form `place`, which the actions use to reach the work and its page. During a run
 * all these buttons are disabled and the pressed one shows the indicator.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { showNeedToLoginAlert } from '@/alerts/alert-presets';
import { SubmitButton } from '@/components/controls/submit-button';
import { useOneRun } from '@/hooks/use-one-run';
import { systemAlert } from '@/platform/system-alert';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ArtworkActionEntry, ArtworkActionId } from '@/view-models/artwork-actions';

import { isShared } from '../opened-artwork';
import { createOutlinedStyles } from '../outlined-button';
import { ModalInquire } from './modal-inquire';
import { getOfferButtons } from './offer-buttons';
import type { OfferPlace } from './offer-place';
import { takeOffer } from './take-offer';

interface ArtworkOffersProps extends OfferPlace {
  offers: ArtworkActionEntry[];
  /** False while loading: the buttons are hidden but keep their room, so that the content below doesn't move. */
  isCertain: boolean;
  /** Given when loading has failed: a button for it takes the place of the others. */
  retry?: () => void;
  /**
   * Checked on a press, not while drawing: visitors see the same buttons and are asked to log in
   * when they use one.
   */
  isUserAuthorized: boolean;
}

/** A button for everything that the person may do with the work: buy, rent, accept, give back … */
export function ArtworkOffers({ offers, isCertain, retry, isUserAuthorized, ...place }: ArtworkOffersProps) {
  const [outlined, accentColor] = useStyles(createOutlinedStyles);
  const [isInquiring, setIsInquiring] = useState(false);
  // Not cleared after a run; it counts only together with `isRunning`, to choose the button that
  // shows the indicator.
  const [lastId, setLastId] = useState<ArtworkActionId>();
  // Most offers are toggles: a second press would undo the first.
  const { isRunning, run } = useOneRun();

  const { artwork, opened } = place;
  const buttons = getOfferButtons(offers, {
    artwork,
    channel: opened.channel,
    isShared: isShared(opened),
    isPriceHidden: opened.isPriceHidden,
  });
  // Comes before the check of `retry`: a work without buttons shows no "try again" either, even
  // when loading has failed.
  if (!buttons.length) return null;
  if (retry) {
    return (
      <SubmitButton
        title={translate('buttons').tryAgain}
        onPress={retry}
        style={outlined.button}
        titleStyle={outlined.title}
      />
    );
  }

  const take = (id: ArtworkActionId) =>
    run(async () => {
      // Looked up at the press, since the buttons carry only ids. Without a matching entry nothing
      // is sent.
      const entry = offers.find((offer) => offer.id === id);
      setLastId(id);
      if (entry) await takeOffer(place, entry);
    });
  const press = (id: ArtworkActionId) => {
    const { message, comingSoon } = translate('alerts');
    // The order matters: 'download' is answered before the login check, so visitors get the
    // "coming soon" message too. 'inquire' only opens its window, which manages its own sending,
    // and so doesn't occupy the run here.
    if (id === 'download') return systemAlert(message, comingSoon);
    if (!isUserAuthorized) return showNeedToLoginAlert();
    if (id === 'inquire') setIsInquiring(true);
    else void take(id);
  };

  return (
    <View inert={!isCertain} aria-hidden={!isCertain} style={[styles.column, !isCertain && styles.uncertain]}>
      {buttons.map(({ id, title, subtitle }) => (
        <SubmitButton
          key={id}
          title={title}
          subtitle={subtitle}
          onPress={() => press(id)}
          loading={isRunning && lastId === id}
          disabled={isRunning}
          indicatorColor={accentColor}
          style={[outlined.button, id === 'download' && styles.unavailable]}
          titleStyle={outlined.title}
          subtitleStyle={outlined.subtitle}
        />
      ))}
      <ModalInquire isOpen={isInquiring} artwork={artwork} onClose={() => setIsInquiring(false)} />
    </View>
  );
}

/**
 * Zero opacity alone would leave the buttons pressable, so `uncertain` also turns off pointer
 * events. `unavailable` only dims the download button, which still answers a press with its
 * message.
 */
const styles = StyleSheet.create({
  column: { gap: 10 },
  unavailable: { opacity: 0.5 },
  uncertain: { opacity: 0, pointerEvents: 'none' },
});
