/*
 * Shows a sheet about one work: the head comes from the short `awInfo`, the description and audio
 * guide from the full record. `useWholeWork` supplies that record, either from `awInfo.fullData`
 * or by reading it, and the sheet stays shut until it is there. If the read brings nothing, the
 * owner is asked to close and an alert appears. The owner holds `isOpen`; only the loaded record
 * and the state of the guide live here.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { showSomeErrorHappenedAlert } from '@/alerts/alert-presets';
import { getArtworkData } from '@/api/content';
import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Text } from '@/components/basics/text/text';
import { RemoteLockTouchable } from '@/components/displays/remote-lock/remote-lock-touchable';
import { AudioPlayer } from '@/components/media/audio-player/audio-player';
import { AdaptedModal } from '@/components/sheets/bottom-modals/adapted-modal';
import { useRead } from '@/hooks/use-read';
import type { Artwork } from '@/models/artwork';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';
import { getEducationPath } from '@/view-models/artwork-media';

import { KindLabel } from '../kind-label';
import { WorkPicture } from '../work-picture';
import type { InfoPopupProps, WorkInfo } from './props';

/** Height of everything else on the sheet. */
const HEIGHT_OF_REST = 468;
/**
 * Used instead of 468 while the audio guide is open, which takes 169 more. The description gets
 * what is left of the window but at least 80: at a height of 800 it may take 332, or 163 with the
 * guide; at 700 with the guide, 63 is raised to 80.
 */
const HEIGHT_WITH_GUIDE = 637;

/** Loads the full record of the work; the sheet opens once it is there. */
function useWholeWork({ id, chID, fullData }: WorkInfo, isOpen: boolean, onClose: () => void) {
  // Holds one record, the last one read. It may belong to a work shown earlier, so use `known`
  // instead of reading it directly.
  const [loaded, setLoaded] = useState<Artwork>();
  // A record passed in wins over a loaded one. Ids are compared without their sign, so a record
  // with id 12 serves a work with id -12, while for a work with id 15 it is ignored and a new read
  // is due.
  const known = fullData ?? (loaded && Math.abs(loaded.id) === Math.abs(id) ? loaded : undefined);
  // Turns false as soon as the record is known, which sets the read's key back to null. For work
  // 12 in channel 7 the key is `12 7`, so another work or channel gives another key.
  const isMissing = isOpen && !known;

  useRead(
    isMissing ? `${id} ${chID}` : null,
    () => getArtworkData(id, chID),
    (artwork) => {
      // Stored before the check, so an empty answer also clears the previous record.
      setLoaded(artwork);
      if (artwork) return;
      // `isOpen` belongs to the owner, so the sheet can only ask to be closed. Without this the
      // owner would go on treating it as open though nothing is visible.
      onClose();
      void showSomeErrorHappenedAlert();
    },
  );

  return known;
}

/**
 * The send button needs both a work that isn't playing and an `onSend`; an owner that passes none
 * gets a sheet that only informs.
 */
export function InfoSheet({ isOpen, onClose, onSend, awInfo }: InfoPopupProps) {
  const [styles, accentColor, colors, isDarkTheme] = useStyles(createStyles);
  const { height } = useWindowDimensions();
  const work = useWholeWork(awInfo, isOpen, onClose);
  // Changed by the guide button and by the audio player's own `onClose`, not by closing the sheet;
  // the player learns of that through `isActive`.
  const [isGuideOpen, setIsGuideOpen] = useState(false);
  const { thumb, name, artist, checked, isCurrent } = awInfo;
  // Without a path neither the button nor the audio player is rendered. The path is also the
  // player's key, so a different guide starts with a fresh player.
  const guide = getEducationPath(work?.educational_file);
  const texts = translate('screens.remote');

  return (
    <AdaptedModal
      isOpen={isOpen && work !== undefined}
      onClose={onClose}
      label={name}
      applyText={translate('modal').cancelButton}
    >
      <View style={styles.head}>
        <WorkPicture thumb={thumb} style={styles.picture} />
        <View style={styles.names}>
          {!checked && <Icon name="eye-off" size={22} color={colors.icon} style={styles.hidden} />}
          {isCurrent && (
            <View style={styles.playing}>
              <Icon name="play" size={14} color={accentColor} />
              <Text style={styles.playingText}>{texts.nowDisplaying}</Text>
            </View>
          )}
          <KindLabel>{texts.channel}</KindLabel>
          <Text numberOfLines={2} style={styles.artist}>
            {artist}
          </Text>
          <Text numberOfLines={2} style={styles.title}>
            {name}
          </Text>
        </View>
      </View>
      {work?.description ? (
        <ScrollView
          keyboardShouldPersistTaps="handled"
          style={{
            flexGrow: 0,
            maxHeight: Math.max(80, height - (isGuideOpen ? HEIGHT_WITH_GUIDE : HEIGHT_OF_REST)),
          }}
        >
          <Text style={styles.description}>{work.description}</Text>
        </ScrollView>
      ) : null}
      {!isCurrent && onSend && <SheetButton icon="display" text={texts.sendToDisplay} onPress={onSend} />}
      {guide && (
        <SheetButton
          icon="headphones"
          text={translate('actionButtons').audioGuide}
          onPress={() => setIsGuideOpen(!isGuideOpen)}
        />
      )}
      {guide && isGuideOpen && (
        <AudioPlayer
          key={guide}
          fileUrl={guide}
          fileName={work?.educational_file?.title ?? ''}
          isActive={isOpen}
          onClose={() => setIsGuideOpen(false)}
          isDarkTheme={isDarkTheme}
        />
      )}
    </AdaptedModal>
  );
}

/**
 * Takes its colours from the theme itself, so callers pass no more than icon, text and action.
 */
function SheetButton({ icon, text, onPress }: { icon: IconName; text: string; onPress: () => void }) {
  const [styles, accentColor] = useStyles(createStyles);
  return (
    <RemoteLockTouchable content onPress={onPress} style={styles.button}>
      <Icon name={icon} size={24} color={accentColor} />
      <Text style={styles.buttonText}>{text}</Text>
    </RemoteLockTouchable>
  );
}

/**
 * `playing` keeps 26 free on its right because the `hidden` icon, 22 wide, lies over that corner.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    head: { flexDirection: 'row', gap: 14, marginBottom: 14 },
    picture: { width: 140, aspectRatio: 1.6, borderRadius: 7 },
    names: { flex: 1 },
    hidden: { position: 'absolute', top: 0, right: 0 },
    playing: { flexDirection: 'row', alignItems: 'center', gap: 4, marginBottom: 4, marginRight: 26 },
    playingText: { fontFamily: FONTS.bold, fontSize: 14, color: colors.accentColor },
    artist: { fontFamily: FONTS.bold, fontSize: 17, color: colors.title },
    title: { fontFamily: FONTS.bookItalic, fontSize: 16, color: colors.text },
    description: { fontFamily: FONTS.book, fontSize: 15, lineHeight: 21, color: colors.text },
    button: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 8,
      minHeight: 48,
      marginTop: 13,
      borderWidth: 1,
      borderRadius: 10,
      borderColor: colors.accentColor,
    },
    buttonText: {
      fontFamily: FONTS.bold,
      fontSize: 15,
      textTransform: 'uppercase',
      color: colors.accentColor,
    },
  });
