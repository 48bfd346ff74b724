/*
 * Shows the debug menu: a searchable list of feature flags below a header with maintenance
 * commands and the choice of environment. Displayed values come from the Redux store and the
 * environment module, and taps go to the functions in `commands`, which change the store, the
 * clients and the storage. The two destructive commands first ask for confirmation. The analytics
 * log replaces this menu, so opening the log unmounts it and drops the search text.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { GRAPHQL_URL } from '@/configuration/configKeys';
import { configs, currentEnv, ENVIRONMENTS, type EnvironmentName } from '@/configuration/environment';
import { toggleDebugMenuAction } from '@/configuration/flags/actions';
import { selectDebugMenuActive, selectFlags, selectIsFlagOn } from '@/configuration/flags/selectors';
import { useAppSelector } from '@/core/storeHooks';
import { Input } from '@/design/components/Input';
import { Switcher } from '@/design/components/Switcher';
import { sharedStyles } from '@/design/sharedStyles';
import { spaces } from '@/design/tokens/spaces';
import { device } from '@/platform/device';
import { dialog } from '@/platform/dialog';
import { analyticsLogAction } from '../actions';
import { clearStorage, invalidateUserData, onEnvironmentChange, onFeatureToggle } from './commands';
import { ReduxStoreSize } from './ReduxStoreSize';
import { Row, RowButton } from './Row';
import { Sheet, SheetHeader } from './Sheet';
import { isFlagFound } from './search';

/**
 * The `Record` type makes the type check fail if an environment is added without a label.
 */
const LABELS: Record<EnvironmentName, string> = {
  development: 'DEV',
  qa: 'QA',
  preProduction: 'PRE PROD',
  production: 'PROD',
};

/**
 * Has no `onPress`, so this button only closes the dialog.
 */
const CANCEL = { text: 'Cancel', style: 'cancel' } as const;

/**
 * `clearStorage` reports success or failure in a second dialog, so its promise is not handled
 * here.
 */
const askToClear = () =>
  dialog.alert('Are you sure?', "This will clear all data stored in your device's storage", [
    CANCEL,
    { text: 'Clear', onPress: clearStorage },
  ]);

/**
 * On confirmation, `invalidateUserData` also closes the debug menu, because its last action
 * toggles the menu.
 */
const askToInvalidate = () =>
  dialog.alert('Warning', 'You will be automatically signed out from your account on next data fetch', [
    CANCEL,
    { text: 'Invalidate', onPress: invalidateUserData },
  ]);

export function DebugMenu() {
  const dispatch = useDispatch();
  const isActive = useAppSelector(selectDebugMenuActive);
  const flags = useAppSelector(selectFlags);
  // Ignores the state and reads the imported `currentEnv`. The selector runs again when the store
  // changes, so a new environment appears only after an action. `onEnvironmentChange` therefore
  // updates the environment first and dispatches `setEnvAction` afterwards.
  const environment = useAppSelector(() => currentEnv);
  const [searchText, setSearchText] = useState('');
  // This action toggles, and the catalogue's long press dispatches the same one. Called while the
  // menu is closed, it would open the menu.
  const close = () => dispatch(toggleDebugMenuAction());

  // `ListHeaderComponent` gets an element, not an inline function. A new function on each render
  // would count as a new component type, so the search field would remount and lose its focus
  // after each typed character. The header stays visible when no flag matches the search.
  return (
    <Sheet testID="debug_menu" visible={isActive} onClose={close}>
      <SheetHeader title={`${LABELS[environment]}, build ${device.buildNumber}`} onClose={close} />
      <FlatList
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        data={Object.keys(flags).filter((name) => isFlagFound(name, searchText))}
        keyExtractor={(name) => name}
        renderItem={({ item }) => <FlagRow name={item} />}
        ListHeaderComponent={
          <>
            <Input
              inputId="searchText"
              placeholder="Search Flag"
              autoCapitalize="none"
              autoCorrect={false}
              value={searchText}
              onChangeText={setSearchText}
            />
            <Row title="Clear Storage">
              <RowButton title="Clear" onPress={askToClear} />
            </Row>
            <Row title="Invalidate token">
              <RowButton title="Invalidate" onPress={askToInvalidate} />
            </Row>
            <Row title="Analytics Log">
              <RowButton title="Log" onPress={() => dispatch(analyticsLogAction())} />
            </Row>
            <ReduxStoreSize />
            <Environments selected={environment} />
          </>
        }
      />
    </Sheet>
  );
}

/**
 * The switches act like radio buttons: `selected` decides which one is on, and a toggle passes on
 * the name of its row, not the new value of the switch.
 */
function Environments({ selected }: { selected: EnvironmentName }) {
  return (
    <View style={[styles.environments, sharedStyles.dividerTop, sharedStyles.divider]}>
      {ENVIRONMENTS.map((name) => {
        // Serves both as the note below the label and as the test for whether the environment can
        // be chosen. `Row` leaves out an empty note.
        const address = configs[name][GRAPHQL_URL];
        return (
          <Row key={name} title={LABELS[name]} note={address}>
            <Switcher
              label={LABELS[name]}
              isChecked={name === selected}
              // Disables an environment if the build lacks its settings.
              disabled={!address}
              onToggle={() => onEnvironmentChange(name)}
            />
          </Row>
        );
      })}
    </View>
  );
}

function FlagRow({ name }: { name: string }) {
  // The name comes from the keys of `selectFlags`, but the value from `selectIsFlagOn`. The value
  // on display is passed to `onFeatureToggle`, which sets the opposite.
  const isOn = useAppSelector((state) => selectIsFlagOn(state, name));
  return (
    <Row title={name}>
      <Switcher label={name} isChecked={isOn} onToggle={() => onFeatureToggle(name, isOn)} />
    </Row>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: spaces.tds_global_space_16, paddingVertical: spaces.tds_global_space_8 },
  environments: { marginVertical: spaces.tds_global_space_8, paddingVertical: spaces.tds_global_space_8 },
});
