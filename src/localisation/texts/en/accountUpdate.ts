export const accountUpdate = {
  label: {
    titleEmail: 'Add your email',
    titlePhone: 'Add your phone number',
    titleEmailSuccess: 'Email added',
    titlePhoneSuccess: 'Phone number added',
    yourPhoneNumber: 'Your phone number',
    enterPhoneNumber: 'Enter phone number',
    yourEmail: 'Your email',
    enterEmail: 'Enter email',
  },
  message: {
    onlySupportThaiNumber: 'Only Thai phone numbers are supported',
    descriptionEmailSuccess: 'You can now login with this email.',
    descriptionPhoneSuccess: 'You can now login with this phone number.',
    descriptionEmail: 'We will send your receipts and order updates to this email.',
    descriptionPhone: 'We will use this number to contact you about your orders.',
  },
  button: {
    phoneNumber: 'Add phone number',
    email: 'Add email',
  },
};
