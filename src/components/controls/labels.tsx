/*
 * Lays a stack of tiny chips over a corner of its parent, each with an optional icon, a text and
 * an optional second text set off by a dot. The look is built up in layers: base styles, then the
 * channel and grid variants, then what each label brings, then the caller's overrides. The stack
 * is positioned absolutely and lets touches through, so the picture beneath stays pressable.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { Text } from '@/components/basics/text/text';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import type { LabelChip } from '@/view-models/label-chip';

interface LabelsProps {
  labels: LabelChip[];
  /** Larger chips, for channels and pages. */
  isChannel?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Style of each chip. */
  labelContainer?: StyleProp<ViewStyle>;
  /** "grid" puts them side by side. */
  style?: 'grid';
}

/** Small labels over a picture that show the state of the work or the channel. */
export function Labels({
  labels,
  isChannel = false,
  contentContainerStyle,
  labelContainer,
  style,
}: LabelsProps) {
  const [styles] = useStyles(createStyles);
  if (!labels.length) return null;

  // Channel and grid are independent switches, so both can apply to the same labels: larger chips
  // that also run side by side.
  const isGrid = style === 'grid';
  return (
    <View
      style={[styles.column, isChannel && styles.channelColumn, isGrid && styles.grid, contentContainerStyle]}
    >
      {labels.map(({ text, additionalText, icon, style: { color, ...box } }, index) => {
        // A View doesn't pass a text colour down to its children, so color is split off from the
        // label's style and given to both texts, while the rest, box, goes to the chip. As box
        // comes after the base styles, a label's own background replaces the accent colour, and
        // labelContainer can override both.
        const textStyle = [styles.text, isChannel && styles.channelText, { color }];
        return (
          <View
            key={`label-${index}`}
            style={[
              styles.chip,
              isChannel && styles.channelChip,
              isGrid && styles.gridChip,
              box,
              labelContainer,
            ]}
          >
            {icon && <Icon name={icon.iconName} size={10} color={icon.iconColor} style={styles.icon} />}
            <Text style={textStyle}>{text}</Text>
            {additionalText ? (
              <>
                <View style={styles.dot} />
                <Text style={textStyle}>{additionalText}</Text>
              </>
            ) : null}
          </View>
        );
      })}
    </View>
  );
}

/**
 * With left at -6 the stack sticks out past the parent's left edge. The icon's negative margin
 * eats into the chip's padding: 6 - 4 = 2 from the edge in a normal chip, 12 - 4 = 8 in a channel
 * chip. The grid wraps once its chips fill 40% of the parent's width.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    column: {
      position: 'absolute',
      zIndex: 1,
      top: 20,
      left: -6,
      alignItems: 'flex-start',
      pointerEvents: 'none',
    },
    channelColumn: { top: 12 },
    grid: { flexDirection: 'row', flexWrap: 'wrap', maxWidth: '40%' },
    chip: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      height: 14,
      marginBottom: 8,
      paddingHorizontal: 6,
      borderRadius: 3,
      backgroundColor: colors.accentColor,
    },
    channelChip: { height: 16, paddingHorizontal: 12 },
    gridChip: { marginRight: 6 },
    icon: { marginLeft: -4, marginRight: 3 },
    text: { fontFamily: FONTS.bold, fontSize: 7, textTransform: 'uppercase' },
    channelText: { fontSize: 8 },
    dot: {
      width: 3,
      height: 3,
      marginHorizontal: 3,
      borderRadius: 1.5,
      backgroundColor: colors.whiteTextOnBackground,
    },
  });
