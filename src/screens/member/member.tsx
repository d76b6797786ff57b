/*
 * Joins the header, the loaded content and the tabs of one member. The params bring the member,
 * and useMemberContent loads the lists; until they are there, a loader stands below the header.
 * Then MemberProvider hands the lists, the member and the analytics names to the tabs, which read
 * them through useMember.
 */
import { StyleSheet, View } from 'react-native';

import { Loader } from '@/components/basics/loader/loader';
import { createTopTabs } from '@/components/lists/top-tabs/top-tabs';
import { useTabBar } from '@/components/lists/top-tabs/use-tab-bar';
import { UnauthBottomTab } from '@/components/pages/unauth-bottom-tab';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { useWithNews } from '@/hooks/use-with-news';
import { ANALYTICS_ORIGINS } from '@/messaging/analytics/names';
import { isArtFan } from '@/models/roles';
import { useParams } from '@/routes/use-params';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { About } from './about/about';
import { Artcasts, Artworks, Catalogs } from './content-tabs';
import { type MemberOrigins, MemberProvider } from './member-context';
import { MemberHeader } from './member-header';
import { useMemberContent } from './use-member-content';

/**
 * Created once, outside the component; new tab components on each render would make React mount
 * the tabs again.
 */
const Tabs = createTopTabs();
/**
 * Typed as partial with string keys, so a lookup by any origin compiles and may give undefined.
 */
const ORIGINS: Partial<Record<string, MemberOrigins>> = ANALYTICS_ORIGINS.MEMBER;
const MIN_TAB_WIDTH = 93;

/**
 * With the id as key, another member gets a fresh MemberPage, so state such as the loaded lists
 * doesn't carry over.
 */
export function Member() {
  // Two quick taps on members of Home open one page, whose params then change.
  return <MemberPage key={useParams('Member').data.id} />;
}

/** A member's profile, works and channels. Tabs without content are left out. */
function MemberPage() {
  const { data, origin } = useParams('Member');
  const member = useWithNews(data);
  const { width } = useDebouncedWindowDimensions();
  const [styles, , colors] = useStyles(createStyles);
  const isSignedIn = useAppSelector(({ userData }) => Boolean(userData.id));
  const { isOpenToViewer, content } = useMemberContent(member);

  const texts = translate('memberTabs');
  // A quarter of the window for each tab, but no less than 93: a window 360 wide gives 90 and so
  // 93, one 800 wide gives 200. Four tabs can thus be wider than a narrow window, 372 against 360.
  const tabBar = useTabBar(Math.max(MIN_TAB_WIDTH, width / 4), colors.separator);
  // For a private member content is an object with empty lists, not undefined, so the page shows
  // the first tab alone instead of a loader.
  return (
    <View style={styles.screen}>
      <MemberHeader member={member} />
      {content ? (
        <MemberProvider
          value={{ ...content, member, isOpenToViewer, isSignedIn, origins: ORIGINS[origin ?? ''] }}
        >
          <Tabs.Navigator screenOptions={tabBar}>
            <Tabs.Screen name="MemberAbout" component={About} options={{ title: texts.about }} />
            {content.artworks.length > 0 && (
              <Tabs.Screen name="MemberArtworks" component={Artworks} options={{ title: texts.artworks }} />
            )}
            {content.artcasts.length > 0 && (
              <Tabs.Screen
                name="MemberArtcasts"
                component={Artcasts}
                options={{ title: isArtFan(member.titles?.[0]) ? texts.playlists : texts.artcasts }}
              />
            )}
            {content.catalogs.length > 0 && (
              <Tabs.Screen name="MemberCatalogs" component={Catalogs} options={{ title: texts.catalogs }} />
            )}
          </Tabs.Navigator>
        </MemberProvider>
      ) : (
        <Loader />
      )}
      <UnauthBottomTab />
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
  });
