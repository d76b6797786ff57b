/*
 * Shows a modal with either the live camera or, without permission, a view that leads to the
 * settings. Opening it starts a permission check, whose answer picks the view; the scanner mounts
 * once the answer is yes. Each reported text passes a guard against repeats, is sorted by kind,
 * and then either closes the reader and leads on, or raises an alert and leaves the reader open.
 * The guard is a ref that lives as long as the scanner.
 */
import { useEffect, useRef, useState } from 'react';
import { AppState, StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';

import { showAlert } from '@/alerts/alert-presets';
import { FONTS } from '@/assets/fonts/families';
import { Text } from '@/components/basics/text/text';
import { CustomModal } from '@/components/sheets/bottom-modals/custom-modal';
import { useEasedLayout } from '@/hooks/use-eased-layout';
import { deepLinkHandler } from '@/messaging/links/deep-link-handler';
import { readScannedCode } from '@/messaging/links/scanned-code';
import { askForCamera, CodeCamera, mayUseCamera } from '@/platform/code-camera';
import { canOpenUrl, openUrl } from '@/platform/links';
import { rememberPlace } from '@/routes/place';
import { translate } from '@/strings/translate';

import { NoPermission } from './no-permission';

interface QRCodeReaderProps {
  isOpen: boolean;
  onClose: () => void;
}

/** Scans QR codes, of displays and others, and opens what they link to. */
export function QRCodeReader({ isOpen, onClose }: QRCodeReaderProps) {
  // Compared with `false` below, since `undefined` also means "not known yet": until the answer
  // comes, the modal already has its camera layout with an empty black box, and doesn't flash the
  // permission view.
  const hasCamera = useCameraAccess(isOpen);
  return (
    <CustomModal
      isOpen={isOpen}
      onClose={hasCamera === false ? undefined : onClose}
      onWayBack={onClose}
      title={hasCamera === false ? undefined : translate('qrReader').qrReaderTitle}
      applyText={translate('modal').cancelButton}
      isModalBackgroundBlur={hasCamera !== false}
      modalPosition={hasCamera === false ? 'center' : 'flex-end'}
      contentContainerStyle={hasCamera === false ? styles.padded : styles.edgeToEdge}
      disabledScroll
    >
      {hasCamera === false ? (
        <NoPermission onClose={onClose} />
      ) : (
        <View style={styles.camera}>{isOpen && hasCamera && <Scanner onClose={onClose} />}</View>
      )}
    </CustomModal>
  );
}

/**
 * Undefined until known. Checks again when the app becomes active, since people may grant the permission in the
 * settings.
 */
function useCameraAccess(isOpen: boolean) {
  // Keeps its last value while the reader is closed, so a reopened reader starts from the previous
  // answer until the new check replaces it.
  const [hasAccess, setHasAccess] = useState<boolean>();
  useEasedLayout(hasAccess, isOpen);
  useEffect(() => {
    // A closed reader must neither ask for the camera nor listen to the app's state.
    if (!isOpen) return;
    const { permissionToUseCamera, needPermissionForCamera } = translate('alerts');
    const { ok, cancel } = translate('buttons');
    void mayUseCamera().then(async (isGiven) =>
      setHasAccess(
        isGiven ||
          (await askForCamera({
            title: permissionToUseCamera,
            message: needPermissionForCamera,
            buttonPositive: ok,
            buttonNegative: cancel,
          })),
      ),
    );
    // Checks without asking: coming back to the app with the permission still refused doesn't
    // bring up the request again.
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') void mayUseCamera().then(setHasAccess);
    });
    return () => subscription.remove();
  }, [isOpen]);
  return hasAccess;
}

/** Must unmount as soon as the reader closes: the camera would still report codes during the closing animation. */
function Scanner({ onClose }: Pick<QRCodeReaderProps, 'onClose'>) {
  // A ref and not state, because it has to hold at once: the camera can report the same code again
  // before a render. After a success it stays true, so that one scanner follows one code.
  const isBusy = useRef(false);
  const alerts = translate('alerts');

  // Also the handler for rejected promises. The reader stays open behind the alert, and scanning
  // goes on after `isBusy` is released.
  const fail = () =>
    showAlert(alerts.someErrorHappened, alerts.qrCodeError, [
      { text: translate('buttons').ok },
      null,
      null,
      null,
      {
        onPress: () => {
          isBusy.current = false;
        },
      },
    ]);

  // Unknown codes return before `onClose`, and a rejection while opening a link skips it too, so
  // after both the reader is still there for another try. For the other kinds it closes first, and
  // the alert or the new screen follows.
  const follow = async (text: string) => {
    // Taken before the first `await` and before closing, so that it stands for the place where the
    // code was scanned.
    const here = rememberPlace();
    const code = readScannedCode(text);
    if (code.kind === 'unknown') return fail();
    if (code.kind === 'otherPage' && (await canOpenUrl(code.link))) await openUrl(code.link);
    onClose();
    if (code.kind === 'campaign') showAlert(alerts.oopsSomethingWrong, alerts.tizenCampaignQRError);
    if (code.kind === 'appLink') void deepLinkHandler(code.link, { isScanned: true });
    if (code.kind === 'ownPage') here()?.navigate('InnerBrowser', { url: code.link });
  };

  const handleCode = (text: string) => {
    // Ignored texts don't set `isBusy`, so the next report is still looked at.
    if (!text || isBusy.current || text.includes('errorCode')) return;
    isBusy.current = true;
    follow(text).catch(fail);
  };

  return (
    <>
      <CodeCamera onCode={handleCode} style={styles.camera} />
      <Animated.View style={[styles.hint, motion.fadeAway]}>
        <Text style={styles.hintText}>{translate('qrReader').pinchToZoom}</Text>
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({
  edgeToEdge: { paddingHorizontal: 0 },
  padded: { paddingHorizontal: 20 },
  camera: { height: 350, backgroundColor: 'black' },
  hint: {
    position: 'absolute',
    bottom: 16,
    alignSelf: 'center',
    paddingVertical: 6,
    paddingHorizontal: 12,
    borderRadius: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
    pointerEvents: 'none',
  },
  hintText: { fontFamily: FONTS.medium, fontSize: 14, color: 'white' },
});

/**
 * Visible for 2 s, then gone within 250 ms. The fill mode `both` holds the end state; without it
 * the hint would reappear after 2.25 s, as it stays mounted.
 */
const motion = css.create({
  fadeAway: {
    animationName: { from: { opacity: 1 }, to: { opacity: 0 } },
    animationDuration: 250,
    animationDelay: 2000,
    animationFillMode: 'both',
  },
});
