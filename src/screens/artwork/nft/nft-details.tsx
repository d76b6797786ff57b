/*
 * Draws the blockchain section of a work: its creator, then links to pages about the token and to
 * its metadata. The page links share one sheet: `openPage` stores the address and title and opens
 * it, and the web view inside reports its loading, which puts a loader over the page. Metadata has
 * its own modal, mounted only when its link contains "http". `Creator` shows either the artist or
 * the wallet, and its button opens the artist's page or copies the wallet's address.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { openAuthorPage } from '@/actions/open-artist-page';
import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Loader } from '@/components/basics/loader/loader';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { BrowserErrorPage } from '@/components/pages/browser-error-page';
import { AppleLikeModal } from '@/components/sheets/bottom-modals/apple-like-modal';
import type { Artwork } from '@/models/artwork';
import { copyText } from '@/platform/clipboard';
import { showShortToast } from '@/platform/short-toast';
import { WebView } from '@/platform/web-view';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { isIOS } from '@/theme/metrics';
import { getProfileImage } from '@/view-models/profile-image';

import { DocumentLink } from './document-link';
import { hasMetadata, MetadataModal } from './metadata-modal';

/**
 * The toast waits for the copy to finish, so a rejected copy isn't announced as done.
 */
async function copyAddress(address: string) {
  await copyText(address);
  showShortToast(translate('toastMessages').copied);
}

/** A work's blockchain data: its creator, and links to pages about it. */
export function AwNFTDetails({ data }: { data: Artwork }) {
  const [styles, , colors] = useStyles(createStyles);
  // Undefined until a page link is first pressed, which keeps the web view unmounted until then.
  // Closing the sheet changes only `isPageOpen`, so the title and the page stay in place while the
  // sheet goes away.
  const [page, setPage] = useState<{ url: string; title: string }>();
  const [isPageOpen, setIsPageOpen] = useState(false);
  // Set by the web view. While true, a loader on the background colour covers the whole page area.
  const [isPageLoading, setIsPageLoading] = useState(false);
  const [isMetadataOpen, setIsMetadataOpen] = useState(false);
  const texts = translate('nft');
  // Without `nft_data` all three links are undefined: the rows are still drawn, but disabled, and
  // the metadata modal isn't mounted.
  const { metadata_link, etherscan_link, openSea_link } = data.nft_data ?? {};

  // The default only satisfies the optional type of the links: a row whose link is missing or
  // empty is disabled and can't call this. A second link replaces the first page in the same
  // sheet.
  const openPage = (title: string, url = '') => {
    setPage({ title, url });
    setIsPageOpen(true);
  };

  return (
    <View style={styles.section}>
      <Creator data={data} />
      <Text role="heading" style={styles.heading}>
        {texts.details}
      </Text>
      {!isIOS && (
        <>
          <DocumentLink
            icon="Etherscan"
            text={texts.viewOnEtherscan}
            isDisabled={!etherscan_link}
            onPress={() => openPage(texts.viewOnEtherscan, etherscan_link)}
          />
          <DocumentLink
            icon="OpenSea"
            text={texts.viewOnOpenSea}
            isDisabled={!openSea_link}
            onPress={() => openPage(texts.viewOnOpenSea, openSea_link)}
          />
        </>
      )}
      <DocumentLink
        icon="eye"
        text={texts.viewMetadata}
        isDisabled={!hasMetadata(metadata_link)}
        onPress={() => setIsMetadataOpen(true)}
      />
      {hasMetadata(metadata_link) && (
        <MetadataModal
          isOpen={isMetadataOpen}
          url={metadata_link}
          toggleModal={() => setIsMetadataOpen(false)}
        />
      )}
      <AppleLikeModal
        isOpen={isPageOpen}
        onClose={() => setIsPageOpen(false)}
        label={page?.title}
        closeText={translate('buttons').close}
        isCrossButtonShow
        contentContainerStyle={styles.sheet}
      >
        <View style={styles.pageHeader}>
          <Icon name="for-you" size={22} color={colors.easyGrey} />
          <Text role="heading" style={styles.pageTitle}>
            {page?.title}
          </Text>
        </View>
        <View style={styles.page}>
          {page && (
            <WebView
              url={page.url}
              title={page.title}
              onLoadingChange={setIsPageLoading}
              renderError={(errorText) => <BrowserErrorPage errorText={errorText} />}
            />
          )}
          {isPageLoading && (
            <View style={styles.loading}>
              <Loader />
            </View>
          )}
        </View>
      </AppleLikeModal>
    </View>
  );
}

