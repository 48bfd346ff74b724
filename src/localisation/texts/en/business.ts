export const business = {
  title: 'My business',
  label: {
    selectYourType: 'Select your business type',
    growYourBusiness: 'We are here to help you grow your business!',
    cuisineType: 'Cuisine Type',
    averageRestaurantSeats: 'Average restaurant seats',
    numberOfRooms: 'Number of rooms',
    purChasesPerCustomer: 'Purchases per customer',
    other: 'Please specify',
    optional: 'Optional',
    numberOfBranches: 'Number of branches',
    starRating: 'Your star ratings',
    peoplePerMonth: 'People served per month',
    customersPerMonth: 'Your customers per month',
    averageCafeSeats: 'Average Cafe seats',
    otherBusinessType: 'Other business types',
    notBusinessType: 'Not a business user',
  },
  message: {
    growYourBusiness:
      'We want to know you better and give you the best experience that focuses on your business needs. To do so we ask that you tell us about your business by filling out your business details.',
    notSent: 'Your business details could not be sent. Please fill them out again when you are back.',
  },
  button: {
    continue: 'Continue',
    finish: 'Finish',
    fillOutDetails: 'Fill out details',
    doItLater: 'I’ll do it later',
  },
  thankYouStep: {
    title: 'Thank You!',
    subTitle: 'We have received your business details. Enjoy your shopping!',
  },
  contactInfoStep: {
    title: 'Enter your business details',
    label: {
      contactName: 'Contact Name',
      businessName: 'Business Name',
      phoneNumber: 'Phone Number',
      mobile: 'Mobile',
      mobileNumber: 'Mobile Number',
    },
    validation: {
      phoneNumber: 'Phone number must be 9 to 10 digits',
    },
  },
};
