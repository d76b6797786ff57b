export const qrReader = {
  pinchToZoom: 'Pinch to Zoom',
  qrReaderTitle: 'Scan QR Code',
};
