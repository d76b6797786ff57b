import BottomSheet, { BottomSheetBackdrop, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { type Ref, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { FONTS } from '@/assets/fonts/families';
import { Icon } from '@/components/basics/icon';
import { PressableOpacity } from '@/components/basics/pressable-opacity/pressable-opacity';
import { TapShield } from '@/components/basics/tap-shield';
import { Text } from '@/components/basics/text/text';
import { useCloseOnWayBack } from '@/hooks/use-close-on-way-back';
import { focusOn } from '@/platform/focus';
import { translate } from '@/strings/translate';
import { useStyles } from '@/theme/appearance';
import type { ThemeColors } from '@/theme/colors';
import { hs, isIOS, vs } from '@/theme/metrics';

import { AATVAddContent } from './aatv-add-content';
import type { SendOptions } from './use-send-content';

const SNAP_POINTS = ['1%', '85%'];
const LOW = 0;
const OPEN = 1;

interface TVRemoteAddArtModalProps extends SendOptions {
  /** Fully open. On false, a sheet that was dragged down to the edge stays there; otherwise it closes. */
  isOpen: boolean;
}

/** The sheet from which art is sent to the TV. */
export function TVRemoteAddArtModal({ isOpen, onClose, ...options }: TVRemoteAddArtModalProps) {
  const [styles] = useStyles(createStyles);
  const sheet = useRef<BottomSheet>(null);
  const title = useRef<View>(null);
  const position = useRef(OPEN);
  const isLeaving = useRef(false);
  const [closings, setClosings] = useState(0);
  const [isThere, setIsThere] = useState(isOpen);
  if (isOpen && !isThere) setIsThere(true);

  const follow = useEffectEvent(() => {
    // If opened anew meanwhile, it first finishes closing: nothing tells a late end of that from one by hand.
    if (isLeaving.current || !sheet.current) return;
    if (isOpen) sheet.current.snapToIndex(OPEN);
    else if (position.current === OPEN) {
      isLeaving.current = true;
      sheet.current.close();
    }
  });
  useEffect(() => follow(), [isOpen]);
  useCloseOnWayBack(isOpen, onClose);

  if (!isThere) return null;
  return (
    <>
      <BottomSheet
        key={closings}
        ref={sheet}
        index={OPEN}
        snapPoints={SNAP_POINTS}
        enableDynamicSizing={false}
        enablePanDownToClose
        enableContentPanningGesture={isIOS}
        accessible={false}
        // It would be a slider, whose content browsers keep from screen readers.
        accessibilityRole={null}
        accessibilityLabel={null}
        onChange={(index) => {
          position.current = index;
          if (index === LOW) {
            isLeaving.current = false;
            onClose();
          }
          // Screen readers on phones would stay on what is now below the sheet.
          if (index === OPEN && Platform.OS !== 'web' && title.current) focusOn(title.current);
        }}
        onClose={() => {
          position.current = OPEN;
          setIsThere(false);
          setClosings((count) => count + 1);
          if (!isLeaving.current) onClose();
          isLeaving.current = false;
        }}
        handleComponent={() => <Handle titleRef={title} onClose={onClose} />}
        backdropComponent={Backdrop}
        backgroundStyle={styles.background}
        containerStyle={styles.container}
      >
        <AATVAddContent onClose={onClose} {...options} />
      </BottomSheet>
      {/* Its backdrop, which closes it, lies under the finger before the sheet itself does. */}
      {isOpen && (
        <View style={styles.shield}>
          <TapShield />
        </View>
      )}
    </>
  );
}

function Backdrop(props: BottomSheetBackdropProps) {
  const [styles] = useStyles(createStyles);
  return (
    <BottomSheetBackdrop
      {...props}
      accessible={false}
      opacity={1}
      appearsOnIndex={OPEN}
      disappearsOnIndex={LOW}
      pressBehavior="close"
      style={[props.style, styles.backdrop]}
    />
  );
}

function Handle({ titleRef, onClose }: { titleRef: Ref<View>; onClose: () => void }) {
  const [styles, , colors] = useStyles(createStyles);
  return (
    <View style={styles.handle}>
      <View style={styles.bar} />
      <PressableOpacity ref={titleRef} onPress={onClose}>
        <Text role="heading" style={styles.title}>
          {translate('appleTVRemote').sendArtToScreen}
        </Text>
      </PressableOpacity>
      {!isIOS && (
        <PressableOpacity
          aria-label={translate('buttons').close}
          hitSlop={10}
          onPress={onClose}
          style={styles.close}
        >
          <Icon name="x" size={28} color={colors.icon} />
        </PressableOpacity>
      )}
    </View>
  );
}

const createStyles = (colors: ThemeColors, isDarkTheme: boolean) =>
  StyleSheet.create({
    // Above the header and the hint that hangs from it.
    container: { zIndex: 4 },
    shield: { ...StyleSheet.absoluteFill, zIndex: 5, pointerEvents: 'box-none' },
    background: {
      borderRadius: 0,
      borderTopLeftRadius: 20,
      borderTopRightRadius: 20,
      backgroundColor: isDarkTheme ? colors.blackBackground : colors.whiteBackground,
    },
    backdrop: { zIndex: 4, backgroundColor: colors.modalBlackBackground },
    handle: { alignItems: 'center', paddingTop: vs(10), paddingBottom: vs(8) },
    bar: { width: 40, height: 4, marginBottom: vs(10), borderRadius: 2, backgroundColor: colors.easyGrey },
    title: {
      paddingHorizontal: hs(50),
      fontFamily: FONTS.bold,
      fontSize: vs(16),
      textTransform: 'uppercase',
      color: colors.title,
    },
    close: { position: 'absolute', top: vs(16), right: hs(16) },
  });
