/*
 * Edits what is shown over the art: the logo with its text, the credit strip and the QR code. The
 * values live in Appearance and go through editAppearance, which replaces nested objects whole, so
 * each helper here spreads the old object before changing a field. The switches decide which parts
 * are visible: the logo text needs the logo, and the QR code section needs a strip that isn't NONE
 * and whose Type includes Q. The only local state is whether the fields for a custom QR address
 * are open.
 */
import { useState } from 'react';

import { LabelValueDropDown } from '@/components/displays/setting-rows/label-value-drop-down';
import { MyColorPicker } from '@/components/displays/setting-rows/my-color-picker';
import { NumericInput } from '@/components/displays/setting-rows/numeric-input';
import { OnOffSetting } from '@/components/displays/setting-rows/on-off-setting';
import { PercentSlider } from '@/components/displays/setting-rows/percent-slider';
import { SubsectionTitle } from '@/components/displays/setting-rows/subsection-title';
import { TextSetting } from '@/components/displays/setting-rows/text-setting';
import type { PlayerDeviceSettings } from '@/models/display';
import { secondsToWords } from '@/strings/seconds-to-words';
import { translate } from '@/strings/translate';

import { SettingsPage } from '../settings-page';
import { APPEARANCE } from '../settings-parts';
import { toggleElement, type CreditStrip } from './credit-strip';
import { editAppearance } from './edit-appearance';

type Appearance = PlayerDeviceSettings['Appearance'];
type LogoTitle = NonNullable<Appearance['logoTitle']>;

const getTexts = () => translate('screens.remote.settingsScreen.elementsOnScreen');

/**
 * The options follow the order of keys, not that of the texts.
 */
const toOptions = <Key extends string>(texts: Record<Key, string>, keys: readonly Key[]) =>
  keys.map((key) => ({ key, label: texts[key] }));

/** What a player draws over the art. */
export function ElementsOnScreen() {
  // Logo and strip fields may be missing from the settings: the logo then counts as off, and the
  // strip section offers just its mode.
  const texts = getTexts();
  return (
    <SettingsPage title={texts.title} part={APPEARANCE}>
      {({ Appearance: { alwaysDisplayLogo = false, AwCreditStrip: strip, logoTitle, QR } }) => (
        <>
          <OnOffSetting
            label={texts.orvoLogo}
            value={alwaysDisplayLogo}
            onChange={() => editAppearance({ alwaysDisplayLogo: !alwaysDisplayLogo })}
          />
          <Strip strip={strip} />
          {alwaysDisplayLogo && <LogoText title={logoTitle} />}
          {strip && strip.Mode !== 'NONE' && strip.Content?.Type?.includes('Q') && (
            <QrCode strip={strip} code={QR} />
          )}
        </>
      )}
    </SettingsPage>
  );
}

/**
 * Replaces the strip as a whole, so callers pass a complete one.
 */
const setStrip = (strip: CreditStrip) => editAppearance({ AwCreditStrip: strip });

/**
 * In the mode dropdown, the spread order matters: defaults first, then the existing strip, then
 * the new Mode. Choosing ALWAYS without a strip gives ALWAYS with 10 seconds and both elements,
 * while an existing strip keeps its own Duration and Content. The merge is shallow, so a Content
 * that is present isn't filled up from the defaults.
 */
function Strip({ strip }: { strip: CreditStrip | undefined }) {
  const texts = getTexts();
  const modes = toOptions(texts.creditStripOptions, ['AUTO', 'ALWAYS', 'NONE', 'START']);
  // Only Start is displayed, yet the input writes the same number to Start and End; entering 15
  // stores 15 for both.
  const start = strip?.Duration?.Start ?? 0;
  // Type lists the visible elements, so "C Q" shows both switches on and "Q" only the one for the
  // QR code.
  const type = strip?.Content?.Type ?? '';
  return (
    <>
      <LabelValueDropDown
        label={texts.creditStrip}
        hint={texts.creditStripHint}
        options={modes}
        selected={strip?.Mode}
        selectedText={modes.find(({ key }) => key === strip?.Mode)?.label}
        // Defaults for players without a strip: both elements.
        onChange={(Mode) =>
          setStrip({
            Duration: { Start: 10, End: 10 },
            Content: { Type: 'C Q', Url: '', Title: '' },
            ...strip,
            Mode,
          })
        }
      />
      {strip?.Mode === 'START' && (
        <NumericInput
          embedded
          label={texts.creditStripAutoHideInput}
          hint={texts.creditStripAutoHideInputHint}
          value={start}
          comment={secondsToWords(start)}
          onChange={(seconds) => setStrip({ ...strip, Duration: { Start: seconds, End: seconds } })}
        />
      )}
      {strip && strip.Mode !== 'NONE' && (
        <>
          <OnOffSetting
            embedded
            label={texts.artworkCreditLine}
            value={type.includes('C')}
            onChange={() => setStrip(toggleElement(strip, 'C'))}
          />
          <OnOffSetting
            embedded
            label={texts.qrCode}
            value={type.includes('Q')}
            onChange={() => setStrip(toggleElement(strip, 'Q'))}
          />
        </>
      )}
    </>
  );
}

