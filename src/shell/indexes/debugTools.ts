export { setFlagsAction, toggleDebugMenuAction } from '@/configuration/flags/actions';
export { ConnectedFlagsProvider, Flag, useFlag, useFlags } from '@/configuration/flags/FlagsProvider';
export { debugMenuReducer, flagsReducer } from '@/configuration/flags/reducer';
export { DebugMenuProvider } from '@/devtools/DebugMenuProvider';
