import { Figtree_300Light } from '@expo-google-fonts/figtree/300Light';
import { Figtree_300Light_Italic } from '@expo-google-fonts/figtree/300Light_Italic';
import { Figtree_400Regular } from '@expo-google-fonts/figtree/400Regular';
import { Figtree_400Regular_Italic } from '@expo-google-fonts/figtree/400Regular_Italic';
import { Figtree_500Medium } from '@expo-google-fonts/figtree/500Medium';
import { Figtree_500Medium_Italic } from '@expo-google-fonts/figtree/500Medium_Italic';
import { Figtree_700Bold } from '@expo-google-fonts/figtree/700Bold';
import { Figtree_700Bold_Italic } from '@expo-google-fonts/figtree/700Bold_Italic';
import { Figtree_800ExtraBold } from '@expo-google-fonts/figtree/800ExtraBold';

import { FACES } from '@/assets/fonts/families';
import icomoon from '@/assets/fonts/icomoon.ttf';

import { ICON_FONT } from './icon-names';

/** The font files by face. */
export const FONT_FILES: Record<string, number> = {
  [FACES.light]: Figtree_300Light,
  [FACES.lightItalic]: Figtree_300Light_Italic,
  [FACES.book]: Figtree_400Regular,
  [FACES.bookItalic]: Figtree_400Regular_Italic,
  [FACES.medium]: Figtree_500Medium,
  [FACES.mediumItalic]: Figtree_500Medium_Italic,
  [FACES.bold]: Figtree_700Bold,
  [FACES.boldItalic]: Figtree_700Bold_Italic,
  [FACES.extrabold]: Figtree_800ExtraBold,
  [ICON_FONT]: icomoon,
};
