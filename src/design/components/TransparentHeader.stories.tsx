import { View } from 'react-native';
import { HeartOutlinedIcon } from '@/icons';
import { Text } from '../atoms/Text';
import { sharedStyles } from '../sharedStyles';
import { inLanguage, type Story } from '../story';
import { colors } from '../tokens/colors';
import { spaces } from '../tokens/spaces';
import { IconButton } from './IconButton';
import { TransparentHeader } from './TransparentHeader';

export const stories: Story[] = [
  { name: 'default', fullScreen: true, render: TransparentHeader },
  {
    name: 'with title and button',
    render: () => (
      <View
        style={{ height: spaces.tds_global_space_100, backgroundColor: colors.tds_global_color_yellow_30 }}
      >
        <TransparentHeader
          title={() => (
            <Text style={sharedStyles.headerTitleStyle}>{inLanguage('Fresh market', 'ตลาดสด')}</Text>
          )}
          rightButton={() => <IconButton icon={<HeartOutlinedIcon />} />}
        />
      </View>
    ),
  },
];
