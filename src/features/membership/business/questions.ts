import { ownValue } from '@/core/ownValue';
import type { TextKey } from '@/localisation/translator';
import { type Business, BusinessType, Page } from '../types';
import * as options from './options';

export type Question = { label: TextKey; options: options.Options };

const cuisine: Question = { label: 'business.label.cuisineType', options: options.cuisine };
const branches: Question = { label: 'business.label.numberOfBranches', options: options.branches };
const rooms: Question = { label: 'business.label.numberOfRooms', options: options.rooms };
const customers: Question = { label: 'business.label.customersPerMonth', options: options.customersServed };
const people: Question = { label: 'business.label.peoplePerMonth', options: options.customersServed };
const seats: Question = { label: 'business.label.averageRestaurantSeats', options: options.restaurantSeats };
const cafeSeats: Question = { label: 'business.label.averageCafeSeats', options: options.cafeSeats };
const stars: Question = { label: 'business.label.starRating', options: options.stars };
const spend: Question = { label: 'business.label.purChasesPerCustomer', options: options.spend };

const businessDetailsData = {
  [BusinessType.restaurantType]: [cuisine, branches],
  [BusinessType.hotelType]: [branches, rooms],
  [BusinessType.onlineOnlyType]: [cuisine, customers],
  [BusinessType.cateringType]: [cuisine, people],
  [BusinessType.streetFoodType]: [cuisine, customers],
  [BusinessType.cafeType]: [cuisine, branches],
};

const businessAdditionalDetailsData = {
  [BusinessType.restaurantType]: [seats, spend],
  [BusinessType.hotelType]: [stars],
  [BusinessType.onlineOnlyType]: [spend],
  [BusinessType.cateringType]: [spend],
  [BusinessType.streetFoodType]: [{ ...spend, options: options.streetFoodSpend }],
  [BusinessType.cafeType]: [cafeSeats, spend],
};

/** Returns the questions of the current page for the customer's type of business. Some types have no questions. */
export const questionsFor = ({ page, businessType }: Business): Question[] =>
  ownValue(page === Page.page1 ? businessDetailsData : businessAdditionalDetailsData, businessType) ?? [];

export const choicesOf = (table: options.Options, language: string) =>
  Object.entries(table).map(([value, { en, th }]) => ({ value, label: language === 'th' ? th : en }));
