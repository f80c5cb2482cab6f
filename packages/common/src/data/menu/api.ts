import { ConvertMenuStructure } from '../../domain/menu/convertMenu';
import { getMenuChannelId } from '../../domain/order/constants';
import type { MenuResponse } from '../../domain/types/menu';
import { httpClient } from '../http/httpClient';

export const getMenu = async (storeId: number | string, channelId = getMenuChannelId()) => {
  // The id may come from a link.
  if (!/^\d+$/.test(String(storeId))) throw new Error('A restaurant id is a whole number.');
  const { data } = await httpClient<MenuResponse>({
    method: 'GET',
    url: `menu/${channelId}/${storeId}`,
  });
  return ConvertMenuStructure(data);
};
