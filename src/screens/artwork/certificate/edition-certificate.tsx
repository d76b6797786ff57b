import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { ModalRadioButton } from '@/components/controls/radio-button/modal-radio-button';
import { MODAL_KEYS } from '@/models/modal-keys';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { closeModal, matchesModal, type ModalRecord } from '@/store/modals';
import { translate } from '@/strings/translate';

import { type CertifiedEdition, type EditionCertificate, toCertificateDate } from './certificate-data';
import { CertificateWindow, Field, PrintingMark, WorkName } from './certificate-window';
import { useHolder } from './use-holder';

const { CERTIFICATE } = MODAL_KEYS;

/** The certificate of one of the user's editions, which they choose if they have several. */
export function CertificateModal() {
  const dispatch = useAppDispatch();
  const entry = useAppSelector(({ modals }) => modals.openedModal);
  const [chosen, setChosen] = useState<CertifiedEdition>();

  const isOpen = matchesModal(entry, CERTIFICATE);
  const { image, editions = [] } = (isOpen ? (entry as ModalRecord).data : {}) as Partial<EditionCertificate>;
  const edition = isOpen ? (chosen ?? (editions.length === 1 ? editions[0] : undefined)) : undefined;
  const texts = translate('certificate');
  const close = () => {
    setChosen(undefined);
    dispatch(closeModal(CERTIFICATE));
  };

  // Otherwise the next page would show this work's certificate.
  useEffect(
    () => () => {
      dispatch(closeModal(CERTIFICATE));
    },
    [dispatch],
  );

  return (
    <CertificateWindow
      isOpen={isOpen}
      onClose={close}
      picture={image}
      title={edition ? texts.certificateTitle : texts.selectEdition}
    >
      {edition ? (
        <Certificate edition={edition} />
      ) : (
        <View role="radiogroup" aria-label={texts.selectEdition}>
          {editions.map((each) => (
            <ModalRadioButton
              key={each.id}
              text={`${texts.edition} #${each.edition_number} / ${each.numberOfEditions}`}
              selected={false}
              onPress={() => setChosen(each)}
            />
          ))}
        </View>
      )}
    </CertificateWindow>
  );
}

function Certificate({ edition }: { edition: CertifiedEdition }) {
  const texts = translate('certificate');
  const holder = useHolder();
  const { edition_number, numberOfEditions, artistsProof, creator, awTitle } = edition;
  const proofs = Number(artistsProof) ? ` + ${artistsProof} ${texts.ap}` : '';
  return (
    <>
      <WorkName creator={creator} awTitle={awTitle} />
      <Field title={texts.issuedTo} subtitle={holder} />
      <Field title={texts.dateOfIssue} subtitle={toCertificateDate(edition.modified)} />
      <Field title={texts.editionNumber} subtitle={`${edition_number} / ${numberOfEditions}${proofs}`} />
      <Field title={texts.issuedBy} subtitle={creator} />
      <Field title={texts.certificateNumber} subtitle={edition.serial_number} />
      <PrintingMark />
    </>
  );
}
