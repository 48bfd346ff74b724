import { ownValue } from '@/core/ownValue';
import { BusinessStep, Page } from './types';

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
