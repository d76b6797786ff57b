export const helpNote = {
  haveQuestion: 'Have a question?',
  readFAQ: 'Read our FAQ',
  exploreCenter: 'Explore our Help Center',
  or: 'or',
  ask: 'ask us',
};
