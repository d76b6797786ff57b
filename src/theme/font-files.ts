import { Figtree_300Light } from '@expo-google-fonts/figtree/300Light';
import { Figtree_300Light_Italic } from '@expo-google-fonts/figtree/300Light_Italic';
import { Figtree_400Regular } from '@expo-google-fonts/figtree/400Regular';
import { Figtree_400Regular_Italic } from '@expo-google-fonts/figtree/400Regular_Italic';
import { Figtree_500Medium } from '@expo-google-fonts/figtree/500Medium';
import { Figtree_500Medium_Italic } from '@expo-google-fonts/figtree/500Medium_Italic';
import { Figtree_700Bold } from '@expo-google-fonts/figtree/700Bold';
import { Figtree_700Bold_Italic } from '@expo-google-fonts/figtree/700Bold_Italic';
import { Figtree_800ExtraBold } from '@expo-google-fonts/figtree/800ExtraBold';

import icomoon from '@/assets/fonts/icomoon.ttf';

import { ICON_FONT } from './icon-names';

/** The font files under the names that the styles use. */
export const FONT_FILES: Record<string, number> = {
  'CentraNo2-Light': Figtree_300Light,
  'CentraNo2-LightItalic': Figtree_300Light_Italic,
  'CentraNo2-Book': Figtree_400Regular,
  'CentraNo2-BookItalic': Figtree_400Regular_Italic,
  'CentraNo2-Medium': Figtree_500Medium,
  'CentraNo2-MediumItalic': Figtree_500Medium_Italic,
  'CentraNo2-Bold': Figtree_700Bold,
  'CentraNo2-BoldItalic': Figtree_700Bold_Italic,
  'CentraNo2-Extrabold': Figtree_800ExtraBold,
  [ICON_FONT]: icomoon,
};
