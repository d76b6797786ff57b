/*
 * Edits the terms of a work and its price, currency, edition size and artist proofs, with the
 * total below them. The values live in the parent's form and change through `set`; only the note
 * of which numbers were typed in is kept here. Each render finds the faults anew, with the same
 * function that judges whether the form can be saved. With other terms the price block stays
 * visible but dimmed and out of use, and its values remain in the form.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { CheckRow } from '@/components/forms/form/check-row';
import { InputSelect } from '@/components/forms/form/input-select';
import { NumberInput } from '@/components/forms/form/number-input';
import { currencyTypes, termTypes } from '@/models/artwork-codes';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { type ArtworkForm, findSaleFaults, isForSale } from './artwork-form';
import type { ArtworkFields } from './use-artwork-editor';

/**
 * Multiplies the price by the copies, without the artist proofs: '12.5' and '10' give 125. An
 * empty field counts as 0, so the total is 0 while one of the two is missing.
 */
function getTotal({ currency, price, totalCopies }: ArtworkForm) {
  // A currency that isn't in the list gives no symbol; without the fallback, the total would begin
  // with the word undefined.
  const symbol = currencyTypes.find(({ id }) => id === currency)?.currencySymbol ?? '';
  // The fixed locale groups digits the same way on every device: 100000 becomes 100,000.
  return symbol + (Number(price) * Number(totalCopies)).toLocaleString('en-US');
}

/**
 * Extends the editor's form object so that the screen can spread it in whole. `changed` is needed
 * here because the maximums apply only to edited fields.
 */
interface SaleFieldsProps extends ArtworkFields {
  /** True for NFTs, which are sold elsewhere. */
  areTermsFixed: boolean;
}

/**
 * Fixed terms disable just the select for the terms. The price block depends on the terms alone,
 * so it can still be edited if they are for sale.
 */
export function SaleFields({ values, set, changed, areTermsFixed }: SaleFieldsProps) {
  const [styles] = useStyles(createStyles);
  const texts = translate('editArtwork');
  const toasts = translate('toastMessages');
  // Empty under other terms, so a closed block shows no errors, not even for fields that were
  // typed in before.
  const faults = findSaleFaults(values, changed);
  // While this is false, the block is marked as inert and hidden from screen readers, and its
  // style stops touches and dims it.
  const isOpen = isForSale(values);
  /** Fields that were typed in: a form begins without errors. */
  const [typed, setTyped] = useState<Partial<Record<keyof ArtworkForm, boolean>>>({});

  // Called as a function instead of being used as a component: a component defined here would be a
  // new type at each render, so React would remount the input and it would lose focus while
  // typing. The artist proofs pass no fault and so never show an error.
  const renderNumber = (field: 'price' | 'totalCopies' | 'artistProofs', label: string, fault?: string) => (
    <NumberInput
      label={label}
      value={values[field]}
      onChangeText={(number) => {
        // Entries are only ever added, so from the first keystroke on the field shows its fault
        // whenever it has one: clearing a price of 80 brings up the message about the minimum at
        // once.
        setTyped({ ...typed, [field]: true });
        set(field)(number);
      }}
      error={typed[field] ? fault : undefined}
      contentContainerStyle={styles.field}
    />
  );

  return (
    <View>
      <InputSelect
        label={texts.artworkTerms}
        data={termTypes}
        defaultId={values.terms}
        onSelect={(id) => set('terms')(id as ArtworkForm['terms'])}
        info={texts.mediaSaleVisibility}
        disabled={areTermsFixed}
      />
      <View inert={!isOpen} aria-hidden={!isOpen} style={[styles.prices, !isOpen && styles.closed]}>
        <View style={styles.row}>
          {renderNumber('price', texts.pricePerEdition, faults.price)}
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
        <CheckRow
          isRound
          scale={0.8}
          label={texts.hidePrice}
          isChecked={values.hidePrice}
          onPress={() => set('hidePrice')(!values.hidePrice)}
        />
        <View style={styles.row}>
          {renderNumber('totalCopies', texts.editionOf, faults.totalCopies)}
          <Text style={[styles.text, styles.sign]}>+</Text>
          {renderNumber('artistProofs', texts.artistProof)}
          <Text style={[styles.text, styles.sign]}>{texts.ap}</Text>
        </View>
        <Text style={styles.text}>
          {texts.totalPrice}
          {getTotal(values)}
        </Text>
      </View>
    </View>
  );
}

/**
 * `closed` is laid over `prices` and changes neither size nor margin, so nothing moves when the
 * terms change. Fields with `flex: 1` share the width that the signs between them leave.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    prices: { gap: 20, marginTop: 20 },
    closed: { opacity: 0.5, pointerEvents: 'none' },
    row: { flexDirection: 'row', alignItems: 'flex-start', gap: 16 },
    field: { flex: 1 },
    text: { fontFamily: FONTS.medium, fontSize: 15, lineHeight: 21, color: colors.text },
    // Aligned with the text in the fields.
    sign: { marginTop: 30 },
  });
