/**
 * Asks by opening a video stream and stops its tracks at once, so the camera doesn't stay on. A
 * refusal, a missing camera and a missing `mediaDevices` all end in false.
 */
export const requestCameraPermission = async () => {
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ video: true });
    stream.getTracks().forEach((track) => track.stop());
    return true;
  } catch {
    return false;
  }
};
