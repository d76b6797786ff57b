export const getStartedModal = {
  getStartedWithOrvo: 'Get started with Orvo Art',
  previous: 'Previous',
  next: 'Next',
  done: 'Done',
};
