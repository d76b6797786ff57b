/**
 * Texts for the credit balance and for completing a purchase. `{{amount}}` is filled in later, so
 * a translation must keep it exactly.
 */
export const components = {
  creditBalance: {
    text: 'Credit Balance: {{amount}}',
  },
  purchaseArtworkCard: {
    title: 'After completing the order, the artwork will be transferred to your “Vault” in "My Area"',
    submitButtonText: 'Complete Order',
  },
};
