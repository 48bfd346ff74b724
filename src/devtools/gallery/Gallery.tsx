import { useSyncExternalStore } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/design/atoms/Text';
import { fonts } from '@/design/tokens/fonts';
import { spaces } from '@/design/tokens/spaces';
import { showLanguage } from '@/localisation/translator';
import { PressableLabel } from './PressableLabel';
import { Stage } from './StoryHost';
import { componentNames, storiesOf } from './storyGroups';

function onAddressChange(listener: () => void) {
  window.addEventListener('hashchange', listener);
  return () => window.removeEventListener('hashchange', listener);
}

const open = (...path: string[]) => {
  location.hash = path.map(encodeURIComponent).join('/');
};

/**
 * Shows the story or the list that the hash of the URL names. `#Button/disabled` is a story, `#Button` lists the stories of a
 * component, and an empty hash lists all components.
 */
export function Gallery() {
  const address = useSyncExternalStore(onAddressChange, () => location.hash);
  const [component = '', name] = address.slice(1).split('/').map(decodeURIComponent);
  const stories = storiesOf(component);
  const story = stories.find((candidate) => candidate.name === name);

  if (story) return <Stage key={address} story={story} />;
  if (stories.length === 0) return <Menu title="Components" names={componentNames} onPick={open} />;
  return (
    <Menu
      title={component}
      names={stories.map((each) => each.name)}
      onPick={(picked) => open(component, picked)}
    />
  );
}

function Menu({ title, names, onPick }: { title: string; names: string[]; onPick: (name: string) => void }) {
  const { i18n } = useTranslation();
  const inThai = i18n.language === 'th';
  return (
    <ScrollView contentContainerStyle={styles.padded}>
      <View style={styles.heading}>
        <Text style={fonts.style.tds_ui_font_heading_h2_semi}>{title}</Text>
        <PressableLabel
          title={inThai ? 'English' : 'ไทย'}
          onPress={() => showLanguage(inThai ? 'en' : 'th')}
        />
      </View>
      {names.map((name) => (
        <PressableLabel key={name} title={name} styles={styles.entry} onPress={() => onPick(name)} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  padded: { padding: spaces.tds_global_space_16, gap: spaces.tds_global_space_12 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  entry: { alignItems: 'flex-start' },
});
