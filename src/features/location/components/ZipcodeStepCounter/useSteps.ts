import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useAppSelector } from '@/core/storeHooks';
import { useDispatchWhen } from '@/core/useDispatchWhen';
import { useLanguage } from '@/localisation/locale';
import {
  getDistrictListAction,
  getProvinceListAction,
  getSubdistrictListAction,
  setCheckedListAction,
} from '../../actions';
import { subdistrictName, toLocation } from '../../areas';
import {
  selectCheckedList,
  selectDistrictList,
  selectProvinceList,
  selectSubdistrictList,
} from '../../selectors';
import { chosenId, emptySteps, withChoice } from '../../steps';
import { type AreaChoice, type LocationStep, type OnSelectLocation, Step, type StepId } from '../../types';

const CHOICES_OF_STEP = [selectProvinceList, selectDistrictList, selectSubdistrictList] as const;

const loadDistricts = (steps: LocationStep[]) =>
  getDistrictListAction({ filter: { pID: chosenId(steps, Step.province) } });

const loadSubdistricts = (steps: LocationStep[]) =>
  getSubdistrictListAction({
    filter: { dID: chosenId(steps, Step.district), pID: chosenId(steps, Step.province) },
  });

const startFrom = (
  checkedList: LocationStep[],
): { from: LocationStep[]; steps: LocationStep[]; activeStep: StepId } =>
  checkedList.length > 0
    ? { from: checkedList, steps: checkedList, activeStep: Step.subdistrict }
    : { from: checkedList, steps: emptySteps(), activeStep: Step.province };

const isHalfMade = (steps: LocationStep[]) =>
  chosenId(steps, Step.province) !== '' && chosenId(steps, Step.subdistrict) === '';

export function useSteps(handleSubmit: OnSelectLocation) {
  const dispatch = useDispatch();
  const language = useLanguage();
  const checkedList = useAppSelector(selectCheckedList);
  const [progress, setProgress] = useState(() => startFrom(checkedList));
  // Shows the stored province, district and sub-district when they change, for example after the customer's addresses have
  // loaded. Does nothing if the customer has chosen a province but no sub-district yet.
  if (progress.from !== checkedList && !isHalfMade(progress.steps)) setProgress(startFrom(checkedList));

  const { from, steps, activeStep } = progress;
  const choices = useAppSelector(CHOICES_OF_STEP[activeStep]);

  // biome-ignore lint/plugin: the provinces do not change
  useDispatchWhen(activeStep === Step.province && choices.length === 0, getProvinceListAction);
  useEffect(() => {
    if (from.length === 0) return;
    dispatch(loadDistricts(from));
    dispatch(loadSubdistricts(from));
  }, [from, dispatch]);

  function reload() {
    if (activeStep === Step.province) dispatch(getProvinceListAction());
    else dispatch(activeStep === Step.district ? loadDistricts(steps) : loadSubdistricts(steps));
  }

  function openStep(step: StepId) {
    if (step === Step.province || steps[step - 1]?.isActive) setProgress({ ...progress, activeStep: step });
  }

  function choose(choice: AreaChoice) {
    const chosen = withChoice(steps, activeStep, choice);
    if (activeStep === Step.subdistrict) {
      const location = toLocation({
        s: choice.titleTh,
        se: choice.titleEn,
        z: choice.z ?? '',
        status: choice.status,
      });
      // Calls `handleSubmit` before the new steps are stored, because `handleSubmit` reads the former steps. If the change of
      // area fails, `handleSubmit` stores the former steps again.
      handleSubmit(location.zipcode, subdistrictName(location, language), location);
      dispatch(setCheckedListAction(chosen));
      setProgress(startFrom(chosen));
      return;
    }
    const isProvince = activeStep === Step.province;
    dispatch(isProvince ? loadDistricts(chosen) : loadSubdistricts(chosen));
    setProgress({ ...progress, steps: chosen, activeStep: isProvince ? Step.district : Step.subdistrict });
  }

  return { steps, activeStep, choices, reload, openStep, choose };
}
