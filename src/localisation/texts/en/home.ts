export const home = {
  label: {
    shipTo: 'Ship to',
    truemoney: 'TrueMoney',
    payNow: 'Pay now',
    scanCard: 'Scan card',
    linkNow: 'Link now',
    welcome: 'Welcome',
    loginRegister: 'Login/Register',
    becomeMember: 'Become a member',
  },
};
