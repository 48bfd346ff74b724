export const approvalCode = {
  title: 'Your pick up code',
  subTitle: 'Please show or inform this code to the staff at the counter upon picking up your order',
};
