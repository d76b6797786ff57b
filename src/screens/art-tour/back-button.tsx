import type { StyleProp, ViewStyle } from 'react-native';

import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { BASE_COLORS } from '@/theme/colors';

import { SHADOW } from './layout';

/** Closes the tour; on each of its pages. */
export const BackButton = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <PressableOpacity
    aria-label={translate('buttons').back}
    hitSlop={10}
    onPress={NavigationService.back}
    style={style}
  >
    <Icon name="chevron-left" size={30} color={BASE_COLORS.whiteText} style={SHADOW} />
  </PressableOpacity>
);
