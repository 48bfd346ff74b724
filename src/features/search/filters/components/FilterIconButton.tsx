import { useTranslation } from 'react-i18next';
import { Badge } from '@/design/components/Badge';
import { IconButton } from '@/design/components/IconButton';
import { colors } from '@/design/tokens/colors';
import { SearchFilterIcon } from '@/icons';
import { useShownSearch } from '../../hooks/useShownSearch';
import { sortAndFilterCountOf, validateFiltertBtn } from '../counts';

export function FilterIconButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const search = useShownSearch();
  const count = sortAndFilterCountOf(search);
  const isDisabled = validateFiltertBtn(search.result?.found ?? 0, search.facetsV2);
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
