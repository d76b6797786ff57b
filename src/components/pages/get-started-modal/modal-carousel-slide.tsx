import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Film } from '@/components/basics/film';
import { Icon } from '@/components/basics/icon';
import { Loader } from '@/components/basics/loader/loader';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { BrowserErrorPage } from '@/components/pages/browser-error-page';
import { WebView, type WebViewHandle } from '@/platform/web-view';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import type { Guide } from './guides';

interface WebPageProps {
  url: string;
  title: string;
  onScroll: () => void;
}

function WebPage({ url, title, onScroll }: WebPageProps) {
  const [styles, accentColor] = useStyles(createStyles);
  const page = useRef<WebViewHandle>(null);
  const [isLoading, setIsLoading] = useState(true);
  const [canGoBack, setCanGoBack] = useState(false);
  return (
    <>
      <WebView
        ref={page}
        url={url}
        title={title}
        onLoadingChange={setIsLoading}
        onCanGoBackChange={setCanGoBack}
        onScroll={onScroll}
        renderError={(description) => <BrowserErrorPage errorText={description} />}
      />
      {isLoading && (
        <View style={styles.cover}>
          <Loader />
        </View>
      )}
      {canGoBack && (
        <PressableOpacity
          aria-label={translate('buttons').back}
          hitSlop={10}
          onPress={() => page.current?.goBack()}
          style={styles.back}
        >
          <Icon name="chevron-left" size={26} color={accentColor} />
        </PressableOpacity>
      )}
    </>
  );
}

interface ModalCarouselSlideProps {
  data: Guide;
  width: number;
  /** Whether the page is in front. */
  active: boolean;
  isPaused: boolean;
  fit: 'cover' | 'contain';
  onWebViewScroll: () => void;
}

/** The page of a guide. */
export function ModalCarouselSlide({
  data: { type, url = '', title = '' },
  width,
  active,
  isPaused,
  fit,
  onWebViewScroll,
}: ModalCarouselSlideProps) {
  const [styles] = useStyles(createStyles);
  return (
    <View aria-hidden={!active} style={[styles.page, { width }]}>
      {type === 'webView' ? (
        <WebPage url={url} title={title || translate('controls').webPage} onScroll={onWebViewScroll} />
      ) : type === 'video' ? (
        <Film
          uri={url}
          retries={5}
          label={title}
          muted
          loop
          paused={isPaused}
          fit={fit}
          style={styles.media}
        />
      ) : (
        <Picture source={url} alt={title} contentFit={fit} style={styles.media} />
      )}
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    page: { height: '100%' },
    media: { flex: 1 },
    cover: { position: 'absolute', inset: 0, backgroundColor: colors.extraBackground },
    back: {
      position: 'absolute',
      top: 12,
      left: 12,
      padding: 6,
      borderRadius: 20,
      backgroundColor: colors.extraBackground,
    },
  });
