export const credits = {
  yourCurrentBalance: 'Your Current Balance',
  missingCredits1: 'To complete your purchase, please top up at least',
  missingCredits2: 'more credits',
};
