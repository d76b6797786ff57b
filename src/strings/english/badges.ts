/**
 * Short words that mark an item as subscribed, picked or a preview.
 */
export const badges = {
  subscribed: 'Subscribed',
  staffPick: 'Staff Pick',
  preview: 'Preview',
};
