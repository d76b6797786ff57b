/**
 * Texts for choosing a light or dark theme, or following the device.
 */
export const appearance = {
  title: 'Appearance',
  theme: 'Theme',
  light: 'Light',
  dark: 'Dark',
  useDeviceSettings: 'Use Device Settigns',
  defaultDescription: 'Upon activation, Day or Night mode will be followed by device settings.',
};
