/*
 * Draws a stateless toggle: the owner keeps `isShown` and renders the explanation itself.
 */
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { translate } from '@/strings/translate';
import { useAppearance } from '@/theme/appearance';

/** Shows and hides the explanation of a setting. */
export function HintButton({ isShown, toggle }: { isShown: boolean; toggle: () => void }) {
  const { colors } = useAppearance();
  // The spoken label names what the next press will do, so it changes together with the icon.
  const { showHelp, hideHelp } = translate('controls');
  return (
    <PressableOpacity aria-label={isShown ? hideHelp : showHelp} hitSlop={6} onPress={toggle}>
      <Icon name={isShown ? 'x-circle' : 'help'} size={32} color={colors.icon} />
    </PressableOpacity>
  );
}
