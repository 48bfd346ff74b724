export const language = {
  title: 'Language',
  label: {
    selectLangDescription: 'Select your preferred language',
    language: 'English',
    english: 'English',
    thai: 'ไทย',
  },
  message: {
    deviceLangChanged: 'You have changed device language. Please choose the application language.',
  },
  button: {
    engLanguage: 'English',
    thaiLanguage: 'ภาษาไทย',
  },
};
