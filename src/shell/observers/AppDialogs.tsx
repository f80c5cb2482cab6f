import { MemberDialogs } from '../../features/account/MemberDialogs';
import { useIsBuildOutdated } from '../../features/home/dialogs/useIsBuildOutdated';
import { lazyPart } from '../../navigation/lazyPart';
import { useIsLayerOpen } from '../../navigation/useIsLayerOpen';

const UpdateAppModal = lazyPart(
  async () => (await import('../../features/home/dialogs/UpdateAppModal')).UpdateAppModalContainer,
);

/** What may be asked on every page. An app that is too old asks for nothing but its update. */
export function AppDialogs() {
  const isLayerOpen = useIsLayerOpen();
  const isOutdated = useIsBuildOutdated();
  return isOutdated ? <UpdateAppModal /> : <MemberDialogs isHeld={isLayerOpen} />;
}
