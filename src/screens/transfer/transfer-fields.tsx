/*
 * Draws the transfer form for a work or a channel and passes edits back to the state held by
 * `useTransfer`. The chosen action decides, through `partsOf`, which groups of fields appear. The
 * small components below receive the whole `form` and read and write their field by its name, so
 * no value is stored in them. Sending, leaving and the permission to send come from the hook; the
 * open state of the help sheet is kept here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { CheckRow } from '@/components/forms/form/check-row';
import { FormBar } from '@/components/forms/form/form-bar';
import { FormHeading } from '@/components/forms/form/form-heading';
import { FormScreen } from '@/components/forms/form/form-screen';
import { InputSelect } from '@/components/forms/form/input-select';
import { ModalInput } from '@/components/forms/form/modal-input';
import { NumberInput } from '@/components/forms/form/number-input';
import { RegInput } from '@/components/forms/form/reg-input';
import { FormModalHeader } from '@/components/headers/header/form-modal-header';
import { AppleLikeModal } from '@/components/sheets/bottom-modals/apple-like-modal';
import { currencyTypes, periods } from '@/models/artwork-codes';
import { TRANSFER_ACTIONS as ID } from '@/models/transfer';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { AboutArtworkTransfer, AboutChannelTransfer } from './about-transfer';
import { FormNote } from './form-note';
import { RecipientField } from './recipient-field';
import { findFaults, NO_PASSWORD, partsOf, type TransferForm } from './transfer-form';
import type { TransferSubject } from './transfer-subject';
import { type Preparation, useTransfer } from './use-transfer';

/**
 * In characters. canSend doesn't check the length, so the limit on the input has to hold it.
 */
const MAX_DESCRIPTION = 500;

/**
 * Picks the note by the action's id, from separate sets for works and channels, because both use
 * the ids PRIVATE and PREVIEW with different texts. Channels are offered just those two, so their
 * set is shorter.
 */
function noteFor(action: string | undefined, isArtwork: boolean): string | undefined {
  const notes = translate('notes');
  // Partial, so that the type admits an id without a note and the result may be undefined.
  const texts: Partial<Record<string, string>> = isArtwork
    ? {
        [ID.PRIVATE]: notes.privateArtworkNote,
        [ID.LOAN_NO_FEE]: notes.loanNoFeeArtworkNote,
        [ID.LOAN]: notes.loanArtworkNote,
        [ID.OWNERSHIP]: notes.ownershipArtworkNote,
        [ID.PURCHASE]: notes.purchaseArtworkNote,
        [ID.CONSIGN]: notes.consignArtworkNote,
        [ID.PREVIEW]: notes.previewArtwokNote,
      }
    : { [ID.PRIVATE]: notes.privateChannelNote, [ID.PREVIEW]: notes.previewChannelNote };
  // With no action chosen yet, the fallback key matches no note and the result is undefined.
  return texts[action ?? ''];
}

interface TransferFieldsProps {
  title: string;
  /**
   * Its `isArtwork` selects the texts, the note, the help and the parts that can appear.
   */
  subject: TransferSubject;
  /**
   * Supplies the choices for the edition and resolution lists, and is handed to the hook as well.
   */
  preparation: Preparation;
}

