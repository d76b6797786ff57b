/*
 * Shows a button for each link that a member has filled in, in the fixed order of `KINDS`. That
 * table drives everything: the accepted props, the check for any link, and the icons and labels. A
 * press opens the link in the inner browser, after `toWebAddress` has made it an http(s) address.
 */
import { StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Text } from '@/components/basics/text/text';
import { ListHeader } from '@/components/lists/list-header/list-header';
import { useDebouncedWindowDimensions } from '@/hooks/use-debounced-window-dimensions';
import { NavigationService } from '@/routes/navigation-service';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import type { IconName } from '@/theme/icon-names';
import { DEFAULT_PADDINGS_WIDTH, vs } from '@/theme/metrics';

import { toWebAddress } from './web-address';

/** In display order. */
const KINDS = [
  { kind: 'website', name: 'Website', icon: 'globe' },
  { kind: 'facebook', name: 'Facebook', icon: 'facebook' },
  { kind: 'twitter', name: 'Twitter', icon: 'Twiter' },
  { kind: 'tumblr', name: 'Tumblr', icon: 'tumblr' },
  { kind: 'linkedin', name: 'LinkedIn', icon: 'Linkedin' },
  { kind: 'instagram', name: 'Instagram', icon: 'instagram' },
  { kind: 'blog', name: 'Blog', icon: 'blog' },
  { kind: 'behance', name: 'Behance', icon: 'behance' },
] as const satisfies { kind: string; name: string; icon: IconName }[];

/**
 * Derived from the table, so a new entry there becomes an accepted prop without further changes. A
 * link may be absent or null.
 */
export type SocialLinks = Partial<Record<(typeof KINDS)[number]['kind'], string | null>>;

/**
 * An empty string counts as no link, which matches the test for each button below.
 */
export const hasLinks = (links: SocialLinks) => KINDS.some(({ kind }) => links[kind]);

interface SocialListProps extends SocialLinks {
  withHeader?: boolean;
}

/** Links to a member's website and social networks; renders nothing without any. */
export function SocialList({ withHeader = true, ...links }: SocialListProps) {
  // The other props were gathered into `links`, so a new prop that isn't a link must be
  // destructured by name in the signature.
  const [styles, , colors, isDarkTheme] = useStyles(createStyles);
  const { width } = useDebouncedWindowDimensions();
  // Must stay below the hooks, which have to run on every render.
  if (!hasLinks(links)) return null;

  // Four buttons per row below a window width of 769, six from there on. The row's two side
  // margins add up to `DEFAULT_PADDINGS_WIDTH`, the amount subtracted here, so the buttons fill
  // the row exactly. Eight links on a narrow window make two full rows.
  const buttonWidth = (width - DEFAULT_PADDINGS_WIDTH) / (width < 769 ? 4 : 6);
  return (
    <View>
      {withHeader && <ListHeader noMore title={translate('memberAboutPage').contacts} />}
      <View style={styles.row}>
        {KINDS.map(({ kind, name, icon }) => {
          const link = links[kind];
          // Skipped kinds leave no hole, as the following buttons move up.
          if (!link) return null;
          return (
            <PressableOpacity
              key={kind}
              role="link"
              onPress={() => NavigationService.navigate('InnerBrowser', { url: toWebAddress(link) })}
              style={[styles.button, { width: buttonWidth }]}
            >
              <Icon name={icon} size={24} color={isDarkTheme ? colors.inverse : colors.grey} />
              <Text numberOfLines={1} style={styles.name}>
                {name}
              </Text>
            </PressableOpacity>
          );
        })}
      </View>
    </View>
  );
}

/**
 * Half of the padding goes on each side. Changing this margin alone would break the fit of the
 * computed button width.
 */
const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    row: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: DEFAULT_PADDINGS_WIDTH / 2 },
    button: { alignItems: 'center', gap: vs(6), paddingVertical: vs(15) },
    name: { fontFamily: FONTS.book, fontSize: vs(14), color: colors.title },
  });
