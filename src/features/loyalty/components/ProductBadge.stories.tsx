import type { Story } from '@/design/story';
import { colors } from '@/design/tokens/colors';
import { BADGE_VARIANTS, ProductBadge } from './ProductBadge';

export const stories: Story[] = [
  {
    name: 'Every variant',
    render: () => (
      <>
        {Object.values(BADGE_VARIANTS).map((variant) =>
          variant.startsWith('FRESH') ? (
            <ProductBadge key={variant} type={variant} gradient={{ colors: colors.tds_pink_to_yellow }} />
          ) : (
            <ProductBadge key={variant} type={variant} content={variant} />
          ),
        )}
      </>
    ),
  },
];
