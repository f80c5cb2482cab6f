import { renderHook, waitFor } from '@testing-library/react-native';
import { getMenu } from '@zor/common/data/menu/api';
import { MenuActions } from '@zor/common/data/menu/slice';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { menuStructure } from '../../../../test/menuScreens';
import { screenStore } from '../../../../test/screenStore';
import { usePickupMenu } from './PickupOrderSetup';

jest.mock('@zor/common/data/menu/api');

it.each([
  ['the held menu', 1, 0],
  ["the counter's menu, not that of deliveries", 4, 1],
])('judges a pickup by %s', async (_, channelId, requests) => {
  const { store } = screenStore();
  const menu = { menuStructure, menuSectionEnabled: [], activeTab: '', posMenuId: 1, channelId };
  store.dispatch(MenuActions.getMenuStructureSuccess(menu));
  const counter = { ...menuStructure };
  jest.mocked(getMenu).mockClear().mockResolvedValue(counter);
  const { result } = renderHook(() => usePickupMenu(menuStructure.store.storeId), {
    wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>,
  });
  await waitFor(() => expect(result.current.menu).toBe(requests ? counter : menuStructure));
  expect(getMenu).toHaveBeenCalledTimes(requests);
});
