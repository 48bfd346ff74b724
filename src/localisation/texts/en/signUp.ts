/**
 * English text for creating an account and for the case where one exists already. The phone number
 * goes between `phoneNumberExistModalDescriptionStart` and `phoneNumberExistModalDescriptionEnd`;
 * the space closing the first and the space opening the second keep it apart from the words.
 */
export const signUp = {
  label: {
    enterDetails: 'Enter your details',
    fullName: 'Full name',
    yourFullName: 'Your full name',
    yourPhoneNumber: 'Your phone number',
    enterPhoneNumber: 'Enter phone number',
  },
  message: {
    phoneNumberExistModalTitle: 'This phone number is already registered',
    phoneNumberExistModalDescriptionStart: 'The number ',
    phoneNumberExistModalDescriptionEnd: ' already has an account. Login or use another number.',
    existingAccountModalTitle: 'You already have an account',
    existingAccountModalDesciption: 'Login with your phone number or email to continue.',
    termsOfUse: 'By creating an account, you agree to our',
    waitForSignup: 'Please wait while we create your account',
  },
  button: {
    continueToLogin: 'Continue to login',
    changePhoneNumber: 'Change phone number',
    loginWithPhoneNumber: 'Login with phone number',
    loginWithEmail: 'Login with email',
    termsOfUse: 'Terms of use',
  },
};
