import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { loadSubscribedThemes } from '@/actions/load-tags';
import { toggleFollowedTheme } from '@/actions/own-lists/follow-theme';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { Header } from '@/components/headers/header/header';
import { useIsThemeFollowed } from '@/hooks/use-is-saved';
import type { ArtTheme } from '@/models/theme';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useAppearance } from '@/theme/appearance';

interface ThemeHeaderProps {
  theme: ArtTheme;
  backButton: string;
}

/** The name of a theme, and a heart that follows it. */
export function ThemeHeader({ theme, backButton }: ThemeHeaderProps) {
  const navigation = useNavigation();
  const { accentColor } = useAppearance();
  const isFollowed = useIsThemeFollowed(theme.id);
  const isNoneKnown = useAppSelector(({ myArea }) => !myArea.subscribedThemes.length);
  const begin = useEffectEvent(() => {
    if (isNoneKnown) void loadSubscribedThemes();
  });
  // On mount only: the list stays empty for users who follow none.
  useEffect(() => begin(), []);

  return (
    <View>
      <Header back={backButton} title={theme.name} onBackPress={() => navigation.goBack()} />
      <PressableOpacity
        aria-label={translate('headers').addGenreToFavorites}
        aria-pressed={isFollowed}
        hitSlop={10}
        onPress={() => void toggleFollowedTheme(theme)}
        style={styles.heart}
      >
        <Icon name={isFollowed ? 'heart-selected' : 'heart'} size={26} color={accentColor} />
      </PressableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({ heart: { position: 'absolute', right: 20, bottom: 8 } });