export function TransferFields({ title, subject, preparation }: TransferFieldsProps) {
  const [styles] = useStyles(createStyles);
  // `canSend` controls whether the send bar is shown, and `isSending` marks both the bar and the
  // screen as busy.
  const { form, actions, canSend, isSending, askToSend, leave } = useTransfer(subject, preparation);
  const [isHelpOpen, setIsHelpOpen] = useState(false);
  // `set(field)` returns the setter of that field. Ids from the lists are turned into strings
  // first, except `editionId`: buildActions compares it with `===`, so a converted number would no
  // longer find its edition.
  const { values, set } = form;
  const { isArtwork } = subject;
  // Worked out anew on each render, so another action changes the visible parts at once. PURCHASE,
  // for example, gives a price and a specific edition but no period; for a channel all parts are
  // false.
  const parts = partsOf(values.action, isArtwork);
  const texts = translate('transfer');
  // Opens the sheet from the note and from the link at the bottom, and closes it too. As it flips
  // the state, a call to `onClose` while the sheet is closed would open it.
  const toggleHelp = () => setIsHelpOpen(!isHelpOpen);

  // The password field holds NO_PASSWORD until it is used. Focus empties it so that typing starts
  // afresh, and leaving it empty puts NO_PASSWORD back, shown in grey. canSend refuses both states
  // while the password option is ticked, so the filler can't be sent as a password.
  return (
    <FormScreen
      header={<FormModalHeader title={title} onExitPress={leave} />}
      footer={
        <FormBar text={translate('buttons').send} onPress={askToSend} loading={isSending} show={canSend} />
      }
      isSaving={isSending}
    >
      <View style={styles.fields}>
        <Picture source={subject.image} contentFit="cover" style={styles.picture} />
        <RegInput disabled label={isArtwork ? texts.artworkTitle : texts.channelName} value={subject.name} />
        <View>
          <InputSelect
            label={texts.selectTransferType}
            placeholder={texts.selectTransferType}
            data={actions}
            defaultId={values.action}
            onSelect={(id) => set('action')(String(id))}
          />
          <FormNote
            text={noteFor(values.action, isArtwork)}
            touchableText={texts.learnMore}
            onPress={toggleHelp}
            containerStyles={styles.note}
          />
        </View>
        {(parts.price || parts.period) && <Terms form={form} parts={parts} />}
        {parts.specificEdition && (
          <Option form={form} field="isSpecificEdition" label={texts.specificEdition}>
            <InputSelect
              label={texts.editionNumber}
              data={preparation.editions}
              defaultId={values.editionId}
              onSelect={(id) => set('editionId')(id)}
            />
          </Option>
        )}
        <Option
          form={form}
          field="isPassword"
          label={`${texts.protect} ${subject.noun} ${texts.withAPassword}`}
        >
          <RegInput
            type="password"
            alwaysOnIcon
            defaultPassword={NO_PASSWORD}
            placeholder={texts.password}
            value={values.password}
            onChangeText={(text) => set('password')(text)}
            onFocus={() => values.password === NO_PASSWORD && set('password')('')}
            onBlur={() => !values.password && set('password')(NO_PASSWORD)}
            autoCapitalize="none"
            autoCorrect={false}
            autoComplete="off"
            style={values.password === NO_PASSWORD && styles.resting}
          />
        </Option>
        {parts.download && (
          <Option form={form} field="isDownload" label={texts.allowDownload}>
            <InputSelect
              label={texts.artworkResolution}
              data={preparation.resolutions}
              defaultId={values.resolution}
              onSelect={(id) => set('resolution')(String(id))}
            />
          </Option>
        )}
        {parts.editionInformation && (
          <Option form={form} field="isEditionInformation" label={texts.shareEditionInformation}>
            <View style={styles.row}>
              <Text style={[styles.text, styles.sign]}>{texts.edition}</Text>
              <NumberField form={form} field="edition" label="#" />
              <Text style={[styles.text, styles.sign]}>/</Text>
              <NumberField form={form} field="editionOf" label={texts.of} />
              <Text style={[styles.text, styles.sign]}>+</Text>
              <NumberField form={form} field="editionAP" label={texts.ap} />
            </View>
          </Option>
        )}
        <RecipientField email={values.email} setEmail={set('email')} />
        <ModalInput
          title={texts.description}
          placeholder={texts.addShrotDescription}
          value={values.description}
          onChangeText={(text) => set('description')(text)}
          maxLength={MAX_DESCRIPTION}
        />
        <PressableOpacity onPress={toggleHelp} style={styles.help}>
          <Text style={styles.helpText}>
            {isArtwork ? texts.aboutArtTransfer : texts.aboutChannelTransfer}
          </Text>
        </PressableOpacity>
      </View>
      <AppleLikeModal
        isOpen={isHelpOpen}
        onClose={toggleHelp}
        titleText={isArtwork ? texts.whatIsTransfer : texts.whatIsTransferChannel}
        closeText={translate('buttons').close}
      >
        {isArtwork ? <AboutArtworkTransfer /> : <AboutChannelTransfer />}
      </AppleLikeModal>
    </FormScreen>
  );
}

/**
 * Derived from the hook, so the components below follow a change of its form without a second
 * declaration.
 */
type Form = ReturnType<typeof useTransfer>['form'];

