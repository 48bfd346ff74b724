import { useNavigation, useRoute } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { SCREEN_WIDTH } from '@/configuration/constants/layout';
import { pressTarget } from '@/design/accessibility';
import { Text } from '@/design/atoms/Text';
import { ThreeDotsLoader } from '@/design/atoms/ThreeDotsLoader';
import { Rows } from '@/design/lists/Rows';
import { colors } from '@/design/tokens/colors';
import { fonts } from '@/design/tokens/fonts';
import { radius } from '@/design/tokens/radius';
import { spaces } from '@/design/tokens/spaces';
import { useTmwEntryPoint } from '@/features/account/wallet/useTmwEntryPoint';
import { lettersOf } from '@/localisation/letters';
import type { AppNavigation } from '@/navigation/types';
import { EntryPoints } from '@/tracking/events';
import { useTMIDEntryPointData } from '../hooks/useTMIDEntryPointData';
import {
  ENTRY_BUTTON_ICON_SIZE,
  ENTRY_POINTS_PANEL_ABSOLUTE_TOP,
  ENTRY_POINTS_PANEL_HEIGHT,
  type EntryPointButtonData,
} from './types';
import { useEntryPointButtons } from './useEntryPointButtons';

const ICON_GAP = spaces.tds_global_space_4;
const SEPARATOR_MARGIN = spaces.tds_global_space_6;
/** The width around the titles of three buttons: the panel's margins and padding, and two separators. */
const AROUND_TITLES =
  2 * (spaces.tds_global_space_16 + spaces.tds_global_space_12 + SEPARATOR_MARGIN * 2 + 1);
/** The approximate width of a letter or a digit. Blanks and commas are not counted. */
const LETTER_WIDTH = 7.2;

/** Whether the icons fit next to the titles. With three icons, long titles would be cut off after a few letters. */
function haveIconsRoom(buttons: EntryPointButtonData[]) {
  const letters = buttons.flatMap(({ title }) => lettersOf(title.replace(/[\s,]/g, ''))).length;
  const icons = buttons.length * (ENTRY_BUTTON_ICON_SIZE + ICON_GAP);
  return AROUND_TITLES + icons + letters * LETTER_WIDTH <= SCREEN_WIDTH;
}

export function EntryPointsButton({
  button,
  isLoginButton,
  hasIcon = true,
}: {
  button: EntryPointButtonData;
  isLoginButton: boolean;
  hasIcon?: boolean;
}) {
  return (
    <Pressable
      role="button"
      {...pressTarget(button.id === EntryPoints.authorize ? 'btn-signin' : undefined)}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
      onPress={() => button.onPress()}
    >
      {hasIcon && <View style={styles.icon}>{button.Icon}</View>}
      <Text numberOfLines={1} style={[styles.title, isLoginButton && styles.wideTitle]}>
        {button.title}
      </Text>
      {isLoginButton && (
        <Text numberOfLines={1} style={[styles.title, styles.subtitle]}>
          {button.subtitle}
        </Text>
      )}
    </Pressable>
  );
}

export function EntryPointButtons({ buttons }: { buttons: EntryPointButtonData[] }) {
  const hasIcons = buttons.length < 3 || haveIconsRoom(buttons);
  return (
    <View testID="entry_points" style={[styles.panel, buttons.length > 2 && styles.fullPanel]}>
      {buttons.some(({ loading }) => loading) ? (
        <ThreeDotsLoader dotColor={colors.tds_global_color_red} />
      ) : (
        <Rows of={buttons} keyOf={({ id }) => id}>
          {(button, index) => (
            <>
              {index > 0 && <View style={styles.separator} />}
              <EntryPointsButton button={button} isLoginButton={buttons.length === 1} hasIcon={hasIcons} />
            </>
          )}
        </Rows>
      )}
    </View>
  );
}

/** The panel with the shortcuts. It overlaps the bottom edge of the top banner. */
export function EntryPointsSection() {
  const navigation = useNavigation<AppNavigation>();
  const routeName = useRoute().name;
  const { tmidButtonData, renderScannableCard } = useTMIDEntryPointData({ navigation });
  const { tmwButtonData, renderTmwView } = useTmwEntryPoint({ navigation });
  const additionalButtons = tmidButtonData && tmwButtonData ? [tmidButtonData, tmwButtonData] : [];
  const buttons = useEntryPointButtons({ navigation, routeName, additionalButtons });

  return (
    <>
      <EntryPointButtons buttons={buttons} />
      {renderTmwView()}
      {renderScannableCard()}
    </>
  );
}

const styles = StyleSheet.create({
  panel: {
    height: ENTRY_POINTS_PANEL_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: ENTRY_POINTS_PANEL_ABSOLUTE_TOP,
    marginHorizontal: spaces.tds_global_space_16,
    paddingHorizontal: spaces.tds_global_space_16,
    borderRadius: radius.tds_global_radius_24,
    backgroundColor: colors.tds_global_color_white,
    boxShadow: '0 2px 6px rgba(0, 0, 0, 0.18)',
  },
  fullPanel: { paddingHorizontal: spaces.tds_global_space_12 },
  separator: {
    width: 1,
    height: 15,
    marginHorizontal: SEPARATOR_MARGIN,
    backgroundColor: colors.tds_global_color_grey_30,
  },
  // Each button starts with the width of its own content. With three equal widths, a balance of four digits would be cut off.
  button: {
    flexGrow: 1,
    flexShrink: 1,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: ICON_GAP,
    overflow: 'hidden',
  },
  pressed: { opacity: 0.6 },
  icon: {
    width: ENTRY_BUTTON_ICON_SIZE,
    height: ENTRY_BUTTON_ICON_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { ...fonts.style.tds_ui_font_footnote_semi, flexShrink: 1, lineHeight: 18 },
  wideTitle: { flexGrow: 1 },
  subtitle: { color: colors.tds_global_color_red },
});