/** The artist, if known; the wallet for tokens that the user owns or follows. */
function Creator({ data: { artist, nft_data } }: { data: Artwork }) {
  // The second value is the accent colour, used for the button's icon; the third is the whole
  // palette, needed for the icon on the wallet's grey disc.
  const [styles, accentColor, colors] = useStyles(createStyles);
  const { is_owner, is_following, creator_address: wallet } = nft_data ?? {};
  // The artist is shown only if the work has an artist id and the user neither owns nor follows
  // the token. With the id 7 and `is_owner` true this is false, so the wallet is shown although
  // the artist is known. Without `nft_data` both flags are undefined and the id alone decides.
  const isArtist = Boolean(artist.user_id) && !is_owner && !is_following;
  const { unknownArtist, unknownWalletAdress } = translate('nft');
  // `||` rather than `??`, so that an empty name or address also falls back to the "unknown" text.
  const name = isArtist ? artist.display_name || unknownArtist : wallet || unknownWalletAdress;
  // Decides what the button below does. With an address of the artist's page it is a chevron that
  // opens that page; otherwise it copies the wallet, even beside an artist's name. With neither,
  // no button is drawn, so `wallet ?? ''` there never actually copies an empty text.
  const memberUrl = isArtist ? artist.url : undefined;

  return (
    <View style={styles.creator}>
      {isArtist ? (
        <Picture
          source={getProfileImage(artist.profile_path, artist.user_id)}
          contentFit="contain"
          style={[styles.face, Boolean(artist.profile_path) && styles.round]}
        />
      ) : (
        <View style={[styles.face, styles.round, styles.wallet]}>
          <Icon name="Ether" size={36} color={colors.whiteText} />
        </View>
      )}
      <View style={styles.names}>
        {/* People recognise a wallet's address by both ends. */}
        <Text numberOfLines={1} ellipsizeMode="middle" style={styles.name}>
          {name}
        </Text>
        <Text style={styles.role}>{translate('roles').artist}</Text>
      </View>
      {memberUrl || wallet ? (
        <PressableOpacity
          aria-label={memberUrl ? name : translate('controls').copyAddress}
          hitSlop={5}
          onPress={() =>
            void (memberUrl
              ? openAuthorPage(memberUrl, translate('screensNames').artwork)
              : copyAddress(wallet ?? ''))
          }
        >
          <Icon name={memberUrl ? 'chevron-right' : 'copy'} size={34} color={accentColor} />
        </PressableOpacity>
      ) : null}
    </View>
  );
}

/**
 * `round` is half of `face` (44 / 2 = 22), which makes a circle, so the two sizes must change
 * together. The artist's picture is rounded only when there is a profile path. `sheet` and `page`
 * both stretch, which gives the web view all the height left below the 58-point header, and
 * `loading` is laid over `page` on all sides.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    section: {
      gap: 16,
      paddingTop: 20,
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: colors.separator,
    },
    creator: { flexDirection: 'row', alignItems: 'center', gap: 12 },
    face: { width: 44, height: 44 },
    round: { borderRadius: 22, overflow: 'hidden' },
    wallet: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.grey },
    names: { flex: 1 },
    name: { fontFamily: FONTS.bold, fontSize: 16, lineHeight: 22, color: colors.title },
    role: { fontFamily: FONTS.book, fontSize: 14, lineHeight: 20, color: colors.subtitle },
    heading: { fontFamily: FONTS.bold, fontSize: 18, color: colors.title },
    sheet: { flex: 1 },
    pageHeader: { alignItems: 'center', justifyContent: 'center', height: 58 },
    pageTitle: { fontFamily: FONTS.bold, fontSize: 14, color: colors.title },
    page: { flex: 1, backgroundColor: colors.background },
    loading: { position: 'absolute', inset: 0, backgroundColor: colors.background },
  });
