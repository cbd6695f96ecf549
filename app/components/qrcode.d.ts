declare module 'qrcode/lib/core/qrcode' {
  export const create: (
    parts: { data: string; mode: 'byte' }[],
    options: { errorCorrectionLevel: string; maskPattern: number },
  ) => { modules: { data: Uint8Array; size: number } };
}
