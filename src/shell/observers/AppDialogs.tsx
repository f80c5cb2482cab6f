import { MemberDialogs } from '../../features/account/MemberDialogs';
import { UpdateAppModalContainer } from '../../features/home/dialogs/UpdateAppModal';
import { useIsBuildOutdated } from '../../features/home/dialogs/useIsBuildOutdated';
import { useIsLayerOpen } from '../../navigation/useIsLayerOpen';

/** What may be asked on every page. An app that is too old asks for nothing but its update. */
export function AppDialogs() {
  const isLayerOpen = useIsLayerOpen();
  const isOutdated = useIsBuildOutdated();
  return isOutdated ? <UpdateAppModalContainer /> : <MemberDialogs isHeld={isLayerOpen} />;
}
