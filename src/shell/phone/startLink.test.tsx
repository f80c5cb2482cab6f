import { waitFor } from '@testing-library/react-native';
import { store } from '@zor/common/data/store/store';
import { operatingSystem } from '@zor/common/platform/operatingSystem';
import { recorder } from '@zor/common/platform/recorder';

import { startLocalBackEnd } from '../../../test/localBackEnd';
import { answers, send } from '../../../test/phone/natives';
import { startApp } from '../../../test/phone/startApp';
import { navigationRef } from '../../navigation/navigate';

startLocalBackEnd();

const url = 'dedori://OrderSetup?storeId=12&tableNumber=7';

it('follows the link of the push message that started it, once', async () => {
  // Android starts the app with it, on an iPhone the engagement service opens it after its own start.
  if (operatingSystem.name === 'android') answers.IntentAndroid.getInitialURL = async () => url;
  else answers.BrazeReactBridge.initialize = () => void setImmediate(send, 'url', { url });
  await startApp();
  await waitFor(() => expect(store.getState().menu.menuStructure).toBeTruthy());
  const pages = navigationRef.getRootState()?.routes.map(({ name }) => name);
  expect(pages).toEqual(['Dashboard', 'Menu']);
  const actions = recorder.calls('monitoring').flatMap(({ values }) => values);
  expect(actions.filter((action) => /setStore/.test(String(action)))).toHaveLength(1);
});
