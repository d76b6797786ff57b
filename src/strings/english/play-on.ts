export const playOn = {
  experienceOnTV: 'Experience Art on your TV',
  castToYourTV: 'Cast art on your TV or this device',
  allDisplays: 'All Displays',
  addTVDisplay: 'Add TV Display',
  howToPlayOnTV: 'Learn how to play art on TV',
  dontSeeDevice: "Don't see your device?",
  allowAccessLocalNetfork:
    "Make sure it's turned on and you're on the same WiFi network. You also need to allow access to your local network in",
};
