/**
 * English text for resetting or changing a password, from the email request to the confirmation.
 * The validation messages take their limit through `{{number}}`, so the rule's value is set by the
 * caller: 8 gives 'Minimum of 8 characters'. `{{email}}` puts the address into the sent notice.
 * The keys are lookup names, so renaming one means changing its readers as well, while the text
 * beside it can be edited freely.
 */
export const resetPassword = {
  title: {
    resetPassword: 'Reset password',
    createNewPassword: 'Create new password',
  },
  message: {
    emailWithInstruction: 'Enter your email and we will send you instructions to reset your password.',
    modalDoneTitle: 'Check your email',
    modalDoneMessage: 'We have sent the instructions to {{email}}',
    modalIssueMessage: "Didn't get the email? Check your spam folder.",
    validationContainsCharecters: 'Minimum of {{number}} characters',
    validationContainsNumber: 'Must contain {{number}} number',
    validationContainsUppercaseLatter: 'Must contain {{number}} uppercase letter',
    validationContainsSymbol: 'Must contain {{number}} symbol',
    passwordDoesNotMutch: 'Passwords do not match',
    invalidPassword: 'Invalid password',
    changePasswrodSuccessModalTitle: 'Password changed',
    passwordHasBeenChanged: 'Your password has been changed',
    resetYourPasswordPopupTitle: 'Reset your password',
    resetYourPasswordPopupDescription: 'Reset your password in TovakClick, or login with your phone number.',
  },
  label: {
    email: 'Email',
    oldPassword: 'Old password',
    newPassword: 'New password',
    confirmNewPassword: 'Confirm new password',
  },
  button: {
    updatePassword: 'Update password',
    loginWithPhone: 'Login with phone number',
    ressetPasswordInTovakClick: 'Reset password in TovakClick',
  },
};
