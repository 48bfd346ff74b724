import { useTranslation } from 'react-i18next';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { selectLastRead } from '@/core/records';
import { progressOf } from '@/core/standing';
import { useAppSelector } from '@/core/storeHooks';
import { Text } from '@/design/atoms/Text';
import { ScreenState } from '@/design/molecules/ScreenState';
import { sharedStyles } from '@/design/sharedStyles';
import { colors } from '@/design/tokens/colors';
import { spaces } from '@/design/tokens/spaces';
import { chosenId, STEP_LABELS } from '../../steps';
import { type OnSelectLocation, Step } from '../../types';
import { listStyles } from '../listStyles';
import { StepRow } from './StepRow';
import { useSteps } from './useSteps';
import { ZipcodeLocationList } from './ZipcodeLocationList';

/** Lets the customer choose an area in three steps: province, district and sub-district. */
export function ZipcodeStepCounter({ handleSubmit }: { handleSubmit: OnSelectLocation }) {
  const { t } = useTranslation();
  const { steps, activeStep, choices, reload, openStep, choose } = useSteps(handleSubmit);

  return (
    <View style={sharedStyles.flex1}>
      <View style={[styles.stepper, sharedStyles.divider]}>
        {steps.map((step) => (
          <StepRow
            key={step.id}
            step={step}
            isCurrent={step.id === activeStep}
            onPress={() => openStep(step.id)}
          />
        ))}
      </View>
      <ScreenState
        isEmpty={choices.length === 0}
        {...progressOf(useAppSelector(selectLastRead(`choices of step ${activeStep}`)))}
        skeleton={<ActivityIndicator color={colors.tds_global_color_red} style={listStyles.spinner} />}
        onRetry={reload}
      >
        <Text style={listStyles.caption}>{t(STEP_LABELS[activeStep])}</Text>
        <ZipcodeLocationList
          key={activeStep}
          LocationListData={choices}
          onSelectValue={choose}
          selectProvince={chosenId(steps, Step.province)}
          selectDistrict={chosenId(steps, Step.district)}
          selectSubdistrict={chosenId(steps, Step.subdistrict)}
          activeStep={activeStep}
        />
      </ScreenState>
    </View>
  );
}

const styles = StyleSheet.create({
  stepper: { padding: spaces.tds_global_space_16 },
});
