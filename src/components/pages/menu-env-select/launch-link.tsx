import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { copyText } from '@/platform/clipboard';
import { showShortToast } from '@/platform/short-toast';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

import { DeveloperMenuButton } from './menu-button';
import type { LaunchReport } from './use-launch-report';

/** The last link that opened the app, and the attribution service's data about it. */
export function LaunchLink({ report }: { report?: LaunchReport }) {
  const [styles] = useStyles(createStyles);
  const [isShown, setIsShown] = useState(false);
  if (!report?.link && !report?.data) return null;
  const { link, data } = report;

  const copyData = async () => {
    await copyText(data ?? '');
    showShortToast(translate('toastMessages').copied);
  };

  return (
    <>
      {isShown && (
        <PressableOpacity onLongPress={() => void copyData()} style={styles.box}>
          <Text style={styles.text}>url: {link ?? 'no url'}</Text>
          {data && <Text style={styles.text}>data: {data}</Text>}
        </PressableOpacity>
      )}
      <DeveloperMenuButton
        title={`${isShown ? 'Close' : 'Show'} app launch url info`}
        onPress={() => setIsShown(!isShown)}
      />
    </>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    box: { gap: 8, padding: 12, borderRadius: 8, borderWidth: 1, borderColor: colors.separator },
    text: { fontFamily: FONTS.book, fontSize: 14, lineHeight: 20, color: colors.text },
  });
