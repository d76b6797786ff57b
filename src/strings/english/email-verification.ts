export const emailVerification = {
  verifyYourAccount: 'Verify your account.',
  verifyText: "Click the link in the email we'll send to",
  sendEmail: 'Send Email',
};
