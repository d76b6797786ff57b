/*
 * Shows the stored profile picture with a label for the account's visibility, and replaces the
 * picture on request. A press leads from the photo library to the upload, and the path that comes
 * back goes into the store. The component reads that same record, so the new picture appears
 * without any state of its own.
 */
import { StyleSheet, View } from 'react-native';

import { keepUserData } from '@/actions/account/keep-user-data';
import { updateImage } from '@/api/profile';
import { FONTS } from '@/assets/fonts/families';
import { Loader } from '@/components/basics/loader/loader';
import { Picture } from '@/components/basics/picture';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { useOneRun } from '@/hooks/use-one-run';
import { pickPhoto } from '@/platform/photo-library';
import { showShortToast } from '@/platform/short-toast';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { getProfileImage } from '@/view-models/profile-image';

/** The profile picture. A new one is saved at once, without the form. */
export function ProfilePicture() {
  const [styles] = useStyles(createStyles);
  // `visible` is the stored value, so the label follows the form's visibility switch only once the
  // form has been saved.
  const { id = 0, profile_path, visible } = useAppSelector(({ userData }) => userData);
  const { isRunning: isUploading, run } = useOneRun();
  const texts = translate('editProfile');

  const upload = async () => {
    const photo = await pickPhoto();
    // Without a photo there is nothing to report, so this ends with no upload and no toast.
    if (!photo) return;
    const path = await updateImage(photo, id);
    // Only a path that was really returned is kept; an empty answer leaves the old picture in
    // place and leads to the error toast below.
    if (path) await keepUserData({ profile_path: path });
    showShortToast(
      path ? translate('toastMessages').toastImageSuccessfully : translate('alerts').someErrorHappened,
    );
  };
  // Catches inside `run`, so a picker or upload that throws ends in the same error toast as an
  // upload that gave no path.
  const change = () => run(() => upload().catch(() => showShortToast(translate('alerts').someErrorHappened)));

  return (
    <View style={styles.row}>
      <View style={styles.frame}>
        <Picture source={getProfileImage(profile_path, id)} contentFit="cover" style={styles.picture} />
        <View style={[styles.label, !visible && styles.hiddenLabel]}>
          <Text style={[styles.labelText, !visible && styles.hiddenText]}>
            {visible ? texts.visible : texts.hidden}
          </Text>
        </View>
        {isUploading && <Loader size="small" containerStyle={styles.loader} />}
      </View>
      <PressableOpacity hitSlop={10} disabled={isUploading} aria-busy={isUploading} onPress={change}>
        <Text style={styles.button}>{texts.changePhoto}</Text>
      </PressableOpacity>
    </View>
  );
}

/**
 * The label sticks out 6 to the left of the frame. When hidden, its background and text swap
 * colours while the border stays, which keeps its outline. The loader is drawn last and covers the
 * whole frame.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: 24 },
    frame: { width: 108, height: 107 },
    picture: { flex: 1, borderRadius: 4 },
    label: {
      position: 'absolute',
      left: -6,
      top: 8,
      paddingHorizontal: 6,
      paddingVertical: 3,
      borderWidth: 1,
      borderColor: colors.accentColor,
      backgroundColor: colors.accentColor,
    },
    hiddenLabel: { backgroundColor: colors.whiteText },
    labelText: {
      fontFamily: FONTS.bold,
      fontSize: 8,
      textTransform: 'uppercase',
      color: colors.whiteText,
    },
    hiddenText: { color: colors.accentColor },
    loader: { position: 'absolute', inset: 0, borderRadius: 4, backgroundColor: colors.semiTransparent },
    button: { fontFamily: FONTS.medium, fontSize: 16, color: colors.accentColor },
  });
