import { useEffect, useRef } from 'react';

import type { CodeCameraProps } from './codeCameraProps';

/** The part of the browser's detector that is used; the standard types do not know it yet. */
interface Detector {
  detect: (source: HTMLVideoElement) => Promise<{ rawValue: string }[]>;
}
type DetectorClass = new (options: { formats: string[] }) => Detector;

const LOOK_MS = 250;

const createDetector = () =>
  new (globalThis as unknown as { BarcodeDetector: DetectorClass }).BarcodeDetector({
    formats: ['qr_code'],
  });

export const CodeCamera = ({ onScan }: CodeCameraProps) => {
  const video = useRef<HTMLVideoElement>(null);
  const scanned = useRef(onScan);
  useEffect(() => {
    scanned.current = onScan;
  });

  useEffect(() => {
    const detector = createDetector();
    let stream: MediaStream | undefined;
    let isGone = false;
    const look = async () => {
      if (!video.current || !scanned.current) return;
      // Until the first picture is there the detector refuses.
      const codes = await detector.detect(video.current).catch(() => []);
      if (codes.length > 0) scanned.current?.(codes[0].rawValue);
    };
    const timer = setInterval(look, LOOK_MS);
    navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } }).then(
      (opened) => {
        stream = opened;
        if (isGone) opened.getTracks().forEach((track) => track.stop());
        else if (video.current) video.current.srcObject = opened;
      },
      // The permission was given a moment ago: the camera is busy, and the picture stays dark.
      () => undefined,
    );
    return () => {
      isGone = true;
      clearInterval(timer);
      stream?.getTracks().forEach((track) => track.stop());
    };
  }, []);

  return (
    <video
      ref={video}
      autoPlay
      muted
      playsInline
      style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover' }}
    />
  );
};
