/*
 * Shows the stories page, or the `contentURL` of the route, in a web view below a header. The web
 * view reports its page, loading and history through callbacks into state, and that state decides
 * the header's label, what its back button does and whether sharing is offered. Links pass through
 * `follow`, which either lets the web view load them or hands them to the app.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { shareEditorial } from '@/actions/share';
import { Icon } from '@/components/basics/icon';
import { Loader } from '@/components/basics/loader/loader';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { Header } from '@/components/headers/header/header';
import { BrowserErrorPage } from '@/components/pages/browser-error-page';
import { STORIES_PAGE } from '@/environment/web-links';
import { deepLinkHandler } from '@/messaging/links/deep-link-handler';
import { WebView, type WebViewHandle } from '@/platform/web-view';
import { useParams } from '@/routes/use-params';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { opensInApp } from './opens-in-app';

/**
 * Used wherever the page has no title yet or an empty one, hence `||` and not `??`.
 */
const NAMELESS_PAGE = 'Orvo art';

/**
 * The result tells the web view whether to load the link itself. A link to `/artwork/1008` on the
 * service's site gives false and goes to the deep link handler, while one to `/blog/slow-pictures`
 * gives true and stays here.
 */
function follow(link: string) {
  if (!opensInApp(link)) return true;
  void deepLinkHandler(link);
  return false;
}

/** A page of the service's stories. Links to art open in the app. */
export function EditorialWeb() {
  const { back } = translate('buttons');
  // `from` labels the way out of the screen, so the header shows it only while the web view has no
  // history to go back through.
  const { contentURL = STORIES_PAGE, from = back } = useParams('EditorialWeb');
  const [styles, accentColor] = useStyles(createStyles);
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const view = useRef<WebViewHandle>(null);
  const [isLoading, setIsLoading] = useState(false);
  const [canGoBack, setCanGoBack] = useState(false);
  // Undefined until the web view reports its first page; without a URL to share, the button stays
  // away.
  const [page, setPage] = useState<{ url: string; title: string }>();

  const goBack = () => {
    // Steps back through the web pages first, and leaves the screen once there are none.
    if (canGoBack && view.current) view.current.goBack();
    else navigation.goBack();
  };

  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <View>
        <Header back={canGoBack ? back : from} onBackPress={goBack} />
        <ScreenTitle isUnseen>{page?.title || NAMELESS_PAGE}</ScreenTitle>
        {page && (
          <PressableOpacity
            aria-label={translate('actionButtons').share}
            hitSlop={10}
            onPress={() => void shareEditorial(page.title || NAMELESS_PAGE, page.url)}
            style={styles.share}
          >
            <Icon name="share" size={24} color={accentColor} />
          </PressableOpacity>
        )}
      </View>
      <View style={styles.page}>
        <WebView
          ref={view}
          url={contentURL}
          title={page?.title || NAMELESS_PAGE}
          // Android would open links to new windows outside the app, those to art included.
          opensWindows={false}
          mayFollow={follow}
          onPageChange={setPage}
          onLoadingChange={setIsLoading}
          onCanGoBackChange={setCanGoBack}
          renderError={(description) => <BrowserErrorPage errorText={description} />}
        />
        {isLoading && (
          <View style={styles.loading}>
            <Loader />
          </View>
        )}
      </View>
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    share: { position: 'absolute', right: 20, bottom: 10 },
    page: { flex: 1 },
    loading: { position: 'absolute', inset: 0, backgroundColor: colors.loaderBackground },
  });
