import { getMenuChannelId } from '../../domain/order/constants';
import { getMenu } from './api';

type Menu = ReturnType<typeof getMenu>;

/** A menu that was asked for longer ago is asked for anew. */
const VALID_MS = 60_000;

let asked: { storeId: string; at: number; menu: Menu } | undefined;

/** A link names a restaurant: its menu is asked for while the restaurants are still on their way. */
export function askForLinkedMenu(storeId: string) {
  const menu = getMenu(storeId);
  asked = { storeId, at: Date.now(), menu };
  // After a failure the next call of `takeMenu` asks anew.
  menu.catch(() => (asked = undefined));
}

/** The menu that the link has asked for, to be taken once; any other one is asked for now. */
export function takeMenu(...[storeId, channelId]: Parameters<typeof getMenu>): Menu {
  const linked = asked;
  asked = undefined;
  const isIt =
    linked?.storeId === String(storeId) &&
    Date.now() - linked.at < VALID_MS &&
    (channelId === undefined || channelId === getMenuChannelId());
  return isIt ? linked.menu : getMenu(storeId, channelId);
}
