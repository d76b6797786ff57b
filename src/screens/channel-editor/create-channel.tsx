import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { EditTags } from '@/components/forms/edit-tags/edit-tags';
import { EditSwitcher } from '@/components/forms/form/edit-switcher';
import { FormBar } from '@/components/forms/form/form-bar';
import { FormHeading } from '@/components/forms/form/form-heading';
import { InputSelect } from '@/components/forms/form/input-select';
import { ModalInput } from '@/components/forms/form/modal-input';
import { RegValidInput } from '@/components/forms/form/reg-valid-input';
import type { ChannelType } from '@/models/channel';
import { CHANNEL_TYPES, curationTypes, genres } from '@/models/channel-codes';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { fillIn } from '@/strings/words';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { FORM_PADDING, vs } from '@/theme/metrics';
import { getArtworkImage } from '@/view-models/artwork-media';

import { AdvancedSettings } from './advanced-settings';
import { ChannelCategories } from './channel-categories';
import { pictureWork, without } from './channel-content';
import { ChannelCover } from './channel-cover';
import { MAX_DESCRIPTION } from './channel-form';
import { ChannelGuidelines } from './channel-guidelines';
import { ContentForm } from './content-form';
import { ItemNames, SQUARE_SIZE, SquarePicture } from './item-parts';
import { useChannelCreator } from './use-channel-creator';

const MAX_TEXT = 45;
const ROW_HEIGHT = SQUARE_SIZE + 3 * vs(10);

/** Creates an artcast or a catalogue from the user's own art. */
export function CreateChannel() {
  const { form, isSaving, create, leave } = useChannelCreator();
  const { values, set } = form;
  const texts = translate('createChannel');
  const types = translate('channelTypes');
  const coverWork = pictureWork(values.content[0]);

  return (
    <ContentForm
      title={texts.title}
      onExitPress={leave}
      isSaving={isSaving}
      items={values.content}
      onReorder={set('content')}
      onRemove={(item) => set('content')(without(values.content, item))}
      rowHeight={ROW_HEIGHT}
      renderItem={(item) => (
        <>
          <SquarePicture item={item} />
          <ItemNames item={item} />
        </>
      )}
      foot={
        <AddContentRow
          onPress={() =>
            NavigationService.navigate('AddContentToChannel', {
              contentData: values.content,
              setContentData: set('content'),
            })
          }
        />
      }
      bar={
        <FormBar
          text={fillIn(translate('buttons').createChannel, {
            channelType: values.type === 'AC' ? types.artcast : types.catalog,
          })}
          onPress={() => void create()}
          loading={isSaving}
          show={values.name.trim() !== ''}
        />
      }
    >
      <ChannelCover
        source={
          coverWork
            ? getArtworkImage(coverWork.thumbnail_path, false, coverWork.status)
            : require('@/assets/aw-failed-placeholder.png')
        }
      />
      <InputSelect
        label={texts.channelType}
        data={CHANNEL_TYPES}
        defaultId={values.type}
        onSelect={(type) => set('type')(type as ChannelType)}
      />
      <RegValidInput
        placeholder={texts.channelName}
        required
        minLength={1}
        maxLength={MAX_TEXT}
        setFieldValid={set('name')}
      />
      <EditSwitcher
        label={texts.channelVisibility}
        textField={values.visible ? texts.channelVisible : texts.channelHidden}
        value={values.visible}
        onSwitch={() => set('visible')(!values.visible)}
        info={texts.visibilytyInfo}
      />
      <RegValidInput placeholder={texts.subtitle} maxLength={MAX_TEXT} setFieldValid={set('subtitle')} />
      <InputSelect
        label={texts.curationType}
        data={curationTypes}
        defaultId={values.curation_type}
        onSelect={(id) => set('curation_type')(String(id))}
      />
      <RegValidInput
        placeholder={texts.curationCredit}
        maxLength={MAX_TEXT}
        setFieldValid={set('curated_by')}
      />
      <InputSelect
        label={texts.genre}
        placeholder={texts.selectGenre}
        data={genres}
        onSelect={(id) => set('genre')(String(id))}
      />
      <InputSelect
        label={texts.secondaryGenre}
        placeholder={texts.selectGenre}
        data={genres}
        onSelect={(id) => set('secondary_genre')(String(id))}
      />
      <EditTags title={texts.keywords} tags={values.tags} setTags={set('tags')} />
      <ChannelCategories title={texts.mediaTypes} data={values.categories} setData={set('categories')} />
      <AdvancedSettings values={values} set={set} />
      <ChannelGuidelines
        title={texts.guidelines}
        data={values.display_guidelines}
        setData={set('display_guidelines')}
      />
      <ModalInput
        title={texts.description}
        placeholder={texts.description}
        value={values.description}
        onChangeText={set('description')}
        maxLength={MAX_DESCRIPTION}
        withAnimation={false}
      />
      {values.content.length > 0 && <FormHeading>{texts.selectedContent}</FormHeading>}
    </ContentForm>
  );
}

function AddContentRow({ onPress }: { onPress: () => void }) {
  const [styles, accentColor] = useStyles(createStyles);
  return (
    <PressableOpacity onPress={onPress} style={styles.add}>
      <Icon name="plus" size={24} color={accentColor} />
      <Text style={styles.addText}>{translate('createChannel').addContent}</Text>
    </PressableOpacity>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    add: { flexDirection: 'row', alignItems: 'center', gap: 10, height: 56, paddingHorizontal: FORM_PADDING },
    addText: { fontFamily: FONTS.bold, fontSize: 17, color: colors.accentColor },
  });
