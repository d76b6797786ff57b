/**
 * Sign-in and sign-up failures; `noUser` leaves open whether email or password was wrong.
 */
export const authErrors = {
  userExists: 'User already exists',
  noUser: 'Email or password incorrect',
  emailExists: 'Could not sign up user, email already exists',
  someError: 'Some error happened',
};
