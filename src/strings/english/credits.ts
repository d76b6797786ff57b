/**
 * Texts about credits. The missing amount belongs between `missingCredits1` and `missingCredits2`,
 * and `unconfirmedPayment` promises a check before a second attempt.
 */
export const credits = {
  yourCurrentBalance: 'Your Current Balance',
  missingCredits1: 'To complete your purchase, please top up at least',
  missingCredits2: 'more credits',
  unconfirmedPayment:
    'We could not confirm your payment. When you try again, we will first check whether it went through.',
};
