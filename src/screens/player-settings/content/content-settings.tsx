/*
 * Chooses what the tab shows: a note for a display inside a group, the list of choices once saved
 * and edited content are both in the store, or else a loader or a failure with a retry. The list
 * turns that content and its own record of expanded keys into rows, and redraws when either
 * changes. Saving runs through a single guarded run, whose state also drives the save bar and the
 * position of the upload button.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { saveDisplayContent } from '@/actions/displays/display-content';
import { Loader } from '@/components/basics/loader/loader';
import { UploadAwButton } from '@/components/controls/upload-button';
import { RemoteSchedulePresetsList } from '@/components/displays/remote-schedule-presets-list/remote-schedule-presets-list';
import { LongList } from '@/components/lists/long-list';
import { ScreenLoadFailure } from '@/components/lists/screen-load-failure';
import { useGroupOfSteered } from '@/hooks/use-group-of-steered';
import { useOneRun } from '@/hooks/use-one-run';
import type { DisplayContent } from '@/models/display';
import { getContentMode, isContentChanged } from '@/models/display-content';
import { isPortfolioAvailable } from '@/models/roles';
import { systemAlert } from '@/platform/system-alert';
import { NavigationService } from '@/routes/navigation-service';
import { useParams } from '@/routes/use-params';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { FLOATING_BUTTON_ROOM, MAX_CARD_WIDTH, SAVE_BUTTON_HEIGHT } from '@/theme/metrics';

import { SaveButton } from '../save-button';
import { hasContentEdits } from '../unsaved-settings';
import { usePlayerSettingsLoad } from '../use-player-settings';
import { ContentRowView } from './content-row-view';
import { toContentRows, type OpenRows } from './content-rows';
import { GroupContentNote } from './group-content-note';
import { useDisplayContent } from './use-display-content';

/** Tab: what the steered player or group plays. */
export function ContentSettings() {
  const [styles] = useStyles(createStyles);
  const group = useGroupOfSteered();
  const displayName = useAppSelector(({ remote }) => remote.current.name);
  // A member of a group needs no content for its note, so loading is switched off. If the group
  // becomes known during a load, the changed argument makes the hook cancel it.
  const { saved, edited, hasFailed, retry } = useDisplayContent(!group);
  // The schedule restricts what can be chosen.
  usePlayerSettingsLoad();
  useCoverWarning();

  // Content is checked before the failure because hasFailed stays set after an automatic retry
  // succeeds. In the reverse order the failure screen would keep hiding content that has arrived.
  const renderContent = () => {
    if (group) return <GroupContentNote groupName={group.name} displayName={displayName} />;
    if (saved && edited) return <ContentList saved={saved} edited={edited} />;
    return hasFailed ? <ScreenLoadFailure isPartOfScreen onRetry={retry} /> : <Loader />;
  };
  return <View style={styles.tab}>{renderContent()}</View>;
}

/** Warns about unsaved edits when another screen covers this one. The other tab belongs to the same settings. */
function useCoverWarning() {
  const navigation = useNavigation();
  // The effect returns what addListener returns, the unsubscribe function, so the listener goes
  // away when the tab unmounts or the navigation object changes.
  useEffect(
    () =>
      navigation.addListener('blur', () => {
        const isTabLeft = NavigationService.getCurrentRoute()?.routeName === 'DeviceSettings';
        if (!isTabLeft && hasContentEdits()) systemAlert(translate('alerts').notSaveSettings);
      }),
    [navigation],
  );
}

interface ContentListProps {
  saved: DisplayContent;
  edited: DisplayContent;
}

function ContentList({ saved, edited }: ContentListProps) {
  const [styles] = useStyles(createStyles);
  const { forceOpenContentSection: isForced = false } = useParams('ContentSettings');
  // Tests for presence, not length: a group whose devices array is empty still counts as a group.
  const isGroup = useAppSelector(({ remote }) => Boolean(remote.current.devices));
  const hasPortfolio = useAppSelector(({ userData }) =>
    isPortfolioAvailable(userData.title, userData.organization_type),
  );
  // Runs once, when the list mounts with content already loaded, so later changes of mode don't
  // open or close a section. With 'multiScreen' as the mode and no forced opening, both keys are
  // false and every section starts closed, because the missing 'multiScreen' key also counts as
  // closed.
  const [open, setOpen] = useState<OpenRows>(() => {
    const mode = getContentMode(edited);
    return { all: isForced || mode === 'all', specific: isForced || mode === 'specific' };
  });
  const { isRunning, run } = useOneRun();
  // The bar stays up for the whole save, even if saved and edited already match before the run
  // ends.
  const isBarUp = isRunning || isContentChanged(saved, edited, isGroup);

  // Toggling a row merges one key into the latest record, so two quick toggles don't overwrite
  // each other.
  return (
    <>
      <LongList
        data={toContentRows({ saved, edited, open, isGroup, hasPortfolio })}
        keyExtractor={({ key }) => key}
        getItemType={({ type }) => type}
        renderItem={({ item }) => (
          <ContentRowView
            key={item.key}
            row={item}
            setIsOpen={(key, isOpen) => setOpen((held) => ({ ...held, [key]: isOpen }))}
          />
        )}
        ListHeaderComponent={
          <View style={styles.head}>
            <RemoteSchedulePresetsList />
          </View>
        }
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      />
      <View style={[styles.floating, isBarUp && styles.aboveBar]}>
        <UploadAwButton withBottomInset />
      </View>
      <SaveButton
        content
        setting={false}
        show={isBarUp}
        loading={isRunning}
        onSave={() => void run(saveDisplayContent)}
      />
    </>
  );
}

/**
 * The bottom padding lets the last row scroll clear of the save bar and the floating button. The
 * floating layer covers the whole tab, so it needs 'box-none' to let touches through to the list;
 * only its children take them. aboveBar comes later in the style array and replaces the layer's
 * bottom of 0, lifting the button by the height of the bar.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    tab: { flex: 1, overflow: 'hidden', backgroundColor: colors.background },
    head: { paddingTop: 12 },
    content: {
      alignSelf: 'center',
      width: '100%',
      maxWidth: 2 * MAX_CARD_WIDTH,
      paddingBottom: SAVE_BUTTON_HEIGHT + FLOATING_BUTTON_ROOM + 10,
    },
    floating: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
    aboveBar: { bottom: SAVE_BUTTON_HEIGHT },
  });
