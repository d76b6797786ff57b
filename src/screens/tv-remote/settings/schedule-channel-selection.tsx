/*
 * Shows the channel chosen for a preset and expands to the channels of the TV's queue. The queue
 * comes from the store, while the choice belongs to the caller: it arrives as selectedId, and a
 * press on a channel only reports the new id through onSelect. The same comparison finds the
 * channel for the header and checks its row in the list, so the two can't disagree.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { MultiScreenFolder } from '@/components/displays/setting-rows/multi-screen-folder';
import type { Channel } from '@/models/channel';
import { easeLayout } from '@/platform/eased-layout';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { signed } from '@/strings/words';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

interface SchedulePresetChannelSelectionProps {
  /** The service sends some ids as strings. */
  selectedId: Channel['id'] | string | undefined;
  /**
   * Gets the id as the channel in the queue holds it, even if selectedId came as a string.
   */
  onSelect: (id: Channel['id']) => void;
}

/** Picks the channel of the TV's queue that a preset plays. */
export function SchedulePresetChannelSelection({
  selectedId,
  onSelect,
}: SchedulePresetChannelSelectionProps) {
  const [styles, , colors] = useStyles(createStyles);
  // The list follows the store, so a channel that enters or leaves the queue while the list is
  // open appears or disappears here too.
  const channels = useAppSelector(({ aaTVPlayer }) => aaTVPlayer.playlist.channels);
  const [isOpen, setIsOpen] = useState(false);
  const texts = translate('appleTVRemote').settingsScreen.schedulePresets;
  // Converts only the selected side, so '12' finds the channel with the id 12. An undefined id
  // becomes NaN, which equals nothing, so no channel is checked.
  const isSelected = ({ id }: Channel) => id === Number(selectedId);
  // Also undefined if the preset has a channel that isn't in the queue now; the header then reads
  // as if none were chosen.
  const selected = channels.find(isSelected);
  // Only the header opens and closes the list. Choosing a channel leaves it open, so another one
  // can be tried right away.
  const toggle = () => {
    easeLayout();
    setIsOpen(!isOpen);
  };

  // Without a selection, the placeholder takes the lighter style of the creator line, and that
  // line itself is left out. An empty queue gets a text of its own, but only while the list is
  // open.
  return (
    <>
      <PressableOpacity aria-expanded={isOpen} onPress={toggle} style={styles.header}>
        <Text numberOfLines={2} adjustsFontSizeToFit style={styles.title}>
          {texts.selectedChannel}
        </Text>
        <View style={styles.selected}>
          <Text numberOfLines={1} ellipsizeMode="middle" style={selected ? styles.name : styles.creator}>
            {selected?.name ?? texts.channelNotSelected}
          </Text>
          {selected && (
            <Text numberOfLines={1} ellipsizeMode="middle" style={styles.creator}>
              {signed('', selected.creator?.display_name)}
            </Text>
          )}
        </View>
        <View style={styles.circle}>
          <Icon name={isOpen ? 'x' : 'chevron-right'} size={vs(18)} color={colors.text} />
        </View>
      </PressableOpacity>
      {isOpen &&
        channels.map((channel) => (
          <MultiScreenFolder
            key={channel.id}
            isAATV
            name={channel.name}
            creator={channel.creator}
            cover={channel.cover}
            artworks={channel.artworks}
            download_to_display={channel.download_to_display}
            checked={isSelected(channel)}
            onPress={() => onSelect(channel.id)}
          />
        ))}
      {isOpen && !channels.length && <Text style={styles.none}>{texts.noChannelsInQueue}</Text>}
    </>
  );
}

/**
 * The title and the selection both have flex 1 and so share the width evenly; long names are cut
 * in the middle instead of pushing the circle out. The circle's radius is half its side.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: hs(12),
      minHeight: vs(66),
      paddingHorizontal: hs(20),
      borderTopWidth: 1,
      borderColor: colors.separator,
    },
    title: { flex: 1, fontFamily: FONTS.medium, fontSize: vs(18), color: colors.text },
    selected: { flex: 1, alignItems: 'flex-end' },
    name: { fontFamily: FONTS.bold, fontSize: vs(15), color: colors.title },
    creator: { fontFamily: FONTS.book, fontSize: vs(14), color: colors.text },
    circle: {
      alignItems: 'center',
      justifyContent: 'center',
      width: vs(30),
      height: vs(30),
      borderRadius: vs(15),
      backgroundColor: colors.componentBackground,
    },
    none: { padding: hs(20), fontFamily: FONTS.book, fontSize: vs(15), color: colors.text },
  });
