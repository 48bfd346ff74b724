export const feedback = {
  label: {
    rateUs: 'Rate us',
    howExperience: 'How was your shopping experience?',
    feedback: 'Feedback',
    thankYou: 'Thank you!',
    thankYouDescription: ' Feedback helps us to improve your shopping experience.',
    oops: 'Oops!',
    oopsDescription: 'Looks like something went wrong.',
  },
  button: {
    send: 'Send',
    retry: 'Retry',
  },
};
