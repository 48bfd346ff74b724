/**
 * English text for linking a TrueMoney account, which asks for a phone number and a Thai national
 * ID.
 */
export const truemoney = {
  title: {
    truemoney: 'TrueMoney',
    linkTruemoney: 'Link to your TrueMoney account',
    linkDescription: 'Enter the phone number and your ID that you used when registered with TrueMoney.',
  },
  label: {
    phoneNumber: 'Phone number*',
    mobile: 'Mobile Phone Number*',
    mobileNumber: 'Mobile Number*',
    thaiId: 'Thai national ID*',
  },
};