/**
 * Settings of the text under the logo, shown while the logo is on. The detail rows appear once the
 * text itself is switched on.
 */
function LogoText({ title }: { title: LogoTitle | undefined }) {
  const texts = getTexts();
  // Keeps the other title fields, which editAppearance would otherwise drop. Colors are stored
  // here with a leading # that the pickers' result lacks, unlike the cover colors on the
  // appearance page. The font size is stored as text, so 24 becomes "24".
  const change = (fields: Partial<LogoTitle>) =>
    editAppearance({ logoTitle: { ...title, ...fields } as LogoTitle });
  return (
    <>
      <SubsectionTitle label={texts.orvoLogoAdvancedSubtitle} />
      <OnOffSetting
        label={texts.displayTextBelowLogo}
        value={title?.IsChecked}
        onChange={() => change({ IsChecked: !title?.IsChecked })}
      />
      {title?.IsChecked && (
        <>
          <TextSetting label={texts.text} value={title.Text} onChange={(Text) => change({ Text })} />
          <TextSetting label={texts.font} value={title.Font} />
          <MyColorPicker
            nested
            label={texts.fontColor}
            value={title.Color ?? '#FFFFFF'}
            onChange={(color) => change({ Color: `#${color}` })}
          />
          <MyColorPicker
            nested
            label={texts.backgroundColor}
            value={title.BGColor ?? '#000000'}
            onChange={(color) => change({ BGColor: `#${color}` })}
          />
          <PercentSlider
            nested
            noPercent
            minValue={8}
            maxValue={72}
            label={texts.fontSize}
            value={title.FontSize ?? 8}
            onChange={(size) => change({ FontSize: String(size) })}
          />
        </>
      )}
    </>
  );
}

/**
 * The size belongs to the QR object, but the address and its title belong to the strip's Content,
 * so this section writes to two places.
 */
function QrCode({ strip, code }: { strip: CreditStrip; code: Appearance['QR'] }) {
  const texts = getTexts();
  // A player without a stored size is shown as S; nothing is written until the user chooses.
  const { size = 'S' } = code ?? {};
  // Keeps the fields for a custom address visible while it is still empty.
  const [isCustom, setIsCustom] = useState(false);
  const { Url: address = '', Title: title } = strip.Content;
  // The fields are open if the user asked for them or an address is already stored, so a saved
  // custom address shows up as CUSTOM on first render.
  const hasFields = isCustom || address !== '';
  const setContent = (fields: Partial<CreditStrip['Content']>) =>
    setStrip({ ...strip, Content: { ...strip.Content, ...fields } });
  // S has to stay first, since the size dropdown falls back to the first label when the stored
  // size isn't listed.
  const sizes = toOptions(texts.qrCodeSizeOptions, ['S', 'M', 'L']);
  const addresses = toOptions(texts.qrCodeURLOptions, ['AW', 'CUSTOM']);

  return (
    <>
      <SubsectionTitle label={texts.qrCodeAdvancedSubtitle} />
      <LabelValueDropDown
        label={texts.qrCodeSize}
        options={sizes}
        selected={size}
        selectedText={(sizes.find(({ key }) => key === size) ?? sizes[0]).label}
        onChange={(chosen) => editAppearance({ QR: { ...code, size: chosen } })}
      />
      <LabelValueDropDown
        label={texts.qrCodeURL}
        options={addresses}
        selected={hasFields ? 'CUSTOM' : 'AW'}
        selectedText={texts.qrCodeURLOptions[hasFields ? 'CUSTOM' : 'AW']}
        onChange={(chosen) => {
          // Choosing CUSTOM only opens the fields and edits no settings yet. Choosing AW has to
          // reset both this flag and the stored address, because either one alone would keep the
          // fields open. The title stays in Content.
          setIsCustom(chosen === 'CUSTOM');
          if (chosen === 'AW') setContent({ Url: '' });
        }}
      />
      {hasFields && (
        <>
          <TextSetting
            label={texts.qrCodeCustomURL}
            value={address}
            onChange={(Url) => {
              // For an address that was already stored the flag is still false, so without this
              // line the input would vanish as soon as the user deleted its last character.
              setIsCustom(true);
              setContent({ Url });
            }}
          />
          <TextSetting
            label={texts.qrCodeCustomURLTitle}
            value={title}
            onChange={(Title) => setContent({ Title })}
          />
        </>
      )}
    </>
  );
}
