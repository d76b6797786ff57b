import type { ImageSource } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/basics/picture';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';

/** Splits the pictures into rows: 1, 1 + 1, 2 + 1 or 2 + 2. */
function arrange<Picture>(pictures: Picture[]): Picture[][] {
  const [first, second, third, fourth] = pictures;
  if (!third) return [first, second].filter(Boolean).map((picture) => [picture]);
  return [[first, second], fourth ? [third, fourth] : [third]];
}

/** Up to four of a channel's covers in one frame, which stays empty without any. */
export function CoverMosaic({ images }: { images: ImageSource[] }) {
  const [styles] = useStyles(createStyles);
  const rows = arrange(images);
  return (
    <View style={styles.mosaic}>
      {rows.map((row, index) => (
        <View key={index} style={styles.row}>
          {row.map((source, place) => (
            <Picture
              key={place}
              source={source}
              recyclingKey={source.uri}
              contentFit="cover"
              style={styles.picture}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    mosaic: { flex: 1, backgroundColor: colors.imageBackground },
    row: { flex: 1, flexDirection: 'row' },
    picture: { flex: 1, backgroundColor: colors.imageBackground },
  });
