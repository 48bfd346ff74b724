import { View } from 'react-native';
import { SHOPPING_BOTTOM_SHEET_MIGRATION_ENABLED } from '@/configuration/flags/flagKeys';
import type { Story } from '@/design/story';
import { ChangeLanguageModal } from './ChangeLanguageModal';
import { DetectLanguageModal } from './DetectLanguageModal';
import { LanguageToggler as HeaderLanguageToggler } from './HeaderLanguageToggler';
import { LanguageToggler } from './LanguageToggler';

const opened = { open: true, onClose: () => {} };
const Sheet = () => <ChangeLanguageModal {...opened} />;

export const stories: Story[] = [
  {
    name: 'togglers',
    render: () => (
      <View style={{ alignItems: 'flex-start' }}>
        <LanguageToggler isAuthen={false} />
        <HeaderLanguageToggler />
      </View>
    ),
  },
  { name: 'sheet', fullScreen: true, render: Sheet },
  { name: 'newer sheet', fullScreen: true, flags: [SHOPPING_BOTTOM_SHEET_MIGRATION_ENABLED], render: Sheet },
  { name: 'prompt', fullScreen: true, render: () => <DetectLanguageModal {...opened} /> },
];
