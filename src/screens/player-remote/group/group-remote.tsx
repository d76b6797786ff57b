/*
 * Shows the remote of a display group: shared controls on top, then a scrolling page with the
 * group's name, its multi-screen state, its presets and a row for each member. `useSteeredGroup`
 * loads settings and content into the store, and the components here read them back through
 * selectors. Its `isLoaded` drives the refresh indicator and holds back the two multi-screen parts
 * until the load has ended. Pressing a member opens that display's own remote.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { openMemberRemote } from '@/actions/displays/open-display-remote';
import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { PullToRefresh } from '@/components/basics/pull-to-refresh';
import { Text } from '@/components/basics/text/text';
import { Header } from '@/components/displays/remote-header/header';
import { RemoteSchedulePresetsList } from '@/components/displays/remote-schedule-presets-list/remote-schedule-presets-list';
import { getGroupMembers } from '@/models/display-groups';
import { NavigationService } from '@/routes/navigation-service';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { MAX_SCREEN_WIDTH } from '@/theme/metrics';

import { RemoteControls } from '../remote-controls/remote-controls';
import { MultiScreenNote } from './multi-screen-note';
import { useSteeredGroup } from './use-steered-group';

/** Steers all displays of a group at once, and leads to each of them. */
export function Group() {
  const [styles, , colors] = useStyles(createStyles);
  // The group is whatever the remote currently steers, so this screen takes no params and follows
  // the store if that changes.
  const group = useAppSelector(({ remote }) => remote.current);
  const members = useAppSelector(({ remote }) => remote.devices);
  // Worked out anew on each render from the loaded list, so members that a refresh adds or removes
  // show up without state of their own here.
  const displays = getGroupMembers(members, group);
  // Turns false again on a pull to refresh and true once the answers are in, even if one of them
  // reports a failure. Loaded therefore doesn't mean that there is content.
  const { isLoaded, refresh } = useSteeredGroup();
  const texts = translate('screens.remote');
  // Two displays take the plural, while one or none take the singular text; the count itself is
  // printed before the noun.
  const noun = displays.length > 1 ? texts.devicesCount : texts.deviceCount;

  // The indicator is tied to `!isLoaded`, so it shows during the first load as well as after a
  // pull. The controls sit outside the scroll view and stay in place while the rest moves.
  return (
    <View style={styles.screen}>
      <Header />
      <View style={styles.body}>
        <RemoteControls />
        <ScrollView
          refreshControl={<PullToRefresh refreshing={!isLoaded} onRefresh={refresh} />}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        >
          <Text role="heading" style={styles.title}>
            {texts.groupRemote}
          </Text>
          <View style={styles.line}>
            <Icon name="displays" size={30} color={colors.icon} />
            <Text style={styles.name}>
              {group.settings?.Info.name} ({displays.length} {noun})
            </Text>
          </View>
          {isLoaded && <MultiScreenMode />}
          <RemoteSchedulePresetsList activeOnly />
          {displays.map((display) => (
            <PressableOpacity
              key={display.id}
              onPress={() => openMemberRemote(display)}
              style={[styles.line, styles.member]}
            >
              <Icon name="display" size={26} color={colors.icon} />
              <Text numberOfLines={1} style={styles.memberName}>
                {display.name}
              </Text>
            </PressableOpacity>
          ))}
          {isLoaded && <MultiScreenNote />}
        </ScrollView>
      </View>
    </View>
  );
}

/** Whether one picture spans all screens; a press opens the settings for it. */
function MultiScreenMode() {
  const [styles, accentColor] = useStyles(createStyles);
  // Can still be null after a failed load. The row then shows just its label, without state or
  // chevron, but still leads to the settings.
  const content = useAppSelector(({ remote }) => remote.deviceContent);
  const { multiScreenMode, on, off } = translate('screens.remote');
  // `distributed` decides between the on and off texts. The row only displays the mode; it changes
  // nothing itself.
  return (
    <PressableOpacity onPress={() => NavigationService.navigate('RemoteSettings')} style={styles.mode}>
      <Text style={styles.modeText}>{multiScreenMode}</Text>
      {content && (
        <View style={styles.modeState}>
          <Text style={[styles.modeText, styles.capitals]}>{content.distributed ? on : off}</Text>
          <Icon name="chevron-right" size={20} color={accentColor} />
        </View>
      )}
    </PressableOpacity>
  );
}

/**
 * A member row combines `line` and `member`, and the later style wins: its top margin is 0 instead
 * of 12, and the fixed height of 52 spaces the rows. `MAX_SCREEN_WIDTH` caps the body, which is
 * centred on wider screens.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    body: { flex: 1, width: '100%', maxWidth: MAX_SCREEN_WIDTH, alignSelf: 'center' },
    content: { padding: 20, paddingBottom: 40 },
    title: { fontFamily: FONTS.bold, fontSize: 24, color: colors.title },
    line: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 12 },
    name: { flexShrink: 1, fontFamily: FONTS.medium, fontSize: 17, color: colors.text },
    mode: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      height: 48,
      marginTop: 6,
    },
    modeText: { fontFamily: FONTS.bold, fontSize: 16, color: colors.accentColor },
    modeState: { flexDirection: 'row', alignItems: 'center', gap: 4 },
    capitals: { textTransform: 'uppercase' },
    member: { height: 52, marginTop: 0 },
    memberName: { flex: 1, fontFamily: FONTS.medium, fontSize: 16, color: colors.text },
  });
