import { getMenuChannelId } from '../../domain/order/constants';
import { getMenu } from './api';

type Menu = ReturnType<typeof getMenu>;

/** Longer than this a link waits for nothing. */
const VALID_MS = 60_000;

let asked: { storeId: string; at: number; menu: Menu } | undefined;

/** A link names a restaurant: its menu is asked for while the restaurants are still on their way. */
export function askForLinkedMenu(storeId: string) {
  const menu = getMenu(storeId);
  asked = { storeId, at: Date.now(), menu };
  // Whoever comes after a failure asks anew.
  menu.catch(() => (asked = undefined));
}

/** The answer serves the first who asks for a menu. */
export function takeMenu(...[storeId, channelId]: Parameters<typeof getMenu>): Menu {
  const linked = asked;
  asked = undefined;
  const isIt =
    linked?.storeId === String(storeId) &&
    Date.now() - linked.at < VALID_MS &&
    (channelId === undefined || channelId === getMenuChannelId());
  return isIt ? linked.menu : getMenu(storeId, channelId);
}
