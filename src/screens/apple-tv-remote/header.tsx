import { useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon } from '@/components/icon/icon';
import { PressableOpacity } from '@/components/pressable-opacity/pressable-opacity';
import { RemoteMinimizeHint } from '@/components/remote-minimize-hint/remote-minimize-hint';
import { ScreenTitle } from '@/components/text/screen-title';
import { Text } from '@/components/text/text';
import { getDeviceIcon } from '@/models/display-platforms';
import { NavigationService } from '@/routes/navigation-service';
import { useAppSelector } from '@/store/hooks';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, vs } from '@/theme/metrics';

const HINTS = 3;

/** Above the remote of a TV and all of its settings: which TV it is, and the way out. */
export function Header({ rightButtonShow = false }: { rightButtonShow?: boolean }) {
  const [styles, accentColor, colors] = useStyles(createStyles);
  const { top } = useSafeAreaInsets();
  const { name } = useRoute();
  const isRemote = name === 'AppleTVRemote';
  // The other settings pages have a way back of their own.
  const hasWayBack = isRemote || name === 'AppleTVSettings';
  const { current, hintCounter } = useAppSelector(({ remote }) => remote);
  const [height, setHeight] = useState(0);
  const [isHinting] = useState(isRemote && hintCounter < HINTS);
  const { minimize, back, settings } = translate('buttons');
  const { connected, noCommunication } = translate('screens.remote').statuses;
  const Name = isRemote ? ScreenTitle : Text;

  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(Math.round(nativeEvent.layout.height))}
      style={[styles.header, { paddingTop: top || 10 }]}
    >
      <View style={styles.side}>
        {hasWayBack && (
          <PressableOpacity hitSlop={10} onPress={NavigationService.back} style={styles.back}>
            <Icon name={isRemote ? 'chevron-down' : 'chevron-left'} size={vs(22)} color={accentColor} />
            <Text style={styles.link}>{isRemote ? minimize : back}</Text>
          </PressableOpacity>
        )}
      </View>
      <View style={styles.display}>
        <Icon name="info-Inverse" size={vs(9)} color={current.is_online ? colors.green : colors.red} />
        <Icon name={getDeviceIcon(current.platform)} size={vs(22)} color={colors.text} />
        <Name
          numberOfLines={1}
          ellipsizeMode="middle"
          aria-label={`${current.name} #${current.id}, ${current.is_online ? connected : noCommunication}`}
          style={styles.name}
        >
          {`${current.name} #${current.id}`}
        </Name>
      </View>
      <View style={styles.side}>
        {rightButtonShow && (
          <PressableOpacity
            hitSlop={10}
            onPress={() =>
              NavigationService.navigate('AppleTVSettings', {
                device: current,
                from: translate('from').remote,
              })
            }
          >
            <Text style={[styles.link, styles.right]}>{settings}</Text>
          </PressableOpacity>
        )}
      </View>
      {isHinting && height > 0 && <RemoteMinimizeHint headerHeight={height} isVisbile />}
    </View>
  );
}

const createStyles = (colors: ThemeColors) =>
  StyleSheet.create({
    header: {
      zIndex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      gap: hs(8),
      paddingHorizontal: hs(14),
      paddingBottom: vs(10),
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderColor: colors.separator,
      backgroundColor: colors.background,
    },
    side: { flexBasis: hs(96) },
    back: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
    link: { fontFamily: 'CentraNo2-Medium', fontSize: vs(16), color: colors.accentColor },
    right: { textAlign: 'right' },
    display: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: hs(5) },
    name: { flexShrink: 1, fontFamily: 'CentraNo2-Bold', fontSize: vs(15), color: colors.title },
  });
