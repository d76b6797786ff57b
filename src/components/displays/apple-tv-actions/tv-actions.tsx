/*
 * Offers three ways of sending content to a TV and hands the chosen one to `runTvAction`. An entry
 * marked `autoPlay` or `afterPairing` never opens the sheet; an effect plays it straight away.
 * `entry` is the current request and `shown` the last one seen, which outlives it until the sheet
 * has closed.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { AdaptedModal } from '@/components/sheets/bottom-modals/adapted-modal';
import { PopupButton } from '@/components/sheets/bottom-modals/popup-button';
import type { SendContentMethod } from '@/models/remote-commands';
import { translate } from '@/strings/translate';
import { fillIn } from '@/strings/words';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import type { TvActionsEntry } from './entry';
import { runTvAction } from './run-tv-action';

/**
 * The buttons appear in this order. `as const` keeps the literal types, so that `text` can index
 * the translations and `method` fits `SendContentMethod`.
 */
const ACTIONS = [
  { method: 'Play', icon: 'play', text: 'playNow' },
  { method: 'Replace', icon: 'remote-sidebar', text: 'clearAndPlay' },
  { method: 'AddToQueue', icon: 'add-to-queue', text: 'addToQueue' },
] as const;

/**
 * The phone's queue has a sentence of its own that needs just the device name. The other types put
 * a name into a shared sentence; a channel entry without `data` gets an empty name.
 */
function getTitle({ type, device, data }: TvActionsEntry) {
  const texts = translate('appleTVRemote');
  const deviceName = device.name;
  if (type === 'QUEUE') return fillIn(texts.sendMobileQueue, { deviceName });
  const names = {
    PLAYBACK_QUEUE: texts.sendPlaybackQueue,
    FAVORITES: texts.sendMyFavorites,
    VAULT: texts.sendMyVault,
    PORTFOLIO: texts.sendMyPortfolio,
    EDITORS: texts.sendEditorsPicks,
    CHANNEL: data?.name ?? '',
  };
  return fillIn(texts.sendToTV, { name: names[type], deviceName });
}

interface TvActionsProps {
  isOpen: boolean;
  onClose: () => void;
  entry?: TvActionsEntry;
}

export function TvActions({ isOpen, onClose, entry }: TvActionsProps) {
  const [styles] = useStyles(createStyles);
  /** The entry whose request is running. */
  const [busyEntry, setBusyEntry] = useState<TvActionsEntry>();
  // Compares the objects themselves, so a new entry starts with enabled buttons and nothing has to
  // reset `busyEntry`.
  const isBusy = Boolean(entry) && busyEntry === entry;
  // Keeps the content rendered during the closing animation.
  const [shown, setShown] = useState(entry);
  // React allows setting state while rendering as long as it settles: on the next pass `shown`
  // equals `entry` and the condition is false.
  if (entry && entry !== shown) setShown(entry);

  const asksNothing = Boolean(entry?.autoPlay || entry?.afterPairing);
  // Depends on the entry object, so rendering again with the same one doesn't send it twice.
  useEffect(() => {
    if (entry && asksNothing) void runTvAction(entry, 'Play');
  }, [entry, asksNothing]);

  // 'Replace' leaves the sheet open while it reads the settings, so a second press can arrive
  // during the request and is dropped here.
  const choose = (method: SendContentMethod) => {
    if (!entry || isBusy) return;
    setBusyEntry(entry);
    void runTvAction(entry, method);
  };

  // Nothing is rendered before the first entry. Hooks must stay above this return, or their number
  // would change between renders.
  if (!shown) return null;
  const title = getTitle(shown);
  const texts = translate('appleTVRemote');
  return (
    <AdaptedModal
      isOpen={isOpen && !asksNothing}
      onClose={onClose}
      label={title}
      applyText={translate('buttons').close}
    >
      <Text role="heading" style={styles.title} numberOfLines={2} ellipsizeMode="middle">
        {title}
      </Text>
      {ACTIONS.map(({ method, icon, text }) => (
        <PopupButton
          key={method}
          icon={icon}
          text={texts[text]}
          iconStyles={styles.icon}
          disabled={isBusy}
          onPress={() => choose(method)}
        />
      ))}
    </AdaptedModal>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    icon: { fontSize: 28, lineHeight: 28 },
    title: {
      marginBottom: 10,
      fontFamily: FONTS.bold,
      fontSize: 18,
      textAlign: 'center',
      color: colors.text,
    },
  });
