/*
 * Draws the chevron that moves the collapsed player aside or brings it back. The direction picks
 * the icon, its size and the spoken label; what a press does is left to the caller.
 */
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { translate } from '@/strings/translate';
import { useAppearance } from '@/theme/appearance';

interface RowArrowProps {
  /** `right` moves the row aside, `left` brings it back. */
  direction: 'left' | 'right';
  /** Shrinks as the sheet opens. */
  animationNode?: SharedValue<number>;
  onPress: () => void;
}

const WIDTH = 26;

export function RowArrow({ direction, animationNode, onPress }: RowArrowProps) {
  const { colors } = useAppearance();
  const texts = translate('controls');
  const isAside = direction === 'left';

  // Without a node the position counts as 0, so the arrow keeps its full width and opacity. With
  // one, it is gone at 0.3: halfway there, at 0.15, an arrow to the right is 13 wide with opacity
  // 0.625. The shrinking width gives its room back to the row.
  const leaving = useAnimatedStyle(() => {
    const position = animationNode?.get() ?? 0;
    return {
      width: interpolate(position, [0, 0.3], [isAside ? 40 : WIDTH, 0], Extrapolation.CLAMP),
      opacity: interpolate(position, [0, 0.2, 0.3], [1, 0.5, 0], Extrapolation.CLAMP),
    };
  });

  return (
    <Animated.View style={[{ alignItems: 'center', overflow: 'hidden' }, leaving]}>
      <PressableOpacity
        hitSlop={10}
        aria-label={isAside ? texts.widenPlayer : texts.narrowPlayer}
        onPress={onPress}
      >
        <Icon name={`chevron-${direction}`} size={isAside ? 31 : WIDTH} color={colors.icon} />
      </PressableOpacity>
    </Animated.View>
  );
}
