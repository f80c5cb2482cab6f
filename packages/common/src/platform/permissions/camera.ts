/*
 * Asks for the camera on phones; a request that fails counts as refused.
 */
import { Camera } from 'expo-camera';

export const requestCameraPermission = async () => {
  try {
    return (await Camera.requestCameraPermissionsAsync()).granted;
  } catch {
    return false;
  }
};
