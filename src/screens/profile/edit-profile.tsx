/*
 * Lays out the signed-in person's profile as one form, between a header that leaves and a bar that
 * saves. Editable fields start from `values` and report back through `set`, so their edits stay in
 * the form until `save` sends them. The disabled rows show `user`, the record in the store, and
 * their buttons open other screens. `ProfilePicture` and `EditAgeRestricted` get no setter of the
 * form, so they stand outside its saving. The stored role decides which of the name, organisation
 * type and username fields appear.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { EditSwitcher } from '@/components/forms/form/edit-switcher';
import { FormBar } from '@/components/forms/form/form-bar';
import { FormScreen } from '@/components/forms/form/form-screen';
import { InputSelect } from '@/components/forms/form/input-select';
import { ModalInput } from '@/components/forms/form/modal-input';
import { RegCountrySelect } from '@/components/forms/form/reg-country-select';
import { RegOrgTypeSelect } from '@/components/forms/form/reg-org-type-select';
import { RegUrlInput } from '@/components/forms/form/reg-url-input';
import { RegUsernameInput } from '@/components/forms/form/reg-username-input';
import { RegValidInput } from '@/components/forms/form/reg-valid-input';
import { FormModalHeader } from '@/components/headers/header/form-modal-header';
import { AGE_RANGES, GENDERS } from '@/models/registration';
import { isArtist, isOrganization, titlesReverseCapitalize } from '@/models/roles';
import { NavigationService } from '@/routes/navigation-service';
import { type PageNavigation, useParams } from '@/routes/use-params';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { EditAgeRestricted } from './edit-age-restricted';
import { EditInput } from './edit-input';
import { PhoneField } from './phone-field';
import { ProfilePicture } from './profile-picture';
import { useProfileEditor } from './use-profile-editor';

/** All profile fields, with links to requests for those that only the staff can change. */
export function EditProfile() {
  const [styles] = useStyles(createStyles);
  const navigation = useNavigation<PageNavigation<'EditProfile'>>();
  // A parameter that is missing or was cleared to undefined counts as false.
  const { ageRestrictionAutoOpen = false } = useParams('EditProfile');
  const user = useAppSelector(({ userData }) => userData);
  // `canSave` needs at least one edit, no invalid field, and a first name and URL that aren't
  // empty. An emptied bio can therefore be saved, but while `values.url` is '' the bar isn't
  // shown.
  const { form, canSave, isSaving, save, leave } = useProfileEditor();
  // `set(field)` gives the setter of that one field, so `set('city')` can be handed over as a
  // callback. Gender and age range wrap theirs, because the select gives an id and the form holds
  // strings: an id of 2 becomes '2'.
  const { values, set } = form;
  const texts = translate('editProfile');
  // Taken from the stored title, since the role can't be edited in this form. For an organisation,
  // `firstName` holds the whole name and the last-name field is left out, so `values.lastName`
  // keeps what the record had.
  const ofOrganization = isOrganization(user.title);

  // React runs the effects of children before those of their parent, so `EditAgeRestricted` has
  // already rendered with `autoOpen` true when the parameter is cleared. After that the value is
  // false, and the effect's next run does nothing.
  useEffect(() => {
    // Cleared, so that the filter doesn't open again next time.
    if (ageRestrictionAutoOpen) navigation.setParams({ ageRestrictionAutoOpen: undefined });
  }, [ageRestrictionAutoOpen, navigation]);

  // `PhoneField` gets the stored number rather than `values.phone`, because it holds its own input
  // and reports just the result. An empty country is passed as undefined, meaning no choice;
  // `toChanges` then sends the first country, which is the one the select shows.
  return (
    <FormScreen
      header={<FormModalHeader title={texts.editProfile} onExitPress={leave} />}
      footer={<FormBar text={texts.save} onPress={save} loading={isSaving} show={canSave} />}
    >
      <View style={styles.fields}>
        <ProfilePicture />
        <EditSwitcher
          label={texts.accountVisibility}
          textField={values.visible ? texts.accountVisible : texts.accountHidden}
          value={values.visible}
          onSwitch={() => set('visible')(!values.visible)}
          info={texts.infoVisibilyty}
        />
        <EditAgeRestricted value={user.restricted} autoOpen={ageRestrictionAutoOpen} />
        <EditInput
          title={texts.myRole}
          value={titlesReverseCapitalize[user.title ?? '']}
          btnText={texts.requestChange}
          onPress={() => NavigationService.navigate('ChangeRole')}
          disabled
        />
        {ofOrganization && (
          <RegOrgTypeSelect defaultValue={values.organizationType} onSelect={set('organizationType')} />
        )}
        <RegValidInput
          type={ofOrganization ? 'organization' : 'fname'}
          initialValue={values.firstName}
          setFieldValid={set('firstName')}
          minLength={1}
        />
        {user.organization_type === 'OT' && (
          <RegValidInput
            placeholder={texts.organizationTypeName}
            initialValue={values.organizationTypeOther}
            setFieldValid={set('organizationTypeOther')}
            minLength={1}
          />
        )}
        {!ofOrganization && (
          <RegValidInput
            type="lname"
            initialValue={values.lastName}
            setFieldValid={set('lastName')}
            minLength={1}
          />
        )}
        {isArtist(user.title) && (
          <RegUsernameInput defaultValue={values.username} setUsernameValid={set('username')} />
        )}
        <EditInput
          title={texts.accountVerification}
          value={user.official_account ? texts.verified : texts.notVerified}
          verified={user.official_account}
          btnText={texts.requestVerification}
          onPress={() => NavigationService.navigate('Support', { predefinedText: texts.predefinedText })}
          disabled
        />
        <EditInput
          title={texts.email}
          value={user.email}
          btnText={texts.changeEmail}
          onPress={() => NavigationService.navigate('ChangeEmail')}
          disabled
        />
        <RegUrlInput
          isFromEdit
          placeholder={texts.aPersonalURL}
          initialValue={values.url}
          currentUrl={user.url}
          setURLValid={set('url')}
        />
        <RegCountrySelect
          defaultCountry={values.country || undefined}
          onSelect={set('country')}
          containerStyles={styles.country}
        />
        <RegValidInput type="city" initialValue={values.city} setFieldValid={set('city')} minLength={1} />
        <PressableOpacity
          hitSlop={10}
          onPress={() => NavigationService.navigate('ChangePassword')}
          style={styles.link}
        >
          <Text style={styles.linkText}>{texts.changePassword}</Text>
        </PressableOpacity>
        <ModalInput
          title={texts.myBio}
          placeholder={texts.bioPlaceholder}
          value={values.about}
          onChangeText={set('about')}
        />
        <InputSelect
          label={texts.gender}
          data={GENDERS}
          defaultId={values.gender}
          onSelect={(id) => set('gender')(String(id))}
        />
        <InputSelect
          label={texts.ageRange}
          data={AGE_RANGES}
          defaultId={values.ageRange}
          onSelect={(id) => set('ageRange')(String(id))}
        />
        <PhoneField stored={user.contact_phone ?? ''} onChange={set('phone')} />
      </View>
    </FormScreen>
  );
}

/**
 * The gap of 30 already separates the fields, so the country select's vertical margins are set to
 * 0; otherwise they would add to it. `alignSelf` keeps the password link as wide as its text, so
 * that the rest of its row doesn't react to presses.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    fields: { gap: 30, paddingTop: 10 },
    country: { marginTop: 0, marginBottom: 0 },
    link: { alignSelf: 'flex-start' },
    linkText: { fontFamily: FONTS.medium, fontSize: 16, color: colors.accentColor },
  });
