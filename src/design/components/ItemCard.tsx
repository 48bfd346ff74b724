import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { accessibility } from '../accessibility';
import { Text } from '../atoms/Text';
import { sharedStyles } from '../sharedStyles';
import { colors } from '../tokens/colors';
import { fonts } from '../tokens/fonts';
import { radius } from '../tokens/radius';
import { spaces } from '../tokens/spaces';
import { Switcher } from './Switcher';

type Props = {
  title?: string;
  description?: string;
  numberOfDescriptionLines?: number;
  accessibilityId: string;
  showNewBadge?: boolean;
  /** "NEW" shows the badge "New!", any other value shows "Updated!". */
  badgeLabel?: string | null;
  onReadMore?: () => void;
  renderToogle?: boolean;
  renderToogleAccessibility?: string;
  disabledToogle?: boolean;
  isCheckedToogle?: boolean;
  onToggle?: (isChecked: boolean) => void;
};

export function ItemCard(props: Props) {
  const { title, description, numberOfDescriptionLines, accessibilityId, onReadMore } = props;
  const { t } = useTranslation();
  const part = (name: string) => accessibility(`item_card_${accessibilityId}_${name}`);

  return (
    <View {...accessibility(`item_card_container_${accessibilityId}`)} style={styles.card}>
      <View {...part('content')} style={styles.row}>
        <View {...part('text_container')} style={sharedStyles.flex1}>
          {title ? (
            <View style={styles.titleLine}>
              <Text {...part('text_conteiner_title')} style={styles.title}>
                {title}
              </Text>
              {props.showNewBadge && (
                <View style={styles.badge}>
                  <Text style={styles.badgeText}>
                    {t(props.badgeLabel === 'NEW' ? 'global.new' : 'global.updated')}
                  </Text>
                </View>
              )}
            </View>
          ) : null}
          {description ? (
            <Text
              {...part('text_conteiner_description')}
              numberOfLines={numberOfDescriptionLines}
              style={styles.description}
            >
              {description}
            </Text>
          ) : null}
          {description && onReadMore ? (
            <View {...part('read_more')} style={styles.linkHolder}>
              <Pressable role="button" {...part('read_more_button')} hitSlop={8} onPress={onReadMore}>
                <Text style={styles.link}>
                  {t(numberOfDescriptionLines ? 'privacy.readMore' : 'global.seeDetails')}
                </Text>
              </Pressable>
            </View>
          ) : null}
        </View>
        {props.renderToogle && (
          <View
            {...accessibility(props.renderToogleAccessibility || 'item_card_switcher_container')}
            style={styles.toggle}
          >
            <Switcher
              label={title}
              isChecked={props.isCheckedToogle === true}
              disabled={props.disabledToogle}
              onToggle={props.onToggle}
            />
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    padding: spaces.tds_global_space_16,
    marginBottom: spaces.tds_global_space_12,
    borderWidth: 1,
    borderColor: colors.tds_global_color_grey_20,
    borderRadius: radius.tds_global_radius_8,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  titleLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  title: { ...fonts.style.tds_ui_font_body_semi, paddingRight: spaces.tds_global_space_4 },
  badge: {
    paddingHorizontal: spaces.tds_global_space_8,
    paddingVertical: spaces.tds_global_space_4,
    borderRadius: radius.tds_global_radius_4,
    backgroundColor: colors.tds_global_color_red_30,
  },
  badgeText: { ...fonts.style.tds_ui_font_footnote_semi, color: colors.tds_global_color_orange },
  description: {
    ...fonts.style.tds_ui_font_footnote_regular,
    marginTop: spaces.tds_global_space_4,
    lineHeight: 20,
    color: colors.tds_global_color_grey_50,
  },
  linkHolder: { alignItems: 'flex-start', marginTop: spaces.tds_global_space_4 },
  link: { ...fonts.style.tds_ui_font_footnote_semi, lineHeight: 20, color: colors.tds_global_color_red },
  toggle: { paddingLeft: spaces.tds_global_space_8 },
});
