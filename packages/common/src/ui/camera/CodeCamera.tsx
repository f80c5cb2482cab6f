import { CameraView } from 'expo-camera';
import { StyleSheet } from 'react-native';
import type { CodeCameraProps } from './codeCameraProps';

/** The camera's picture, as large as its frame. Needs the camera permission. */
export const CodeCamera = ({ onScan }: CodeCameraProps) => (
  <CameraView
    style={StyleSheet.absoluteFill}
    barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
    onBarcodeScanned={onScan && (({ data }) => onScan(data))}
  />
);
