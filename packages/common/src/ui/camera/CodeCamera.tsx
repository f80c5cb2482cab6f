import { CameraView } from 'expo-camera';
import { StyleSheet } from 'react-native';

export type CodeCameraProps = {
  /** Receives the text of each QR code in view, again and again; without it nothing is read. */
  onScan?: (text: string) => void;
};

/** The camera's picture, as large as its frame. Needs the camera permission. */
export const CodeCamera = ({ onScan }: CodeCameraProps) => (
  <CameraView
    style={StyleSheet.absoluteFill}
    barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
    onBarcodeScanned={onScan && (({ data }) => onScan(data))}
  />
);
