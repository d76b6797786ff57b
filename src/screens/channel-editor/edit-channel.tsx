import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { closeUnavailable } from '@/actions/close-unavailable';
import { getChannelToEdit } from '@/api/content';
import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Loader } from '@/components/basics/loader/loader';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { EditTags } from '@/components/forms/edit-tags/edit-tags';
import { EditSwitcher } from '@/components/forms/form/edit-switcher';
import { FormBar } from '@/components/forms/form/form-bar';
import { InputSelect } from '@/components/forms/form/input-select';
import { ModalInput } from '@/components/forms/form/modal-input';
import { RegInput } from '@/components/forms/form/reg-input';
import { FormModalHeader } from '@/components/headers/header/form-modal-header';
import type { Channel } from '@/models/channel';
import { genres } from '@/models/channel-codes';
import { easeLayout } from '@/platform/eased-layout';
import { NavigationService } from '@/routes/navigation-service';
import { useParams } from '@/routes/use-params';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { getChannelImage } from '@/view-models/channel';

import { ChannelCover } from './channel-cover';
import { MAX_DESCRIPTION, toEditedChannel } from './channel-form';
import { ChannelGuidelines } from './channel-guidelines';
import { ContentForm } from './content-form';
import { ItemNames, WidePicture } from './item-parts';
import { useChannelEditor } from './use-channel-editor';

const ROW_HEIGHT = 58;

const getTitle = ({ type }: Channel) => {
  const { editChannelACTitle, editChannelCTTitle } = translate('editChannel');
  return type === 'AC' ? editChannelACTitle : editChannelCTTitle;
};

/**
 * Edits one of the user's channels. Loads the complete record first: those of lists have few works or none,
 * and saving would delete the others.
 */
export function EditChannel() {
  const { key } = useRoute();
  const params = useParams('EditChannel');
  const { data, context } = params;
  const [styles] = useStyles(createStyles);
  const [channel, setChannel] = useState<Channel>();

  useEffect(() => {
    let hasLeft = false;
    void getChannelToEdit(data.id).then((whole) => {
      if (hasLeft) return;
      if (whole && 'id' in whole) return setChannel({ ...whole, type: whole.type ?? data.type });
      closeUnavailable(key, whole ? undefined : translate('alerts').someErrorHappened);
    });
    return () => {
      hasLeft = true;
    };
  }, [data.id, data.type, key]);

  if (channel) return <ChannelEditor channel={channel} context={context} />;
  return (
    <View style={styles.waiting}>
      <FormModalHeader title={getTitle(data)} onExitPress={NavigationService.back} />
      <Loader />
    </View>
  );
}

function ChannelEditor({ channel, context }: { channel: Channel; context?: string }) {
  const { form, canSave, isSaving, save, remove, leave } = useChannelEditor(channel, context);
  const { values, set } = form;
  const texts = translate('editChannel');

  return (
    <ContentForm
      title={getTitle(channel)}
      onExitPress={leave}
      isSaving={isSaving}
      items={values.content}
      onReorder={set('content')}
      onRemove={remove}
      rowHeight={ROW_HEIGHT}
      renderItem={(item) => (
        <>
          <WidePicture item={item} />
          <ItemNames item={item} isCounted />
        </>
      )}
      bar={
        <FormBar
          text={translate('buttons').save}
          onPress={() => void save()}
          loading={isSaving}
          show={canSave}
        />
      }
    >
      <ChannelCover source={getChannelImage(toEditedChannel(channel, values))} />
      <RegInput label={texts.channelName} value={values.name} onChangeText={(name) => set('name')(name)} />
      <EditSwitcher
        label={texts.channelVisibility}
        textField={values.visible ? texts.channelVisible : texts.channelHidden}
        value={values.visible}
        onSwitch={() => set('visible')(!values.visible)}
        info={texts.visibilytyInfo}
      />
      <Metadata values={values} set={set} />
    </ContentForm>
  );
}

/** Rarely changed fields, collapsed behind a button. */
function Metadata({ values, set }: Pick<ReturnType<typeof useChannelEditor>['form'], 'values' | 'set'>) {
  const [styles, accentColor] = useStyles(createStyles);
  const [isOpen, setIsOpen] = useState(false);
  const texts = translate('editChannel');

  const toggle = () => {
    easeLayout();
    setIsOpen(!isOpen);
  };

  return (
    <>
      {isOpen && (
        <>
          <InputSelect
            label={texts.primaryGenreAndClassification}
            placeholder={texts.selectGenre}
            data={genres}
            defaultId={values.genre}
            onSelect={(id) => set('genre')(String(id))}
          />
          <InputSelect
            label={texts.secondaryGenres}
            placeholder={texts.selectGenre}
            data={genres}
            defaultId={values.secondary_genre}
            onSelect={(id) => set('secondary_genre')(String(id))}
          />
          <EditTags title={texts.keywords} tags={values.tags} setTags={set('tags')} />
          <ModalInput
            title={texts.descriptionPlaceholder}
            placeholder={texts.descriptionPlaceholder}
            value={values.description}
            onChangeText={set('description')}
            maxLength={MAX_DESCRIPTION}
          />
          <ChannelGuidelines
            title={texts.playbackOrientationGuidlines}
            data={values.display_guidelines}
            setData={set('display_guidelines')}
          />
        </>
      )}
      <PressableOpacity aria-expanded={isOpen} onPress={toggle} style={styles.toggle}>
        <Text style={styles.toggleText}>{isOpen ? texts.showLess : texts.showMore}</Text>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={26} color={accentColor} />
      </PressableOpacity>
    </>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    waiting: { flex: 1, backgroundColor: colors.background },
    toggle: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', minHeight: 44 },
    toggleText: { fontFamily: FONTS.medium, fontSize: 16, color: colors.accentColor },
  });
