import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';
import { hs, vs } from '@/theme/metrics';

interface QueueFooterProps {
  isSimpleQueueMode: boolean;
  toggleSimpleQueueMode: () => void;
  openAddArtModal: () => void;
}

export function QueueFooter({ isSimpleQueueMode, toggleSimpleQueueMode, openAddArtModal }: QueueFooterProps) {
  const [styles] = useStyles(createStyles);
  const { addArt, editQueue, backToSimpleMode } = translate('buttons');
  return (
    <View style={styles.footer}>
      <FooterButton icon="plus-circle" text={addArt} onPress={openAddArtModal} />
      <FooterButton
        icon="edit-1"
        text={isSimpleQueueMode ? editQueue : backToSimpleMode}
        onPress={toggleSimpleQueueMode}
      />
    </View>
  );
}

function FooterButton({ icon, text, onPress }: { icon: IconName; text: string; onPress: () => void }) {
  const [styles, accentColor] = useStyles(createStyles);
  return (
    <PressableOpacity onPress={onPress} style={styles.button}>
      <Icon name={icon} size={vs(22)} color={accentColor} />
      <Text style={styles.text}>{text}</Text>
    </PressableOpacity>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    footer: { alignItems: 'center', gap: vs(6), paddingTop: vs(16), paddingBottom: vs(60) },
    button: { flexDirection: 'row', alignItems: 'center', gap: hs(8), padding: vs(10) },
    text: { fontFamily: FONTS.bold, fontSize: vs(16), color: colors.accentColor },
  });
