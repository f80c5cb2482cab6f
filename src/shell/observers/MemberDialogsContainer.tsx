import { MemberDialogs } from '../../features/account/MemberDialogs';
import { useIsBuildOutdated } from '../../features/home/dialogs/useOutdatedBuild';
import { useIsLayerOpen } from '../../navigation/useIsLayerOpen';

/** An app that is too old asks for nothing but its update. */
export function MemberDialogsContainer() {
  const isLayerOpen = useIsLayerOpen();
  const isOutdated = useIsBuildOutdated();
  return <MemberDialogs isHeld={isLayerOpen || isOutdated} />;
}
