import { ownValue } from '@/core/ownValue';
import { type Business, type BusinessDetails, BusinessStep, BusinessType, Page } from '../types';

/** How far the business onboarding has come, from 1 to 5. */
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

/** Nothing when going back leaves the steps. */
export function getPreviousBusinessStep(step?: string, page?: string): BusinessStep | undefined {
  if (step === BusinessStep.businessType) return BusinessStep.contactInfo;
  if (step !== BusinessStep.businessAdditionalDetails) return undefined;
  return page === Page.page2 ? BusinessStep.businessAdditionalDetails : BusinessStep.businessType;
}

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** All eight texts, the missing ones empty. */
export const completeDetails = (details?: BusinessDetails | null): Required<BusinessDetails> => ({
  typeL1: textOf(details?.typeL1),
  typeL2: textOf(details?.typeL2),
  typeL3: textOf(details?.typeL3),
  typeL4: textOf(details?.typeL4),
  additionalL1: textOf(details?.additionalL1),
  additionalL2: textOf(details?.additionalL2),
  additionalL3: textOf(details?.additionalL3),
  additionalL4: textOf(details?.additionalL4),
});

/** A whole record from what the service has stored. */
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
