/*
 * Draws the frame that a TV settings page sits in: the remote's header, a title bar, the content
 * and an optional footer in one column. The page starts the settings load itself through
 * `useTvSettingsLoad` and, by its state, puts a loader, a failure screen with a retry or the
 * children between title bar and footer. These two stay in place in all three cases. The title bar
 * is exported as well, for use without the page.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Loader } from '@/components/basics/loader/loader';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { ScreenTitle } from '@/components/basics/text/screen-title';
import { FieldsScroll } from '@/components/forms/form/fields-scroll';
import { useFormEdge } from '@/components/forms/form/use-form-edge';
import { ScreenLoadFailure } from '@/components/lists/screen-load-failure';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

import { Header as RemoteHeader } from '../header';
import { useTvSettingsLoad } from './use-settings';

interface HeaderProps {
  title: string;
  /**
   * Leaves out the back button and, with it, the thick line under the bar.
   */
  withoutBack?: boolean;
  /** A save is running. */
  loading?: boolean;
}

/** Title bar of a TV settings page, below the remote's header. */
export function Header({ title, withoutBack = false, loading = false }: HeaderProps) {
  const [styles, , colors] = useStyles(createStyles);
  return (
    <View style={!withoutBack && styles.band}>
      <View style={[styles.content, styles.header]}>
        {!withoutBack && (
          <PressableOpacity
            aria-label={translate('buttons').back}
            hitSlop={10}
            onPress={NavigationService.back}
            style={styles.back}
          >
            <Icon name="chevron-left" size={vs(20)} color={colors.text} />
          </PressableOpacity>
        )}
        <ScreenTitle style={styles.title}>{title}</ScreenTitle>
        {loading && <Loader type="inline" size={vs(40)} />}
      </View>
    </View>
  );
}

interface SettingsPageProps extends HeaderProps {
  /** Fixed below the scrolling part. */
  footer?: ReactNode;
  /** The children scroll by themselves. */
  hasOwnScroll?: boolean;
  children: ReactNode;
}

/** A page of TV settings, with their loading and failure states. */
export function TvSettingsPage({ footer, hasOwnScroll = false, children, ...header }: SettingsPageProps) {
  const [styles] = useStyles(createStyles);
  // `keyboard` pads the whole page, so the footer moves up with it, while `inset` goes only into
  // the scrolled content.
  const { keyboard, inset } = useFormEdge();
  // Called without `isFresh`: if the store already holds the settings, the children show at once,
  // without a loader.
  const { isLoading, hasFailed, retry } = useTvSettingsLoad();

  // The children mount only after a load that left settings to show, so they needn't handle the
  // loading state themselves.
  const renderContent = () => {
    if (isLoading) return <Loader />;
    if (hasFailed) return <ScreenLoadFailure isPartOfScreen onRetry={retry} />;
    // Such children get neither the centred column nor the bottom padding from here and must bring
    // their own.
    if (hasOwnScroll) return children;
    return (
      <FieldsScroll contentContainerStyle={[styles.content, { paddingBottom: inset + vs(30) }]}>
        {children}
      </FieldsScroll>
    );
  };
  return (
    <View style={[styles.page, { paddingBottom: keyboard }]}>
      <RemoteHeader />
      <Header {...header} />
      {renderContent()}
      {footer}
    </View>
  );
}

/**
 * `content` is shared by the title bar and the scrolled fields, so that both keep the same centred
 * column of at most 700 on wide screens.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.background },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: hs(12),
      minHeight: vs(60),
      paddingHorizontal: hs(20),
    },
    band: { borderBottomWidth: vs(8), borderColor: colors.separator },
    back: {
      alignItems: 'center',
      justifyContent: 'center',
      width: vs(34),
      height: vs(34),
      borderRadius: vs(17),
      backgroundColor: colors.componentBackground,
    },
    title: { flexShrink: 1, fontFamily: FONTS.bold, fontSize: vs(22), color: colors.title },
    content: { width: '100%', maxWidth: 700, alignSelf: 'center' },
  });
