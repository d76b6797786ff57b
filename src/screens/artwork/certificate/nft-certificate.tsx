import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Text } from '@/components/basics/text/text';
import { MODAL_KEYS } from '@/models/modal-keys';
import { NavigationService } from '@/routes/navigation-service';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { closeModal, matchesModal, type ModalRecord } from '@/store/modals';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { isIOS } from '@/theme/metrics';

import { DocumentLink } from '../nft/document-link';
import { hasMetadata, MetadataModal } from '../nft/metadata-modal';
import { type NftCertificate, toCertificateDate } from './certificate-data';
import { CertificateWindow, Field, PrintingMark, WorkName } from './certificate-window';
import { useHolder } from './use-holder';

const { NFT_CERTIFICATE } = MODAL_KEYS;

/** The certificate of an NFT, with links to its blockchain data. */
export function NFTCertificateModal() {
  const [styles, , colors] = useStyles(createStyles);
  const dispatch = useAppDispatch();
  const entry = useAppSelector(({ modals }) => modals.openedModal);
  const holder = useHolder();
  const [isMetadataOpen, setIsMetadataOpen] = useState(false);

  const data = matchesModal(entry, NFT_CERTIFICATE)
    ? ((entry as ModalRecord).data as NftCertificate)
    : undefined;
  const texts = translate('certificate');
  const { viewOnEtherscan, viewOnOpenSea, viewMetadata } = translate('nft');
  const close = () => {
    setIsMetadataOpen(false);
    dispatch(closeModal(NFT_CERTIFICATE));
  };
  const open = (url: string) => {
    close();
    NavigationService.navigate('InnerBrowser', { url });
  };

  // Otherwise the next page would show this work's certificate.
  useEffect(
    () => () => {
      dispatch(closeModal(NFT_CERTIFICATE));
    },
    [dispatch],
  );

  return (
    <CertificateWindow
      isOpen={Boolean(data)}
      onClose={close}
      picture={data?.image}
      title={texts.certificateTitle}
      chip={
        <View style={styles.chip}>
          <Icon name="Ether" size={18} color={colors.whiteText} />
          <Text style={styles.chipText}>{texts.nft}</Text>
        </View>
      }
    >
      {data && (
        <>
          <WorkName creator={data.creator} awTitle={data.awTitle} />
          <Field title={texts.issuedTo} subtitle={holder} />
          <Field title={texts.creationDate} subtitle={toCertificateDate(data.created)} />
          <Field title={texts.artistWallet} subtitle={data.creatorAddress} />
          <Field title={texts.collectorWallet} subtitle={data.ownerAddress} />
          <View style={styles.links}>
            {!isIOS && data.etherscanLink ? (
              <DocumentLink
                icon="Etherscan"
                text={viewOnEtherscan}
                onPress={() => open(data.etherscanLink!)}
              />
            ) : null}
            {!isIOS && data.openSeaLink ? (
              <DocumentLink icon="OpenSea" text={viewOnOpenSea} onPress={() => open(data.openSeaLink!)} />
            ) : null}
            {hasMetadata(data.metadataLink) && (
              <DocumentLink icon="eye" text={viewMetadata} onPress={() => setIsMetadataOpen(true)} />
            )}
          </View>
          <PrintingMark />
          {hasMetadata(data.metadataLink) && (
            <MetadataModal
              isOpen={isMetadataOpen}
              url={data.metadataLink}
              toggleModal={(closesHost) => (closesHost ? close() : setIsMetadataOpen(false))}
            />
          )}
        </>
      )}
    </CertificateWindow>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 4,
      paddingVertical: 3,
      paddingHorizontal: 8,
      borderRadius: 5,
      backgroundColor: colors.grey,
    },
    chipText: { fontFamily: FONTS.bold, fontSize: 12, color: colors.whiteText },
    links: { gap: 14, marginTop: 20 },
  });
