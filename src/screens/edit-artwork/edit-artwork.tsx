/*
 * Shows the form for a work and ties each control to one field of the form's state.
 * useArtworkEditor supplies the values, the setters and the actions for saving, leaving, deleting
 * and changing the file, so the screen holds no form state itself. A control passes its new value
 * to the setter of its field, and the save bar is shown while `canSave` is true. Which sections
 * appear depends on the work in the route's params, not on the edited values.
 */
import { StyleSheet, View } from 'react-native';

import { EditTags } from '@/components/forms/edit-tags/edit-tags';
import { EditSwitcher } from '@/components/forms/form/edit-switcher';
import { FormBar } from '@/components/forms/form/form-bar';
import { FormScreen } from '@/components/forms/form/form-screen';
import { InputSelect } from '@/components/forms/form/input-select';
import { ModalInput } from '@/components/forms/form/modal-input';
import { RegInput } from '@/components/forms/form/reg-input';
import { RegValidInput } from '@/components/forms/form/reg-valid-input';
import { FormModalHeader } from '@/components/headers/header/form-modal-header';
import type { AgeRating } from '@/models/artwork';
import { ageRestrictedTypes, genreTypes, getYearsList, mediaCategories } from '@/models/artwork-codes';
import { isFieldValid } from '@/models/validators';
import { useParams } from '@/routes/use-params';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { isArtistKnown } from './artwork-form';
import { ArtworkGuidelines } from './artwork-guidelines';
import { ImageBox } from './image-box';
import { SaleFields } from './sale-fields';
import { UrlInput } from './url-input';
import { useArtworkEditor } from './use-artwork-editor';

/**
 * judgeForm doesn't check this length: it refuses only an empty title and fields that are listed
 * as invalid. The limit takes effect through the title's input alone.
 */
const MAX_TITLE = 60;
/**
 * Applied by the description's input alone; neither judgeForm nor toArtworkRecord measures the
 * text.
 */
const MAX_DESCRIPTION = 1500;

/** The form with everything that users can change about their own work. */
export function EditArtwork() {
  const [styles] = useStyles(createStyles);
  const params = useParams('EditArtwork');
  // The exit button in the header gets `leave` instead of navigating directly, so the editor has
  // the say when the user goes. `isSaving` reaches both the bar and the screen around the fields.
  const { form, canSave, isSaving, save, leave, askToDelete, changeFile } = useArtworkEditor(params);
  // `set` takes a field and returns the setter for it, which accepts the value and, as for the
  // last name, whether it is valid; `form.invalid` then decides whether the error shows. The
  // selects wrap ids in String because the form holds text: a year of 2021 as a number would not
  // equal the stored '2021', and toArtworkRecord would take it for a change.
  const { values, set } = form;
  // The conditions below read this work and not `values`, so that sections don't vanish during
  // editing: clearing both names leaves the name fields in place, and choosing other terms leaves
  // the sale fields. A work that came without terms gets no sale fields at all.
  const { data: artwork } = params;
  // Whoever sells a work on consignment edits it, too.
  const isUploader = useAppSelector(({ userData }) => userData.id === artwork.uploader.user_id);
  const texts = translate('editArtwork');

  return (
    <FormScreen
      header={<FormModalHeader title={texts.editArtwork} onExitPress={leave} />}
      footer={<FormBar text={translate('buttons').save} onPress={save} loading={isSaving} show={canSave} />}
      isSaving={isSaving}
    >
      <View style={styles.fields}>
        <ImageBox
          artwork={artwork}
          onDelete={isUploader ? askToDelete : undefined}
          onChangeFile={changeFile}
        />
        <EditSwitcher
          label={texts.artworkVisibility}
          textField={values.visible ? texts.artworkVisible : texts.artworkHidden}
          value={values.visible}
          onSwitch={() => set('visible')(!values.visible)}
          info={texts.infoVisibilyty}
        />
        {isArtistKnown(artwork) && (
          <>
            <RegValidInput
              type="artistName"
              initialValue={values.firstName}
              setFieldValid={set('firstName')}
              minLength={1}
            />
            <RegInput
              label={translate('inputs').lastName}
              value={values.lastName}
              onChangeText={(text) => set('lastName')(text, isFieldValid(text))}
              error={
                form.invalid.includes('lastName')
                  ? translate('screens').createAccount.errors.fieldNotValid
                  : undefined
              }
            />
          </>
        )}
        <RegValidInput
          type="artworkTitle"
          initialValue={values.title}
          setFieldValid={set('title')}
          minLength={1}
          maxLength={MAX_TITLE}
        />
        <InputSelect
          label={texts.creationYear}
          data={getYearsList}
          defaultId={values.year}
          onSelect={(id) => set('year')(String(id))}
        />
        <InputSelect
          label={texts.mediaType}
          data={mediaCategories}
          defaultId={values.category}
          onSelect={(id) => set('category')(String(id))}
        />
        <InputSelect
          label={texts.genreClassification}
          data={genreTypes}
          defaultId={values.genre}
          onSelect={(id) => set('genre')(String(id))}
        />
        <EditTags title={texts.keywords} tags={values.tags} setTags={set('tags')} />
        <UrlInput label={texts.externalLink} url={values.link} setUrl={set('link')} />
        <ModalInput
          title={texts.description}
          placeholder={texts.descriptionPlaceholder}
          value={values.description}
          onChangeText={set('description')}
          maxLength={MAX_DESCRIPTION}
        />
        <View style={styles.separator} />
        <ArtworkGuidelines
          title={texts.playbackOrientationGuidlines}
          data={values.guidelines}
          setData={set('guidelines')}
        />
        <View style={styles.separator} />
        {artwork.sale_type ? (
          <>
            <SaleFields {...form} areTermsFixed={artwork.entity_type === 'nft'} />
            <View style={styles.separator} />
          </>
        ) : null}
        <InputSelect
          label={texts.ageRestricted}
          data={ageRestrictedTypes}
          defaultId={values.restricted}
          onSelect={(id) => set('restricted')(id as AgeRating)}
          info={texts.mediaSaleVisibility}
          modalButtonStyles={styles.tallChoice}
        />
      </View>
    </FormScreen>
  );
}

/**
 * The gap spaces each direct child of the column, separators included. Fragments add no view of
 * their own, so the optional sections get the same spacing, and leaving one out leaves no hole.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    fields: { gap: 24, paddingTop: 10 },
    separator: { height: 1, backgroundColor: colors.separator },
    tallChoice: { height: 42 },
  });
