export const requestCameraPermission = async () => {
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ video: true });
    stream.getTracks().forEach((track) => track.stop());
    return true;
  } catch {
    return false;
  }
};

/** Only some browsers can read codes; elsewhere the customer types what the code would say. */
export const canScanCodes = () => 'BarcodeDetector' in globalThis && !!navigator.mediaDevices;
