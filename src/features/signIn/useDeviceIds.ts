import { DeviceDetails } from '@zor/common/platform/device';
import { getOldDeviceIdFromSecureStorage } from '@zor/common/platform/storage/oldDeviceId';
import { useEffect, useState } from 'react';

export interface DeviceIds {
  /** Empty when the device does not tell it. */
  deviceId: string;
  /** That of an earlier installation. */
  oldDeviceId?: string;
}

const readDeviceIds = async (): Promise<DeviceIds> => {
  const [deviceId, oldDeviceId] = await Promise.all([
    DeviceDetails.getUniqueId(),
    getOldDeviceIdFromSecureStorage(),
  ]);
  return { deviceId, ...(oldDeviceId && { oldDeviceId }) };
};

/** Absent until both are read. */
export function useDeviceIds() {
  const [ids, setIds] = useState<DeviceIds>();
  useEffect(() => {
    void readDeviceIds().then(setIds);
  }, []);
  return ids;
}
