import { useIsFocused } from '@react-navigation/native';
import { branchActions } from '@zor/common/data/branch/slice';
import { useAppDispatch, useAppSelector } from '@zor/common/data/store/hooks';
import { attribution } from '@zor/common/platform/attribution';
import { requestCameraPermission } from '@zor/common/platform/permissions/camera';
import { useEffect, useState } from 'react';

import { navigate } from '../../../navigation/navigate';
import { removeRoutes } from '../../../navigation/removeRoutes';
import { QRscanner } from './QRscanner';

const ERROR_MS = 3000;

/** Opens the link in a table's code; following it sets up the order and leads to the menu. */
export function QRscannerContainer() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isError = useAppSelector((state) => state.branch.tableServiceError);
  const [isCameraAllowed, setCameraAllowed] = useState<boolean>();
  const [isScanned, setScanned] = useState(false);

  useEffect(() => {
    dispatch(branchActions.clearBranchState());
    void requestCameraPermission().then(setCameraAllowed);
  }, [dispatch]);

  useEffect(() => {
    if (!isError) return;
    const timer = setTimeout(() => {
      dispatch(branchActions.clearBranchState());
      setScanned(false);
    }, ERROR_MS);
    return () => clearTimeout(timer);
  }, [dispatch, isError]);

  // From the menu the customer does not come back to a scanner that has done its work.
  const isDone = isScanned && !isFocused;
  useEffect(() => {
    if (isDone) removeRoutes('QRscanner', 'OrderSetup');
  }, [isDone]);

  const onScan = (text: string) => {
    if (!text) return;
    setScanned(true);
    attribution.openURL(text);
  };
  return (
    <QRscanner
      isCameraAllowed={isCameraAllowed}
      isError={isError}
      onScan={isScanned ? undefined : onScan}
      navigateBack={() => navigate('OrderSetup', { confirmNavigatesTo: 'Menu' })}
    />
  );
}
