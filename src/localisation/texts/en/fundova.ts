export const fundova = {
  success: {
    congratulations: 'Congratulations,\nYour data was well received!',
    notification: 'You will get a notification of registration via TrueMoney app and SMS.',
    reserved: '(Reserved for those accounts who meet the conditions only.)',
  },
};
