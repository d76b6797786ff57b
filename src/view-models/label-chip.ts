import { BASE_COLORS } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';

export interface LabelStyle {
  backgroundColor: string;
  color: string;
  borderColor?: string;
  borderWidth?: number;
}

/** A label over a picture that shows a status of the work or the channel. */
export interface LabelChip {
  text: string;
  /** Shown after `text`, separated by a dot. */
  additionalText?: string;
  icon?: { iconName: IconName; iconColor: string };
  style: LabelStyle;
}

/** The person whom the labels of a work or a channel are for. */
export interface Viewer {
  id?: number;
  role_id?: number;
  /** They have saved the work or the artcast, or added the catalogue. */
  isHolder: boolean;
}

const { labels, whiteText, blackText, сloudGrey, mediumGrey } = BASE_COLORS;

const filled = (color: string): LabelStyle => ({
  backgroundColor: color,
  color: whiteText,
  borderColor: color,
});
const outlined = (color: string): LabelStyle => ({
  backgroundColor: whiteText,
  color,
  borderColor: color,
  borderWidth: 1,
});

export const LABEL_STYLES = {
  white: outlined(blackText),
  red: outlined(labels.red),
  lightGreen: { backgroundColor: labels.lightGreen, color: labels.lightBlack },
  lightGrey: { backgroundColor: сloudGrey, color: labels.lightBlack },
  black: filled(labels.black),
  yellow: filled(labels.yellow),
  blue: filled(labels.blue),
  green: filled(labels.green),
  grey: filled(mediumGrey),
  pink: filled(labels.orange),
} satisfies Record<string, LabelStyle>;

/** Whether others see it; shown to the creator and to the staff. */
export function visibilityChip(
  visible: boolean,
  texts: { visible: string; hiddenByCreator: string },
): LabelChip {
  return visible
    ? {
        text: texts.visible,
        icon: { iconName: 'eye', iconColor: labels.lightBlack },
        style: LABEL_STYLES.lightGreen,
      }
    : {
        text: texts.hiddenByCreator,
        icon: { iconName: 'eye-off', iconColor: labels.lightBlack },
        style: LABEL_STYLES.lightGrey,
      };
}
