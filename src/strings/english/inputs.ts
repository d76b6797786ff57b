export const inputs = {
  maxLengthCharacters: 'characters count limit reached!',
  name: 'Name',
  lastName: 'Last Name',
  email: 'Email address',
  additionalEmail: 'Insert an additional email address',
  message: 'Message',
  supportPlaceholder: 'Please enter your question.',
  feedbackPlaceholder: 'Please enter your feedback.',
  feedback: 'Feedback',
};
