import { useEffect, useRef } from 'react';

import type { CodeCameraProps } from './codeCameraProps';

const LOOK_MS = 250;

/** Few browsers can read codes themselves. */
const readCodes = async (video: HTMLVideoElement) => {
  const { BarcodeDetector } = await import('qr/decode.js');
  return new BarcodeDetector({ formats: ['qr_code'] }).detect(video);
};

export const CodeCamera = ({ onScan }: CodeCameraProps) => {
  const video = useRef<HTMLVideoElement>(null);
  const scanned = useRef(onScan);
  useEffect(() => {
    scanned.current = onScan;
  });

  useEffect(() => {
    let stream: MediaStream | undefined;
    let isGone = false;
    const look = async () => {
      if (!video.current || !scanned.current) return;
      // Nothing can be read until the first picture is there; the next look tries again.
      const codes = await readCodes(video.current).catch(() => []);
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
