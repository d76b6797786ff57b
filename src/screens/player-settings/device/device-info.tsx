/*
 * Shows the name and location of the steered item, lets both be edited in place, and unfolds a
 * panel of technical facts. The draft doubles as the edit switch: it starts as a copy of the saved
 * values, collects the typing, goes to rename, and is dropped on success or on closing. While it
 * exists the panel is hidden and its button disabled, but isPanelOpen keeps its value, so the
 * panel returns afterwards. Each fact passes through one line component that decides whether an
 * empty value still gets a line.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Loader } from '@/components/basics/loader/loader';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { TextInput } from '@/components/basics/text/text-input';
import { RemoteCloseApplyButton } from '@/components/displays/remote-close-apply-button';
import type { CurrentStatus, PlayerDeviceSettings } from '@/models/display';
import { bytesToGigabytes } from '@/models/storage-size';
import { copyText } from '@/platform/clipboard';
import { showShortToast } from '@/platform/short-toast';
import { getItem } from '@/platform/storage';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { usePlayerSettings } from '../use-player-settings';
import { useRename, type Names } from './use-rename';

/**
 * A function, so that the texts are looked up on each render and not once at import.
 */
const getTexts = () => translate('screens.remote.settingsScreen.mainScreen');

/** Name and location of the player or group, which can be edited, and its technical details. */
export function DeviceInfo() {
  const [styles, accentColor, colors] = useStyles(createStyles);
  const isGroup = useAppSelector(({ remote }) => Boolean(remote.current.devices));
  // Both fall back to an empty string when the settings are absent or lack the field, so the
  // comparisons below never meet undefined.
  const { name = '', location = '' } = usePlayerSettings().saved?.Info ?? {};
  /** Text being typed; undefined when not editing. */
  const [draft, setDraft] = useState<Names>();
  const [isPanelOpen, setIsPanelOpen] = useState(false);
  const { isSaving, rename } = useRename();
  const texts = getTexts();
  const caption = isGroup ? texts.groupName : texts.displayName;
  // The name can be cleared, the location can only be replaced.
  const isChanged =
    draft !== undefined && (draft.name !== name || (draft.location !== '' && draft.location !== location));

  // When rename reports no success, the draft stays and the typed text is not lost. Each keystroke
  // creates a new draft object, so comparing by identity shows whether anything was typed during
  // the save; typing a letter and deleting it again counts too. The updater form is needed because
  // draft here is the one from the render in which the save was pressed.
  const apply = async () => {
    if (!draft || !(await rename(draft))) return;
    // Stays in edit mode if the text changed during the save.
    setDraft((typed) => (typed === draft ? undefined : typed));
  };

  // The fields stay editable during a save; only the apply button gives way to a loader. The
  // location under the name disappears while the panel is open, since the panel has its own line
  // for it. The save caption stays mounted and merely fades, which keeps the layout still, and it
  // is hidden from screen readers.
  return (
    <View style={styles.block}>
      <View style={styles.row}>
        <View style={styles.texts}>
          <Text style={styles.caption}>{caption}</Text>
          {draft ? (
            <>
              <TextInput
                autoFocus
                aria-label={caption}
                value={draft.name}
                onChangeText={(text) => setDraft({ ...draft, name: text })}
                style={styles.field}
              />
              <Text style={styles.caption}>{texts.displayInfo.location}</Text>
              <TextInput
                aria-label={texts.displayInfo.location}
                value={draft.location}
                onChangeText={(text) => setDraft({ ...draft, location: text })}
                style={styles.field}
              />
            </>
          ) : (
            <>
              <Text numberOfLines={2} style={styles.name}>
                {name}
              </Text>
              {!isPanelOpen && location !== '' && <Text style={styles.location}>{location}</Text>}
            </>
          )}
        </View>
        {draft ? (
          <View style={styles.apply}>
            {isSaving ? (
              <Loader type="inline" size={32} />
            ) : (
              <Animated.View style={isChanged && motion.pulse}>
                <RemoteCloseApplyButton
                  setting
                  isChanged={isChanged}
                  setExpand={() => setDraft(undefined)}
                  onApply={() => void apply()}
                />
              </Animated.View>
            )}
            <Animated.View
              aria-hidden
              style={isChanged ? [styles.shown, motion.appear] : [styles.hidden, motion.vanish]}
            >
              <Text style={styles.save}>{translate('buttons').save}</Text>
            </Animated.View>
          </View>
        ) : (
          <PressableOpacity
            aria-label={`${translate('actionButtons').edit}: ${caption}`}
            onPress={() => setDraft({ name, location })}
            style={styles.button}
          >
            <Icon name="edit-1" size={18} color={accentColor} />
          </PressableOpacity>
        )}
        <PressableOpacity
          aria-label={translate('screens.remote').info}
          aria-expanded={isPanelOpen}
          disabled={draft !== undefined}
          onPress={() => setIsPanelOpen(!isPanelOpen)}
          style={[styles.button, draft && styles.dim]}
        >
          <Icon name="info" size={18} color={colors.icon} />
        </PressableOpacity>
      </View>
      {isPanelOpen && !draft && <InfoPanel />}
    </View>
  );
}

