import { useEffect, useEffectEvent, useRef } from 'react';
import { guard } from '../guard';
import type { BarcodeCameraProps, CodeKind } from './types';

type Detector = { detect(video: HTMLVideoElement): Promise<{ rawValue?: string }[]> };
type DetectorClass = new (options: { formats: string[] }) => Detector;

const LOOK_EVERY_MS = 100;
const OWN_NAMES: Partial<Record<CodeKind, string>> = { qr: 'qr_code', 'pdf-417': 'pdf417' };
const FILLING = { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' } as const;

/**
 * Loads the browser's own barcode detector, or a replacement. The replacement's decoder is part of the app, so it is not loaded
 * from a third-party server.
 */
async function loadDetector() {
  const { BarcodeDetector: builtIn } = globalThis as { BarcodeDetector?: unknown };
  if (builtIn) return builtIn as DetectorClass;
  const { BarcodeDetector, prepareZXingModule } = await import('barcode-detector/ponyfill');
  const decoder = require('zxing-wasm/reader/zxing_reader.wasm');
  prepareZXingModule({ overrides: { locateFile: () => decoder.uri ?? decoder } });
  return BarcodeDetector as DetectorClass;
}

async function scan(video: HTMLVideoElement, { kinds, onCodes }: BarcodeCameraProps, signal: AbortSignal) {
  const stream = await navigator.mediaDevices.getUserMedia({
    video: { facingMode: 'environment', width: { ideal: 1920 } },
  });
  try {
    video.srcObject = stream;
    const Reader = await loadDetector();
    const reader = new Reader({ formats: kinds.map((kind) => OWN_NAMES[kind] ?? kind.replace('-', '_')) });
    while (!signal.aborted) {
      const codes = video.readyState >= video.HAVE_CURRENT_DATA ? await reader.detect(video) : [];
      if (codes.length > 0 && !signal.aborted) onCodes(codes.map(({ rawValue }) => rawValue ?? ''));
      await new Promise((resolve) => setTimeout(resolve, LOOK_EVERY_MS));
    }
  } finally {
    for (const track of stream.getTracks()) track.stop();
  }
}

export function BarcodeCamera({ kinds, onCodes }: BarcodeCameraProps) {
  const ref = useRef<HTMLVideoElement>(null);
  const report = useEffectEvent(onCodes);
  useEffect(() => {
    const video = ref.current;
    const watch = new AbortController();
    if (video)
      guard('Scanning for barcodes', undefined, () =>
        scan(video, { kinds, onCodes: (codes) => report(codes) }, watch.signal),
      );
    return () => watch.abort();
  }, [kinds]);
  return <video ref={ref} autoPlay muted playsInline style={FILLING} />;
}
