export { startPlainTimer as startBackgroundTimer } from './plainTimer';
