export const kycRegister = {
  title: 'Create your account',
  labels: {
    firstName: 'First name (without title)',
    lastName: 'Last name',
    mobile: 'Mobile',
    mobileNumber: 'Mobile number',
    referralCode: 'Referral code (Optional)',
    selectBusiness: 'I’m shopping as',
    businessType: 'Business type',
    example: 'Example: {{number}}',
  },
  button: {
    createAccount: 'Create account',
  },
  businessTypes: {
    individual: 'Individual',
    business: 'Business',
  },
};
