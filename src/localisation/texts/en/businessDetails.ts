export const businessDetails = {
  title: 'Business details',
};
