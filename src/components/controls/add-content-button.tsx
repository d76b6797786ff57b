import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { APP_CONTEXTS } from '@/models/app-contexts';
import { isBusiness } from '@/models/roles';
import { NavigationService } from '@/routes/navigation-service';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

const { MY_AREA_PORTFOLIO, MY_AREA_VAULT, MY_AREA_DISPLAYS } = APP_CONTEXTS.MY_AREA;

const ROWS = {
  [MY_AREA_PORTFOLIO]: {
    text: 'uploadToPortfolio',
    open: () => NavigationService.navigate('AWUploadWebView', { uploadFrom: 'portfolio' }),
  },
  [MY_AREA_VAULT]: {
    text: 'uploadToVault',
    open: () => NavigationService.navigate('AWUploadWebView', { uploadFrom: 'vault' }),
  },
  [MY_AREA_DISPLAYS]: {
    text: 'addDisplay',
    open: () => NavigationService.navigate('AddDisplay', { from: '' }),
  },
} as const;

interface AddContentButtonProps {
  context: keyof typeof ROWS;
  containerStyles?: StyleProp<ViewStyle>;
  /** Explains to business accounts what a media item is. */
  onInfoPress?: () => void;
}

/** Replaces an empty section of My area, and opens the page where people can fill it. */
export function AddContentButton({ context, containerStyles, onInfoPress }: AddContentButtonProps) {
  const [styles, , colors] = useStyles(createStyles);
  const isDisplays = context === MY_AREA_DISPLAYS;
  const speaksOfMedia = useAppSelector(({ userData }) => isBusiness(userData.title)) && !isDisplays;
  const buttons = translate('buttons');
  const { text, open } = ROWS[context];
  const label = speaksOfMedia ? buttons.uploadMedia : buttons[text];

  return (
    // For touch only: the chevron does the same for keyboards and screen readers.
    <PressableOpacity role="none" onPress={open} style={[styles.row, containerStyles]}>
      <Icon name={isDisplays ? 'add-new-display' : 'upload-cloud'} size={vs(26)} color={colors.title} />
      <Text numberOfLines={1} style={styles.text}>
        {label}
      </Text>
      {speaksOfMedia && (
        <PressableOpacity aria-label={translate('controls').showHelp} hitSlop={8} onPress={onInfoPress}>
          <Icon name="help" size={vs(26)} color={colors.title} />
        </PressableOpacity>
      )}
      <PressableOpacity aria-label={label} hitSlop={8} onPress={open}>
        <Icon name="chevron-right" size={vs(26)} color={colors.title} />
      </PressableOpacity>
    </PressableOpacity>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: hs(15), marginHorizontal: hs(20) },
    text: { flex: 1, fontFamily: FONTS.medium, fontSize: vs(16), color: colors.title },
  });
