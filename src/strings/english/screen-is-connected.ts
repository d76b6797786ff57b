export const screenIsConnected = {
  title: 'Your Screen Is Now Connected',
  subtitle: 'Use your phone to manage the screen, play content, and schedule what shows up – anytime.',
};
