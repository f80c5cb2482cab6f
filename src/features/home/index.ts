export { useIsBuildOutdated } from './dialogs/useOutdatedBuild';
