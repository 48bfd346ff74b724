// Unused. Instead, the stories of campaigns use `devtools/mocks/loyalty/campaigns`.
import { colors } from '@/design/tokens/colors';
import { BoxProducts, DryFood } from '@/icons';
import { translator } from '@/localisation/translator';
import type { AchievementRule } from '../loyalty/achievementStates';

const TEXTS = 'loyalty.achievementSlider';

/**
 * A range with two numbers has a start and an end; one with a single number, as in the last rule
 * of each slide, has only a start. The 22,000 spent on the first slide lies in 20,000 to 29,999,
 * the rule of 1.5 percent. The 2,000 on the second lies below its first rule, which starts at
 * 30,000.
 */
const rule = (
  range: AchievementRule['range'],
  type: 'percent' | 'fixed',
  value: number,
): AchievementRule => ({ range, achievement: { type, value } });

/**
 * Spread first into each slide, so a slide that sets one of these keys itself replaces the shared
 * value.
 */
const common = { maxCap: 100_000, month: translator.t(`${TEXTS}.month`) };

/** The texts are in the language that is set when this file is loaded. */
export const salesSlides = [
  {
    ...common,
    salesName: 'Fresh Food',
    modalTitle: translator.t(`${TEXTS}.modal.titleFF`),
    progressAccentShadowColor: colors.tds_global_color_green_20,
    progressAccentColor: colors.tds_global_color_green,
    title: translator.t(`${TEXTS}.freshFoodTitle`),
    icon: <BoxProducts />,
    spent: 22_000,
    achievementRules: [
      rule([10_000, 19_999], 'percent', 1),
      rule([20_000, 29_999], 'percent', 1.5),
      rule([30_000], 'percent', 2),
    ],
  },
  {
    ...common,
    salesName: 'Dry Food',
    modalTitle: translator.t(`${TEXTS}.modal.titleDF`),
    progressAccentShadowColor: colors.tds_global_color_blue_20,
    progressAccentColor: colors.tds_global_color_blue,
    title: translator.t(`${TEXTS}.dryFoodTitle`),
    icon: <DryFood />,
    spent: 2000,
    achievementRules: [rule([30_000, 49_999], 'fixed', 300), rule([50_000], 'fixed', 500)],
  },
];
