/*
 * Builds the three steps in which a customer chooses an area, from a store area, from a saved
 * address or from a single choice. The id of a step is also its index in the array and its rank,
 * so the order province, district, sub-district must be kept. Existing arrays are not changed;
 * each function that builds steps returns a new one.
 */
import type { FullMailingAddress } from '@/features/account/types';
import { translator } from '@/localisation/translator';
import { type AreaChoice, type LocationStep, Step, type StepId, type StoreArea } from './types';

export const STEP_LABELS = [
  'multistore.label.province',
  'multistore.label.district',
  'multistore.label.subdistrict',
] as const;

type Place = { id?: string; nameEn: string; nameTh: string };

/**
 * The title is translated when the step is made, so existing steps keep their old title after a
 * change of language.
 */
const emptyStep = (id: StepId): LocationStep => ({
  id,
  title: translator.t(STEP_LABELS[id]),
  subTitle: '',
  isActive: false,
  selectItemId: '',
});

/**
 * An empty English name is replaced by the Thai one. The spread must come first, because the
 * fields after it overwrite the empty values.
 */
const doneStep = (step: StepId, { id, nameEn, nameTh }: Place): LocationStep => ({
  ...emptyStep(step),
  isActive: true,
  selectItemId: id ?? '',
  subtitleEn: nameEn || nameTh,
  subtitleTh: nameTh,
});

/**
 * `Object.values` returns 0, 1, 2 in the order of `Step`, which puts each step at the index equal
 * to its id. `chosenId` relies on this.
 */
export const emptySteps = () => Object.values(Step).map(emptyStep);

export const chosenId = (steps: LocationStep[], step: StepId) => steps[step]?.selectItemId ?? '';

export const stepsOfArea = (area: StoreArea) => [
  doneStep(Step.province, { id: area.pID, nameEn: area.pe, nameTh: area.p }),
  doneStep(Step.district, { id: area.dID, nameEn: area.de, nameTh: area.d }),
  doneStep(Step.subdistrict, { id: area.sID, nameEn: area.se, nameTh: area.s }),
];

/** Returns undefined if the address has no district or no sub-district. */
export function stepsOfAddress(address: FullMailingAddress | null) {
  if (!address?.district || !address.subDistrict) return undefined;
  // The address has a single name for the province, so it serves for both languages.
  return [
    doneStep(Step.province, { id: address.provinceId, nameEn: address.province, nameTh: address.province }),
    doneStep(Step.district, address.district),
    doneStep(Step.subdistrict, address.subDistrict),
  ];
}

/**
 * Returns the steps with the new choice. If the customer had chosen something else in this step before, the later steps are
 * emptied.
 */
export function withChoice(steps: LocationStep[], chosenStep: StepId, { id, titleEn, titleTh }: AreaChoice) {
  const former = chosenId(steps, chosenStep);
  // Choosing the same item again keeps the later steps. If the district changes from "12" to "15",
  // the sub-district is emptied, because it belonged to district "12"; the province stays.
  const isAnother = former !== '' && former !== id;
  return steps.map((step) => {
    if (step.id === chosenStep) return doneStep(step.id, { id, nameEn: titleEn, nameTh: titleTh });
    return isAnother && step.id > chosenStep ? emptyStep(step.id) : step;
  });
}
