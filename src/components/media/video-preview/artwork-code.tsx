import QRCode from 'react-native-qrcode-svg';

import { BASE_COLORS } from '@/theme/colors';

/** A QR code for the work's page on the web. */
export const ArtworkCode = ({ link, size }: { link: string; size: number }) => (
  <QRCode
    value={link}
    size={size}
    color={BASE_COLORS.blackBackground}
    backgroundColor={BASE_COLORS.whiteBackground}
  />
);
