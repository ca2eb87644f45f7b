import { isNative } from './platform';

/** The text of a printed code, or nothing when the user gives up. In a browser the code is typed. */
export async function scanCode(): Promise<string | null> {
  if (!isNative) return prompt('Ketik isi kode QR');
  const { CapacitorBarcodeScanner, CapacitorBarcodeScannerTypeHint } = await import('@capacitor/barcode-scanner');
  const scan = CapacitorBarcodeScanner.scanBarcode({
    hint: CapacitorBarcodeScannerTypeHint.QR_CODE,
    scanInstructions: 'Arahkan kamera ke kode QR',
    cancelButtonAccessibilityLabel: 'Tutup',
  });
  return scan.then(({ ScanResult }) => ScanResult).catch(() => null);
}
