/*
 * Shows the service's upload page in a web view and follows its uploads through the messages it
 * sends. Each message is read by the bridge; upload events are applied to the rows, which decide
 * whether the panel covers the page, whether the device stays awake and whether the page is held.
 * When an upload ends with something arrived, the person is led to the list that shows it. Pages
 * opened from the upload page appear in a second view on top, and closing that is passed back to
 * the page.
 */
import { useFocusEffect, useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { showNotSupportedAlert, showSomeErrorHappenedAlert } from '@/alerts/alert-presets';
import { Loader } from '@/components/basics/loader/loader';
import { Header } from '@/components/headers/header/header';
import { BrowserErrorPage } from '@/components/pages/browser-error-page';
import { ServicePage } from '@/components/pages/service-page/service-page';
import { useCloseOnWayBack } from '@/hooks/use-close-on-way-back';
import { usePlace } from '@/hooks/use-place';
import { ARTWORK_KEYS_TO_CONTENT } from '@/models/artwork-codes';
import { askBeforeClosing } from '@/platform/app-control';
import { KeepAwake } from '@/platform/keep-awake';
import { openUrl } from '@/platform/links';
import { showShortToast } from '@/platform/short-toast';
import { WebView, type WebViewHandle } from '@/platform/web-view';
import { holdPage } from '@/routes/held-pages';
import { isMove } from '@/routes/moves';
import { NavigationService } from '@/routes/navigation-service';
import { useParams } from '@/routes/use-params';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { uploadAddress, type UploadParams } from './upload-address';
import {
  CLOSE_LEADS_BACK,
  OPEN_OVER_PAGE,
  PAGE_FUNCTIONS,
  readUploadMessage,
  TELL_OF_CLOSING,
} from './upload-bridge';
import { UploadPanel } from './upload-panel';
import { applyUploadEvent, uploadOutcome, type UploadEvent, type UploadProgress } from './upload-rows';

// Browsers open real windows, so they need neither.
const PAGE_SCRIPT = Platform.OS === 'android' ? PAGE_FUNCTIONS + OPEN_OVER_PAGE : PAGE_FUNCTIONS;
const EARLY_SCRIPT = Platform.OS === 'ios' ? CLOSE_LEADS_BACK : undefined;

/**
 * Undefined without `uploadFrom`; the web view then gets a general title.
 */
const titleOf = ({ uploadFrom }: UploadParams) => {
  const { portfolioTitle, vaultTitle } = translate('uploadArtwork');
  return uploadFrom && { portfolio: portfolioTitle, vault: vaultTitle }[uploadFrom];
};

/**
 * Everything but "portfolio" leads to the vault, also a missing `uploadFrom`.
 */
function showList({ uploadFrom }: UploadParams) {
  const { PORTFOLIO, COLLECTED_ARTWORKS } = ARTWORK_KEYS_TO_CONTENT;
  if (uploadFrom === 'portfolio') {
    NavigationService.navigate('MyPortfolio', { selectFilterByKey: PORTFOLIO, action: 'update' });
  } else {
    NavigationService.navigate('MyVault', { selectFilterByKey: COLLECTED_ARTWORKS, action: 'update' });
  }
}

/** The service's own upload page, covered by the progress of the files. */
export function Upload() {
  const [styles] = useStyles(createStyles);
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  // Kept from the first render, so that address, title and target list stay the same during an
  // upload.
  const [params] = useState(useParams('AWUploadWebView'));
  const [url] = useState(() => uploadAddress(params));
  const view = useRef<WebViewHandle>(null);
  const [secondPage, setSecondPage] = useState<string>();

  // Messages can arrive faster than renders, so each applies to the latest rows.
  const newestRows = useRef<UploadProgress[]>([]);
  // Compared with the number of failed rows in `uploadOutcome`. Nothing drawn depends on it, so a
  // ref is enough.
  const errors = useRef(0);
  const [rows, setRows] = useState<UploadProgress[]>([]);
  const [isPanelShown, setIsPanelShown] = useState(false);
  const isUploading = rows.some(({ state }) => state === 'uploading');
  // The function returned by `askBeforeClosing` serves as the effect's cleanup, so the question is
  // dropped once no file is uploading.
  useEffect(() => (isUploading ? askBeforeClosing() : undefined), [isUploading]);
  // Without the panel, too: when one of several files fails, the page goes on with the others.
  const isUnfinished = isUploading || (rows.length > 1 && rows.some(({ state }) => state === 'failed'));
  // With two files and one error, both rows are "failed" and the page stays held; a single failed
  // file has no others to wait for, so it is let go.
  useEffect(() => (isUnfinished ? holdPage() : undefined), [isUnfinished]);

  // If the person is on another screen when the upload ends, the list opens on return.
  const { here } = usePlace();
  // Undefined until an upload has ended, and again when a new file starts.
  const list = useRef<'waiting' | 'shown'>(undefined);
  const leadOn = () => {
    // An already shown list isn't set to wait again, so it doesn't open a second time for the same
    // upload.
    if (!here()) return void (list.current ??= 'waiting');
    list.current = 'shown';
    showList(params);
  };
  // The callback is new on each render and so runs more often than on focus alone; the check for
  // "waiting" keeps that harmless.
  useFocusEffect(() => {
    if (list.current === 'waiting') leadOn();
  });

  // Other files may still be on their way, or have failed: the lists below don't know yet what has arrived.
  const [hasArrived, setHasArrived] = useState(false);
  // After the first arrival, going back opens the list instead. Actions that `isMove` accepts are
  // carried out unchanged.
  usePreventRemove(hasArrived, ({ data: { action } }) =>
    isMove(action) ? navigation.dispatch(action) : showList(params),
  );

  const handleUpload = (event: UploadEvent) => {
    // The ref must be set first and the state taken from it: two messages before the next render
    // would otherwise both start from the same old rows, and one change would be lost.
    newestRows.current = applyUploadEvent(newestRows.current, event);
    setRows(newestRows.current);
    if (event.type === 'started') {
      // A new file may lead to the list once more, even if it was shown for an earlier one.
      list.current = undefined;
      return setIsPanelShown(true);
    }
    if (event.type === 'progressed') return;
    if (event.type === 'succeeded') setHasArrived(true);
    if (event.type === 'broke') {
      // Counted at once, as the next success or cancellation is judged by it. One error for two
      // files leaves one failed row after the other succeeds, which is no more than the count, so
      // that upload has arrived.
      errors.current += 1;
      setIsPanelShown(false);
      return void showSomeErrorHappenedAlert();
    }
    // Reached after a success or a cancellation only; the other events have returned above.
    const outcome = uploadOutcome(newestRows.current, errors.current);
    if (outcome === 'uploading') return;
    setIsPanelShown(false);
    // For example, the only file was cancelled: the panel goes, and the person stays on the page.
    if (outcome === 'nothing') return;
    leadOn();
    showShortToast(translate('uploadArtwork').successfullyUploaded);
  };

  /** The page's uploads have ended with it, and nothing will report on them any more. */
  const handleRestart = () => {
    if (!isUnfinished) return;
    // Ref and count are cleared along with the state; otherwise the next file would be added to
    // the dead rows and judged by old errors. `hasArrived` stays, since what has arrived is not
    // undone.
    newestRows.current = [];
    errors.current = 0;
    setRows([]);
    setIsPanelShown(false);
    void showSomeErrorHappenedAlert();
  };

  const handleMessage = (text: string, origin?: string) => {
    const message = readUploadMessage(text, origin);
    switch (message?.action) {
      case 'upload':
        return handleUpload(message.event);
      case 'showList':
        // Here the page itself says that it has finished, so the rows aren't consulted.
        return leadOn();
      case 'windowClose':
        return void setTimeout(() => view.current?.goBack(), 50);
      case 'openOverPage':
        return setSecondPage(message.url);
      case 'openSite':
        return void openUrl(message.url).catch(showNotSupportedAlert);
      case 'openInBrowser':
        // The upload screen is left first, so the person returns from the browser to the screen
        // before it.
        navigation.goBack();
        return void openUrl(message.url).catch(showNotSupportedAlert);
    }
  };

  const closeSecondPage = () => {
    setSecondPage(undefined);
    // The page believes that it has opened a window, and waits for that to close.
    setTimeout(() => view.current?.run('window.close();'), 100);
  };
  useCloseOnWayBack(secondPage !== undefined, closeSecondPage);
  // Of the second view only the wish to close is heard, so no page in it can report uploads or
  // open addresses.
  const handleSecondPageMessage = (text: string, origin?: string) => {
    if (readUploadMessage(text, origin)?.action === 'windowClose') closeSecondPage();
  };

  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <Header
        back={translate('buttons').back}
        title={titleOf(params)}
        onBackPress={() => navigation.goBack()}
      />
      {/* iPhones end the page's uploads soon after they lock themselves. */}
      {isUploading && <KeepAwake />}
      <View style={styles.page}>
        <ServicePage
          view={view}
          url={url}
          title={titleOf(params) ?? translate('controls').webPage}
          injectedScript={PAGE_SCRIPT}
          earlyScript={EARLY_SCRIPT}
          opensWindows
          onMessage={handleMessage}
          onRestart={handleRestart}
          // A closed window leaves sign-in pages in the history: each step back triggers the next until they are gone.
          onHistoryMove={(canGoBack) => canGoBack && setTimeout(() => view.current?.goBack(), 100)}
          loadingCover={
            <View style={styles.loading}>
              <Loader />
            </View>
          }
        />
        {secondPage && (
          <View style={styles.secondPage}>
            <WebView
              url={secondPage}
              title={translate('controls').webPage}
              keepsSession
              opensWindows
              injectedScript={TELL_OF_CLOSING}
              onMessage={handleSecondPageMessage}
              renderError={(description) => <BrowserErrorPage errorText={description} />}
            />
          </View>
        )}
        {isPanelShown && (
          <UploadPanel
            rows={rows}
            onCancelled={(uploadID) => handleUpload({ type: 'cancelled', uploadID })}
          />
        )}
      </View>
    </View>
  );
}

const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: colors.background },
    page: { flex: 1 },
    loading: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: isDarkTheme ? colors.modalBlackBackground : colors.loaderBackground,
    },
    secondPage: { position: 'absolute', inset: 0, backgroundColor: colors.background },
  });
