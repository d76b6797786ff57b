import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { loadDisplays } from '@/actions/displays/load-displays';
import { FONTS } from '@/assets/fonts/families';
import { ChoiceShield } from '@/components/basics/choice-shield';
import { Icon } from '@/components/basics/icon';
import { Loader } from '@/components/basics/loader/loader';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { RemoteLockTouchable } from '@/components/displays/remote-lock/remote-lock-touchable';
import { RegInput } from '@/components/forms/form/reg-input';
import { easeLayout } from '@/platform/eased-layout';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setDeviceName } from '@/store/remote';
import { store } from '@/store/store';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

import { useSaveSetting, useTvSettings } from './use-settings';

const LONGEST_NAME = 100;
/** Default name of every Apple TV; shown with the id to tell them apart. */
const COMMON_NAME = 'Apple TV';

const getTexts = () => translate('appleTVRemote').settingsScreen.info;

/** The TV's name, which can be edited, and its technical details. */
export function DeviceInfo() {
  const [styles, accentColor, colors] = useStyles(createStyles);
  const info = useTvSettings()?.Info ?? {};
  const { id, name: displayName = '' } = useAppSelector(({ remote }) => remote.current);
  const storedName = info.name || displayName;
  /** Text being typed; undefined when not editing. */
  const [draft, setDraft] = useState<string>();
  const [isTooLong, setIsTooLong] = useState(false);
  const [isFactsOpen, setIsFactsOpen] = useState(false);
  const { isSaving, rename } = useRename();
  const texts = getTexts();
  const isChanged = draft !== undefined && draft !== storedName;
  const { save, close } = translate('buttons');
  const editLabel =
    draft === undefined
      ? `${translate('actionButtons').edit}: ${texts.deviceName}`
      : isChanged
        ? save
        : close;

  const type = (text: string) => {
    const fits = text.length <= LONGEST_NAME;
    if (fits) setDraft(text);
    setIsTooLong(!fits || (isTooLong && text.length === LONGEST_NAME));
  };
  const press = async () => {
    if (draft === undefined) return setDraft(storedName);
    if (isChanged && !(await rename(draft))) return;
    // Stays in edit mode if the text changed during the save.
    setDraft((typed) => (typed === draft ? undefined : typed));
    setIsTooLong(false);
  };

  return (
    <View style={styles.block}>
      <Text style={styles.caption}>{texts.deviceName}</Text>
      <View style={styles.row}>
        {draft === undefined ? (
          <PressableOpacity onPress={() => void press()} style={styles.name}>
            <Text numberOfLines={1} ellipsizeMode="middle" style={styles.nameText}>
              {storedName === COMMON_NAME ? `${storedName} #${id}` : storedName}
            </Text>
          </PressableOpacity>
        ) : (
          <View style={styles.name}>
            <RegInput
              autoFocus
              autoCorrect={false}
              aria-label={texts.deviceName}
              value={draft}
              onChangeText={type}
              error={isTooLong ? texts.maxCharactersError : ''}
            />
          </View>
        )}
        <RemoteLockTouchable
          setting={isChanged}
          aria-label={editLabel}
          disabled={isSaving}
          onPress={() => void press()}
          style={styles.button}
        >
          {isSaving ? (
            <Loader type="inline" size={vs(34)} />
          ) : (
            <Icon
              name={isChanged ? 'check' : draft === undefined ? 'edit-1' : 'x'}
              size={vs(18)}
              color={isChanged ? accentColor : colors.text}
            />
          )}
        </RemoteLockTouchable>
        <PressableOpacity
          aria-label={texts.deviceModel}
          aria-expanded={isFactsOpen}
          onPress={() => {
            easeLayout();
            setIsFactsOpen(!isFactsOpen);
          }}
          style={styles.button}
        >
          <Icon name="info" size={vs(18)} color={colors.text} />
        </PressableOpacity>
        {/* The same button opens and closes the editor. */}
        <ChoiceShield choice={draft === undefined} />
      </View>
      {isFactsOpen && (
        <View style={styles.facts}>
          <InfoLine label={texts.appVersion} value={info.AppVersion} />
          <InfoLine label={texts.deviceModel} value={info.DeviceModel} />
          <InfoLine label={texts.OSVersion} value={info.OSVersion} />
          <InfoLine
            label={texts.resolution}
            value={info.Width && info.Height && `${info.Width} x ${info.Height}`}
          />
        </View>
      )}
    </View>
  );
}

/** The name is in the settings, the header and the list of displays: all are updated. */
function useRename() {
  const dispatch = useAppDispatch();
  const { isSaving, save } = useSaveSetting();
  const rename = async (name: string) => {
    const { id } = store.getState().remote.current;
    const isSaved = await save('Info', (info) => ({ ...info, name }));
    if (isSaved && typeof id === 'number') {
      dispatch(setDeviceName(id, name));
      void loadDisplays();
    }
    return isSaved;
  };
  return { isSaving, rename };
}

function InfoLine({ label, value }: { label: string; value?: string }) {
  const [styles] = useStyles(createStyles);
  return value ? <Text style={styles.fact}>{`${label}: ${value}`}</Text> : null;
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    block: { paddingHorizontal: hs(20), paddingBottom: vs(16) },
    caption: { fontFamily: FONTS.book, fontSize: vs(14), color: colors.text },
    row: { flexDirection: 'row', alignItems: 'center', gap: hs(10) },
    name: { flex: 1, justifyContent: 'center', minHeight: vs(44) },
    nameText: { fontFamily: FONTS.bold, fontSize: vs(20), color: colors.title },
    button: {
      alignItems: 'center',
      justifyContent: 'center',
      width: vs(36),
      height: vs(36),
      borderRadius: vs(18),
      backgroundColor: colors.componentBackground,
    },
    facts: { gap: vs(6), paddingTop: vs(8) },
    fact: { fontFamily: FONTS.book, fontSize: vs(15), color: colors.text },
  });
