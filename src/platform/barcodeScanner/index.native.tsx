import { type BarcodeType, CameraView } from 'expo-camera';
import { StyleSheet } from 'react-native';
import type { BarcodeCameraProps, CodeKind } from './types';

const TYPES: Record<CodeKind, BarcodeType> = {
  'code-128': 'code128',
  'code-39': 'code39',
  'code-93': 'code93',
  codabar: 'codabar',
  'ean-13': 'ean13',
  'ean-8': 'ean8',
  itf: 'itf14',
  'upc-e': 'upc_e',
  qr: 'qr',
  'pdf-417': 'pdf417',
  aztec: 'aztec',
  'data-matrix': 'datamatrix',
};

export const BarcodeCamera = ({ kinds, onCodes }: BarcodeCameraProps) => (
  <CameraView
    facing="back"
    style={StyleSheet.absoluteFill}
    barcodeScannerSettings={{ barcodeTypes: kinds.map((kind) => TYPES[kind]) }}
    onBarcodeScanned={({ data }) => onCodes([data ?? ''])}
  />
);
