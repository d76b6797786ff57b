/**
 * Texts for pairing a display, either by scanning a QR code or by typing an ID and a code. Each
 * step comes in pieces, so that the bold words can be styled apart from the rest. In `codeSteps`
 * the pieces join into one sentence, so the spaces at their ends must stay.
 */
export const addNewDisplay = {
  pairWithQR: 'Pair Using QR Scan',
  orPairWithQR: 'Or Pair Using QR Scan',
  pairWithCode: 'Pair with ID & Code',
  orPairWithCode: 'Or Pair with ID & Code',
  scanQROnTV: 'Scan QR on TV',
  pairDisplay: 'Pair Display',
  idPlaceholder: 'Enter Display ID',
  codePlaceholder: 'Enter Display Code',
  myDisplay: 'My Display',
  qrSteps: {
    step1Bold: 'Find TV App',
    step1: 'Search for “Orvo Art” in your TV App Store.',
    step2Bold: 'Install',
    step2: 'Download and install the Orvo Art app on your display.',
    step3Bold: 'Pair',
    step3:
      'On your display, open the Orvo Art app, select “Pair Screen” and follow the on-screen instructions.',
    step4Bold: 'Enjoy Art',
    step4: 'Start streaming art on your screen.',
  },
  codeSteps: {
    step1Bold: 'Download and install ',
    step1: 'the Orvo Art Player app on your display',
    step2Start: 'Please ',
    step2Bold: 'Enter below the ID & Code ',
    step2: 'numbers that appear on your display',
  },
};
