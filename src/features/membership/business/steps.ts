import { ownValue } from '@/core/ownValue';
import { type Business, type BusinessDetails, BusinessStep, BusinessType, Page } from '../types';

/** Returns how far the customer has got in the business onboarding, from 1 to 5. */
export function getBusinessStepPriority(step?: string, page?: string): number | undefined {
  const priorities = {
    [BusinessStep.contactInfo]: 1,
    [BusinessStep.businessType]: 2,
    [BusinessStep.businessAdditionalDetails]: page === Page.page1 ? 3 : 4,
    [BusinessStep.thankYou]: 5,
  };
  return ownValue(priorities, step);
}

export function getBusinessStepProgressPercent(
  step: string | undefined,
  type: BusinessType | undefined,
  isPage1: boolean,
) {
  const isNoBusiness = type === BusinessType.notBusinessType;
  const hasOnePage = isNoBusiness || type === BusinessType.otherType;
  const percents = {
    [BusinessStep.contactInfo]: 25,
    [BusinessStep.businessType]: isNoBusiness ? 100 : 50,
    [BusinessStep.businessAdditionalDetails]: isPage1 && !hasOnePage ? 75 : 100,
  };
  return ownValue(percents, step) ?? 50;
}

/** Returns the previous step, or undefined if going back leaves the onboarding. */
export function getPreviousBusinessStep(step?: string, page?: string): BusinessStep | undefined {
  if (step === BusinessStep.businessType) return BusinessStep.contactInfo;
  if (step !== BusinessStep.businessAdditionalDetails) return undefined;
  return page === Page.page2 ? BusinessStep.businessAdditionalDetails : BusinessStep.businessType;
}

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

const DETAILS = [1, 2, 3, 4].flatMap((level) => [
  `typeL${level}`,
  `additionalL${level}`,
]) as (keyof BusinessDetails)[];

/** Returns all eight texts of the business details. Missing texts are empty. */
export const completeDetails = (details?: BusinessDetails | null) =>
  Object.fromEntries(DETAILS.map((name) => [name, textOf(details?.[name])])) as Required<BusinessDetails>;

/** Creates a complete record from the record that the service has stored. Missing fields get default values. */
export const parseBusinessPayload = (payload?: Partial<Business> | null): Business => ({
  contactName: textOf(payload?.contactName),
  businessName: textOf(payload?.businessName),
  phoneNumber: textOf(payload?.phoneNumber),
  businessType: payload?.businessType,
  businessDetails: completeDetails(payload?.businessDetails),
  step: payload?.step || BusinessStep.contactInfo,
  page: payload?.page || Page.page1,
  savedData: false,
});

/**
 * Returns the record in a form that can be compared. Blanks and the order of the fields make no difference, and invalid JSON
 * counts as an empty record.
 */
function contentOf(userKyc: string) {
  try {
    return JSON.stringify(parseBusinessPayload(JSON.parse(userKyc)));
  } catch {
    return JSON.stringify(parseBusinessPayload());
  }
}

export const isSameRecord = (one: string, other: string) => contentOf(one) === contentOf(other);
