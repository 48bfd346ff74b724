import { useTranslation } from 'react-i18next';
import { useAppSelector } from '@/core/storeHooks';
import { Badge } from '@/design/components/Badge';
import { IconButton } from '@/design/components/IconButton';
import { colors } from '@/design/tokens/colors';
import { SearchFilterIcon } from '@/icons';
import { selectSortAndFilterCount, validateFiltertBtn } from '../counts';

export function FilterIconButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const count = useAppSelector(selectSortAndFilterCount);
  const isDisabled = useAppSelector(({ search: { data } }) =>
    validateFiltertBtn(data.result?.found ?? 0, data.facetsV2),
  );
  return (
    <IconButton
      aria-label={t('search.label.filterAndSort')}
      accessibilityId="search_filter_menu_button"
      disabled={isDisabled}
      icon={
        <>
          <SearchFilterIcon
            color={isDisabled ? colors.tds_global_color_grey_40 : colors.tds_global_color_black}
          />
          {count > 0 && <Badge count={count} />}
        </>
      }
      onPress={onPress}
    />
  );
}