/**
 * Undefined passes through so that an unreported size can be left out, while a reported 0 still
 * yields a text.
 */
const toStorage = (bytes: number | undefined) =>
  bytes === undefined ? undefined : `${bytesToGigabytes(bytes)} GB`;

/**
 * 1920, 1080 and 60 give "1920x1080, 60fps"; without a rate the result is "1920x1080". If either
 * side is missing or 0, there is no text at all, whatever the rate.
 */
const describeResolution = ({ Width, Height, RefreshRate }: PlayerDeviceSettings['Info']) =>
  Width && Height ? `${Width}x${Height}${RefreshRate ? `, ${RefreshRate}fps` : ''}` : undefined;

/**
 * "2.1" with resources "34" gives "2.1 (34)". Without an app version the resources version is not
 * shown either, as the empty value is returned unchanged and its line drops out.
 */
const describeVersion = ({ AppVersion, ResourcesVersion }: PlayerDeviceSettings['Info']) =>
  AppVersion && `${AppVersion}${ResourcesVersion ? ` (${ResourcesVersion})` : ''}`;

/** Leaves out most of what the player hasn't reported. */
function InfoPanel() {
  const [styles] = useStyles(createStyles);
  const info = usePlayerSettings().saved?.Info ?? {};
  const { id, devices } = useAppSelector(({ remote }) => remote.current);
  const status: CurrentStatus = useAppSelector(({ remote }) => remote.status.current_status) ?? {};
  // Undefined until the storage has answered, null if it holds nothing or the read failed. The
  // line is kept in each case, with just its label.
  const [remoteId, setRemoteId] = useState<string | null>();
  // The panel unmounts when closed, so the stored value is read again each time it opens. The
  // catch comes before the then, so a failed read still ends in a state update.
  useEffect(() => {
    void getItem('pushyToken')
      .catch(() => null)
      .then(setRemoteId);
  }, []);
  const texts = getTexts().displayInfo;
  // Free and used are formatted separately, and either one is enough for the storage heading to
  // appear. The comma after the free size is added only when that size exists.
  const [free, used] = [status.FreeStorageBytes, status.UsedStorageBytes].map(toStorage);

  // A group has no hardware of its own, so the lines from model to local IP are skipped and only
  // location, group ID and remote ID can remain.
  return (
    <View style={styles.panel}>
      <InfoLine bold isKept label={texts.location} value={info.location} />
      <InfoLine bold label={devices ? texts.groupID : texts.deviceID} value={id} />
      {!devices && (
        <>
          <InfoLine label={texts.model} value={info.DeviceModel} />
          <InfoLine label={texts.osVersion} value={info.OSVersion} />
          {(free ?? used) && (
            <>
              <Text style={styles.fact}>{`${texts.storage}:`}</Text>
              <View style={styles.storage}>
                <InfoLine label={texts.free} value={free && `${free},`} />
                <InfoLine label={texts.used} value={used} />
              </View>
            </>
          )}
          <InfoLine label={texts.resolution} value={describeResolution(info)} />
          <InfoLine label={texts.playerAppVersion} value={describeVersion(info)} />
          <InfoLine label={texts.localIP} value={info.IP} />
        </>
      )}
      <InfoLine isKept label={texts.remoteID} value={remoteId} />
    </View>
  );
}

