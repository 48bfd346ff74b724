/**
 * English text for a three-slide introduction and its closing page. Titles and subtitles pair up
 * by slide number, so reordering slides means moving both. The closing page has two wordings, and
 * the one ending in `V2` also mentions login.
 */
export const onboarding = {
  label: {
    titleSlide1: 'Everything for your business',
    titleSlide2: 'Buy more, pay less',
    titleSlide3: 'Delivered to your door',
    subtitleSlide1: 'Fresh food, groceries and supplies in one app',
    subtitleSlide2: 'Wholesale prices that drop as your order grows',
    subtitleSlide3: 'Choose the day and time that suit you',
    titleOnboardingEnd: "You're all set",
    subtitleOnboardingEnd: 'Create an account to place your first order',
    titleOnboardingEndV2: 'Ready to shop?',
    subtitleOnboardingEndV2: 'Login or create an account to get started',
  },
  button: {
    back: 'Back',
    next: 'Next',
    skip: 'Skip',
    getStarted: 'Get started',
    createAccount: 'Create account',
    goShopping: 'Go shopping',
    login: 'Login',
  },
};
