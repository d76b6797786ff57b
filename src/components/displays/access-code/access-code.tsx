/*
 * Shows the code in a row of cells, with an eye button that reveals or masks it and a second
 * button that asks the parent for a new code. The code belongs to the parent; the one thing
 * remembered here is whether it is shown. Revealing and changing pass through the remote lock,
 * hiding does not.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { CODE_LENGTH } from '@/components/controls/code-input';
import { RemoteLockTouchable } from '@/components/displays/remote-lock/remote-lock-touchable';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

interface AccessCodeProps {
  code: string;
  /** Opens the dialog for a new code. */
  onChange: () => void;
}

/** The access code of a display, masked at first. A locked display asks for the code before showing it. */
export function AccessCode({ code, onChange }: AccessCodeProps) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  // Lives as long as this mount, so the code is masked again whenever the component is mounted
  // anew.
  const [isShown, setIsShown] = useState(false);
  const texts = translate('screens.remote.settingsScreen.lockAndControls');
  // Hiding gives nothing away, so the eye is a plain button while the code is visible and a
  // lock-aware one while it is masked. `content` and `setting` are meant for the lock-aware one
  // and are spread in just for that case. As the two are different component types, React mounts a
  // new button at each switch.
  const EyeButton = isShown ? PressableOpacity : RemoteLockTouchable;
  // The cells are counted by `CODE_LENGTH`, not by the code, so the row keeps its size for a short
  // or empty one. Beyond the end `code[place]` is undefined and the cell stays blank: the code
  // '12' gives '-' twice, or '1' and '2' once revealed, followed by blank cells.
  return (
    <>
      <Text role="heading" style={styles.heading}>
        {texts.accessCode}
      </Text>
      <View style={styles.row}>
        <Text style={styles.text}>{texts.showCode}</Text>
        <View style={styles.cells}>
          {Array.from({ length: CODE_LENGTH }, (_, place) => (
            <View key={place} style={styles.cell}>
              <Text style={styles.digit}>{code[place] && (isShown ? code[place] : '-')}</Text>
            </View>
          ))}
        </View>
        <EyeButton
          {...(!isShown && { content: true, setting: true })}
          aria-label={texts.showCode}
          aria-pressed={isShown}
          onPress={() => setIsShown(!isShown)}
        >
          <Icon name={isShown ? 'eye' : 'eye-off'} size={vs(24)} color={colors.icon} />
        </EyeButton>
      </View>
      <RemoteLockTouchable content setting onPress={onChange} style={styles.change}>
        <Icon name="edit-1" size={vs(20)} color={accentColor} />
        <Text style={styles.changeText}>{texts.changeCode}</Text>
      </RemoteLockTouchable>
    </>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    heading: {
      paddingHorizontal: hs(20),
      paddingTop: vs(26),
      paddingBottom: vs(12),
      fontFamily: FONTS.bold,
      fontSize: vs(20),
      color: colors.title,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: hs(14), paddingHorizontal: hs(20) },
    text: { flex: 1, fontFamily: FONTS.medium, fontSize: vs(18), color: colors.text },
    cells: { flexDirection: 'row', gap: hs(8) },
    cell: {
      alignItems: 'center',
      justifyContent: 'center',
      width: hs(32),
      height: vs(40),
      borderWidth: 1,
      borderRadius: 6,
      borderColor: colors.easyGrey,
    },
    digit: { fontFamily: FONTS.bold, fontSize: vs(18), color: colors.text },
    change: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'flex-end',
      gap: hs(8),
      padding: hs(20),
    },
    changeText: { fontFamily: FONTS.bold, fontSize: vs(16), color: colors.accentColor },
  });
