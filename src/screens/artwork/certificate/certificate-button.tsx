/*
 * Offers a button that opens a certificate of authenticity, and renders the modal that shows it.
 * The two meet in the store: a press puts the result of `certificateOf` into the modal slot, and
 * the modals take no props from here.
 */
import { SubmitButton } from '@/components/controls/submit-button';
import type { Artwork } from '@/models/artwork';
import { useAppDispatch } from '@/store/hooks';
import { openModal } from '@/store/modals';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';

import { createOutlinedStyles } from '../outlined-button';
import { certificateOf } from './certificate-data';
import { CertificateModal } from './edition-certificate';
import { NFTCertificateModal } from './nft-certificate';

interface CertificateButtonProps {
  data: Artwork;
  isFromVault: boolean;
  /** Only the current page renders the certificate: the app has a single modal slot. */
  isActive: boolean;
}

/** Shows the certificate of a work that the person owns. */
export function CertificateButton({ data, isFromVault, isActive }: CertificateButtonProps) {
  const [styles, accentColor] = useStyles(createOutlinedStyles);
  const dispatch = useAppDispatch();
  // Outside the vault there is no button. Within it, an owned token or at least one edition is
  // enough; an empty `editions` array has length 0 and doesn't count.
  if (!isFromVault || !(data.nft_data?.is_owner || data.editions?.length)) return null;
  // `entity_type` alone picks the modal, whichever of the two conditions above let the work
  // through.
  return (
    <>
      <SubmitButton
        title={translate('buttons').certificateAuthenticity}
        icon="certificate"
        iconSize={22}
        iconColor={accentColor}
        withDebounce
        onPress={() => dispatch(openModal(certificateOf(data)))}
        style={styles.button}
        titleStyle={styles.title}
      />
      {isActive && (data.entity_type === 'nft' ? <NFTCertificateModal /> : <CertificateModal />)}
    </>
  );
}