interface InfoLineProps {
  label: string;
  /**
   * Typed as any node, but copying goes through String, which suits text and numbers; an element
   * would be copied as "[object Object]".
   */
  value: ReactNode;
  bold?: boolean;
  /** Shown without a value, too. */
  isKept?: boolean;
}

/** A long press copies the value. */
function InfoLine({ label, value = '', bold = false, isKept = false }: InfoLineProps) {
  const [styles] = useStyles(createStyles);
  // The default in the signature catches undefined only, so null needs its own check. A numeric 0
  // is not empty and gets a line.
  const isEmpty = value === null || value === '';
  if (isEmpty && !isKept) return null;
  const copy = () => {
    void copyText(String(value));
    showShortToast(translate('screens.remote.settingsScreen').copy + label);
  };
  // An empty line that is kept has nothing to copy, so its long press is disabled.
  return (
    <PressableOpacity activeOpacity={0.6} disabled={isEmpty} onLongPress={copy}>
      <Text style={styles.fact}>
        {`${label}: `}
        <Text style={bold && styles.bold}>{value}</Text>
      </Text>
    </PressableOpacity>
  );
}

/** After a change the tick grows for a moment; then its caption appears. */
const motion = css.create({
  pulse: {
    animationName: {
      from: { transform: [{ scale: 1 }] },
      '50%': { transform: [{ scale: 1.4 }] },
      to: { transform: [{ scale: 1 }] },
    },
    animationDuration: 800,
    animationTimingFunction: 'ease-in-out',
  },
  appear: { transitionProperty: 'opacity', transitionDuration: 100, transitionDelay: 600 },
  vanish: { transitionProperty: 'opacity', transitionDuration: 100 },
});

/**
 * The button and apply styles share a width of 34, so the text column keeps its width when the
 * edit button is swapped for the tick. shown and hidden differ only in opacity, and the
 * transitions in motion animate between them. On a change the caption waits 600 ms and is fully
 * visible at 700, just before the 800 ms pulse ends; when the change is undone it fades at once.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    block: {
      gap: 12,
      padding: 20,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderColor: colors.separator,
    },
    row: { flexDirection: 'row', gap: 12 },
    texts: { flex: 1, gap: 4 },
    caption: { fontFamily: FONTS.book, fontSize: 14, color: colors.dark },
    name: { fontFamily: FONTS.bold, fontSize: 26, color: colors.title },
    location: { fontFamily: FONTS.book, fontSize: 16, color: colors.text },
    field: {
      height: 44,
      paddingHorizontal: 10,
      borderWidth: 1,
      borderRadius: 8,
      borderColor: colors.separatorColor,
      fontFamily: FONTS.medium,
      fontSize: 17,
      color: colors.inputText,
    },
    button: {
      alignItems: 'center',
      justifyContent: 'center',
      width: 34,
      height: 34,
      borderRadius: 17,
      borderWidth: StyleSheet.hairlineWidth,
      borderColor: colors.separatorColor,
    },
    dim: { opacity: 0.5 },
    apply: { alignItems: 'center', gap: 4, width: 34 },
    shown: { opacity: 1 },
    hidden: { opacity: 0 },
    save: { fontFamily: FONTS.bold, fontSize: 12, color: colors.accentColor },
    panel: { gap: 8 },
    storage: { flexDirection: 'row', gap: 14, paddingLeft: 20 },
    fact: { fontFamily: FONTS.book, fontSize: 15, lineHeight: 21, color: colors.text },
    bold: { fontFamily: FONTS.medium },
  });
