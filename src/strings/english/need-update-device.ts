export const needUpdateDevice = {
  tizen: {
    title: 'Update TV App version.',
    subtitle:
      'We have noticed that the Samsung player version on your device may not be up to date. For an enhanced and smoother experience, we strongly recommend updating to the latest version.',
    stepsTitle: "Here's a quick guide on how to do it:",
    footer: 'Updating ensures you have access to the latest features and improvements.',
    steps: [
      'Turn on your Samsung TV.',
      "Navigate to the 'Apps' area on your screen.",
      "Go to 'Downloaded Apps!'",
      'Find the player app and long press on its icon.',
      "Select 'Update' from the options provided.",
    ],
  },
};