/** The price, and how long a loan lasts. */
function Terms({ form, parts }: { form: Form; parts: ReturnType<typeof partsOf> }) {
  const [styles] = useStyles(createStyles);
  const { values, set } = form;
  const texts = translate('transfer');
  const toasts = translate('toastMessages');
  // Faults exist for edited fields alone. A stored price of 250000 shows no error until the user
  // changes it, while a typed 100001 is over the limit of 100000 and does.
  const faults = findFaults(form);
  // A loan with a fee shows both groups, a free loan just the period, and a purchase just the
  // price.
  return (
    <>
      {parts.price && (
        <View>
          <FormHeading>{texts.setPrice}</FormHeading>
          <View style={styles.row}>
            <NumberField form={form} field="price" label={texts.price} error={faults.price} />
            <InputSelect
              label={texts.currency}
              modalTitle={texts.selectCurrency}
              data={currencyTypes}
              defaultId={values.currency}
              onSelect={(id) => set('currency')(String(id))}
              disabledAlertTitle={toasts.currencyNotSupportedTitle}
              disabledAlertSubtitle={toasts.currencyNotSupportedSubtitle}
              containerStyles={styles.field}
            />
          </View>
        </View>
      )}
      {parts.period && (
        <View>
          <FormHeading>{texts.timeLimit}</FormHeading>
          <View style={styles.row}>
            <NumberField form={form} field="period" label={texts.number} error={faults.period} />
            <InputSelect
              label={texts.period}
              placeholder={texts.period}
              modalTitle={texts.selectPeriod}
              data={periods}
              defaultId={values.periodType}
              onSelect={(id) => set('periodType')(String(id))}
              containerStyles={styles.field}
            />
          </View>
        </View>
      )}
    </>
  );
}

interface OptionProps {
  form: Form;
  /**
   * Limited to the true-or-false fields, because the row toggles the value by negating it.
   */
  field: 'isSpecificEdition' | 'isPassword' | 'isDownload' | 'isEditionInformation';
  label: string;
  /** Shown while the option is ticked. */
  children: React.ReactNode;
}

/**
 * A ticked row with the fields that depend on it. Unticking removes those fields from the screen
 * but leaves their values in the form, so ticking again brings them back; canSend and buildActions
 * ignore them meanwhile.
 */
function Option({ form: { values, set }, field, label, children }: OptionProps) {
  const [styles] = useStyles(createStyles);
  return (
    <View style={styles.option}>
      <CheckRow isRound label={label} isChecked={values[field]} onPress={() => set(field)(!values[field])} />
      {values[field] && children}
    </View>
  );
}

interface NumberFieldProps {
  form: Form;
  /**
   * Going through Pick makes the compiler reject a name that TransferForm lacks. These fields all
   * hold text, even though they stand for numbers.
   */
  field: keyof Pick<TransferForm, 'price' | 'period' | 'edition' | 'editionOf' | 'editionAP'>;
  label: string;
  /**
   * Passed for the price and the period; the edition numbers have no message of their own.
   */
  error?: string;
}

/**
 * Hands the typed text to the form unconverted, so an empty field stays distinct from zero until
 * findFaults converts it. There, an edited empty price counts as 0 and is reported as too low.
 */
function NumberField({ form: { values, set }, field, label, error }: NumberFieldProps) {
  const [styles] = useStyles(createStyles);
  return (
    <NumberInput
      placeholder={label}
      value={values[field]}
      onChangeText={set(field)}
      error={error}
      contentContainerStyle={styles.field}
    />
  );
}

/**
 * Shared by all the components of the form. The border of the picture exists in the dark theme
 * alone, as spreading `false` adds nothing. `field` lets neighbours in a row share its width
 * equally.
 */
const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    fields: { gap: 20, paddingTop: 10 },
    picture: {
      aspectRatio: 1.77,
      borderRadius: 4,
      ...(isDarkTheme && { borderWidth: 1, borderColor: colors.separator }),
    },
    // Close to the list that it explains.
    note: { marginTop: 13, marginBottom: 0 },
    option: { gap: 8 },
    resting: { color: colors.greyText },
    row: { flexDirection: 'row', alignItems: 'flex-start', gap: 16 },
    field: { flex: 1 },
    text: { fontFamily: FONTS.medium, fontSize: 15, lineHeight: 21, color: colors.text },
    // Aligned with the text in the fields.
    sign: { marginTop: 30 },
    help: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 44 },
    helpText: { fontFamily: FONTS.medium, fontSize: 16, color: colors.accentColor },
  });
