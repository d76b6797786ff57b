/*
 * Lays out the registration and form inputs in states such as empty, required, filled, failing and
 * disabled. Fields meant to be tried out are tied to local state, while the others have a fixed
 * value or only report to a no-op. Nothing is submitted or stored, so what is typed is gone once a
 * specimen unmounts.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { InputSelect } from '@/components/forms/form/input-select';
import { ModalInput } from '@/components/forms/form/modal-input';
import { PhoneNumberInput } from '@/components/forms/form/phone-number-input';
import { RegCountrySelect } from '@/components/forms/form/reg-country-select';
import { RegEmailInput } from '@/components/forms/form/reg-email-input';
import { RegInput } from '@/components/forms/form/reg-input';
import { RegSearch } from '@/components/forms/form/reg-search';
import { RegStateSelect } from '@/components/forms/form/reg-state-select';
import { RegUrlInput } from '@/components/forms/form/reg-url-input';
import { RegValidInput } from '@/components/forms/form/reg-valid-input';
import { GENDERS } from '@/models/registration';

/**
 * Takes no parameters and returns undefined, which lets it stand in for callbacks with different
 * argument lists.
 */
const ignore = () => undefined;

/**
 * "Empty" and "Required" share `name`, so text typed into one appears in both. "Filled" and "With
 * an error" pass constant values and ignore changes, so their `value` prop never moves from what
 * is written here.
 */
export function TextFields() {
  const [name, setName] = useState('');
  // Starts with text so that the password field has something to mask or reveal from the first
  // render.
  const [password, setPassword] = useState('orvo1234');
  const [query, setQuery] = useState('lake');
  return (
    <View style={styles.column}>
      <RegInput label="Empty" value={name} onChangeText={setName} />
      <RegInput label="Required" required value={name} onChangeText={setName} />
      <RegInput label="Filled" required value="Ana Lopes" onChangeText={ignore} />
      <RegInput label="With an error" value="Ana" onChangeText={ignore} error="Required field" />
      <RegInput label="Password" type="password" value={password} onChangeText={setPassword} alwaysOnIcon />
      <RegInput label="Not editable" disabled value="Gallery" />
      <RegSearch value={query} onChangeText={setQuery} />
      <RegValidInput type="artworkTitle" maxLength={45} setFieldValid={ignore} />
      <RegEmailInput required setEmailValid={ignore} />
      <RegUrlInput required setURLValid={ignore} />
    </View>
  );
}

/**
 * Only choices inside the selects can change here, since every `onSelect` is ignored and the
 * component has no state. `defaultId` refers to an `id` in `genres`: "A" opens on Abstract and "L"
 * on Landscape, so renaming an id means changing these too.
 */
export function Pickers() {
  // The last entry is disabled by itself, and the alert title and subtitle on the "Genre" select
  // are there for it. That differs from the "Closed" select, which is disabled as a whole.
  const genres = [
    { id: 'A', text: 'Abstract' },
    { id: 'L', text: 'Landscape' },
    { id: 'N', text: 'Not for sale yet', disabled: true },
  ];
  return (
    <View style={styles.column}>
      <RegCountrySelect required onSelect={ignore} />
      <RegStateSelect onSelect={ignore} />
      <InputSelect label="Gender" data={GENDERS} onSelect={ignore} />
      <InputSelect
        label="Genre"
        data={genres}
        defaultId="A"
        info="People find your art by its genre."
        disabledAlertTitle="Not yet"
        disabledAlertSubtitle="This genre opens soon."
        onSelect={ignore}
      />
      <InputSelect
        label="Closed"
        data={genres}
        defaultId="L"
        disabled
        info="Nothing to choose"
        onSelect={ignore}
      />
    </View>
  );
}

/**
 * Pairs an editable bio, which has a height of 140, with a text that already breaks its limit:
 * "Light falls on the water." has 25 characters against a `maxLength` of 10. Its value is
 * constant, so it stays 15 over.
 */
export function LongTextAndPhone() {
  const [bio, setBio] = useState('');
  // Begins empty although the field receives an initial number; this state is filled only by what
  // the field reports through `onValueChange`.
  const [phone, setPhone] = useState('');
  return (
    <View style={styles.column}>
      <ModalInput
        title="My Bio"
        required
        placeholder="Tell about yourself"
        value={bio}
        onChangeText={setBio}
        height={140}
      />
      <ModalInput
        title="Too long"
        value="Light falls on the water."
        maxLength={10}
        height={null}
        onChangeText={ignore}
      />
      <PhoneNumberInput
        title="Phone Number"
        initialPhoneNumber="442079460123"
        value={phone}
        onValueChange={setPhone}
        onCountryCollingCodeChange={ignore}
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { width: '100%', maxWidth: 500, gap: 14 } });
