/*
 * Carries the device id over from the state kept under one old key to an entry of its own, then
 * deletes that state.
 */
import {
  deleteValueFromAsyncStorage,
  getValueFromAsyncStorage,
  saveValueInSecureStorage,
} from '@zor/common/platform/storage';
import { OLD_DEVICE_ID } from '@zor/common/platform/storage/oldDeviceId';

const LEGACY_STATE = 'persist:root';

function readDeviceId(state: string | null): string | undefined {
  if (!state) return undefined;
  try {
    // `device` is itself a JSON string inside the JSON state, hence two parses; damaged text or a
    // missing part ends in undefined.
    const { deviceId } = JSON.parse(JSON.parse(state).device);
    return typeof deviceId === 'string' && deviceId ? deviceId : undefined;
  } catch {
    return undefined;
  }
}

/** An earlier version of the app kept its whole state. Only its device id is still of use. */
export async function cleanUpLegacyState() {
  if (await getValueFromAsyncStorage(OLD_DEVICE_ID)) {
    await deleteValueFromAsyncStorage(LEGACY_STATE);
    return;
  }
  const deviceId = readDeviceId(await getValueFromAsyncStorage(LEGACY_STATE));
  if (!deviceId) return;
  // Saved before the delete: should the save fail, the old state still holds the id.
  await saveValueInSecureStorage(OLD_DEVICE_ID, deviceId);
  await deleteValueFromAsyncStorage(LEGACY_STATE);
}
