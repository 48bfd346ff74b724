/*
 * Shows the floating header twice: with no title or buttons passed in, and with a title and a
 * right button on a coloured box. Neither story passes `leftButton`, so both draw the default back
 * button, which reads the navigation and the store and needs both around it.
 */
import { View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { IconButton } from '@/design/components/IconButton';
import { sharedStyles } from '@/design/sharedStyles';
import { inLanguage, type Story } from '@/design/story';
import { colors } from '@/design/tokens/colors';
import { spaces } from '@/design/tokens/spaces';
import { HeartOutlinedIcon } from '@/icons';
import { TransparentHeader } from './TransparentHeader';

export const stories: Story[] = [
  { name: 'default', fullScreen: true, render: TransparentHeader },
  {
    name: 'with title and button',
    // The header is positioned absolutely and adds no height to its parent, so the box needs its
    // own.
    render: () => (
      <View
        style={{ height: spaces.tds_global_space_100, backgroundColor: colors.tds_global_color_yellow_30 }}
      >
        <TransparentHeader
          title={() => (
            <Text style={sharedStyles.headerTitleStyle}>{inLanguage('Fresh market', 'ตลาดสด')}</Text>
          )}
          rightButton={() => <IconButton aria-label="Favourites" icon={<HeartOutlinedIcon />} />}
        />
      </View>
    ),
  },
];
