export const shareQR = {
  headerTitle: 'Share with QR code',
  title: 'Share this {entity} using this simple QR code scan.',
  subtitle:
    'Just ask a person you would like to share this {entity} with to scan the QR code using the scanner inside the Orvo App. Once scanned the {entity} will be available according to the commercial rules attached to it.',
};
